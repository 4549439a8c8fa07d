/** @jest-environment node */
import { STATE } from '../../constants';
import type { ExchangeType, RentalLocation, ResInitiateRecord } from '../../records';
import { makeStore } from '../../store/make-store';
import { readPlain } from '../../store/state';
import type { Store } from '../../store/types';
import { startSandbox } from '../../testing';
import { cleanNonSessionReservationState } from '../clean';
import { setNuviState } from '../nuvi-state';
import { initiate, initiateState } from './initiate';

const { INITIATE, CAR_CLASS, EXTRAS } = STATE.UI.RESERVATIONS;
const { set, unset } = initiateState;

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

const filledIn = () => readPlain(store.getState(), INITIATE);
const fillIn = (record: ResInitiateRecord) => store.dispatch(setNuviState(INITIATE, record));
const sentPaths = async () => (await sandbox.log()).map(({ path }) => path);

/**
 * Ages as a location brings them along. The option with `selected` is taken when the renter's own
 * age is not among the values, here 30.
 */
const AGES = [
  { label: '21', value: '21', selected: false },
  { label: '25-29', value: '25', selected: false },
  { label: '30+', value: '30', selected: true },
];
const branch = (id: string): RentalLocation => ({ id, additional_data: { age_options: AGES } });
const AIRPORT = branch('1001');
const CITY_BRANCH = branch('1002');
/**
 * It has no `additional_data`, so its ages have to be loaded by country, unlike those of the two
 * branches above.
 */
const NORTHPORT = { id: 'np', type: 'CITY', address: { country_code: 'GB' } } as RentalLocation;

const setLocation = (location: RentalLocation, exchangeType?: ExchangeType) =>
  store.dispatch(set('location', { location, exchangeType }));
const ids = () => {
  const { pickup_location_id, return_location_id, one_way_rental } = filledIn() ?? {};
  return [pickup_location_id, return_location_id, one_way_rental];
};

// `car_class` ends up in `car_class_code` and `contract` in `contract_number`. `car_classes` is
// set and removed again, so `car_class_codes` must be missing from the result, not left as an
// empty list.
test('keeps single members, some under another name, and removes them', () => {
  store.dispatch(set('car_class', { code: 'ECAR' }));
  store.dispatch(set('car_classes', { codes: ['ECAR', 'ICAR'] }));
  store.dispatch(set('contract', { contract_number: 'WKND1' }));
  store.dispatch(set('preferred_car_class_codes', { code_classes: ['ICAR'] }));
  store.dispatch(set('preferred_car_category_code', { code_category: '100' }));
  store.dispatch(set('travel_purpose', { travel_purpose: 'LEISURE' }));
  store.dispatch(unset('car_classes'));
  expect(filledIn()).toEqual({
    car_class_code: 'ECAR',
    contract_number: 'WKND1',
    preferred_car_class_codes: ['ICAR'],
    preferred_car_category_code: '100',
    travel_purpose: 'LEISURE',
  });
  store.dispatch(unset());
  expect(filledIn()).toEqual({});
});

test('warns of a type that does not exist, and writes nothing', () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const before = store.getState();
  // `toString` is a name that objects inherit, so it shows that types are looked up among the
  // slice's own members; a plain index lookup would find a function and give no warning.
  for (const type of ['vehicle_logistics', 'toString']) {
    store.dispatch(set(type as 'contract', {}));
    store.dispatch(unset(type as 'contract'));
    expect(warn.mock.calls).toEqual([
      [`${type} is not a supported state type`],
      [`${type} is not a supported state type`],
    ]);
    warn.mockClear();
  }
  // The same object, not just an equal one: no action has changed the state.
  expect(store.getState()).toBe(before);
  warn.mockRestore();
});

test('keeps one coupon and one answer for each question', () => {
  store.dispatch(set('coupon', { code: 'A' }));
  store.dispatch(set('coupon', { code: 'B', index: 1 }));
  expect(filledIn()).toEqual({ coupons: ['B'] });
  fillIn({ coupons: ['A', 'B', 'C'] });
  // Taking out index 1 of A, B, C closes the gap, so C moves up to index 1.
  store.dispatch(unset('coupon', { index: 1 }));
  expect(filledIn()).toEqual({ coupons: ['A', 'C'] });

  fillIn({});
  const answer = (id: string, value: string) =>
    store.dispatch(set('additional_information', { additional_information: { id, value } }));
  answer('1', 'x');
  answer('2', 'y');
  // The id 1 is already there, so its answer is replaced in place and stays before 2. The id 3
  // below is unknown, and removing it changes nothing.
  answer('1', 'z');
  store.dispatch(unset('additional_information', { id: '3' }));
  expect(filledIn()?.additional_information).toEqual([
    { id: '1', value: 'z' },
    { id: '2', value: 'y' },
  ]);
  store.dispatch(unset('additional_information', { id: '1' }));
  expect(filledIn()?.additional_information).toEqual([{ id: '2', value: 'y' }]);
  store.dispatch(unset('additional_information'));
  expect(filledIn()).toEqual({});
});

