/*
 * Exercises the branch searches and the availability call over HTTP against a sandbox that is
 * started once for the file. The clock is set before the first test, and the dates asked for lie
 * after it. Searches go through one helper that adds the usual query members and returns just the
 * body, so refusals are read from the body too. Expectations are mostly strings of branch ids,
 * which check membership and order at once.
 */
import { createSandbox } from '..';
import type {
  AvailabilityAnswer,
  Branch,
  BranchHours,
  LocationSearchResult,
  SpatialSearchAnswer,
} from '../../src/client-library/records';
import { createClient, serve } from '../testing';

/**
 * Both are filled in beforeAll and shared by the tests below, so a test that moved the clock or
 * signed in would be felt by those after it.
 */
let server: Awaited<ReturnType<typeof serve>>;
let client: ReturnType<typeof createClient>;

// The client needs the origin of the running server, and the clock is set last, through that
// client. Opening hours are worked out from the sandbox's current day, so the fixed time keeps the
// June dates below valid.
beforeAll(async () => {
  server = await serve(createSandbox());
  client = createClient(server.origin);
  await client.ask('PUT', '/sandbox/phone', { now: '2025-06-10T09:00:00Z' });
});
afterAll(() => server.close());

/**
 * The query is spread last, so a test can replace a default such as the locale. The path goes in
 * as it is and may hold slashes, as in spatial/51.50/-0.10.
 */
async function search<Answer>(path: string, query: Record<string, string> = {}): Promise<Answer> {
  const members = new URLSearchParams({ cor: 'GB', locale: 'en_GB', dto: 'true', ...query });
  const address = `/kovara-sls/search/location/kovara/mobile/${path}?${members}`;
  const headers = { 'x-api-key': 'any' };
  return (await client.ask<Answer>('GET', address, undefined, { headers })).body;
}

/**
 * Joining keeps the order of the list, so comparing the string also fails when the branches come
 * in another order.
 */
const ids = (branches: Branch[]) => branches.map(({ id }) => id).join(' ');

// A row names just the kinds that should be found; the others are expected to be empty. Countries
// read as exact matches, a slash, then partial matches, so "germany" gives "Germany /" and
// "united" gives its three after the slash.
test.each([
  [
    'northport',
    {
      airports: '1001 4001',
      trucks: '3001 3002 3003 3004',
      exotics: '1005',
      railStations: '1003',
      portsOfCall: '1004',
      branches: '1002 1006 1007 1008 1011 1012 1013 1014 5001',
      cities: 'Northport, United Kingdom',
    },
  ],
  ['CHI', { airports: '6001', branches: '6002', cities: 'Chicago, United States' }],
  ['npt', { airports: '1001' }],
  ['united', { countries: '/ United Arab Emirates, United Kingdom, United States' }],
  ['germany', { countries: 'Germany /' }],
  ['nowhere', {}],
])('the text "%s" finds its branches, cities and countries', async (text, expected) => {
  // Once cities and countries are taken out, what is left holds nothing but lists of branches, so
  // ids can be applied to each of them.
  const { cities, countries, ...branches } = await search<LocationSearchResult>(`text/${text}`, {
    includeCountries: 'true',
    includeExotics: 'true',
  });
  const names = (found: typeof countries.exactMatches) =>
    found.map(({ countryNameTranslation }) => countryNameTranslation).join(', ');

  // The trim removes the blank that an empty side leaves next to the slash: with no country at all
  // " / " becomes "/".
  expect({
    ...Object.fromEntries(Object.entries(branches).map(([kind, found]) => [kind, ids(found)])),
    cities: cities.map(({ additional_data }) => additional_data.long_name).join(),
    countries: `${names(countries.exactMatches)} / ${names(countries.partialMatches)}`.trim(),
  }).toEqual({
    airports: '',
    trucks: '',
    exotics: '',
    railStations: '',
    portsOfCall: '',
    branches: '',
    cities: '',
    countries: '/',
    ...expected,
  });
});

test('a map search finds what is near, the nearest first, in the words of the search', async () => {
  const { result } = await search<SpatialSearchAnswer>('spatial/51.50/-0.10');
  // The default radius reaches the same number of branches as the Northport row above lists: 2
  // airports, 4 truck branches, 3 special ones and 9 in the city.
  expect(result).toHaveLength(18);
  expect(result[0]).toMatchObject({ id: '1002', location_type: 'CITY' });
  // Without dates the key must be missing altogether, not merely empty.
  expect(result[0]?.additional_data).not.toHaveProperty('pickup_validity');
  expect(result.find(({ id }) => id === '1005')).toMatchObject({ location_type: 'EXOTICS' });

  // This centre lies about 0.18 km from the one above, so 1002 is still within half a kilometre
  // while the other branches drop out.
  expect(ids((await search<SpatialSearchAnswer>('spatial/51.501/-0.098', { radius: '0.5' })).result)).toBe(
    '1002',
  );
  // Finding nothing is an empty list, not a refusal.
  expect((await search<SpatialSearchAnswer>('spatial/48.85/2.35')).result).toEqual([]);
});

