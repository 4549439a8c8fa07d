/** @jest-environment node */
import { STATE } from '../../constants';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import {
  cancelSolvaneCheckoutVehicle,
  clearSolvaneCheckoutState,
  commitSolvaneCheckout,
  initiateSolvaneCheckout,
  listSolvaneCheckoutVehicle,
  selectSolvaneCheckoutVehicle,
  updateSolvaneCheckoutPaymentMethod,
  updateSolvaneCheckoutProducts,
} from './club-checkout';
import {
  checkRentalExtendEligibility,
  clearExtendRentalState,
  commitRentalExtend,
  initiateRentalExtend,
} from './extend-rental';

const { EXTEND_RENTAL, SOLVANE_CHECKOUT } = STATE.TOVO;
const REFUSED = { messages: [{ code: 'X', message: 'Too late', priority: 'ERROR' }] };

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

/**
 * The parent of the eligibility, initiate and commit parts, so a check also notices a part that
 * was not meant to change.
 */
const extension = () => readPlain(store.getState(), ['nuvi', 'tovo', 'extend_rental']);
const ticketOf = (path: typeof SOLVANE_CHECKOUT.INITIATE) => readPlain(store.getState(), path);

test('knows of each rental whether it may be extended', async () => {
  const check = async (ticket_number: string, eligible: boolean) => {
    const path = `reservations/extend/eligibility/${ticket_number}`;
    await sandbox.plan({ method: 'GET', path, body: { ticket: { ticket_number, eligible } } });
    return store.dispatch(checkRentalExtendEligibility(ticket_number));
  };
  // Two checks at once: each adds its own ticket to the map, and neither overwrites the other's.
  await Promise.all([check('A', true), check('B', true)]);
  const known = { A: { ticket_number: 'A', eligible: false }, B: { ticket_number: 'B', eligible: true } };
  // The thunk resolves to the whole map, not to the one ticket. A was eligible before and is
  // replaced by the new answer, while B stays.
  expect(await check('A', false)).toEqual(known);
  expect(extension()).toEqual({ eligibility: known, initiate: {}, commit: {} });

  // `initiate: false` spares that part; the other two are gone, not emptied to `{}`. The next
  // check has to build the map anew, and A does not come back.
  store.dispatch(clearExtendRentalState({ initiate: false }));
  expect(extension()).toEqual({ initiate: {} });
  expect(await check('B', true)).toEqual({ B: known.B });
});

test('extends a rental as it was initiated', async () => {
  const initiated = { return_time: '2024-05-04T10:00', ticket_session_id: 'S/1' };
  // The slash of the id has to be encoded, as a bare one would split it into two path segments.
  const path = (step: string) => `reservations/extend/${step}/S%2F1`;
  await sandbox.plan({ method: 'POST', path: path('initiate'), body: { ticket: initiated } });
  // Two plans for one path are used up in order: the first commit is refused, the second succeeds.
  await sandbox.plan({ method: 'POST', path: path('commit'), body: REFUSED });
  await sandbox.plan({ method: 'POST', path: path('commit'), body: { ticket: { ticket_number: 'A' } } });

  const wish = { ticketSessionId: 'S/1', return_time: '2024-05-04T09:00' };
  expect(await store.dispatch(initiateRentalExtend({ payload: wish }))).toEqual(initiated);
  // Called without a payload, the commit takes the session id and the return time from the stored
  // ticket. A refusal resolves to the answer itself and writes nothing, so the same call can be
  // repeated.
  expect(await store.dispatch(commitRentalExtend())).toEqual(REFUSED);
  expect(readPlain(store.getState(), EXTEND_RENTAL.COMMIT)).toEqual({});
  expect(await store.dispatch(commitRentalExtend())).toEqual({ ticket_number: 'A' });
  expect(extension()).toEqual({ eligibility: {}, initiate: initiated, commit: { ticket_number: 'A' } });
  // The session id goes into the path, not into the body. The commits send 10:00, the time of the
  // ticket that came back, not the 09:00 first wished for.
  expect((await sandbox.log()).map(({ body }) => body)).toEqual([
    { return_time: '2024-05-04T09:00' },
    { return_time: '2024-05-04T10:00' },
    { return_time: '2024-05-04T10:00' },
  ]);
});

const OF_SESSION = { ticketSessionId: 'S1' };
const { INITIATE, COMMIT, VEHICLES } = SOLVANE_CHECKOUT;

// The last column is the place where the ticket is kept: the commit has its own, the other four
// steps share one.
test.each([
  ['GET', 'C1/initiate', initiateSolvaneCheckout({ payload: { confirmationNumber: 'C1' } }), INITIATE],
  [
    'POST',
    'S1/selectVehicle',
    selectSolvaneCheckoutVehicle({ payload: { ...OF_SESSION, vin: 'V' } }),
    INITIATE,
  ],
  [
    'POST',
    'S1/updateProducts',
    updateSolvaneCheckoutProducts({ payload: { ...OF_SESSION, products: {} } }),
    INITIATE,
  ],
  [
    'POST',
    'S1/updatePayment',
    updateSolvaneCheckoutPaymentMethod({ payload: { ...OF_SESSION, payment_ids: [] } }),
    INITIATE,
  ],
  ['POST', 'S1/commit', commitSolvaneCheckout({ payload: OF_SESSION }), COMMIT],
] as const)('keeps the ticket of a club checkout: %s %s', async (method, step, thunk, path) => {
  const ticket = { ticket_session_id: 'S1' };
  const call = { method, path: `reservations/checkout/${step}` };
  await sandbox.plan({ ...call, body: { ticket } });
  await sandbox.plan({ ...call, body: REFUSED });
  expect(await store.dispatch(thunk)).toEqual(ticket);
  expect(await store.dispatch(thunk)).toEqual(REFUSED);
  // Checked after the refusal: the ticket of the first answer is still in its place, and the other
  // place is still empty.
  expect([INITIATE, COMMIT].map(ticketOf)).toEqual([INITIATE, COMMIT].map(at => (at === path ? ticket : {})));

  store.dispatch(clearSolvaneCheckoutState());
  expect([INITIATE, COMMIT].map(ticketOf)).toEqual([undefined, undefined]);
});

test('keeps the vehicles of each checkout session, also when a vehicle is given back', async () => {
  const list = async (ticketSessionId: string, vehicles: string[]) => {
    const path = `reservations/checkout/${ticketSessionId}/getAvailableVehicles`;
    await sandbox.plan({ method: 'GET', path, body: { vehicles } });
    return store.dispatch(listSolvaneCheckoutVehicle({ payload: { ticketSessionId } }));
  };
  await list('S1', ['V1']);
  // An empty list is kept under its session too, so S2 is known to have no vehicles, and S1 keeps
  // its own.
  expect(await list('S2', [])).toEqual({ S1: ['V1'], S2: [] });

  await sandbox.plan({ method: 'POST', path: 'reservations/checkout/cancelVehicle', body: { ticket: {} } });
  const cancelled = await store.dispatch(cancelSolvaneCheckoutVehicle({ payload: { ticket_number: 'A' } }));
  // The caller gets the whole answer here, not the ticket inside it.
  expect(cancelled).toEqual({ ticket: {} });
  store.dispatch(clearSolvaneCheckoutState());
  // Clearing the checkout removes the tickets but leaves the vehicle lists.
  expect(readPlain(store.getState(), VEHICLES.BY_SESSION_ID)).toEqual({ S1: ['V1'], S2: [] });
});
