import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { ITEM_HEIGHT } from './constants';

export const timePickerStyles = StyleSheet.create({
  listsWrapper: { flex: 1, width: '100%', justifyContent: 'center', overflow: 'hidden' },
  /** The lists behind and on top. */
  fullList: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  /** The window in which the chosen row shows. */
  foregroundList: { position: 'absolute', left: 0, right: 0, height: ITEM_HEIGHT },

  /** A list that shows only what lies in its frame. */
  clipped: { overflow: 'hidden' },

  item: {
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
  },
  itemBehind: { borderBottomWidth: Strokes.hairline, borderColor: Colors.secondary4 },
  itemIcon: { width: Spacing.small, alignItems: 'center' },
  itemEnd: { flex: 1, alignItems: 'flex-end' },

  continueButton: { alignItems: 'center', paddingTop: Padding.xxSmall },
});
