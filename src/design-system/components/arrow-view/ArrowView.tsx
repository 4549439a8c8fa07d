import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type ViewStyle } from 'react-native';

import { Colors, Sizes, Spacing } from '../../theme';

export interface ArrowViewProps {
  children?: ReactNode;
  borderColor: ColorValue;
  backgroundColor: ColorValue;
  /** Of the arrow; 10 when absent. */
  size?: number;
  innerBorderWidth?: number;
  /** Where the arrow stands, in percent of the width; in the middle when absent. */
  translatePercent?: number;
  /** Points up, above the content. */
  arrowUp?: boolean;
  testID?: string;
}

/** A box that points at what it belongs to. */
export function ArrowView({
  children,
  borderColor,
  backgroundColor,
  size,
  innerBorderWidth,
  translatePercent = 0,
  arrowUp = false,
  testID,
}: ArrowViewProps) {
  const outer = size ?? Sizes.medium;
  const inner =
    innerBorderWidth === undefined ? (size ? size - RIM : Spacing.nano) : Sizes.medium - innerBorderWidth;
  // Boxes of the same height put the tip of the inner triangle short of the outer one's.
  const height = Math.max(Sizes.medium, outer);
  const side = arrowUp ? styles.above : styles.below;
  return (
    <View testID={testID} style={[styles.container, arrowUp && styles.roomAbove]}>
      <View
        style={[styles.triangle, side, triangle(outer, height, borderColor), standAt(translatePercent)]}
      />
      <View
        style={[
          styles.triangle,
          side,
          triangle(inner, height, backgroundColor),
          standAt(translatePercent && translatePercent + 0.5),
        ]}
      />
      {children}
    </View>
  );
}

/** By how much the outer triangle shows around the inner one. */
const RIM = 2;

/** A box without content whose top border is the only one with a colour. */
const triangle = (size: number, height: number, borderTopColor: ColorValue): ViewStyle => ({
  height,
  borderLeftWidth: size,
  borderRightWidth: size,
  borderTopWidth: size,
  borderTopColor,
});

const standAt = (percent: number): ViewStyle =>
  percent === 0 ? { alignSelf: 'center' } : { left: `${percent}%` };

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center' },
  roomAbove: { marginTop: Sizes.medium },
  triangle: {
    position: 'absolute',
    width: Sizes.medium,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
  },
  // One unit of the arrow lies over the edge, so that no gap shows.
  below: { bottom: -9 },
  above: { top: -9, transform: [{ rotate: '180deg' }] },
});
