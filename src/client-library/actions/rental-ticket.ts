/*
 * Holds the new return of a running rental as one record, fills it from a session and sends it.
 * The slice's two halves edit the same date_time text, and the request reads the whole record when
 * it is dispatched. Filling replaces the record, so it has to come before the renter's own
 * changes.
 */
import { STATE } from '../constants';
import { inSession } from '../constants/state-paths';
import type { ClockText, SessionAnswer } from '../records';
import { request } from '../request/request';
import type { RequestResult } from '../request/types';
import { tovoRentalTicketServices } from '../services/rental-ticket';
import { readPlain } from '../store/state';
import type { Thunk } from '../store/types';
import { halfMember } from './half-of-stamp';
import type { HydrationSource } from './hydration-source';
import { sessionFor } from './hydration-source';
import { setNuviState } from './nuvi-state';
import { makeSlice, write } from './slice';

export const { INITIATE, DATE_TIME } = STATE.UI.RENTAL_TICKET;

/**
 * date_time joins both halves with a T, as in '2024-05-03T10:00'; while one half is empty the text
 * is '2024-05-03T' or 'T10:00'.
 */
interface ReturnChange {
  return_location?: { id?: string; date_time?: ClockText };
}

/** Where and when a running rental is to be returned. "date" and "time" each change their half. */
export const rentalTicketState = makeSlice<
  ReturnChange,
  Record<'date' | 'time', { timestamp?: string | null }>
>({
  // Replaces the record: a change with only a date_time drops the id that was stored.
  setWhole: (change = {}) => write(setNuviState(INITIATE, change)),
  clearWhole: () => write(setNuviState(INITIATE, {})),
  members: {
    date: halfMember({ path: DATE_TIME, part: 'date' }),
    time: halfMember({ path: DATE_TIME, part: 'time' }),
  },
  isSilent: true,
});

/** Asks what the new return costs. */
export function initiateRental(): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return (dispatch, getState) => {
    const payload = readPlain(getState(), INITIATE);
    return dispatch(request({ service: tovoRentalTicketServices.modifyInitiate, data: { payload } }));
  };
}

/** Fills the return from the session's rental, or from the given session. */
export function hydrateUiRentalTicketState(source: HydrationSource = {}): Thunk {
  return (dispatch, getState) => {
    const session = sessionFor(getState(), source);
    const return_location = {
      date_time: readPlain(session, inSession('rental.ticket.return_time')),
      id: readPlain(session, inSession('rental.ticket.return_location.id')),
    };
    // Written even if the session has no rental. Both members are then undefined and an earlier
    // return is overwritten.
    dispatch(rentalTicketState.set(null, { return_location }));
  };
}

/** The return of a running rental. */
export const nuviRentalTicketActions = { rentalTicketState, initiateRental, hydrateUiRentalTicketState };
