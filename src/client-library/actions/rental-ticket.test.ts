/** @jest-environment node */
import { makeStore } from '../store/make-store';
import { readPlain } from '../store/state';
import type { Store } from '../store/types';
import { startSandbox } from '../testing';
import {
  DATE_TIME,
  hydrateUiRentalTicketState,
  INITIATE,
  initiateRental,
  rentalTicketState,
} from './rental-ticket';

const { set, unset } = rentalTicketState;
/**
 * Without a timestamp the half is set to undefined, which empties it like unset does.
 */
const setHalf = (part: 'date' | 'time', timestamp?: string) => set(part, { timestamp });

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
});
afterAll(() => sandbox.close());

const change = () => readPlain(store.getState(), INITIATE);

// The T stays as long as one half is filled, which tells '2024-05-03T' from 'T10:00'; with both
// halves empty the stamp becomes undefined. The order in which the halves are set does not matter.
// A stamp that has no T is left as it is, so a time set on '2024-05-03' changes nothing.
test.each([
  ['a date alone', [setHalf('date', '2024-05-03')], '2024-05-03T'],
  ['both halves', [setHalf('date', '2024-05-03'), setHalf('time', '10:00')], '2024-05-03T10:00'],
  ['an emptied date', [setHalf('time', '10:00'), setHalf('date', '2024-05-03'), setHalf('date')], 'T10:00'],
  ['a cleared date', [setHalf('time', '10:00'), setHalf('date', '2024-05-03'), unset('date')], 'T10:00'],
  ['a half that was clear already', [setHalf('date', '2024-05-03'), unset('time')], '2024-05-03T'],
  ['two cleared halves', [setHalf('date', '2024-05-03'), unset('date')], undefined],
  ['a stamp without a time', [set(null, returnAt('2024-05-03')), setHalf('time', '10:00')], '2024-05-03'],
])('keeps the return with %s', (_, thunks, expected) => {
  for (const thunk of thunks) store.dispatch(thunk);
  expect(readPlain(store.getState(), DATE_TIME)).toBe(expected);
});

test('fills the return from the rental and sends it', async () => {
  await sandbox.plan({ method: 'POST', path: 'rentalTicket/initiate', body: {} });
  const rental = { ticket: { return_time: '2024-05-03T10:00', return_location: { id: '1001' } } };
  store.dispatch(hydrateUiRentalTicketState({ actionSession: { rental } as object }));
  // Replaces 10:00 from the rental and keeps its date, hence the 12:30 on 2024-05-03 in the body
  // below.
  store.dispatch(setHalf('time', '12:30'));
  await store.dispatch(initiateRental());
  // Clearing comes after the request has been awaited, so the logged body still holds the place
  // and the time.
  store.dispatch(unset());
  expect(change()).toEqual({});

  // The stored session has no rental.
  store.dispatch(hydrateUiRentalTicketState());
  // Both members were written as undefined, which toEqual takes for an empty record.
  expect(change()).toEqual({ return_location: {} });

  const body = { return_location: { id: '1001', date_time: '2024-05-03T12:30' } };
  expect(await sandbox.log()).toMatchObject([{ method: 'POST', path: 'rentalTicket/initiate', body }]);
});

/**
 * A function declaration is hoisted, which lets the table above call it while the module is still
 * loading. An arrow function in a const would not be ready yet.
 */
function returnAt(date_time: string) {
  return { return_location: { date_time } };
}
