/*
 * Turns the pick-up and return times of the reservation into exact moments and builds a calendar
 * event from each. The same moments and events serve two ends: they are saved once when a guest
 * opens the page, and added to the calendar when the user asks for it.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ClockText } from '@/client-library/records';
import { momentAt } from '@/foundation/dates';
import { saveFirstReservation } from '@/services/saved-reservations';
import { addEventToCalendar, useFormattedEventForCalendar } from '@/state/formatters/calendar-events';
import { selectCheckedInAwarePickReturnTimes } from '@/state/selectors/checked-in-aware';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** Pick-up and return as appointments: the phone may be in another time zone than the branch. */
export function useTripEvents() {
  const {
    confirmationNumber = '',
    locationDetails,
    returnLocationDetails,
  } = useAppSelector(selectReservationSession);
  const { pickUpTime, returnTime } = useAppSelector(selectCheckedInAwarePickReturnTimes);
  const isSignedIn = useAppSelector(tovoLoginStatus);
  // Held in state so that a missing time gives the same moment on every render, not a new one each
  // time.
  const [now] = useState(() => new Date());

  // Each time is read in the zone of its own branch, so a one-way rental can use two different
  // zones.
  const momentOf = (time?: ClockText, timeZone?: string) => (time ? momentAt(time, timeZone) : now);
  const pickupAt = momentOf(pickUpTime, locationDetails?.time_zone_id);
  const returnAt = momentOf(returnTime, returnLocationDetails?.time_zone_id);
  const pickupEvent = useFormattedEventForCalendar(locationDetails?.id ?? '', confirmationNumber, pickupAt);
  const returnEvent = useFormattedEventForCalendar(
    returnLocationDetails?.id ?? '',
    confirmationNumber,
    returnAt,
  );

  // The dashboard invites a guest to join after the first booking.
  const rememberFirst = useEffectEvent(() => {
    // Signed-in users are not remembered here, and nothing is saved for them.
    if (isSignedIn) return;
    saveFirstReservation({
      showModal: true,
      pickupDateTime: pickupAt.toISOString(),
      returnDateTime: returnAt.toISOString(),
      pickupEventDetails: pickupEvent,
      returnEventDetails: returnEvent,
      confirmationNumber,
    });
  });
  // Runs once on mount with the values of that render; times that change later are not saved
  // again.
  useEffect(() => rememberFirst(), []);

  return {
    handleAddToCalendar: () => {
      trackActionForAdobe({ action: AnalyticsAction.resConfirmAddToCalendar });
      void addEventToCalendar(pickupAt, returnAt, pickupEvent, returnEvent, confirmationNumber);
    },
  };
}
