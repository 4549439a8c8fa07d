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
  text: { flexShrink: 1 },
});
