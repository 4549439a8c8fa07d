import { AnalyticsAction, AnalyticsState, BaseContext, trackActionForAdobe } from '@/analytics';
import { IsFromOptions, RouteConstants, type ModalId } from '@/foundation/constants';
import { isRecord } from '@/foundation/json';
import { readStoredJson } from '@/foundation/storage';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStorage } from '@/hooks/useStorage';
import { navigateTo } from '@/navigation';
import { asyncHideModal, showModal } from '@/state/app-slices';
import { addEventToCalendar, type CalendarEvent } from '@/state/formatters/calendar-events';
import { setJoinedKPlusFrom } from '@/state/slices/account';

/** The first booking that a guest saw confirmed on this phone. */
export interface FirstUnauthReservation {
  /** False once the user has answered. */
  showModal: boolean;
  /** ISO 8601, as are the dates of the events. */
  pickupDateTime: string;
  returnDateTime: string;
  pickupEventDetails: CalendarEvent;
  returnEventDetails: CalendarEvent;
  confirmationNumber: string;
}

const KEY = 'firstUnauthReservation';

/** Shows the modal when the user comes home from that booking, until one of its buttons was pressed. */
export function useJoinKovaraPlus(modalId: ModalId, calendarErrorHandler: (error: unknown) => void) {
  const [text, setText] = useStorage(KEY, '');
  const booking = readStoredJson(KEY, text, isBooking);

  useOnceInFocus(text, () => {
    if (booking?.showModal) showModal(modalId);
  });

  const close = async () => {
    if (booking) setText(JSON.stringify({ ...booking, showModal: false }));
    await asyncHideModal(modalId);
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
      try {
        await addEventToCalendar(
          booking.pickupDateTime,
          booking.returnDateTime,
          booking.pickupEventDetails,
          booking.returnEventDetails,
          booking.confirmationNumber,
        );
      } catch (error) {
        await close();
        return calendarErrorHandler(error);
      }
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

function isBooking(value: unknown): value is FirstUnauthReservation {
  return (
    isRecord(value) &&
    typeof value.confirmationNumber === 'string' &&
    isRecord(value.pickupEventDetails) &&
    isRecord(value.returnEventDetails)
  );
}
