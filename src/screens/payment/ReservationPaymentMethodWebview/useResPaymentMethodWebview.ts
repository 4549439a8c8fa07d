/*
 * Opens a session for the bank's card page and acts on its result. An accepted card is either
 * added to the profile, which leads back to the list, or used to commit the booking, which leads
 * to the confirmation. Failures go to the page before or to the review, depending on which of them
 * can explain the failure. The handlers give useCallUnderLoader a function for the navigation
 * instead of navigating inside the call.
 */
import { useNavigation } from 'expo-router';

import {
  confirmationOfShown,
  returnToReview,
  showConfirmation,
} from '@/components/BookingRoutes/booking-routes';
import { useCardPage } from '@/components/CardPage';
import { useHeaderButtons } from '@/components/ReservationHeader/useHeaderButtons';
import { tellOnlyWhoWaits } from '@/components/SavedPayments';
import { ModalIds } from '@/foundation/constants';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateBack, useLocalRouteParams } from '@/navigation';
import { commitBooking, makeCommitBody } from '@/services/booking/commit';
import { forgetBooked } from '@/services/booking/resets';
import { startReservationPaymentMethodSession } from '@/services/calls/payment';
import { isApiError, tellFailure } from '@/services/errors';
import { addCardToProfile } from '@/services/payment-methods';
import { showModal } from '@/state/app-slices';
import { PaymentMethodSubmissionConst } from '@/state/constants/payment';
import { globalState } from '@/state/global-store';
import { selectDriverProfileInfo } from '@/state/selectors/initiate';
import { selectUserFirstAndLastName } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setPrepayErrorMessage, setReservationPaymentInstrumentId } from '@/state/slices/booking';

/** Books with the card that the bank's page has accepted, or adds it to the profile. */
export function useResPaymentMethodWebview() {
  const { submissionType: given, paymentInstrumentId } =
    useLocalRouteParams<'reservationPaymentMethodWebview'>();
  // Narrows the route's text to a known submission type. An unknown one becomes undefined, and
  // openSession then stops before it asks for a session.
  const submissionType = Object.values(PaymentMethodSubmissionConst).find(type => type === given);
  const navigation = useNavigation();
  const underLoader = useCallUnderLoader();
  // Over the list of cards, to which the key returns.
  useHeaderButtons({ onArrow: () => returnToReview(navigation) });

  // The list of cards mounts the modal with this id, so the way back comes first.
  const tellAfterGoingBack = (failure: unknown) => {
    navigateBack();
    tellFailure(failure, ModalIds.reservationPaymentMethodError);
  };
  /** Without a failure the card was refused. The review has the modal for that, and offers to pay later. */
  const tellOnReview = (failure?: unknown) => {
    if (failure === undefined) showModal(ModalIds.prepayIsInvalid);
    else tellFailure(failure, ModalIds.prepayIsInvalid);
    returnToReview(navigation);
  };

  const addCard = (sessionId: string) =>
    underLoader(async () => {
      try {
        const card = await addCardToProfile(sessionId);
        // The list's hook reads this id from the store and selects the new card. Without a card
        // the page still goes back, and the choice there stays as it was.
        if (card) setReservationPaymentInstrumentId(card.payment_instrument_id);
        return navigateBack;
      } catch (failure) {
        return () => tellAfterGoingBack(failure);
      }
    });

  const tellNotBooked = (failure: unknown) => {
    // A failure that is not an API error gets a blank code and message, so it matches no special
    // case and ends in tellOnReview.
    const { code = '', message = '' } = isApiError(failure) ? failure : {};
    const isIneligible = code === ErrorCode.TOVO.TARQ_DNR_USER_PREPAY_INELIGIBLE;
    // Only members come from a list of cards.
    if (isIneligible && tovoLoginStatus(globalState())) return tellAfterGoingBack(failure);
    if (!isIneligible && !explainedFailures.includes(code)) return tellOnReview(failure);
    // Reached by ineligible guests and by the explained failures. The message is stored for the
    // review, and no modal is opened here.
    setPrepayErrorMessage(message);
    returnToReview(navigation);
  };

  const book = async (sessionId: string) => {
    // Read before the answer, which replaces the booking.
    const confirmation = confirmationOfShown();
    // Set inside the callback and read after it, so that the confirmation is shown only once the
    // call under the loader is over, and not at all after a failure.
    let isBooked = false;
    await underLoader(async () => {
      try {
        await commitBooking(() => makeCommitBody(sessionId));
        isBooked = true;
      } catch (failure) {
        return () => tellNotBooked(failure);
      }
    });
    if (!isBooked) return;
    // Leave for the confirmation first and clear the booking afterwards; confirmation was read
    // before the commit and does not depend on what is cleared.
    showConfirmation(navigation, confirmation);
    forgetBooked();
  };

  return useCardPage({
    openSession: async () => {
      // Null is a failure of which there is nothing to tell.
      if (!submissionType) throw null;
      const [firstName, lastName] = getRenterName();
      return startReservationPaymentMethodSession(
        submissionType,
        paymentInstrumentId,
        firstName,
        lastName,
        tellOnlyWhoWaits,
      );
    },
    // A failure that the server reported goes to the review. Another one, such as a lost
    // connection, goes back one page, where the member can try again.
    onNoPage: failure =>
      failure === undefined || isApiError(failure) ? tellOnReview(failure) : tellAfterGoingBack(failure),
    onAccepted: submissionType === PaymentMethodSubmissionConst.ADD_TO_PROFILE ? addCard : book,
    onDeclined: tellOnReview,
  });
}

/** The server says what happened to the money. */
const explainedFailures: readonly string[] = [
  ErrorCode.TOVO.TARQ_PREPAY_TRANSACTION_FAILED,
  ErrorCode.TOVO.TARQ_PREPAY_RESERVATION_FAILED,
];

/**
 * Members are named by their profile, guests by the driver details of the booking.
 */
function getRenterName(): [first: string, last: string] {
  const state = globalState();
  if (tovoLoginStatus(state)) {
    const { userFirstName, userLastName } = selectUserFirstAndLastName(state);
    return [userFirstName, userLastName];
  }
  // The defaults cover undefined only; a null name would be passed on as null.
  const { first_name = '', last_name = '' } = selectDriverProfileInfo(state);
  return [first_name, last_name];
}
