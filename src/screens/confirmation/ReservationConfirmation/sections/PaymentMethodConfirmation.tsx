/*
 * Draws the payment section from one value in the store, the billing account number. With a number
 * it shows the billing title and the number itself, without one the pick-up title and a general
 * text.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { selectConfirmationBillingAccountNumber } from '@/state/selectors/commit-state';
import { useAppSelector } from '@/state/use-app-selector';
import { styles } from './styles';

/** Who will pay: a company, or the renter at the pick-up. */
export function PaymentMethodConfirmation() {
  // An empty string counts as no number both for the title and for the text, so the two agree.
  const billingNumber = useAppSelector(selectConfirmationBillingAccountNumber);
  return (
    <ReservationSection title={tx('reservation_confirmation_payment_method_section_title')}>
      <View style={styles.block}>
        <Text variant="bodyBold">
          {tx(
            billingNumber
              ? 'reservation_confirmation_payment_billing_title'
              : 'reservation_confirmation_payment_pick_up_title',
          )}
        </Text>
        <Text>{billingNumber || tx('review_payment_options_payment_subtitle')}</Text>
      </View>
    </ReservationSection>
  );
}
