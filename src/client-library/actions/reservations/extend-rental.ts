// Filled next.
import { STATE } from '../../constants';
import type { RentalChangeAnswer, RentalChangeTicket } from '../../records';
import type { RequestOpts, RequestResult } from '../../request/types';
import type { Thunk } from '../../store/types';
import { pendingThunk } from '../pending';
import type { ChangeArgs } from './club-checkout';

export const { EXTEND_RENTAL } = STATE.TOVO;

type Outcome<Kept> = Thunk<Promise<Kept | RequestResult<RentalChangeAnswer>>>;

/** Asks whether a rental may be extended. Completes with what is known of all rentals, by ticket number. */
export function checkRentalExtendEligibility(
  ticketId: string,
  opts?: RequestOpts,
): Outcome<Record<string, RentalChangeTicket>>;
export function checkRentalExtendEligibility() {
  return pendingThunk;
}

export function initiateRentalExtend(
  data: ChangeArgs<{ ticketSessionId: string; return_time: string }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket>;
export function initiateRentalExtend() {
  return pendingThunk;
}

/** Extends as initiated. */
export function commitRentalExtend(opts?: RequestOpts): Outcome<RentalChangeTicket>;
export function commitRentalExtend() {
  return pendingThunk;
}

/** Forgets the kept answers, except those whose flag is false. */
export function clearExtendRentalState(flags?: {
  eligibility?: boolean;
  initiate?: boolean;
  commit?: boolean;
}): Thunk;
export function clearExtendRentalState() {
  return pendingThunk;
}
