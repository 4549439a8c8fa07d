import type { CallContext } from '../core/call';
import type { OpenReservation } from '../data/state';
import { POINTS_PER_DAY } from './pricing';

/** What the member can spend on a reservation. While it is modified, the points it was booked with count again. */
export function spendablePoints(open: OpenReservation, { state }: Pick<CallContext, 'state'>): number {
  const member = state.members[state.session.memberNumber ?? ''];
  if (!member) return 0;
  const booked = state.reservations[open.confirmationNumber ?? ''];
  const spent = open.modifying && booked?.memberNumber === member.number ? booked.booking.redeemedDays : 0;
  return member.points + spent * POINTS_PER_DAY;
}

/** Takes the points of a booking from a member; a negative number of days gives them back. */
export function spendPoints(
  memberNumber: string | undefined,
  days: number,
  { state }: Pick<CallContext, 'state'>,
): void {
  const member = state.members[memberNumber ?? ''];
  if (member) member.points -= days * POINTS_PER_DAY;
}
