/*
 * Checks which pairs of branches findCars asks about and what it makes of the answer, a refusal, a
 * cancelled call or a failure. The server call is mocked: sentPairs reads the questions back from
 * it, and answerWith decides which pairs have cars. Both write a pair as "pickup>return", so that
 * the tables below stay short.
 */
import type { Branch, ClassAvailability } from '@/client-library/records';
import { getVehicleClassAvailability } from '@/services/calls/booking';
import { findCars, type Wishes } from './branch-search';

jest.mock('@/services/calls/booking', () => ({ getVehicleClassAvailability: jest.fn() }));

const ask = jest.mocked(getVehicleClassAvailability);
const branches = ['1', '2'].map(id => ({ id }) as Branch);
const filters = {
  pickupDate: '2030-06-12',
  pickupTime: '10:00',
  returnDate: '2030-06-14',
  returnTime: '18:30',
};
const find = (wishes: Partial<Wishes>) =>
  findCars(
    branches,
    { filters, hasTimes: true, isOneWayReturn: false, ...wishes },
    new AbortController().signal,
  );

/** "1>2" is the way from the first branch to the second. */
const sentPairs = () =>
  ask.mock.calls.flatMap(([{ location_pairs }]) =>
    location_pairs.map(({ pickup_location_id, return_location_id }) =>
      [pickup_location_id, return_location_id].join('>'),
    ),
  );
/**
 * Pairs not named here come back without vehicles, and naming none also marks the area as sold
 * out. With answerWith('1>1'), the question for 1>1 and 2>2 finds cars only for the first.
 */
const answerWith = (...possible: string[]) =>
  ask.mockImplementation(async ({ location_pairs }) => ({
    sold_out_area: possible.length === 0,
    car_class_availability: location_pairs.map(
      (pair): ClassAvailability => ({
        ...pair,
        no_vehicles_available: !possible.includes(`${pair.pickup_location_id}>${pair.return_location_id}`),
        car_classes: [],
      }),
    ),
  }));

// Drops the recorded calls as well as the answer; otherwise sentPairs would still list the
// questions of earlier tests.
beforeEach(() => ask.mockReset());

test.each<[what: string, wishes: Partial<Wishes>, pairs: string[]]>([
  ['a round trip', {}, ['1>1', '2>2']],
  ['a round trip without all times', { hasTimes: false }, []],
  ['the start of a one-way trip', { partnerId: '9' }, ['1>1', '2>2', '1>9', '2>9']],
  ['its end', { partnerId: '9', isOneWayReturn: true }, ['9>1', '9>2']],
  ['an end that need not fit the start', { isOneWayReturn: true }, []],
])('asks for the cars of %s', async (_, wishes, pairs) => {
  answerWith('1>1');
  await find(wishes);
  expect(sentPairs()).toEqual(pairs);
});

// For the start of a trip a car has to reach the partner, so 1>1 alone doesn't help partner 9. For
// its end, the sold-out flag alone decides.
test.each<[what: string, wishes: Partial<Wishes>, possible: string[], isInvalid: boolean]>([
  ['cars go there', { partnerId: '9' }, ['2>9'], false],
  ['cars only come back', { partnerId: '9' }, ['1>1'], true],
  ['the other branch is among them', { partnerId: '2' }, ['2>2'], false],
  ['cars come from there', { partnerId: '9', isOneWayReturn: true }, ['9>2'], false],
  ['no car comes from there', { partnerId: '9', isOneWayReturn: true }, [], true],
  ['it is no one-way trip', {}, [], false],
])('knows whether any branch fits the other one: %s', async (_, wishes, possible, isInvalidCombo) => {
  answerWith(...possible);
  // Once the server has answered, both flags agree. They can differ only when it refuses the trip
  // with an error.
  expect(await find(wishes)).toMatchObject({ isInvalidCombo, refusesPartner: isInvalidCombo });
});

test.each([
  ['refused as one-way', 'PRICING_16002', { refusesPartner: true, isUnknown: false, failure: undefined }],
  ['cancelled', 'ERR_CANCELED', { refusesPartner: false, isUnknown: true, failure: undefined }],
  [
    'failed',
    'X',
    { refusesPartner: false, isUnknown: true, failure: expect.objectContaining({ code: 'X' }) },
  ],
])('branches stand without their cars when the question was %s', async (_, code, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  ask.mockRejectedValue({ code, message: 'No.' });
  const cars = await find({ partnerId: '9' });
  // The copy gives failure a key even when findCars left it out, as toMatchObject doesn't accept a
  // missing key for an expected undefined.
  expect({ ...cars, failure: cars.failure }).toMatchObject({ availability: [], ...expected });
});