test('a map search for certain dates tells who is closed or sold out', async () => {
  const { result } = await search<SpatialSearchAnswer>('spatial/51.50/-0.10', {
    pickupDate: '2025-06-16',
    pickupTime: '08:30',
    dropoffDate: '2025-06-18',
    dropoffTime: '20:00',
  });
  // Keyed by the id as the search returns it, with its ending. The three values are the verdict on
  // the pick-up, the verdict on the return and the first opening time on the day of the pick-up.
  const validity = Object.fromEntries(
    result.map(({ id, additional_data: { pickup_validity: pickup, dropoff_validity: dropoff } }) => [
      id,
      [pickup?.validityType, dropoff?.validityType, pickup?.locationHours.STANDARD.hours[0]?.open],
    ]),
  );
  // Branches missing here are not checked. 1002 opens at 0900, so a pick-up at 08:30 is too early;
  // 1001 has no hours on the 16th, hence the undefined, yet takes the car back at 20:00 after
  // hours.
  expect(validity).toMatchObject({
    '1001': ['INVALID_ALL_DAY', 'VALID_AFTER_HOURS', undefined],
    '1002': ['INVALID_AT_THAT_TIME', 'INVALID_AT_THAT_TIME', '0900'],
    '1006': ['VALID', 'VALID', '0600'],
    '1013_sold_out': ['VALID', 'INVALID_AT_THAT_TIME', '0800'],
    '1014_closed': ['INVALID_ALL_DAY', 'INVALID_ALL_DAY', undefined],
  });
});

test('only branches that take cars back after hours have hours for that', async () => {
  // Both ends count, so this range gives two days.
  const week = { from: '2025-06-16', to: '2025-06-17' };
  const open = { closed: false, open24Hours: false, hours: [{ open: '08:00', close: '18:00' }] };
  const drop = { closed: false, open24Hours: true, hours: [] };
  // The entry for returns stays the same on a day when the branch itself is closed. Times keep
  // their colon here, while the map search drops it.
  expect(await search<BranchHours>('hours/1001', week)).toEqual({
    peopleSoftId: '1001',
    data: {
      '2025-06-16': { STANDARD: { closed: true, open24Hours: false, hours: [] }, DROP: drop },
      '2025-06-17': { STANDARD: open, DROP: drop },
    },
  });
  // toEqual would fail on an additional DROP entry, which is the point of this line.
  expect((await search<BranchHours>('hours/1003', week)).data['2025-06-17']).toEqual({ STANDARD: open });
  expect(await search('hours/1001_closed')).toMatchObject({ messages: [{ code: 'SANDBOX_REFUSED' }] });
});

describe('availability', () => {
  // A pair is written as "pick-up>return". An empty side, as in ">1002", is sent as an empty id.
  const ask = async (pairs: string[], classes: string[] = []) =>
    (
      await client.ask<AvailabilityAnswer>('POST', '/kovara-kwt/vehicles/availability', {
        car_classes: classes,
        location_pairs: pairs.map(pair => {
          const [pickup_location_id, return_location_id] = pair.split('>');
          return { pickup_location_id, return_location_id };
        }),
        pickup_time: '2025-06-13T10:00',
        return_time: '2025-06-16T10:00',
      })
    ).body;

  // The columns are the pairs, whether the area is sold out, and whether each pair is without
  // vehicles. The area is sold out in the row where both pairs are without; one pair with vehicles
  // is enough to prevent it.
  test.each([
    [['1002>1002', '1013_sold_out>1013_sold_out'], false, [false, true]],
    [['1002>1011', '1002>1012', '1002>1001'], false, [true, true, false]],
    [['1013>1013', '1002>1012'], true, [true, true]],
    [['>1002'], false, [false]],
  ])('%j', async (pairs, soldOut, without) => {
    const answer = await ask(pairs);
    expect(answer.sold_out_area).toBe(soldOut);
    expect(answer.car_class_availability.map(pair => pair.no_vehicles_available)).toEqual(without);
    // The answer must repeat the pairs in the order asked, an empty pick-up included.
    expect(
      answer.car_class_availability.map(pair => `${pair.pickup_location_id}>${pair.return_location_id}`),
    ).toEqual(pairs);
  });

  test('is refused when nobody may return a car where all want to', async () => {
    // Both pairs return to 1011. In the table above the same 1002>1011 is merely without vehicles,
    // because another pair there can be served.
    expect(await ask(['1002>1011', '1011>1011'])).toMatchObject({ messages: [{ code: 'PRICING_16002' }] });
  });

  test('differs by class and country', async () => {
    const classes = ['ECAR', 'FCAR', 'LCAR', 'XCAR', 'QQQQ'];
    // The statuses come in the order of the classes asked for, so the lists below line up with
    // that array.
    const statuses = async (pair: string) =>
      (await ask([pair], classes)).car_class_availability[0]?.car_classes.map(({ status }) => status);
    expect(await statuses('1002>1002')).toEqual([
      'AVAILABLE',
      'ON_REQUEST',
      'UNAVAILABLE',
      'AVAILABLE',
      'NOT_OFFERED',
    ]);
    // Compared with 1002, just XCAR differs: it is not offered at this branch in Chicago.
    expect(await statuses('6001>6001')).toEqual([
      'AVAILABLE',
      'ON_REQUEST',
      'UNAVAILABLE',
      'NOT_OFFERED',
      'NOT_OFFERED',
    ]);
  });
});
