/*
 * Checks the service tables as a whole and then the entries with rules of their own. The first
 * tests run every entry that `entriesOf` finds with the same made-up arguments, so they need no
 * list of names. The later ones compare single descriptions with the method, path, query, body and
 * state place they should have. No call is sent, because entries only describe.
 */
import { CONFIG } from '../config/config';
import type { ServiceDescriptor } from '../request/types';
import { services } from './index';
import { entriesOf } from './testing';

// Must stand before the table of calls below, whose rows are built while the file loads. The row
// for `renterAge()` expects this country in its path and its state key.
CONFIG.COUNTRY = 'US';
CONFIG.SOLR_ORIGIN_URL = 'https://search.example/';

const { location, profile, rentalTicket, replacement, reservations, rewards, trips } = services.tovo;
const { solr } = services;

describe('every entry', () => {
  test('keeps values of callers inside their part of the path', () => {
    // One list per value, with the shape of each entry's address. Plain `x` sets the pattern for
    // the two values that could break out of their part.
    const shapes = ['x', '..', 'a/b?c=d&e#f'].map(value =>
      entriesOf(services).map(entry => {
        // Take `location/x/hours`, which splits into 4 pieces. An unencoded `..` would leave 2. An
        // unencoded `a/b?c=d&e#f` would still give 4, and only the query keys and the hash would
        // tell.
        const url = new URL(entry(argsFullOf(value)).endpoint, 'https://api.example/');
        return [url.pathname.split('/').length, [...url.searchParams.keys()], url.hash];
      }),
    );
    expect(shapes[1]).toEqual(shapes[0]);
    expect(shapes[2]).toEqual(shapes[0]);
  });

  test('leaves the query of its caller alone when the HTTP call adds to it', () => {
    const args = { ...argsFullOf('x'), params: { cor: 'GB' } };
    // Writes into the query of each description, as the HTTP call may do. An entry that passed on
    // the caller's object instead of a copy would let `dto` show up in `args.params`.
    for (const entry of entriesOf(services)) Object.assign(entry(args).params ?? {}, { dto: true });
    expect(args.params).toEqual({ cor: 'GB' });
  });

  test('of the location search goes to its own address', () => {
    // The set folds equal origins, so a single entry with another address makes it differ.
    const origins = entriesOf(solr).map(entry => entry(argsFullOf('x')).origin);
    expect(new Set(origins)).toEqual(new Set(['https://search.example/']));
  });
});

/**
 * Shared by a call and its expectation, because `toEqual` takes two functions as equal only when
 * they are the same one.
 */
const cancelFn = () => {};

// Each row has the method and path, the call, and whatever else its description must hold. The
// first column is also the name of the test.
test.each<[string, ServiceDescriptor, Partial<ServiceDescriptor>]>([
  // Where answers are kept. Keys are not encoded.
  [
    'GET country/GB/state/Tyne%20%26%20Wear',
    solr.countryState({ endpoint: { country: 'GB', state: 'Tyne & Wear' } }),
    { params: {}, statePath: ['nuvi', 'solr', 'country_state', 'GB', 'Tyne & Wear'] },
  ],
  [
    'GET renterage/country/US',
    solr.renterAge(),
    { params: {}, statePath: ['nuvi', 'solr', 'renter_age', 'US'] },
  ],
  [
    'GET hours/1001',
    solr.hours({ endpoint: { peopleSoftId: '1001' }, fullResponse: true, cancelFn }),
    { params: {}, statePath: ['nuvi', 'solr', 'hours', '1001'], fullResponse: true, cancelFn },
  ],
  [
    'GET location/countries/USA/stateAndProvince',
    location.statesOrProvinces({ endpoint: { countryCode: 'USA', iso3: true } }),
    { params: {}, statePath: ['nuvi', 'tovo', 'location', 'states_or_provinces', 'USA'] },
  ],
  [
    'POST reservations/payment/initiate',
    reservations.initiatePaymentSession({ payload: { a: 1 }, statePath: ['app', 'card'] }),
    { params: {}, data: { a: 1 }, statePath: ['app', 'card'] },
  ],

  // What is sent. Credentials must not get into the address.
  [
    'POST profile/login/SC',
    profile.loginWithSolvaneClub({ params: { password: 'p' } }),
    { data: { password: 'p' } },
  ],
  [
    'GET reservations/associate/all',
    reservations.associateAll({ params: { confirmationNumbers: ['1', '2'] } }),
    { params: { confirmationNumbers: '1,2' } },
  ],
  ['POST reservations/refreshProfile', reservations.refreshProfile(), { params: { redirect: false } }],
  ['POST reservations/refreshProfile', reservations.refreshProfile({ params: {} }), { params: {} }],
  [
    'POST reservations/extend/commit/S1',
    reservations.commitRentalExtend({ payload: { ticketSessionId: 'S1', return_time: '2030-05-01T10:00' } }),
    { params: {}, data: { return_time: '2030-05-01T10:00' } },
  ],
  [
    'POST reservations/checkout/S1/updateProducts',
    reservations.updateSolvaneCheckoutProducts({ payload: { ticketSessionId: 'S1', products: ['GPS'] } }),
    { params: {}, data: ['GPS'] },
  ],
  [
    'GET rewards/history',
    rewards.history({ params: { pageNumber: 2 } }),
    { params: { pageNumber: 2, activitiesPerPage: 5 } },
  ],

  // Parts that may be absent.
  [
    'POST profile/updateBasicProfile/KP/7',
    profile.updateBasicProfile({ endpoint: { loyalty: 'KP', individual_id: '7' } }),
    { params: {}, data: {} },
  ],
  [
    'POST profile/updateBasicProfile/7',
    profile.updateBasicProfile({ endpoint: { individual_id: '7' } }),
    { params: {}, data: {} },
  ],
  [
    'PUT profile/notification/push/registerDevice/',
    profile.registerForPushNotifications(),
    { params: {}, data: {} },
  ],
  [
    'POST rentalTicket/currentRental/retrieveAndConfirm/T1',
    rentalTicket.loyaltyRetrieveAndConfirm({ endpoint: { ticketNumber: 'T1' } }),
    {},
  ],
  [
    'GET replacement/carClass/A%2FB',
    replacement.carClassCode({ carClassCode: 'A/B' }),
    {
      data: { carClassCode: 'A/B' },
      statePath: ['nuvi', 'tovo', 'replacement', 'car_class_details', 'A/B'],
    },
  ],
])('%s', (line, call, expected) => {
  // Encoded paths hold no spaces, so the split yields just these two.
  const [method, endpoint] = line.split(' ');
  // The origin is taken from the call itself and thus not checked here. Any other defined member
  // that a row doesn't name makes it fail, so `{}` means that there is no query, body or state
  // place.
  expect(call).toEqual({ method, endpoint, origin: call.origin, ...expected });
});

