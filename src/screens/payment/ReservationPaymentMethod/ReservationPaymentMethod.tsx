/*
 * Lets a member pick the card that pays for a booking. The list reports a choice through
 * onChangePaymentId, the hook turns it into selectedPaymentId, and the bottom button goes on with
 * it through onContinue. The rows below the list lead to the bank's page for a card that is saved
 * to the profile or used once.
 */
import { LDTButton } from '@/components/LDTButton/LDTButton';
import { ReservationButton } from '@/components/ReservationButton/ReservationButton';
import { Screen } from '@/design-system';
import { CallAboutErrorModal } from '@/design-system/components/error-modals';
import { Colors } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { AfterReview } from '../AfterReview';
import { CreditCardList } from './CreditCardList';
import { useReservationPaymentMethod } from './useReservationPaymentMethod';

/**
 * The creditCards id marks the section around the list, not a single card.
 */
export const ReservationPaymentMethodsTestIds = {
  creditCards: 'reservationPaymentMethodCards',
  addToProfile: 'reservationPaymentMethodAddToProfile',
  oneTime: 'reservationPaymentMethodOneTime',
} as const;

/** The card with which a member pays for a booking. */
export const ReservationPaymentMethod = () => (
  <AfterReview>
    <CardChoice />
  </AfterReview>
);

/**
 * Kept apart from the exported screen so that the hook runs only when AfterReview renders its
 * children.
 */
function CardChoice() {
  // Both add handlers are taken out because each is passed twice, to the row and to its right
  // icon, so either press does the same. Continue stays disabled while no id is selected. The row
  // for adding to the profile goes away at the card limit, while the one-time row stays.
  const { onAddCreditCard, onAddOneTimePayment, ...payment } = useReservationPaymentMethod();
  return (
    <Screen
      bottomBar={
        <ReservationButton
          buttonLabel={tx('select_payment_continue')}
          reservationTotalAmount={payment.reservationTotalAmount}
          totalAmountSubtitle={tx('reservation_price_subtitle_total_cost')}
          disabled={!payment.selectedPaymentId}
          onPress={payment.onContinue}
        />
      }
      modals={
        <CallAboutErrorModal
          modalId={ModalIds.reservationPaymentMethodError}
          contactUs={payment.contactUs}
          closeTitle={tx('alert_service_error_cancel')}
        />
      }
    >
      <CreditCardList
        testID={ReservationPaymentMethodsTestIds.creditCards}
        creditCards={payment.creditCards}
        selectedPaymentId={payment.selectedPaymentId}
        handlePaymentSelection={payment.onChangePaymentId}
      />
      {payment.canAddPayment && (
        <LDTButton
          title={tx('select_payment_method_add_to_profile')}
          leftIconProps={{ name: 'add', color: Colors.primary1 }}
          rightIconProps={{ name: 'chevronRight', color: Colors.primary1, onPress: onAddCreditCard }}
          borderBottom
          testID={ReservationPaymentMethodsTestIds.addToProfile}
          onPress={onAddCreditCard}
        />
      )}
      <LDTButton
        title={tx('select_payment_method_one_time_payment')}
        leftIconProps={{ name: 'card', color: Colors.primary1 }}
        rightIconProps={{ name: 'chevronRight', color: Colors.primary1, onPress: onAddOneTimePayment }}
        borderBottom
        testID={ReservationPaymentMethodsTestIds.oneTime}
        onPress={onAddOneTimePayment}
      />
    </Screen>
  );
}
