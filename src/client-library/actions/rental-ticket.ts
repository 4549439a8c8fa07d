// Filled next.
import { STATE } from '../constants';
import type { NuviSession, SessionAnswer } from '../records';
import type { RequestResult } from '../request/types';
import type { Thunk } from '../store/types';
import { pendingSlice, pendingThunk } from './pending';
import type { Slice } from './slice';

export const { INITIATE, DATE_TIME } = STATE.UI.RENTAL_TICKET;

interface ReturnChange {
  return_location?: { id?: string; date_time?: string };
}

/** Where and when a running rental is to be returned. "date" and "time" each change their half. */
export const rentalTicketState: Slice<
  ReturnChange,
  Record<'date' | 'time', { timestamp?: string | null }>
> = pendingSlice;

/** Asks what the new return costs. */
export function initiateRental(): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return pendingThunk;
}

/** Fills the return from the session's rental, or from the given session. */
export function hydrateUiRentalTicketState(options?: { actionSession?: NuviSession | null }): Thunk;
export function hydrateUiRentalTicketState() {
  return pendingThunk;
}

/** The return of a running rental. */
export const nuviRentalTicketActions = { rentalTicketState, initiateRental, hydrateUiRentalTicketState };
