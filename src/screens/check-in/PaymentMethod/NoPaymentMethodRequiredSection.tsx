/*
 * Lays out a heading, a short text, the estimated charges and a disclaimer for a check-in that
 * takes no payment method from the renter. It keeps no state: the total and the press handler come
 * in as props and go on to EstimatedCharges, while tx supplies the words around them.
 */
import type { Money } from '@/client-library/records';
import { Text } from '@/design-system';
import { tx } from '@/localization';
import { EstimatedCharges } from '../shared/payment/EstimatedCharges';

export const NoPaymentMethodRequiredSectionTestIDs = {
  title: 'title',
  estimatedTotalText: 'estimatedTotalText',
  estimatedCharges: 'estimatedCharges',
  disclaimer: 'disclaimer',
} as const;

interface NoPaymentMethodRequiredSectionProps {
  /**
   * Undefined as long as there is no price summary to take it from. It is handed on as it is, so
   * EstimatedCharges has to cope with a missing total.
   */
  estimatedTotal: Money | undefined;
  /** Shows the policy of payment. */
  onPaymentInfoPress: () => void;
}

/** The price of a rental that a company pays. */
export const NoPaymentMethodRequiredSection = ({
  estimatedTotal,
  onPaymentInfoPress,
}: NoPaymentMethodRequiredSectionProps) => (
  <>
    <Text variant="headingXl" accessibilityRole="header" testID={NoPaymentMethodRequiredSectionTestIDs.title}>
      {tx('check_in_payment_estimated_total_screen_title')}
    </Text>
    <Text testID={NoPaymentMethodRequiredSectionTestIDs.estimatedTotalText}>
      {tx('check_in_payment_estimated_total_text')}
    </Text>
    <EstimatedCharges
      title={tx('check_in_payment_estimated_total_cell_title')}
      estimatedCharge={estimatedTotal}
      onPaymentInfoPress={onPaymentInfoPress}
      testID={NoPaymentMethodRequiredSectionTestIDs.estimatedCharges}
    />
    <Text testID={NoPaymentMethodRequiredSectionTestIDs.disclaimer}>
      {tx('check_in_payment_estimated_total_disclaimer_text')}
    </Text>
  </>
);
