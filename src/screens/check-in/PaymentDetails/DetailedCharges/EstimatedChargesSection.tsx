/*
 * Renders one payer's charges from top to bottom: optional title, blocks of price rows, a line,
 * the total, then the notes that apply. It calculates nothing; the rows and the total arrive ready
 * made, and the line and the total are drawn even when there are no blocks. `Boolean(...)` around
 * the texts keeps an empty string from being rendered outside a Text, which React Native doesn't
 * allow. The † before the redemption note matches the mark on the row for days paid with points.
 */
import { StyleSheet, View } from 'react-native';

import { Separator, Text } from '@/design-system';
import { Colors, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { PriceSection } from '../../shared/Footer/PriceLines';
import { cardStyles } from '../styles';
import { TotalRow } from '../TotalRow';
import type { ChargeSection } from './charge-sections';

/** What one payer pays, with its total. */
export const EstimatedChargesSection = ({
  testID,
  title,
  subTitle,
  blocks,
  totalText,
  total,
  isCustomRate = false,
  billNumber,
  hasDisclosure,
  hasRedemptionDisclosure = false,
}: ChargeSection) => (
  <View style={cardStyles.body} testID={testID}>
    {Boolean(title) && (
      <View style={styles.title}>
        <Text variant="bodyLgBold" accessibilityRole="header">
          {title}
        </Text>
        {Boolean(subTitle) && <Text variant="bodySm">{subTitle}</Text>}
      </View>
    )}
    {blocks.map(block => (
      <View key={block.testID} testID={block.testID}>
        <PriceSection {...block} />
      </View>
    ))}
    <Separator style={cardStyles.line} />
    <TotalRow label={totalText} total={total} />
    {isCustomRate && (
      <Text variant="bodyDisclaimerBold" color={Colors.secondary7} textAlign="right">
        {tx('check_in_payment_custom_rate')}
      </Text>
    )}
    {Boolean(billNumber) && (
      <Text variant="bodySmBold">
        {tx('check_in_payment_corp_bill_number', null, { billing_number: billNumber }, true)}
      </Text>
    )}
    {hasDisclosure && <Text variant="bodyDisclaimer">{tx('check_in_payment_est_total_disclosure')}</Text>}
    {hasRedemptionDisclosure && (
      <Text variant="bodyDisclaimer">†{tx('check_in_payment_est_loyalty_redeem_disclosure')}</Text>
    )}
  </View>
);

/**
 * Space between title and subtitle; it has no effect when the title stands alone.
 */
const styles = StyleSheet.create({
  title: { gap: Spacing.quark },
});