test('puts a time together from its halves', () => {
  const exchangeType = 'pickup';
  // The thunks are built up front but read the stamp when dispatched, so each step works on what
  // the one before has left. The T stays with whichever half remains: `2030-05-03T` without a
  // time, `T10:00` without a date. When the last half goes, the member goes with it.
  const steps = [
    [set('date', { timestamp: '2030-05-03', exchangeType }), '2030-05-03T'],
    [unset('time'), '2030-05-03T'],
    [set('time', { timestamp: '10:00', exchangeType }), '2030-05-03T10:00'],
    [unset('date', { exchangeType }), 'T10:00'],
    [unset('time'), undefined],
    [set('timestamp', { timestamp: '2030-05-04T09:30', exchangeType }), '2030-05-04T09:30'],
    [unset('timestamp', { exchangeType: 'return' }), '2030-05-04T09:30'],
    [unset('timestamp'), undefined],
  ] as const;
  for (const [step, expected] of steps) {
    store.dispatch(step);
    expect(filledIn()).toEqual(expected ? { pickup_time: expected } : {});
  }
});

describe('a location', () => {
  test('tells whether the rental is one-way', async () => {
    // One leg alone counts as one-way. The flag turns false when both ids agree, true again with
    // 1001 and 1002, and disappears with the last location.
    await setLocation(AIRPORT, 'pickup');
    expect(ids()).toEqual(['1001', undefined, true]);
    await setLocation(AIRPORT, 'return');
    expect(ids()).toEqual(['1001', '1001', false]);
    await setLocation(CITY_BRANCH, 'return');
    expect(ids()).toEqual(['1001', '1002', true]);
    store.dispatch(unset('location', { exchangeType: 'pickup' }));
    expect(ids()).toEqual([undefined, '1002', true]);
    store.dispatch(unset('location', { exchangeType: 'return' }));
    expect(ids()).toEqual([undefined, undefined, undefined]);
    await setLocation(CITY_BRANCH);
    expect(filledIn()).toMatchObject({
      one_way_rental: false,
      pickup_location: CITY_BRANCH,
      return_location: CITY_BRANCH,
      return_location_id: '1002',
    });
  });

  // The first column is the age before, the second the age after the pickup is set. 25 is among
  // the ages as a string or as a number, and keeps its type; a missing age, 0 and 23 are not, so
  // the selected 30 takes over.
  test.each([
    ['25', '25'],
    [25, 25],
    [undefined, '30'],
    [0, '30'],
    [23, '30'],
  ])('offers its usual age unless the renter has one of its ages: %p', async (renter_age, expected) => {
    fillIn({ renter_age });
    // The return location has no say in the age: it stays untouched until the pickup is set.
    await setLocation(AIRPORT, 'return');
    expect(filledIn()?.renter_age).toBe(renter_age);
    await setLocation(AIRPORT, 'pickup');
    expect(filledIn()?.renter_age).toBe(expected);
  });

  test('loads the ages of a city, which never makes a rental one-way', async () => {
    await setLocation(NORTHPORT, 'pickup');
    await setLocation(NORTHPORT, 'return');
    expect(filledIn()?.renter_age).toBe('30');
    expect(ids()).toEqual(['np', 'np', undefined]);
    // One request for two settings: the second sends nothing, and no hours are asked for a city.
    expect(await sentPaths()).toEqual(['renterage/country/GB']);
  });

  test('loads its hours once, from the chosen day on', async () => {
    store.dispatch(set('solr_hours_initial_date', { solr_hours_initial_date: '2030-05-03' }));
    await setLocation(AIRPORT);
    // Without a load the place is there at once.
    void setLocation(AIRPORT, 'pickup');
    // The log holds a single request although the location is set twice: the hours of the first
    // load are found again.
    expect(await sandbox.log()).toMatchObject([{ path: 'hours/1001', query: { from: '2030-05-03' } }]);
    expect(ids()).toEqual(['1001', '1001', false]);
  });

  test('is written although its hours could not be loaded', async () => {
    await sandbox.plan({ method: 'GET', path: 'hours/1001', status: 500 });
    await setLocation(AIRPORT);
    expect(ids()).toEqual(['1001', '1001', false]);
  });

  // AIRPORT is set on both legs and waits 80 ms for its hours, while the change happens in
  // between. A leg that the change has claimed keeps the later state, and the other still receives
  // 1001. Setting the return leg to 1002 thus gives 1001, 1002 and one-way. The last case spares
  // the initiate state, so no leg is claimed and both are written.
  test.each([
    ['the leg is set again', () => setLocation(CITY_BRANCH, 'return'), ['1001', '1002', true]],
    ['both are set again', () => setLocation(CITY_BRANCH), ['1002', '1002', false]],
    [
      'the leg is cleared',
      () => store.dispatch(unset('location', { exchangeType: 'pickup' })),
      [undefined, '1001', true],
    ],
    ['all is cleared', () => store.dispatch(unset()), [undefined, undefined, undefined]],
    [
      'the booking is forgotten',
      () => store.dispatch(cleanNonSessionReservationState()),
      [undefined, undefined, undefined],
    ],
    [
      'only the rest is forgotten',
      () => store.dispatch(cleanNonSessionReservationState({ cleanInitiateState: false })),
      ['1001', '1001', false],
    ],
  ])('is not written over a later wish: %s', async (_, change, expected) => {
    await sandbox.plan({ method: 'GET', path: 'hours/1001', delayMs: 80 });
    // Not awaited here, so that the change runs while the hours are still under way. Awaiting it
    // afterwards gives the late write its chance before the check.
    const slow = setLocation(AIRPORT);
    await change();
    await slow;
    expect(ids()).toEqual(expected);
  });
});

