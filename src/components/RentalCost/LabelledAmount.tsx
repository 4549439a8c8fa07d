import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';

/** A text, and at the end of its row what it is about. */
export const LabelledAmount = ({ label, amount }: { label: string; amount: string }) => (
  <View accessible style={styles.row}>
    <Text flexStyle={styles.label}>{label}</Text>
    <Text variant="bodyBold" textAlign="right">
      {amount}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: Spacing.xxSmall,
    paddingVertical: Padding.nano,
  },
  label: { flex: 1 },
});
