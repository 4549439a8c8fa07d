/*
 * Reads the days of a new booking from the store and writes each choice straight back to it, in
 * the shape of CalendarDays that useCalendar expects. Nothing is kept locally, so a press shows up
 * through the selectors on the next render. Going on only decides which time is asked for first
 * and opens the time picker.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ExchangeType } from '@/client-library/records';
import { findMissingDay } from '@/components/DatePicker';
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import {
  clearReservationDate,
  clearReservationDateAndTime,
  setReservationDate,
} from '@/services/booking/reservation';
import { TripTypesList } from '@/state/constants/action-keys';
import { selectReservationTripType } from '@/state/selectors/app-ui';
import {
  selectInitiatePickupDate,
  selectInitiateReturnDate,
  selectPickupDateTimeStrings,
} from '@/state/selectors/initiate';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import type { CalendarDays } from './calendar-days';

/** The days of the booking that is being made. Each counts as soon as it is chosen. */
export function useBookingDays(): CalendarDays {
  const pickupDate = useAppSelector(selectInitiatePickupDate);
  const returnDate = useAppSelector(selectInitiateReturnDate);
  const [, pickupTime] = useAppSelector(selectPickupDateTimeStrings);
  const isOneWay = useAppSelector(selectReservationTripType) === TripTypesList.ONE_WAY;

  /** Another day has other opening hours, so the time has to be chosen again. */
  const write = (day: string, side: ExchangeType) => {
    // With a pick-up on 2026-07-06 at 10:00, pressing the 6th again on a round trip leaves 10:00
    // alone. One way, the same press clears the time as well.
    const isSame = day === (side === 'pickup' ? pickupDate : returnDate);
    if (isSame && !isOneWay) return;
    // The clearing takes the date along with the time, so it has to come before the new date is
    // written.
    clearReservationDateAndTime(side);
    setReservationDate(day, side);
  };

  return {
    pickupDate,
    returnDate,
    missing: findMissingDay(pickupDate, returnDate),
    setPickup: day => write(day, 'pickup'),
    setReturn: day => write(day, 'return'),
    clearReturn: () => clearReservationDate('return'),
    goOn: () => {
      trackActionForAdobe({ action: AnalyticsAction.ldtDateContinuePress });
      // A pick-up that still has its time needs no second question, so the picker starts with the
      // return. After a change of the pick-up day its time is empty and comes first.
      setSelectedDateTimeOption(pickupTime ? 'returnTime' : 'pickupTime');
      navigateTo({
        pathname: RouteConstants.timePickerScreen,
        params: { lastPage: RouteConstants.calendar },
      });
    },
  };
}
