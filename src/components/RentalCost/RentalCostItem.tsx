/*
 * Draws one price row: a title or link on the left, the unit price, and the value at the right
 * edge. The texts come ready from cost-lines; the row adds the mark and decides where the unit
 * price stands.
 */
import { StyleSheet, View } from 'react-native';

import { Text, TextButton } from '@/design-system';
import { Colors, Padding, Spacing, useTextSize } from '@/design-system/theme';
import { footnoteSuffix } from '@/foundation/texts';
import type { CostLine } from './cost-lines';

interface RentalCostItemProps extends CostLine {
  /** Makes the title a link. */
  onPress?: () => void;
}

/** One line of the price. */
export function RentalCostItem({
  title,
  belowTitle,
  subText,
  value,
  hasDisclaimer = true,
  onPress,
}: RentalCostItemProps) {
  const { isTextLarge } = useTextSize();
  // Built once and placed in one of two spots: beside the title at normal text size, under it when
  // text is large and the row has little width to spare.
  const unitPrice = (
    <Text variant="bodyDisclaimer" color={Colors.secondary7} flexStyle={styles.unitPrice}>
      {subText}
    </Text>
  );
  // A plain row is read out as one element. A row with a link is not grouped, as that could hide
  // the link from screen readers.
  return (
    <View accessible={!onPress} style={[styles.row, !isTextLarge && styles.indented]}>
      <View style={styles.title}>
        {onPress ? (
          <TextButton
            title={title}
            textSize="medium"
            underlined
            labelStyle={styles.linkText}
            onPress={onPress}
          />
        ) : (
          <Text>{title}</Text>
        )}
        {Boolean(belowTitle) && (
          <Text variant="bodyDisclaimer" color={Colors.secondary7}>
            {belowTitle}
          </Text>
        )}
        {isTextLarge && unitPrice}
      </View>
      {!isTextLarge && unitPrice}
      <Text textAlign="right" flexStyle={styles.value}>
        {hasDisclaimer ? footnoteSuffix(value) : value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: Spacing.nano,
    paddingVertical: Padding.nano,
    paddingHorizontal: Padding.xxSmall,
  },
  /** In line with the title of the section. */
  indented: { paddingLeft: Padding.xlarge },
  title: { flex: 1, alignItems: 'flex-start' },
  linkText: { textAlign: 'left' },
  unitPrice: { flexShrink: 1 },
  value: { minWidth: 72 },
});
