/** @jest-environment node */
import { STATE } from '../constants';
import { makeStore } from '../store/make-store';
import { readPlain } from '../store/state';
import type { Store } from '../store/types';
import { startSandbox } from '../testing';
import { nuviTripsActions } from './trips';

const { retrieve, past } = nuviTripsActions;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
// Each test gets a fresh store and an emptied sandbox, so neither form values nor logged calls
// carry over.
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
});
afterAll(() => sandbox.close());

test('keeps what a guest looks a booking up with', () => {
  const form = () => readPlain(store.getState(), STATE.UI.TRIPS.RETRIEVE.PATH);
  const { set, unset } = retrieve.state;

  store.dispatch(set(null, { confirmationNumber: '123', firstName: 'Alice', lastName: 'Archer' }));
  // Writing the whole record merges: the empty first name does not replace "Alice", and the last
  // name that is not given stays.
  store.dispatch(set(null, { confirmationNumber: '456', firstName: '' }));
  expect(form()).toEqual({ confirmationNumber: '456', firstName: 'Alice', lastName: 'Archer' });

  // Written by its type, an empty string is kept, unlike in the whole record above. Clearing
  // leaves null in place of the value, and the unknown type "last_name" changes nothing.
  store.dispatch(set('firstName', ''));
  store.dispatch(unset('lastName'));
  store.dispatch(set('last_name' as 'lastName', 'Baker'));
  expect(form()).toEqual({ confirmationNumber: '456', firstName: '', lastName: null });
});

test('finds past rentals by name and licence', async () => {
  const { state, getUnauthPastRental } = past.unauth;
  const found = { trip_summaries: [{ invoice_number: '1' }] };
  // Planned three times, once for each lookup below: with an untouched form, a filled one and a
  // cleared one. The log then shows that cleared members are sent as null, not left out.
  await sandbox.plan({ method: 'POST', path: 'trips/past/unauth', body: found, times: 3 });

  await store.dispatch(getUnauthPastRental());
  store.dispatch(state.set(null, { last_name: 'Archer', driver_license: 'A1' }));
  expect(await store.dispatch(getUnauthPastRental())).toEqual(found);
  store.dispatch(state.unset());
  await store.dispatch(getUnauthPastRental());

  expect((await sandbox.log()).map(({ body }) => body)).toEqual([
    {},
    { last_name: 'Archer', driver_license: 'A1' },
    { last_name: null, driver_license: null },
  ]);
  expect(readPlain(store.getState(), STATE.TOVO.TRIPS.PAST_UNAUTH)).toEqual(found);
});
