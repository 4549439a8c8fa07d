/** @jest-environment node */
import { STATE } from '../../constants';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { commit, commitState } from './commit';

const { set, unset } = commitState;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
// Each test gets a store of its own and a sandbox without earlier plans or log entries, so the
// order of tests doesn't matter.
beforeEach(() => {
  sandbox.reset();
  store = makeStore();
});
afterAll(() => sandbox.close());

/**
 * Reads the whole record afresh on each call, so it shows the state after the latest dispatch.
 */
const filledIn = () => readPlain(store.getState(), STATE.UI.RESERVATIONS.COMMIT);

// Callers name members flatly, and the paths decide the nesting. One answer given alone ends up
// inside a list, and unsetting `last_name` leaves its neighbour `first_name` in place.
test('sorts single members into driver, flight and the rest', () => {
  store.dispatch(set('first_name', { first_name: 'Alice' }));
  store.dispatch(set('last_name', { last_name: 'Example' }));
  store.dispatch(set('flight_number', { flight_number: '123' }));
  store.dispatch(set('billing_account', { billing_account: '77' }));
  store.dispatch(set('additional_information', { additional_information: { id: '1', value: 'x' } }));
  store.dispatch(unset('last_name'));
  expect(filledIn()).toEqual({
    driver_info: { first_name: 'Alice' },
    airline_information: { flight_number: '123' },
    billing_account: '77',
    additional_information: [{ id: '1', value: 'x' }],
  });
  store.dispatch(unset());
  expect(filledIn()).toEqual({});
});

// The steps share one store and build on each other, so their order counts. Both unset steps must
// also remove the derived `payment_method`, or the expected `{}` would not be reached. Setting a
// null `payment_id` differs from unsetting it: both keys remain, holding null.
test('pays with the payment that was chosen last, and with the first of several', () => {
  const steps = [
    [
      set('payment_ids', { payment_ids: 'a' }),
      { payment_ids: ['a'], payment_method: { payment_session_id: 'a' } },
    ],
    [
      set('payment_ids', { payment_ids: ['b', 'c'] }),
      { payment_ids: ['b', 'c'], payment_method: { payment_session_id: 'b' } },
    ],
    [unset('payment_ids'), {}],
    [
      set('payment_id', { payment_id: 'd' }),
      { payment_id: 'd', payment_method: { payment_session_id: 'd' } },
    ],
    [set('payment_id', { payment_id: null }), { payment_id: null, payment_method: null }],
    [unset('payment_id'), {}],
  ] as const;
  for (const [step, expected] of steps) {
    store.dispatch(step);
    expect(filledIn()).toEqual(expected);
  }
});

describe('a whole record', () => {
  // Mixes the cases that a merge tells apart: a filled name, an empty one, two kinds of `false`,
  // and two members at the end that the nested form doesn't carry over.
  const NESTED = {
    driver_info: { first_name: 'Alice', last_name: '', request_email_promotions: false },
    airline_information: { code: 'AA1' },
    auto_comms_consent_opt_in: false,
    payment_ids: ['a'],
    payment_id: 'b',
    partner_reward_program_code: 'P',
  };

  // The empty `last_name` leaves 'Example' standing, while `false` overwrites the earlier `true`.
  // `payment_id` and the partner code are dropped by the flattening, so the method comes from
  // `payment_ids`.
  test('is merged, with every "no" and without empty members', () => {
    store.dispatch(set('last_name', { last_name: 'Example' }));
    store.dispatch(set('auto_comms_consent_opt_in', { auto_comms_consent_opt_in: true }));
    store.dispatch(set(null, NESTED));
    expect(filledIn()).toEqual({
      driver_info: { first_name: 'Alice', last_name: 'Example', request_email_promotions: false },
      airline_information: { code: 'AA1' },
      auto_comms_consent_opt_in: false,
      payment_ids: ['a'],
      payment_method: { payment_session_id: 'a' },
    });
  });

  // With `format: false` the flattening is skipped, so `payment_id` gets through. It is written
  // after `payment_ids`, which is why the method is 'b' and not 'a'. The null address is left out.
  test('may be flat already, and then bring everything', () => {
    const flat = { code: 'AA1', payment_ids: ['a'], payment_id: 'b', partner_reward_program_code: 'P' };
    store.dispatch(set(null, { ...flat, email_address: null }, { format: false }));
    expect(filledIn()).toEqual({
      airline_information: { code: 'AA1' },
      payment_ids: ['a'],
      payment_id: 'b',
      payment_method: { payment_session_id: 'b' },
      partner_reward_program_code: 'P',
    });
  });

  test('without anything to keep writes nothing', () => {
    const before = store.getState();
    // Null, and the very same state object afterwards, show that no action went out.
    expect(store.dispatch(set(null, { driver_info: {} }))).toBeNull();
    expect(store.getState()).toBe(before);
  });
});

describe('booking', () => {
  // Gives every booking a `driver_info`, without which a `source_code` would have no place to go.
  beforeEach(() => store.dispatch(set('first_name', { first_name: 'Alice' })));

  test('sends what is filled in, with what the caller adds', async () => {
    await sandbox.plan({ method: 'POST', path: 'reservations/oci/commit', body: {} });
    const data = { endpoint: { online_check_in: true }, params: { profileUpdate: true } };
    // `online_check_in` appears twice with different jobs: in the options it goes into the body,
    // in `endpoint` it goes with the choice of path.
    await store.dispatch(commit({ source_code: 'APP', online_check_in: true, auto_check_in: false }, data));
    expect(await sandbox.log()).toMatchObject([
      { path: 'reservations/oci/commit', query: { profileUpdate: 'true' } },
    ]);
    // An exact comparison, unlike the one above, so that a stray `auto_check_in: false` in the
    // body would fail the test.
    expect((await sandbox.log())[0]?.body).toEqual({
      driver_info: { first_name: 'Alice', source_code: 'APP' },
      online_check_in: true,
    });
    // The options belong to this one request: the stored driver has no `source_code` afterwards.
    expect(filledIn()).toEqual({ driver_info: { first_name: 'Alice' } });
  });

  test('lets the caller build the body, but sends nothing without one', async () => {
    await sandbox.plan({ method: 'POST', path: 'reservations/commit', body: {} });
    const build = commit({}, {}, {}, payload => ({ payload: { ...payload, delivery: {} } }));
    await store.dispatch(build);
    // A builder that returns neither params nor payload makes the thunk reject. The log below,
    // with its single entry, shows that this happened before anything was sent.
    await expect(store.dispatch(commit({}, {}, {}, () => ({})))).rejects.toThrow(
      'actions.reservations.commit invalid data format.',
    );
    expect(await sandbox.log()).toMatchObject([{ body: { driver_info: {}, delivery: {} } }]);
  });
});
