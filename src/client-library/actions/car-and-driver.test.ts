/** @jest-environment node */
import { STATE } from '../constants';
import type { CdaInitiateRecord } from '../records';
import { makeStore } from '../store/make-store';
import { readPlain } from '../store/state';
import type { Store } from '../store/types';
import { startSandbox } from '../testing';
import { nuviCarAndDriverActions, prepareInitiatePayload } from './car-and-driver';

/**
 * The members are taken from the exported bundle, so the tests reach these thunks and slices the
 * same way callers do.
 */
const { getCdaSession, initiate, initiateState, travelerInformation, travelerInfoState } =
  nuviCarAndDriverActions;

/**
 * One server is started for the whole file. What was planned on it is reset before each test, and
 * the store is built anew, so no trip or traveller carries over from one test to the next.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;

beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => {
  // It has no server for cars with a driver: the one for bookings takes their calls, and wants its headers.
  sandbox.reset({
    CDA_ORIGIN_URL: `${sandbox.origin}/kovara-kwt/cda/`,
    CDA_HEADERS: {
      locale: 'en_GB',
      domain_country_of_residence: 'GB',
      BRAND: 'KOVARA',
      CHANNEL: 'MOBILE',
      APP_VERSION: '8.1.0',
      PLATFORM: 'ANDROID',
    },
  });
  store = makeStore();
});
afterAll(() => sandbox.close());

const trip = () => readPlain(store.getState(), STATE.UI.CAR_AND_DRIVER.INITIATE_PATH);
const traveler = () => readPlain(store.getState(), STATE.UI.CAR_AND_DRIVER.TRAVELER_INFORMATION.PASSENGER);

/**
 * Latitude 0 is falsy but still counts as a place. PORT can therefore become a destination in the
 * payload, which a plain truthiness check would prevent.
 */
const [HOME, SHOP, PORT] = ['home', 'shop', 'port'].map(uid => ({ uid, latitude: 0 }));

test('fills trip and traveller from the session and sends them', async () => {
  // No booking type is given, so the trip falls back to POINT_TO_POINT. That is why the requested
  // duration of 3 is sent as 0 further down.
  const booking = {
    pickup: { pickup_date_time: '2030-05-01T10:00', location: HOME },
    extra_stops: [SHOP],
    dropoff: { location: PORT },
    requested_duration: 3,
    passenger: { first_name: 'Alice' },
  };
  // The refused answer carries a complete booking next to its error message, which shows that the
  // message alone is enough to keep the booking out of the state.
  const refused = { messages: [{ code: 'X', message: 'No', priority: 'ERROR' }], vessa: { booking } };
  const path = 'cda/session/current';
  await sandbox.plan({ method: 'GET', path, body: refused });
  expect(await store.dispatch(getCdaSession())).toEqual(refused);
  expect(trip()?.extra_stops).toEqual([]);

  await sandbox.plan({ method: 'GET', path, body: { vessa: { booking } } });
  await store.dispatch(getCdaSession());
  // One plan with a wildcard answers both posts that follow.
  await sandbox.plan({ method: 'POST', path: 'cda/*', body: {}, times: 2 });
  await store.dispatch(initiate({ params: { a: 1 } }));
  await store.dispatch(travelerInformation());

  // The session names only the first name. The other fields are written as empty texts, so they
  // are sent as such.
  const passenger = {
    first_name: 'Alice',
    last_name: '',
    day_phone: '',
    cell_phone: '',
    evening_phone: '',
    email_address: '',
  };
  // The first two entries in the log are the session calls, and slicing them off leaves the two
  // posts. The state held the stops SHOP and PORT by then; PORT, the last one, went out as the
  // drop-off.
  expect((await sandbox.log()).slice(2)).toMatchObject([
    {
      path: 'cda/reservations/initiate',
      query: { a: '1' },
      body: {
        pickup: booking.pickup,
        extra_stops: [SHOP],
        dropoff: { as_directed: false, location: PORT },
        number_of_passengers: 1,
        requested_duration: 0,
        booking_type: 'POINT_TO_POINT',
      },
    },
    { path: 'cda/reservations/travelerInformation', body: { booker: passenger, passenger } },
  ]);
});

