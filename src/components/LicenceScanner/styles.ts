/*
 * Styles, test ids and the one animation of the scan button, the scanner and its overlay. The
 * overlay styles depend on one another: bands and strips surround the window, the corner marks
 * reach just beyond it, and the moving line is sized against it.
 */
import { StyleSheet } from 'react-native';
import { css } from 'react-native-reanimated';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const ScanDLButtonTestIds = {
  ScanDLButtonContainer: 'ScanDLButtonContainer',
  ScanDLButtonIcon: 'ScanDLButtonIcon',
  ScanDLButtonTitle: 'ScanDLButtonTitle',
} as const;

export const testIds = {
  dlScannerHeader: 'dlScannerHeader',
  dlBarcodeScanner: 'dlBarcodeScanner',
  dlScanner: 'dlScanner',
  dlScannerFlashIcon: 'dlScannerFlashIcon',
} as const;

export const overlayTestIds = {
  overlayTopSection: 'overlayTopSection',
  overlayBottomSection: 'overlayBottomSection',
  overlayTextSection: 'overlayTextSection',
  overlayScannerSection: 'overlayScannerSection',
} as const;

/**
 * The row can grow with larger text, and the title shrinks and wraps before it pushes the icon
 * out.
 */
export const scanButtonStyles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.nano,
  },
  title: { flexShrink: 1 },
});

/**
 * `camera` takes the height that the header leaves and bounds the picture and overlay, which fill
 * it absolutely.
 */
export const scannerStyles = StyleSheet.create({
  layer: { backgroundColor: Colors.primaryBlack },
  camera: { flex: 1 },
});

/**
 * Each corner is a square with two of its four borders drawn, which gives an L with arms of this
 * length.
 */
const CORNER_LENGTH = Spacing.small;
/**
 * Moves a corner out by the thickness of its own border, so the mark runs along the window's edge
 * without covering any of it. A stroke of 4 would give -4.
 */
const outside = -Strokes.thick;

/**
 * The lower band and the right strip come later in the tree and would paint over the corner marks
 * without the two `zIndex` values. The window takes its height from its width: 320 wide makes it
 * 200 high. The two bands share the remaining height equally.
 */
export const overlayStyles = StyleSheet.create({
  dimmed: { backgroundColor: Colors.primaryBlackTransparent4 },
  band: { flex: 1 },
  // The corner marks of the window lie over what is around it.
  row: { flexDirection: 'row', zIndex: 1 },
  strip: { width: Padding.small },
  centre: { flex: 1, zIndex: 1 },
  info: { paddingBottom: Padding.small },
  // The shape of a licence.
  window: { aspectRatio: 1.6 },
  corner: {
    position: 'absolute',
    width: CORNER_LENGTH,
    height: CORNER_LENGTH,
    borderColor: Colors.primaryWhite,
  },
  topLeft: { top: outside, left: outside, borderTopWidth: Strokes.thick, borderLeftWidth: Strokes.thick },
  topRight: { top: outside, right: outside, borderTopWidth: Strokes.thick, borderRightWidth: Strokes.thick },
  bottomLeft: {
    bottom: outside,
    left: outside,
    borderBottomWidth: Strokes.thick,
    borderLeftWidth: Strokes.thick,
  },
  bottomRight: {
    bottom: outside,
    right: outside,
    borderBottomWidth: Strokes.thick,
    borderRightWidth: Strokes.thick,
  },
  // It moves by its own height, so the line at its top ends just above the lower edge of the window.
  sweep: { ...StyleSheet.absoluteFill, bottom: Spacing.xxxSmall, alignItems: 'center' },
  line: {
    width: '70%',
    height: Strokes.thick,
    borderRadius: Strokes.thick,
    backgroundColor: Colors.primary1,
  },
});

/**
 * Percentages refer to the moving view's own height, so the path fits any window size without
 * measuring. Alternating, the line takes 1750 ms down and 1750 ms back up, 3500 ms for a round.
 */
export const overlayAnimations = css.create({
  sweeping: {
    animationName: {
      from: { transform: [{ translateY: '0%' }] },
      to: { transform: [{ translateY: '100%' }] },
    },
    animationDuration: '1750ms',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
});