describe('a whole record', () => {
  test('is merged, without its empty members', async () => {
    // The empty `contract_number` and the null `coupons` of the record must not wipe out these
    // values. The `true` shows the opposite: `false` is a value of its own and replaces it.
    fillIn({ contract_number: 'OLD', coupons: ['A'], update_profile_with_partner_rewards: true });
    const record = {
      additional_information: [],
      contract_number: '',
      coupons: null,
      renter_age: 25,
      travel_purpose: 'LEISURE' as const,
      update_profile_with_partner_rewards: false,
    };
    expect(await store.dispatch(set(null, record))).toBe(record);
    expect(filledIn()).toEqual({
      additional_information: [],
      contract_number: 'OLD',
      coupons: ['A'],
      renter_age: 25,
      update_profile_with_partner_rewards: false,
    });
  });

  // With the flag both locations are used. Without it the pickup location goes to both legs and
  // the record's `return_location` is not read, hence 1001 twice.
  test.each([
    [true, ['1001', '1002', true]],
    [false, ['1001', '1001', false]],
  ])('brings its locations, one-way: %p', async (one_way_rental, expected) => {
    const record = { one_way_rental, pickup_location: AIRPORT, return_location: CITY_BRANCH };
    await store.dispatch(set(null, record));
    expect(ids()).toEqual(expected);
  });
});

describe('starting a booking', () => {
  const body = { session: { tovo: { timeout: 1200 }, prax: {} } };

  beforeEach(() => {
    fillIn({ renter_age: 25, contract_number: 'WKND1' });
    store.dispatch(setNuviState(CAR_CLASS, { code: 'ECAR' }));
    store.dispatch(setNuviState(EXTRAS, [{ code: 'GPS', quantity: 1 }]));
  });

  // The payload's age is meant for the request alone: 30 is sent in place of the stored 25, which
  // stays in the state. The flag keeps the extras through the cleaning.
  const start = () =>
    store.dispatch(
      initiate(
        { cleanExtrasState: false },
        { params: { policiesFormattedText: true }, payload: { renter_age: 30, auth_pin: '1234' } },
      ),
    );
  const carClass = () => readPlain(store.getState(), CAR_CLASS);

  test('sends what is filled in and what the caller adds, then forgets the later steps', async () => {
    await sandbox.plan({ method: 'POST', path: 'reservations/initiate', body });
    expect(await start()).toEqual(body);
    expect(await sandbox.log()).toMatchObject([
      {
        path: 'reservations/initiate',
        query: { policiesFormattedText: 'true' },
        body: { renter_age: 30, contract_number: 'WKND1', auth_pin: '1234' },
      },
    ]);
    expect(filledIn()).toEqual({ renter_age: 25, contract_number: 'WKND1' });
    expect(carClass()).toEqual({ redemption_day_count: false });
    expect(readPlain(store.getState(), EXTRAS)).toHaveLength(1);
  });

  test('forgets nothing when it is refused', async () => {
    const messages = [{ code: 'X', message: 'No cars', priority: 'ERROR' as const }];
    await sandbox.plan({ method: 'POST', path: 'reservations/initiate', messages });
    expect(await start()).toMatchObject({ messages });
    expect(carClass()).toEqual({ code: 'ECAR' });
  });
});
