/*
 * Works out which saved card is selected and opens the bank's page to add a card, to pay once or
 * to go on with the selected card. The choice starts at the preferred card, moves to a card that
 * the store reports as just added, and otherwise follows the member's presses.
 */
import { useState } from 'react';

import { PrepayPaymentMethodAdded } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { MAX_CREDIT_CARDS, PaymentMethodSubmissionConst } from '@/state/constants/payment';
import { selectReservationPaymentInstrumentId } from '@/state/selectors/commit-state';
import { selectPaymentMethods } from '@/state/selectors/profile-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectContactUs } from '@/state/selectors/support';
import { setReservationPrepayAnalyticsPaymentMethod } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** Which card a member pays with. */
export function useReservationPaymentMethod() {
  const { creditCards } = useAppSelector(selectPaymentMethods);
  const { reservationTotalAmount } = useAppSelector(selectReservationSession);
  const justAdded = useAppSelector(selectReservationPaymentInstrumentId);
  // Read on the first render only, so a later change of the preferred card does not move the
  // choice. Without a preferred card nothing is selected.
  const [chosenId, onChangePaymentId] = useState(
    () => creditCards.find(({ preferred }) => preferred)?.payment_instrument_id,
  );
  const [addedIds, setAddedIds] = useState<string[]>([]);
  // Setting state while rendering makes React render again at once, and the includes test ends
  // that loop. It also keeps a later choice: after 'new' was added and 'other' pressed, the store
  // still holds 'new', but the list knows it already.
  if (justAdded && !addedIds.includes(justAdded)) {
    setAddedIds([...addedIds, justAdded]);
    onChangePaymentId(justAdded);
  }
  // A card that was entered anew can have another id.
  const selectedPaymentId = creditCards.find(
    ({ payment_instrument_id: id }) => id === chosenId,
  )?.payment_instrument_id;

  return {
    creditCards,
    canAddPayment: creditCards.length < MAX_CREDIT_CARDS,
    selectedPaymentId,
    reservationTotalAmount,
    onChangePaymentId,
    contactUs: useAppSelector(selectContactUs),
    // Sets no analytics value; onContinue does so once the member pays with the card.
    onAddCreditCard: () => openCardPage({ submissionType: PaymentMethodSubmissionConst.ADD_TO_PROFILE }),
    onAddOneTimePayment: () => {
      setReservationPrepayAnalyticsPaymentMethod(PrepayPaymentMethodAdded.ONE_TIME);
      openCardPage({ submissionType: PaymentMethodSubmissionConst.ONE_TIME_PAYMENT });
    },
    onContinue: () => {
      if (!selectedPaymentId) return;
      // With addedIds ['new'], paying with 'new' counts as ADDED_TO_PROFILE and with 'other' as
      // EXISTING.
      setReservationPrepayAnalyticsPaymentMethod(
        PrepayPaymentMethodAdded[addedIds.includes(selectedPaymentId) ? 'ADDED_TO_PROFILE' : 'EXISTING'],
      );
      openCardPage({
        submissionType: PaymentMethodSubmissionConst.CVV,
        paymentInstrumentId: selectedPaymentId,
      });
    },
  };
}

const openCardPage = (params: { submissionType: string; paymentInstrumentId?: string }) =>
  navigateTo({ pathname: RouteConstants.reservationPaymentMethodWebview, params });
