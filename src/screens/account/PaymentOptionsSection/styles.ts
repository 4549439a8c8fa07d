import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const PaymentOptionsTestIds = {
  container: 'PaymentOptionsEditBtn',
  addCardButton: 'PaymentOptionsAddCardBtn',
} as const;

export const styles = StyleSheet.create({
  section: {
    backgroundColor: Colors.primaryWhite,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.secondary4,
  },
  body: { padding: Padding.xxSmall, gap: Spacing.small },
  list: { gap: Spacing.xxSmall },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  fill: { flex: 1 },
  /** What has no room beside a large number stands below it, at the end of the row. */
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  wide: { flexBasis: '75%' },
  text: { flexShrink: 1 },
});
