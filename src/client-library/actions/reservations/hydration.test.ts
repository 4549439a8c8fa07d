/** @jest-environment node */
import { STATE } from '../../constants';
import type { NuviSession } from '../../records';
import { casteImmutable } from '../../store/caste-immutable';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { setNuviState } from '../nuvi-state';
import { commitState } from './commit';
import { getCommitState, hydrateUiReservationsState } from './hydration';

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

const filledIn = () => readPlain(store.getState(), ['nuvi', 'ui', 'reservations']);

/**
 * What a fresh store holds. It is the expected result when a session has nothing to offer, and it
 * supplies the empty parts of the driver profile elsewhere.
 */
const AT_START = {
  car_class: { redemption_day_count: false },
  commit: {},
  driver_profile: { contact: {}, address: {}, drivers_license: {} },
  extras: [],
  initiate: {},
};

/**
 * With PREPAY as the one rate, the booked extras come from the fallback to the first rate.
 */
const CAR_CLASS = {
  code: 'ECAR',
  vehicle_rates: [
    { charge_type: 'PREPAY', extras: { equipment: [{ code: 'GPS', name: 'GPS', selected_quantity: 1 }] } },
  ],
};
/**
 * Has the shape of the server's record: coupons are objects, and billing, airline and payment data
 * are nested. Hydration has to flatten these, for example to the coupon code SAVE10.
 */
const BOOKED = {
  pickup_location: { id: '1001' },
  return_location: { id: '1002' },
  one_way_rental: true,
  pickup_time: '2030-05-03T10:00',
  renter_age: 25,
  coupons: [{ code: 'SAVE10', type: 'X' }],
  car_class_details: CAR_CLASS,
  additional_information: [
    { id: '1', value: 'old' },
    { id: '2', value: 'kept' },
  ],
  billing_account: { billing_account_number: '77', billing_account_type: 'CORP' },
  airline_info: { code: 'AA1', flight_number: '123' },
  driver_info: { first_name: 'Alice', request_email_promotions: false },
  selected_payment_method: { payment_session_id: 'p1' },
  profile_details: { loyalty_data: { loyalty_number: 'KP1' } },
};
/**
 * Branch and age differ from the booking's, so a result shows which source was used. It names no
 * return branch, and its coupon list is empty on purpose.
 */
const REQUEST = {
  pickup_location: { id: '1003' },
  renter_age: 30,
  coupons: [],
  product_code: 'PR',
  renter_age_label: '30+',
  preferred_car_class_codes: ['ICAR'],
};
/**
 * The booking carries loyalty number KP1, so a member with that number owns it and one with
 * another number does not.
 */
const member = (loyalty_number: string) => ({
  profile: { basic_profile: { first_name: 'Alice', loyalty_data: { loyalty_number } } },
});

/** Only the members that matter to a test. */
const session = (parts: object) => parts as NuviSession;
/**
 * Hands the session over as an argument, so the store needs none. The first test takes the other
 * way and puts it into the store.
 */
const hydrate = (parts: object, initiateFromTovo = false) =>
  store.dispatch(hydrateUiReservationsState({ actionSession: session(parts), initiateFromTovo }));

test('fills everything from the booking in the session', async () => {
  const prax = { reservation: BOOKED, profile: member('KP1') };
  store.dispatch(
    setNuviState(STATE.SESSION, session({ prax, tovo: { reservation: { initiate_request: REQUEST } } })),
  );
  await store.dispatch(hydrateUiReservationsState());
  // Two sources meet in initiate. Places, time and age are the booking's, while product code,
  // preferred classes and age label exist only in the request. That is why age 25 stands beside
  // the label "30+".
  expect(filledIn()).toEqual({
    car_class: CAR_CLASS,
    commit: {
      additional_information: BOOKED.additional_information,
      airline_information: { code: 'AA1', flight_number: '123' },
      billing_account: '77',
      billing_account_type: 'CORP',
      driver_info: { first_name: 'Alice', request_email_promotions: false },
      payment_ids: ['p1'],
      payment_method: { payment_session_id: 'p1' },
    },
    driver_profile: { ...AT_START.driver_profile, first_name: 'Alice' },
    extras: [{ code: 'GPS', name: 'GPS', quantity: 1 }],
    initiate: {
      additional_information: BOOKED.additional_information,
      car_class_code: 'ECAR',
      coupons: ['SAVE10'],
      one_way_rental: true,
      pickup_location: { id: '1001' },
      pickup_location_id: '1001',
      pickup_time: '2030-05-03T10:00',
      preferred_car_class_codes: ['ICAR'],
      product_code: 'PR',
      renter_age: 25,
      renter_age_label: '30+',
      return_location: { id: '1002' },
      return_location_id: '1002',
    },
  });
});

