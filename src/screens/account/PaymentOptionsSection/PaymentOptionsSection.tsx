/*
 * Puts the payment part of the profile together from what usePaymentOptionsSection returns.
 * Billing numbers come first, then a notice if there is no method at all, then the cards with
 * their footer. The hook supplies data and handlers, while the child components only draw.
 */
import { View, type LayoutChangeEvent } from 'react-native';

import { Text } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { BillingNumberSection } from './BillingNumberSection';
import { CreditCardSection } from './CreditCardSection';
import { PaymentOptionsTestIds, styles } from './styles';
import { usePaymentOptionsSection } from './usePaymentOptionsSection';

interface PaymentOptionsSectionProps {
  /** Tells where the section stands, for the way back from a new card. */
  handleLayout: (event: LayoutChangeEvent) => void;
}

/** The member's billing numbers and cards, on the profile. */
export function PaymentOptionsSection({ handleLayout }: PaymentOptionsSectionProps) {
  const {
    hasPaymentMethods,
    billingNumbers,
    creditCards,
    shouldAddPayment,
    onPressEditPaymentMethods,
    onPressAddPaymentMethods,
  } = usePaymentOptionsSection();
  // Editing needs both something to edit and a region that allows it: no methods in the US gives
  // an add button but no edit action. The length check keeps the billing heading away when there
  // are no numbers. CreditCardSection is drawn even without cards, since its footer offers to add
  // the first one.
  return (
    <ReservationSection
      title={tx('profile_payment_info_header')}
      editable={hasPaymentMethods && shouldAddPayment}
      onPress={onPressEditPaymentMethods}
      containerStyle={styles.section}
      handleLayout={handleLayout}
      testID={PaymentOptionsTestIds.container}
    >
      <View style={styles.body}>
        {billingNumbers.length > 0 && <BillingNumberSection billingNumbers={billingNumbers} />}
        {!hasPaymentMethods && <Text>{tx('profile_payment_options_no_payment_text')}</Text>}
        <CreditCardSection
          creditCards={creditCards}
          hasPaymentMethods={hasPaymentMethods}
          shouldAddPayment={shouldAddPayment}
          onPressAddPaymentMethods={onPressAddPaymentMethods}
        />
      </View>
    </ReservationSection>
  );
}