// The first record has no list of stops at all and still gets an empty one, and its 3 hours stay
// because it is booked by the hour. In the second, the stop with an empty latitude is dropped, not
// sent as a stop.
test.each<[string, CdaInitiateRecord, CdaInitiateRecord]>([
  [
    'without a destination',
    { booking_type: 'BY_THE_HOUR', requested_duration: 3 },
    {
      booking_type: 'BY_THE_HOUR',
      requested_duration: 3,
      extra_stops: [],
      dropoff: { as_directed: true },
    },
  ],
  [
    'whose destination has no place',
    { extra_stops: [{ latitude: 1 }, { latitude: '' }] },
    { extra_stops: [{ latitude: 1 }], dropoff: { as_directed: true } },
  ],
])('sends a trip %s', (_, record, expected) => {
  expect(prepareInitiatePayload(record)).toEqual(expected);
});

test('changes places by number and by uid', () => {
  const { set, unset } = initiateState;
  // Gives the uid of the pick-up first, then those of the stops in their order.
  const places = () => [trip()?.pickup?.location?.uid, trip()?.extra_stops?.map(({ uid }) => uid)];
  store.dispatch(set('location', { index: 0, location: HOME }));
  store.dispatch(set('location', { index: 1, location: SHOP }));
  // No stop has the uid "port" yet, so this one is appended behind "shop".
  store.dispatch(set('location', { uid: 'port', location: PORT }));
  expect(places()).toEqual(['home', ['shop', 'port']]);

  // The pick-up is found by its old uid and replaced together with it, so from here on it answers
  // to "office".
  store.dispatch(set('location', { uid: 'home', location: { uid: 'office' } }));
  store.dispatch(set('location', { uid: 'shop', location: { uid: 'park' } }));
  expect(places()).toEqual(['office', ['park', 'port']]);

  // Clearing counts the stops alone, so 1 means "port", the second stop. When setting, 1 meant the
  // first stop.
  store.dispatch(unset('location', { index: 1 }));
  expect(places()).toEqual(['office', ['park']]);
  store.dispatch(unset('clear_locations'));
  expect(places()).toEqual([undefined, []]);
});

test('an as-directed drop-off is no stop, and a new trip keeps nothing of the old one', () => {
  // The second trip doesn't mention passengers, so the 4 written here must fall back to 1.
  store.dispatch(initiateState.set(null, { extra_stops: [HOME, SHOP], number_of_passengers: 4 } as object));
  const dropoff = { location: { as_directed: true } };
  store.dispatch(initiateState.set(null, { extra_stops: [PORT], dropoff } as object));
  expect(trip()).toMatchObject({ extra_stops: [PORT], number_of_passengers: 1 });
});

test('empties fields of the traveller, and warns of what it can not clear', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(travelerInfoState.set('day_phone', { value: '123' }));
  store.dispatch(travelerInfoState.set('last_name', { value: 'Archer' }));
  store.dispatch(travelerInfoState.unset('day_phone'));
  store.dispatch(travelerInfoState.unset());
  store.dispatch(initiateState.unset());
  // The cast gets a member without an `unset` past the type checker, to reach the warning for
  // unsupported names.
  store.dispatch(initiateState.unset('extra_stops' as 'location'));
  // The cleared phone number is still there as an empty text, and the refused clearing of the
  // whole traveller left the last name alone.
  expect(traveler()).toEqual({ day_phone: '', last_name: 'Archer' });
  expect(warn.mock.calls.flat()).toEqual([
    'carAndDriver.travelerInfo.unset batch updates not supported yet',
    'carAndDriver.initiate batch updates not supported yet',
    'extra_stops is not a supported state type',
  ]);
  warn.mockRestore();
});
