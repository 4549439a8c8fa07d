import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';
import { Spacing, useTextSize, type TextVariant } from '@/design-system/theme';

interface ChargeItemProps {
  label: string;
  /** Without it there is no row. */
  value?: string;
  /** "body" when absent. */
  labelVariant?: TextVariant;
  /** "body" when absent. */
  valueVariant?: TextVariant;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What is charged, and how much. */
export function ChargeItem({
  label,
  value,
  labelVariant = 'body',
  valueVariant = 'body',
  containerStyle,
  testID,
}: ChargeItemProps) {
  const { isTextLarge } = useTextSize();
  if (!value) return null;
  return (
    <View accessible style={[styles.row, isTextLarge && styles.wrapping, containerStyle]} testID={testID}>
      <Text variant={labelVariant} flexStyle={styles.label}>
        {label}
      </Text>
      <Text variant={valueVariant} textAlign="right" flexStyle={!isTextLarge && styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    columnGap: Spacing.xxSmall,
    marginTop: Spacing.nano,
  },
  /** An amount that has no room beside its label stands below it. */
  wrapping: { flexWrap: 'wrap' },
  label: { flexShrink: 1 },
  /** An amount always has room. An address goes on below, and leaves some to its label. */
  value: { flexShrink: 0, maxWidth: '65%' },
});