// One row for each place where hydration looks for a remembered request.
test.each([
  ['its usual place', { reservation: { initiate_request: REQUEST } }],
  ['another channel', { initiate_request: REQUEST }],
  ['a link', { deep_link_reservation: { reservation: REQUEST } }],
])('takes places and ages from the remembered request: %s', async (_, tovo) => {
  await hydrate({ tovo, prax: { reservation: BOOKED, profile: member('KP2') } }, true);
  // The request has only a pickup branch, 1003, and hydration passes no return branch on. The same
  // id for the return is filled in when the initiate state is set. The car class still comes from
  // the booking, as the flag concerns the first step alone.
  expect(filledIn()).toMatchObject({
    car_class: CAR_CLASS,
    // Somebody else's booking.
    driver_profile: AT_START.driver_profile,
    initiate: { pickup_location_id: '1003', return_location_id: '1003', renter_age: 30 },
  });
  // An empty coupon list is turned into null, which leaves no member in the state.
  expect(readPlain(store.getState(), STATE.UI.RESERVATIONS.INITIATE)).not.toHaveProperty('coupons');
});

// The list itself may be null, and so may its entries. Null entries are dropped, and when no code
// is left there is no list at all.
test.each([
  [null, undefined],
  [[null], undefined],
  [[null, { code: 'SAVE10' }], ['SAVE10']],
])('reads the coupons %j as the codes %j', async (coupons, codes) => {
  await hydrate({ prax: { reservation: { ...BOOKED, coupons } } });
  // The car class is written after the initiate step, so finding it shows that hydration ran on
  // past the odd coupons.
  expect(filledIn()).toMatchObject({ car_class: CAR_CLASS });
  expect(readPlain(store.getState(), STATE.UI.RESERVATIONS.INITIATE)?.coupons).toEqual(codes);
});

test('fills the later steps even when no request is remembered, and nothing from an empty session', async () => {
  // Neither a booking nor a request is there, so the store must look as it did at the start.
  await hydrate({ prax: {}, tovo: {} });
  expect(filledIn()).toEqual(AT_START);
  // The flag asks for a request that does not exist. The first step then gets an empty record, yet
  // class and extras still arrive from the booking.
  await hydrate({ prax: { reservation: BOOKED } }, true);
  expect(filledIn()).toMatchObject({ car_class: CAR_CLASS, extras: [{ code: 'GPS' }], initiate: {} });
});

describe('the last step', () => {
  // Calls the function directly, without writing to the store. The cast brings the plain session
  // into the form in which the store holds it.
  const last = (parts: object, merge?: boolean) =>
    getCommitState(casteImmutable(session(parts)), store.getState(), merge);
  const tovo = { pre_selected: { reservation: BOOKED } };

  test('comes from what the server chose, but a booking hides that', () => {
    expect(last({ tovo })).toMatchObject({ first_name: 'Alice', payment_ids: ['p1'] });
    // This booking has nothing but a billing account. Its missing first name and payment ids still
    // override the chosen ones, giving undefined and null. The payment method is the exception: it
    // is left out when absent, so "p1" shines through.
    const both = last({ tovo, prax: { reservation: { billing_account: BOOKED.billing_account } } });
    expect(both).toMatchObject({ billing_account: '77', payment_method: { payment_session_id: 'p1' } });
    expect(both?.first_name).toBeUndefined();
    expect(both?.payment_ids).toBeNull();
    expect(last({})).toBeNull();
  });

  test('keeps answers that were given already, when asked to', () => {
    // One case for each rule: answer 1 has a value and replaces the booking's "old", answer 2 is
    // blank and gives way to "kept", and answer 3 is dropped because the booking has no such
    // question.
    const additional_information = [
      { id: '1', value: 'new' },
      { id: '2', value: '' },
      { id: '3', value: 'unasked' },
    ];
    store.dispatch(commitState.set(null, { additional_information }));
    const prax = { reservation: BOOKED };
    expect(last({ prax }, true)?.additional_information).toEqual([
      { id: '1', value: 'new' },
      { id: '2', value: 'kept' },
    ]);
    // Without the merge flag the answers in the store are ignored, although they are still there.
    expect(last({ prax })?.additional_information).toEqual(BOOKED.additional_information);
  });
});
