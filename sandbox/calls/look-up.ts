/*
 * Decides whether a reservation may be shown to whoever asks for it. findReservation checks the
 * number and any fixed refusal through knownReservation, then the renter's name, then the
 * membership, and the first check that fails throws. knownReservation alone leaves out name and
 * membership, which suits callers such as the deep links.
 */
import type { CallContext } from '../core/call';
import { refusal } from '../core/call';
import type { BookedReservation, Driver } from '../data/reservations';

/** Finding what somebody booked, by its number and the renter's name. Capitals don't matter. */

export interface Name {
  first: string;
  last: string;
}

export function findReservation(number: string, name: Name, context: CallContext): BookedReservation {
  const { state } = context;
  const reservation = knownReservation(number, context);
  // The same code as for an unknown number, so the answer doesn't tell which of the two was wrong.
  if (!isNamed(reservation.driver, name)) throw refused('RENTAL60040');

  const { memberNumber, booking } = reservation;
  // A reservation without a member number needs no sign-in.
  if (memberNumber && memberNumber !== state.session.memberNumber) {
    throw booking.redeemedDays > 0
      ? refusal('TARQ_REDEMPTION_RES_LOOKUP_LOGIN_REQUIRED', 'Sign in to see a trip paid with points.')
      : refusal(
          'TARQ_RES_RESERVATION_ONLY_VIEWABLE_IN_MYTRIPS_AFTER_LOGIN',
          'Sign in to see this reservation among your trips.',
        );
  }
  return reservation;
}

/** For somebody who has shown in another way that the reservation is theirs. */
export function knownReservation(number: string, { state }: CallContext): BookedReservation {
  const reservation = state.reservations[number];
  if (!reservation || reservation.refuseWith) throw refused(reservation?.refuseWith ?? 'RENTAL60040');
  return reservation;
}

export function isNamed(driver: Pick<Driver, 'firstName' | 'lastName'>, { first, last }: Name): boolean {
  return same(driver.firstName, first) && same(driver.lastName, last);
}

/**
 * Spaces at the ends don't count either: " Lee " is the same as "lee".
 */
export function same(one: string, other: string): boolean {
  return one.trim().toLowerCase() === other.trim().toLowerCase();
}

function refused(code: string) {
  return refusal(code, reasons[code] ?? 'This reservation cannot be shown.');
}

const reasons: Record<string, string> = {
  RENTAL60040: 'We found no reservation with this number and name.',
  TARQ_RESERVATION_OPEN_TICKET: 'The car of this reservation has been picked up already.',
  PRAX_NO_SHOW: 'Nobody picked up the car of this reservation.',
};
