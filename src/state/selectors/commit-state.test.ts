/*
 * Checks who decides on changes to a booking, the booking itself or the ticket of its check-in,
 * and what the selectors give when nothing is stored. Each case writes its own booking next to the
 * same ticket.
 */
import type { Reservation } from '@/client-library/records';
import { write } from '../create-slice';
import { key } from '../selecting';
import * as selectors from './commit-state';
import { emptyState, stateWithCheckIn } from './testing';

const allowed = (cancel: boolean, modify: boolean) => ({
  cancel: { allowed: cancel },
  modify: { allowed: modify },
});

// The ticket of this check-in allows nothing any more.
const checkIn = stateWithCheckIn('70022');

// In the last case the booking allows both and the ticket neither, so the expected refusal can
// only come from the ticket.
test.each([
  ['as booked', { res_eligibility: allowed(true, false) }, false, allowed(true, false)],
  ['not at all, when nothing is said', {}, false, allowed(false, false)],
  [
    'as the ticket says after the check-in',
    {
      res_eligibility: allowed(true, true),
      frictionless_data: { universal_check_in_eligible: true, universal_check_in_complete: true },
    },
    true,
    allowed(false, false),
  ],
])('A booking can be changed %s', (_, booking: Partial<Reservation>, isCheckedIn, expected) => {
  // The number equals the ticket's, so a mismatch of numbers can't be the cause of the refusal.
  const state = write(checkIn, key('nuvi.session.prax.reservation'), {
    confirmation_number: '70022',
    ...booking,
  } as Reservation);
  expect(selectors.selectIsReservationCheckedIn(state)).toBe(isCheckedIn);
  expect(selectors.selectReservationEligibility(state)).toEqual(expected);
});

test('A booking without a number is not checked in', () => {
  expect(selectors.selectIsReservationCheckedIn(emptyState)).toBe(false);
});

test('Choices of the booking have their own word for none', () => {
  // Null here but undefined for the PIN: a strict comparison in a caller depends on which one it
  // gets.
  expect(selectors.selectReservationPaymentInstrumentId(emptyState)).toBeNull();
  expect(selectors.selectCidAuthPin(emptyState)).toBeUndefined();
  expect(selectors.selectPrepayTermsAccepted(emptyState)).toBe(false);
  expect(selectors.selectMileageFilters(emptyState)).toEqual([]);
  const mileage = key('app.reservation.vehicleFilter.selectedMileageFilters');
  // True becomes UNLIMITED and false LIMITED, in the order chosen.
  expect(selectors.selectMileageFilters(write(emptyState, mileage, [true, false]))).toEqual([
    'UNLIMITED',
    'LIMITED',
  ]);
});
