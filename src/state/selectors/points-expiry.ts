import type { Selector } from '../selecting';
import { createSelector } from '../selecting';
import { selectPointsExpirationDate, selectPointsExpireIn90Days } from './loyalty';
import {
  selectSessionPickupDateTimeStrings,
  selectSessionReturnDateTimeStrings,
} from './reservation-session';

// The server's date is a day. Read as a moment it would be the day before, west of Greenwich, so texts are compared.

/** The day on which the points expire, "YYYY-MM-DD"; empty when they don't. */
const selectExpirationDay: Selector<string> = createSelector([selectPointsExpirationDate], date =>
  (date ?? '').slice(0, 'YYYY-MM-DD'.length),
);

/** Whether the member will have lost the points when the car is back. */
export const selectPointsExpireBeforeReturn: Selector<boolean> = createSelector(
  [selectExpirationDay, selectSessionReturnDateTimeStrings],
  (expiry, dropOff) => expiry !== '' && expiry < dropOff.date,
);

/** Whether a booking should remind the member that points expire soon. */
export const selectShouldRemindOfExpiry: Selector<boolean> = createSelector(
  [
    selectPointsExpireIn90Days,
    selectExpirationDay,
    selectSessionPickupDateTimeStrings,
    selectPointsExpireBeforeReturn,
  ],
  (isSoon, expiry, pickup, isBeforeReturn) =>
    isSoon && expiry !== '' && (pickup.date < expiry || isBeforeReturn),
);
