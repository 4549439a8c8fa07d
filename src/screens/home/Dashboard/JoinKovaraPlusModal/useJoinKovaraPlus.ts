/*
 * Drives the modal from one JSON text in the phone's storage, whose showModal flag says whether it
 * is still due. A check in focus opens the modal, and the handlers track the press, clear the flag
 * and hide the modal again. The flag is written before hiding, so a new check finds the matter
 * settled.
 */
import { AnalyticsAction, AnalyticsState, BaseContext, trackActionForAdobe } from '@/analytics';
import { IsFromOptions, ModalIds, RouteConstants } from '@/foundation/constants';
import { isRecord } from '@/foundation/json';
import { readStoredJson } from '@/foundation/storage';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStorage } from '@/hooks/useStorage';
import { navigateTo } from '@/navigation';
import { FIRST_RESERVATION_KEY, type FirstUnauthReservation } from '@/services/saved-reservations';
import { asyncHideModal, showModal } from '@/state/app-slices';
import { addEventToCalendar } from '@/state/formatters/calendar-events';
import { selectHasMember } from '@/state/session-gate';
import { setJoinedKPlusFrom } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Shows the modal when a guest comes home from that booking, until one of its buttons was pressed. Who has signed in since
 * is never asked, nor is who comes after them.
 */
export function useJoinKovaraPlus() {
  const [text, setText] = useStorage(FIRST_RESERVATION_KEY, '');
  const booking = readStoredJson(FIRST_RESERVATION_KEY, text, isBooking);

  const isSignedIn = useAppSelector(selectHasMember);
  // Keeps the rest of the booking and changes the flag alone. Without a readable booking nothing
  // is written.
  const settle = () => {
    if (booking) setText(JSON.stringify({ ...booking, showModal: false }));
  };

  // The key is made of the login state and the stored text, so it changes as soon as either does.
  useOnceInFocus(`${isSignedIn} ${text}`, () => {
    if (!booking?.showModal) return;
    // A member needs no invitation: the flag is cleared at once, so signing out later does not
    // bring the modal up.
    if (isSignedIn) settle();
    else showModal(ModalIds.joinKovaraPlus);
  });

  const close = async () => {
    settle();
    await asyncHideModal(ModalIds.joinKovaraPlus);
  };

  return {
    handleJoinKovaraPlus: async () => {
      setJoinedKPlusFrom(IsFromOptions.dashboard);
      track(AnalyticsAction.tapJoinSaveTimeModal);
      await close();
      navigateTo({ pathname: RouteConstants.enrollmentStep1 });
    },
    // A second press would add everything twice.
    handleAddToCalendar: useOneAtATime(async () => {
      track(AnalyticsAction.tapAddToCalSaveTimeModal);
      if (!booking) return;
      await addEventToCalendar(
        booking.pickupDateTime,
        booking.returnDateTime,
        booking.pickupEventDetails,
        booking.returnEventDetails,
        booking.confirmationNumber,
      );
      // Closing comes last: if the calendar call rejects, the flag and the modal stay as they are.
      await close();
    }),
    trackOnClose: async () => {
      track(AnalyticsAction.tapCloseSaveTimeModal);
      await close();
    },
  };
}

const track = (action: string) =>
  trackActionForAdobe({
    action,
    optionalContext: { [BaseContext.screenName]: AnalyticsState.saveTimeModal },
  });

/**
 * Checks the number and both event details, not the times or the flag. Text without showModal
 * still passes and counts as not to be shown.
 */
function isBooking(value: unknown): value is FirstUnauthReservation {
  return (
    isRecord(value) &&
    typeof value.confirmationNumber === 'string' &&
    isRecord(value.pickupEventDetails) &&
    isRecord(value.returnEventDetails)
  );
}
