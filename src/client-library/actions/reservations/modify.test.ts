/** @jest-environment node */
import { STATE } from '../../constants';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { commitState } from './commit';
import { extrasState } from './extras';
import { initiateState } from './initiate';
import { modifyAbort, modifyStart, oneClickModify } from './modify';

const { COMMIT, EXTRAS, INITIATE } = STATE.UI.RESERVATIONS;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
// A half-made booking with one value in each of the three parts, so that a part wrongly kept or
// wrongly cleaned shows up.
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
  store.dispatch(initiateState.set('contract', { contract_number: 'HALF-MADE' }));
  store.dispatch(extrasState.set(null, [{ code: 'GPS', quantity: 1 }]));
  store.dispatch(commitState.set('flight_number', { flight_number: '123' }));
});
afterAll(() => sandbox.close());

const filledIn = () => [INITIATE, EXTRAS, COMMIT].map(path => readPlain<unknown>(store.getState(), path));
const HALF_MADE = [
  { contract_number: 'HALF-MADE' },
  [{ code: 'GPS', quantity: 1 }],
  { airline_information: { flight_number: '123' } },
];

/**
 * The booking in the session differs from the half-made one: its age belongs in the initiate part
 * and its driver in the commit part, and it has no extras.
 */
const session = {
  tovo: { timeout: 1200, reservation: { initiate_request: { renter_age: 25 } } },
  prax: { reservation: { driver_info: { first_name: 'Alice' } } },
};
const REFUSED = { messages: [{ code: 'X', message: 'Too late', priority: 'ERROR' }] };

// Opening a change replaces the three parts: the contract number, GPS and the flight number go,
// and the session's age and driver come in. Giving it up leaves them empty. A refused answer keeps
// them as they were, in either direction.
test.each([
  [
    'opens a change with the booking alone',
    modifyStart,
    'start',
    { session },
    [{ renter_age: 25 }, [], { driver_info: { first_name: 'Alice' } }],
  ],
  ['keeps everything when no change can be opened', modifyStart, 'start', REFUSED, HALF_MADE],
  ['gives a change up', modifyAbort, 'abort', {}, [{}, [], {}]],
  ['keeps everything when a change cannot be given up', modifyAbort, 'abort', REFUSED, HALF_MADE],
])('%s', async (_, call, step, body, expected) => {
  await sandbox.plan({ method: 'POST', path: `reservations/modify/${step}`, body });
  expect(await store.dispatch(call())).toEqual(body);
  expect(filledIn()).toEqual(expected);
});

test('opens a change at one step', async () => {
  const path = 'reservations/oneClick/modify/extras';
  await sandbox.plan({ method: 'GET', path, body: {} });
  await store.dispatch(oneClickModify('extras'));
  expect(await sandbox.log()).toMatchObject([{ path, answer: 'ok' }]);
  // This call neither cleans nor fills in anything, so the half-made booking is still there after
  // a success.
  expect(filledIn()).toEqual(HALF_MADE);
});
