/*
 * Takes a reservation from its look-up to a committed online check-in, and lets that commit be
 * modified or cancelled later. Retrieving a ticket puts the progress into state.session.checkIn,
 * where the following calls find it; those that need an open ticket answer 409 without one. The
 * commit demands a confirmed driver and submitted protections, then stores the progress as
 * reservation.checkedIn. From then on openCheckIn refuses further work until startModifying has
 * set the modifying flag.
 */
import { read, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { branchRecord } from '../data/branches';
import { sessionRecord } from '../session';
import { checkInFlags } from '../session/reservation';
import { removeBooked } from './booking-changes';
import { checkInDetailsCalls } from './check-in-details';
import { checkInDriverCalls } from './check-in-driver';
import { findReservation, isNamed } from './look-up';
import { loadCheckIn, openCheckIn, shownCheckIn } from './open-check-in';

/** The online check-in from its ticket to the commit, and what can be done with it afterwards. */
export const checkInCalls: CallTable = {
  'GET ticket/retrieve': { session: 'member', answer: retrieve },
  'GET ticket/initiate': { session: 'member', answer: initiate },
  ...checkInDriverCalls,
  ...checkInDetailsCalls,
  'POST ticket/commit': { session: 'member', answer: commit },
  'POST ticket/session/clear': {
    session: 'member',
    // This drops only the session's working state. A check-in that was committed stays in
    // reservation.checkedIn and can be loaded again.
    answer: ({ state }) => {
      state.session.checkIn = undefined;
      return {};
    },
  },
  'POST ticket/modify/start': { session: 'member', answer: startModifying },
  'POST ticket/modify/abort': { session: 'member', answer: stopModifying },
  'POST ticket/cancel': { session: 'member', answer: cancel },
};

function retrieve(context: CallContext) {
  const given = read(context.query, { confirmation_number: text, first_name: text, last_name: text });
  const { confirmation_number: number, first_name: first, last_name: last } = given;
  const known = context.state.reservations[number];
  // A wrong name gets its own code here, because findReservation would answer RENTAL60040 for it.
  // Unknown numbers and reservations with refuseWith pass by, so that findReservation answers them
  // with their own code whatever the name.
  if (known && !known.refuseWith && !isNamed(known.driver, { first, last })) {
    throw refusal('ZOMQPV00107', 'The name is not that of this reservation.');
  }
  // Still needed after the name check, as it also refuses the reservation of a member who is not
  // signed in.
  const reservation = findReservation(number, { first, last }, context);
  return {
    go_to: { parent: 'ticket-check-in-flow', children: [loadCheckIn(number, reservation, context)] },
  };
}

function initiate(context: CallContext) {
  const { reservation } = openCheckIn(context);
  const { refuseWith } = reservation.checkIn;
  // Comes before the eligibility flags, so that the particular code wins over the general
  // SANDBOX_REFUSED.
  if (refuseWith) throw refusal(refuseWith, reasons[refuseWith] ?? 'You cannot check in online.');
  const pickup = branchRecord(reservation.booking.pickupBranch, context);
  if (!checkInFlags(reservation, pickup, context).universal_check_in_eligible) {
    throw refusal('SANDBOX_REFUSED', 'Online check-in is not open for this reservation.');
  }
  return {};
}

const reasons: Record<string, string> = {
  ZOMQPV00218: 'You have another reservation at the same time.',
  ZOMQPV00121: 'Your licence has expired.',
};

function commit(context: CallContext) {
  const { open, reservation, progress } = openCheckIn(context);
  if (!progress.driverConfirmed) throw refusal('SANDBOX_REFUSED', 'The driver is not confirmed.');
  if (!progress.protectionsSubmitted) throw refusal('SANDBOX_REFUSED', 'The protections are not submitted.');
  // The copy keeps later changes to the session's progress out of the committed check-in until the
  // next commit.
  reservation.checkedIn = structuredClone(progress);
  open.modifying = false;
  return {};
}

function startModifying(context: CallContext) {
  const { open, reservation } = shownCheckIn(context);
  if (!reservation.checkedIn) throw refusal('409', 'Check in first.');
  if (!reservation.mayChange) throw refusal('SANDBOX_REFUSED', 'This reservation cannot be changed.');
  loadCheckIn(open.confirmationNumber, reservation, context);
  // loadCheckIn has put a new object into the session, so the flag must be set on that one; open
  // is the object from before.
  shownCheckIn(context).open.modifying = true;
  return {};
}

function stopModifying(context: CallContext) {
  const { open, reservation } = shownCheckIn(context);
  // Loading again drops the uncommitted changes and, as the new object has no modifying flag, ends
  // the modifying. Outside of modifying nothing is reloaded, so the progress of a first check-in
  // survives.
  if (open.modifying) loadCheckIn(open.confirmationNumber, reservation, context);
  return {};
}

/** The answer still has the ticket, so that the app can tell what was cancelled. */
function cancel(context: CallContext) {
  const { open, reservation } = shownCheckIn(context);
  if (!reservation.checkedIn) throw refusal('409', 'Check in first.');
  // Must be read before the removals below, and is spread in last so that it wins over the later
  // session record.
  const { check_in } = sessionRecord(context);
  removeBooked(open.confirmationNumber, reservation, context);
  context.state.session.checkIn = undefined;
  return { session: { ...sessionRecord(context), check_in } };
}
