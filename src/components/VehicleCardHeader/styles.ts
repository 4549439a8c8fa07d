import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

const BOX_WIDTH = 140;

export const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.nano },
  stacked: { flexDirection: 'column' },
  title: { gap: Spacing.quark, padding: Padding.xxSmall },
  besidePrice: { flex: 1 },
  price: { alignItems: 'flex-end', gap: Spacing.quark },
  box: {
    minWidth: BOX_WIDTH,
    maxWidth: 165,
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacing.quark,
    padding: Padding.xxxSmall,
    backgroundColor: Colors.primary1,
  },
  boxWithoutPrice: { alignItems: 'flex-start' },
  netRate: { maxWidth: BOX_WIDTH },
  amount: { flex: 1 },
});
