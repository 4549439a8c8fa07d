/*
 * Checks a wished-for rental and throws the first refusal that applies, or returns nothing if the
 * rental is acceptable. The order decides which code the caller sees: age and route come first,
 * then the length, then how the times lie to the present, and last the opening hours of both
 * branches.
 */
import type { CallContext } from '../core/call';
import { refusal } from '../core/call';
import { branchValidity, knownBranch } from '../data/branches';
import type { Booking } from '../data/reservations';
import { dayOf, instantOf } from '../data/time';
import { hasNoCars, isForbidden } from './availability';

const MINIMUM_AGE = 21;
const MONTHS_AHEAD = 13;
const HOUR = 3_600_000;

/** Refuses a rental that no branch would agree to, whatever the car. */
export function checkRental(
  rental: Pick<Booking, 'pickupBranch' | 'returnBranch' | 'pickupTime' | 'returnTime' | 'renterAge'>,
  context: CallContext,
): void {
  const { pickupBranch, returnBranch, pickupTime, returnTime } = rental;
  const route = { from: knownBranch(pickupBranch), to: knownBranch(returnBranch) };
  if (rental.renterAge < MINIMUM_AGE) {
    throw refusal('PRICING_4463', `Renters are at least ${MINIMUM_AGE} years old.`);
  }
  if (isForbidden(route)) {
    throw refusal('PRICING_16002', 'Cars of other branches cannot be returned here.');
  }
  if (hasNoCars(route)) throw refusal('PRICING_16007', 'There are no cars for this rental.');

  // Each time is read in its own branch's zone. A pick-up at 10:00 one hour ahead of UTC and a
  // return at 10:30 two hours ahead give minus 30 minutes.
  const start = instantOf(pickupTime, route.from.place.timeZone).getTime();
  const length = instantOf(returnTime, route.to.place.timeZone).getTime() - start;
  // Must come before the test for an hour, which a negative length would also fail, but with
  // another code.
  if (length <= 0) throw refusal('PRICING_201', 'The return must be after the pick-up.');
  if (length < HOUR) {
    throw refusal('TARQ_RES_INVALID_END_TIME_TOO_SOON', 'A rental lasts at least an hour.');
  }

  if (start <= context.now.getTime()) throw refusal('SANDBOX_REFUSED', 'pickup_time is over');
  // Compares days only, so any hour of the last day is accepted.
  if (returnTime.slice(0, 10) > lastDay(context.now)) {
    throw refusal('SANDBOX_REFUSED', `return_time is more than ${MONTHS_AHEAD} months ahead`);
  }
  // Pick-ups need exactly `VALID`; only returns may be after hours.
  if (branchValidity(pickupBranch, 'pickup', pickupTime, context) !== 'VALID') {
    throw refusal('SANDBOX_REFUSED', 'The branch is closed at pickup_time.');
  }
  if (!branchValidity(returnBranch, 'return', returnTime, context).startsWith('VALID')) {
    throw refusal('SANDBOX_REFUSED', 'The branch takes no returns at return_time.');
  }
}

function lastDay(now: Date): string {
  const day = new Date(dayOf(now));
  // Months past December run into the next year: 2025-06-10 gives 2026-07-10. A day the target
  // month lacks runs on, so 2025-01-31 gives 2026-03-03.
  day.setUTCMonth(day.getUTCMonth() + MONTHS_AHEAD);
  return day.toISOString().slice(0, 10);
}
