/*
 * Styles and test ids of a swipeable row. The banner lies absolutely across the row and adds no
 * height; the content's opaque background hides it until the content slides aside.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const swipeableCardTestId = 'swipeableCardTestId';
export const testIdClearIcon = 'clear_icon';

/**
 * The row clips what slides out of it, and the content clips its children while its maxHeight
 * shrinks.
 */
export const swipeableItemStyles = StyleSheet.create({
  row: { overflow: 'hidden', borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  content: { overflow: 'hidden', backgroundColor: Colors.primaryWhite },
  banner: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingLeft: Padding.xxSmall,
    backgroundColor: Colors.utilityError,
  },
  message: { flex: 1 },
  undo: {
    minWidth: Sizes.xxLarge,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: Padding.nano,
  },
  clear: { width: Sizes.xxLarge, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
