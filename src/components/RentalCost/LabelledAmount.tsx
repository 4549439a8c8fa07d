import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { Padding, Spacing, useTextSize } from '@/design-system/theme';

/** A text, and at the end of its row what it is about. */
export function LabelledAmount({ label, amount }: { label: string; amount: string }) {
  const { isTextLarge } = useTextSize();
  return (
    <View accessible style={[styles.row, isTextLarge && styles.wrapping]}>
      <Text flexStyle={!isTextLarge && styles.label}>{label}</Text>
      <Text variant="bodyBold" textAlign="right" flexStyle={styles.amount}>
        {amount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    columnGap: Spacing.xxSmall,
    paddingVertical: Padding.nano,
  },
  /** An amount that has no room beside a large label stands below it. */
  wrapping: { flexWrap: 'wrap' },
  label: { flex: 1 },
  amount: { marginLeft: 'auto' },
});
