// Filled next.
import type { PastTripsAnswer } from '../records';
import type { RequestResult } from '../request/types';
import type { Thunk } from '../store/types';
import { pendingSlice, pendingThunk } from './pending';
import type { Slice } from './slice';

type Fields<Name extends string> = Partial<Record<Name, string | null>>;
type LookUp<Name extends string> = Slice<Fields<Name>, Record<Name, string | null | undefined>>;

/** With what a guest finds a booking. Writing it whole skips empty members. */
const retrieveState: LookUp<'confirmationNumber' | 'firstName' | 'lastName'> = pendingSlice;

/** With what a guest finds past rentals. */
const unauthState: LookUp<'last_name' | 'driver_license'> = pendingSlice;

export function getUnauthPastRental(): Thunk<Promise<RequestResult<PastTripsAnswer>>> {
  return pendingThunk;
}

/** Looking up trips without signing in. */
export const nuviTripsActions = {
  retrieve: { state: retrieveState },
  past: { unauth: { getUnauthPastRental, state: unauthState } },
};
