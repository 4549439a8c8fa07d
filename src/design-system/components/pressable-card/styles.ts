/*
 * Holds the looks of the card and the IDs by which tests find it and its title.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '../../theme';

export const PressableCardWithRightIconTestID = 'PressableCardWithRightIcon';
export const PressableCardWithRightIconTitleID = 'PressableCardWithRightIconTitle';

/**
 * `textWrapper` takes the width that the icon leaves, which keeps the icon at the right end.
 */
export const pressableCardStyles = StyleSheet.create({
  container: {
    backgroundColor: Colors.primaryWhite,
    padding: Padding.xxSmall,
    paddingBottom: Padding.small,
  },
  textWrapper: { flex: 1 },
  checkedInBadge: { paddingBottom: Padding.xxSmall },
  rowContainer: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall },
});