// With both switches on, `stc` wins over `oci`.
test.each([
  [{}, 'reservations/commit'],
  [{ online_check_in: true }, 'reservations/oci/commit'],
  [{ online_check_in: true, skip_the_counter: true }, 'reservations/stc/commit'],
])('commits a booking with %p to %s', (endpoint, expected) => {
  expect(reservations.commit({ endpoint }).endpoint).toBe(expected);
});

// Without the days in the key, the details for 3 redeemed days would overwrite those for none. A
// count of 0 adds nothing to the key.
test('keeps the details of a class apart by redeemed days', () => {
  const keyOf = (redemptionDayCount: number) =>
    reservations.carClassDetails({ params: { carClassCode: 'ECAR', redemptionDayCount } }).statePath?.at(-1);
  expect([0, 3].map(keyOf)).toEqual(['ECAR', 'ECAR-3']);
});

test('keeps trips of a range apart', () => {
  // Drops the three outer keys, so that the result starts at `past`.
  const placeOf = (payload?: { from_date?: string; to_date?: string }) =>
    trips.past({ payload }).statePath?.slice(3);
  expect(placeOf()).toEqual(['past']);
  // The bar stays even when one end is open. It tells a range that starts on a day from one that
  // ends on it.
  expect(placeOf({ from_date: '2030-01-01' })).toEqual(['past', '2030-01-01|']);
  expect(placeOf({ to_date: '2030-02-01' })).toEqual(['past', '|2030-02-01']);
  expect(trips.upcoming({ params: { startRecordNumber: 1, recordCount: 10 } }).statePath?.at(-1)).toBe(
    '1|10',
  );
});

// The mode is only a default: a caller's own `update_profile_mode` wins, even as null. Without the
// update switch nothing is added, and a null `additional_info` becomes an empty record.
test.each([
  [{ update: true }, undefined, { update_profile_mode: 'UPDATE' }],
  [{ update: true }, { a: 1, update_profile_mode: null }, { a: 1, update_profile_mode: null }],
  [{ update: false }, null, {}],
])('marks a profile change with modes %p and %p', (modes, additional_info, expected) => {
  // Frozen so that an entry writing to its caller's payload would throw. The freeze doesn't reach
  // into `additional_info`.
  const payload = Object.freeze({ email: 'ann@example.com', additional_info });
  const { data } = profile.modify({ payload, opts: { modes } });
  expect(data).toEqual({ email: 'ann@example.com', additional_info: expected });
});

/** Arguments that have the value wherever an entry may look for a part of its path. */
function argsFullOf(value: string) {
  // Answers to any name with the value, so new path parts are covered without a change here.
  // Switches read from it count as on, since the values are non-empty texts. It has no keys of its
  // own, so a spread of it gives an empty record.
  const parts = new Proxy({}, { get: () => value });
  return {
    endpoint: parts,
    payload: parts,
    params: {},
    ticketNumber: value,
    paymentId: value,
    eSubId: value,
    methodOfDelivery: value,
    carClassCode: value,
  };
}
