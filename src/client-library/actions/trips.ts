import { STATE } from '../constants';
import type { PastTripsAnswer } from '../records';
import { request } from '../request/request';
import type { RequestResult } from '../request/types';
import { tovoPastServices } from '../services/trips';
import { batchActions } from '../store/batch-actions';
import type { KeyPath } from '../store/key-path';
import { readPlain } from '../store/state';
import type { Thunk } from '../store/types';
import { setNuviState } from './nuvi-state';
import type { Slice } from './slice';
import { makeSlice, write } from './slice';

const { RETRIEVE, PAST_UNAUTH } = STATE.UI.TRIPS;

/** With what a guest finds a booking. */
const retrieveState = makeLookUp({
  confirmationNumber: RETRIEVE.CONFIRMATION_NUMBER,
  firstName: RETRIEVE.FIRST_NAME,
  lastName: RETRIEVE.LAST_NAME,
});

/** With what a guest finds past rentals. */
const unauthState = makeLookUp({
  last_name: PAST_UNAUTH.LAST_NAME,
  driver_license: PAST_UNAUTH.DRIVER_LICENSE,
});

export function getUnauthPastRental(): Thunk<Promise<RequestResult<PastTripsAnswer>>> {
  return (dispatch, getState) => {
    const payload = readPlain(getState(), PAST_UNAUTH.PATH);
    return dispatch(request({ service: tovoPastServices.unauth, data: { payload } }));
  };
}

/** Looking up trips without signing in. */
export const nuviTripsActions = {
  retrieve: { state: retrieveState },
  past: { unauth: { getUnauthPastRental, state: unauthState } },
};

type Text = string | null | undefined;

/** A form of texts. Writing it whole skips empty ones; cleared ones are null. */
function makeLookUp<Name extends string>(
  paths: Record<Name, KeyPath<string>>,
): Slice<Partial<Record<Name, Text>>, Record<Name, Text>> {
  const names = Object.keys(paths) as Name[];
  const rows = names.map(name => [
    name,
    {
      set: (text: Text) => write(setNuviState(paths[name], text)),
      unset: () => write(setNuviState(paths[name], null)),
    },
  ]);
  return makeSlice<Partial<Record<Name, Text>>, Record<Name, Text>>({
    setWhole: (form = {}) => {
      const given = (Object.keys(form) as Name[]).filter(name => names.includes(name) && form[name]);
      return dispatch => dispatch(batchActions(...given.map(name => setNuviState(paths[name], form[name]))));
    },
    clearWhole: () => write(...names.map(name => setNuviState(paths[name], null))),
    members: Object.fromEntries(rows),
    isSilent: true,
  });
}
