/*
 * Runs a rental extension in three calls: eligibility, initiation and commit. Each has its own
 * state path under EXTEND_RENTAL, and the steps share data only through that state. The commit
 * takes no rental data from its caller: it reads the return time and ticket session from the
 * INITIATE path, so the initiation has to be answered first.
 */
import { STATE } from '../../constants';
import type { ClockText, RentalChangeTicket } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestOpts } from '../../request/types';
import { tovoReservationsServices } from '../../services/reservations';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { deleteNuviState } from '../nuvi-state';
import { write } from '../slice';
import type { ChangeArgs, Outcome } from './rental-change';
import { keepByKey, keepTicket } from './rental-change';

export const { EXTEND_RENTAL } = STATE.TOVO;
const { ELIGIBILITY, INITIATE, COMMIT } = EXTEND_RENTAL;

/** Asks whether a rental may be extended. Completes with what is known of all rentals, by ticket number. */
export function checkRentalExtendEligibility(
  ticketId: string,
  opts?: RequestOpts,
): Outcome<Record<string, RentalChangeTicket>> {
  return async dispatch => {
    const service = tovoReservationsServices.checkRentalExtendEligibility;
    const result = await dispatch(request({ service, data: { payload: { ticketId } }, opts }));
    // The ticket number is the key for keeping the answer, so a success without one is handed back
    // as it came, just like a failure.
    if (!isSuccess(result) || !result.ticket?.ticket_number) return result;
    return dispatch(keepByKey(ELIGIBILITY, result.ticket.ticket_number, result.ticket));
  };
}

export function initiateRentalExtend(
  data: ChangeArgs<{ ticketSessionId: string; return_time: ClockText }>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket> {
  return keepTicket(tovoReservationsServices.initiateRentalExtend, data, INITIATE, opts);
}

/** Extends as initiated. */
export function commitRentalExtend(opts?: RequestOpts): Outcome<RentalChangeTicket> {
  return (dispatch, getState) => {
    // The session id is kept as ticket_session_id but sent as ticketSessionId. With nothing at
    // INITIATE, both fields become empty strings.
    const { return_time = '', ticket_session_id = '' } = readPlain(getState(), INITIATE) ?? {};
    const data = { payload: { return_time, ticketSessionId: ticket_session_id } };
    return dispatch(keepTicket(tovoReservationsServices.commitRentalExtend, data, COMMIT, opts));
  };
}

/** Forgets the kept answers, except those whose flag is false. */
export function clearExtendRentalState({
  eligibility = true,
  initiate = true,
  commit = true,
}: { eligibility?: boolean; initiate?: boolean; commit?: boolean } = {}): Thunk {
  // An omitted flag counts as true, so a call without arguments deletes all three paths, while {
  // commit: false } deletes ELIGIBILITY and INITIATE and leaves COMMIT.
  return write(
    ...(eligibility ? [deleteNuviState(ELIGIBILITY)] : []),
    ...(initiate ? [deleteNuviState(INITIATE)] : []),
    ...(commit ? [deleteNuviState(COMMIT)] : []),
  );
}
