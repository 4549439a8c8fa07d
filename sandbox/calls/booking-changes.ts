/*
 * Opens a booked reservation, starts or stops changing it, and cancels it. Retrieving puts it into
 * the session, and the other calls work on what is open there, so one must be open before a change
 * or a cancellation. Starting a change only sets a flag on the open copy; the booked entry stays
 * as it is until a commit replaces it. That is why stopping needs no more than opening the booked
 * entry again.
 */
import { read, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import type { BookedReservation } from '../data/reservations';
import type { OpenReservation } from '../data/state';
import { spendPoints } from '../session/points';
import { findReservation } from './look-up';
import { initiateRequestOf, shownBooked } from './open-booking';

/** What becomes of a booked reservation. */
export const bookingChangeCalls: CallTable = {
  'GET reservations/retrieve': { session: 'member', answer: retrieve },
  'POST reservations/modify/start': { session: 'member', answer: startModifying },
  'POST reservations/modify/abort': { session: 'member', answer: stopModifying },
  'POST reservations/cancel': { session: 'member', answer: cancel },
};

function retrieve(context: CallContext) {
  const { confirmationNumber, firstName, lastName } = read(context.query, {
    confirmationNumber: text,
    firstName: text,
    lastName: text,
  });
  const booked = findReservation(confirmationNumber, { first: firstName, last: lastName }, context);
  // Replaces whatever was open, including a change that was not committed.
  context.state.session.reservation = asBooked(confirmationNumber, booked);
  return {};
}

function startModifying(context: CallContext) {
  const { number, booked } = shownBooked(context);
  if (!booked.mayChange) throw refusal('SANDBOX_REFUSED', 'This reservation cannot be changed.');
  // The flag makes the commit write to this number instead of taking a new one.
  context.state.session.reservation = { ...asBooked(number, booked), modifying: true };
  context.state.session.initiateRequest = initiateRequestOf(booked.booking);
  return {};
}

/** The app also sends it to be on the safe side, so there may be nothing to stop. */
function stopModifying(context: CallContext) {
  if (context.state.session.reservation?.modifying) {
    const { number, booked } = shownBooked(context);
    // Built anew from the booked entry, which drops the edits made since the start.
    context.state.session.reservation = asBooked(number, booked);
  }
  return {};
}

function cancel(context: CallContext) {
  const { number, booked } = shownBooked(context);
  const { confirmation_number: given } = read(context.body, { confirmation_number: text });
  // The body must name the open reservation, so a stale screen can't cancel another one.
  if (given !== number) {
    throw refusal('SANDBOX_REFUSED', 'confirmation_number is not the reservation that is open');
  }
  removeBooked(number, booked, context);
  return {};
}

/** Takes a reservation out of the trips. Points that paid for it come back. */
export function removeBooked(number: string, booked: BookedReservation, context: CallContext): void {
  // Both checks stand before the first change, so a refused cancellation leaves points, trips and
  // session untouched.
  const { state } = context;
  const { refuseCancelWith } = booked.checkIn;
  // A check-in alone doesn't prevent cancelling; it takes a code in the check-in terms as well.
  // Without one, mayChange decides.
  if (booked.checkedIn && refuseCancelWith) {
    throw refusal(refuseCancelWith, 'This reservation cannot be cancelled after the check-in.');
  }
  if (!booked.mayChange) throw refusal('SANDBOX_REFUSED', 'This reservation cannot be cancelled.');

  // Spending a negative number of days gives them back: a booking with 2 redeemed days spends -2.
  spendPoints(booked.memberNumber, -booked.booking.redeemedDays, context);
  delete state.reservations[number];
  if (state.session.reservation?.confirmationNumber === number) state.session.reservation = undefined;
}

/**
 * The booking is passed on as the same object, not as a copy. Later steps must replace it instead
 * of changing it in place, or the booked reservation would change before any commit.
 */
function asBooked(confirmationNumber: string, { booking }: BookedReservation): OpenReservation {
  return { booking, confirmationNumber, modifying: false, upgradesShown: false };
}
