/*
 * Draws the payment section for a reservation paid by card: a row with the paid amount, a row with
 * the card's picture and masked number, and a link to the prepay terms. It reads no state itself:
 * what differs between bookings comes in as props, and a press on the link goes back out through
 * onPressTerms. A missing number or amount becomes an empty string, so the section still renders
 * when no card details are known.
 */
import { View } from 'react-native';

import { maskCreditCardNumber } from '@/components/SavedPayments';
import { Icon, Text } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { TextLink } from '@/design-system/components/text-link';
import { IconSize } from '@/design-system/theme';
import { getCreditCardImage } from '@/foundation/images';
import { tx } from '@/localization';
import { styles } from './styles';

export const PaymentMethodBannerTestIds = { container: 'paymentMethodBanner_container' } as const;

interface PaymentMethodBannerProps {
  /**
   * May be undefined; it goes to getCreditCardImage as it is, with no default here.
   */
  cardType?: string;
  /** Its last digits. */
  paymentMethodNumber?: string;
  /** What was charged. */
  paidAmount?: string;
  onPressTerms: () => void;
  testID?: string;
}

/** The card that has paid. */
export const PaymentMethodBanner = ({
  cardType,
  paymentMethodNumber = '',
  paidAmount = '',
  onPressTerms,
  testID = PaymentMethodBannerTestIds.container,
}: PaymentMethodBannerProps) => (
  <ReservationSection title={tx('reservation_confirmation_payment_method_section_title')} testID={testID}>
    <View style={styles.block}>
      <View accessible style={[styles.row, { justifyContent: 'space-between' }]}>
        <Text variant="bodyBold">{tx('reservation_confirmation_prepay_payment_title')}</Text>
        <Text variant="bodyBold">{paidAmount}</Text>
      </View>
      <View style={styles.row}>
        <Icon name={getCreditCardImage(cardType)} size={IconSize.xxLarge} />
        <Text>{maskCreditCardNumber(paymentMethodNumber, 12)}</Text>
      </View>
      <TextLink variant="bodySmLink" text={tx('general_prepay_policies')} onClick={onPressTerms} />
    </View>
  </ReservationSection>
);
