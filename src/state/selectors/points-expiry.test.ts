/*
 * Compares expiry days with the pickup and return days of one trip, for the loss before return and
 * for the reminder.
 */
import { stateWithReservation } from './testing';
import { selectPointsExpireBeforeReturn, selectShouldRemindOfExpiry } from './points-expiry';
import { write } from '../create-slice';
import { key } from '../selecting';

const loyalty = key('nuvi.session.prax.profile.profile.basic_profile.loyalty_data');

// Points that last until the 14th are not lost before a return on the 14th, so the first flag is
// false; pickup on the 12th is still earlier, so the reminder stays.
test.each([
  ['2025-06-11', [true, true]],
  ['2025-06-13', [true, true]],
  ['2025-06-14', [false, true]],
  ['2025-06-14T00:00:00Z', [false, true]],
  [undefined, [false, false]],
])('points that last until %s, for a trip from 12 to 14 June', (points_expiration_date, expected) => {
  const trip = stateWithReservation('70001', {
    pickupTime: '2025-06-12T10:00',
    returnTime: '2025-06-14T00:30',
  });
  const state = write(trip, loyalty, { points_expiration_date, points_expire_soon: true } as never);
  expect([selectPointsExpireBeforeReturn(state), selectShouldRemindOfExpiry(state)]).toEqual(expected);
});
