/*
 * Chooses the payment section by charge type and feeds the card banner from the reservation
 * session.
 */
import { ChargeTypeConsts } from '@/state/constants/booking';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { openPrepayTerms } from '../ways';
import { PaymentMethodBanner } from './PaymentMethodBanner';
import { PaymentMethodConfirmation } from './PaymentMethodConfirmation';

/** How the booking was or will be paid. Points need no words. */
export function PaymentSection({ chargeType }: { chargeType: string }) {
  const { cardDetails, formattedPaidAmount, pointsRedeemed } = useAppSelector(selectReservationSession);
  if (chargeType === ChargeTypeConsts.PREPAY) {
    return (
      <PaymentMethodBanner
        cardType={cardDetails?.card_type}
        paymentMethodNumber={cardDetails?.number}
        paidAmount={formattedPaidAmount}
        onPressTerms={openPrepayTerms}
      />
    );
  }
  // Reached only when the charge type is not PREPAY, so a prepaid booking shows its card even if
  // pointsRedeemed is set. Otherwise redeemed points leave the section out altogether.
  return pointsRedeemed ? null : <PaymentMethodConfirmation />;
}
