/*
 * Lets a guest look up trips without signing in. Two forms keep what the guest types in the state
 * tree, and the lookup of past rentals sends what its form holds. Fill in that form before
 * dispatching the lookup, which takes no arguments of its own.
 */
import { STATE } from '../constants';
import type { PastTripsAnswer } from '../records';
import { request } from '../request/request';
import type { RequestResult } from '../request/types';
import { tovoPastServices } from '../services/trips';
import { readPlain } from '../store/state';
import type { Thunk } from '../store/types';
import { makeForm } from './form';

const { RETRIEVE, PAST_UNAUTH } = STATE.UI.TRIPS;

/** With what a guest finds a booking. */
const retrieveState = makeForm({
  confirmationNumber: RETRIEVE.CONFIRMATION_NUMBER,
  firstName: RETRIEVE.FIRST_NAME,
  lastName: RETRIEVE.LAST_NAME,
});

/** With what a guest finds past rentals. */
const unauthState = makeForm({
  last_name: PAST_UNAUTH.LAST_NAME,
  driver_license: PAST_UNAUTH.DRIVER_LICENSE,
});

export function getUnauthPastRental(): Thunk<Promise<RequestResult<PastTripsAnswer>>> {
  return (dispatch, getState) => {
    // Read on dispatch, not when the thunk is made, so the latest input counts. The record goes
    // out as it stands, including members that were cleared to null.
    const payload = readPlain(getState(), PAST_UNAUTH.PATH);
    return dispatch(request({ service: tovoPastServices.unauth, data: { payload } }));
  };
}

/** Looking up trips without signing in. */
export const nuviTripsActions = {
  retrieve: { state: retrieveState },
  past: { unauth: { getUnauthPastRental, state: unauthState } },
};
