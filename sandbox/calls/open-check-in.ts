import type { CallContext } from '../core/call';
import { refusal } from '../core/call';
import type { BookedReservation, CheckInProgress } from '../data/reservations';
import { startCheckIn } from '../data/reservations';
import type { OpenCheckIn } from '../data/state';

/** What the calls of an online check-in start from. Those that come out of order are told that it has ended. */

/** Opens the ticket of a reservation, and tells where the app goes on with it. */
export function loadCheckIn(
  confirmationNumber: string,
  reservation: BookedReservation,
  { state }: CallContext,
): 'START' | 'CONFIRMATION' {
  const { checkedIn } = reservation;
  state.session.checkIn = {
    confirmationNumber,
    progress: checkedIn ? structuredClone(checkedIn) : startCheckIn(reservation),
  };
  return checkedIn ? 'CONFIRMATION' : 'START';
}

interface ShownCheckIn {
  open: OpenCheckIn;
  reservation: BookedReservation;
}

export function shownCheckIn({ state }: CallContext): ShownCheckIn {
  const open = state.session.checkIn;
  const reservation = state.reservations[open?.confirmationNumber ?? ''];
  if (!open || !reservation) throw refusal('409', 'Open a check-in first.');
  return { open, reservation };
}

/** A committed check-in changes only while it is being modified. */
export function openCheckIn(context: CallContext): ShownCheckIn & { progress: CheckInProgress } {
  const { open, reservation } = shownCheckIn(context);
  if (reservation.checkedIn && !open.modifying) {
    throw refusal('409', 'This reservation is checked in already.');
  }
  return { open, reservation, progress: open.progress };
}
