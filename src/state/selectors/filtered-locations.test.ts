/*
 * Builds client states out of a few small branches and availability entries, and checks how the
 * selector sorts those branches into bookable ones, ones that can't be booked, and ones left out
 * altogether. The helpers make records with little more than the filtering reads, and `stateOf`
 * places them where the selectors look. A table covers closing times, sold-out branches, types,
 * vehicle classes and one-way trips, for both the pick-up and the return map. Two further tests
 * cover the shifting of pins that would overlap, and that unchanged input gives back the very same
 * result object.
 */
import { composeFiltersUiShape, setFiltersUiByKey } from '@/client-library/actions/filters';
import type { Branch, ClassAvailability, TimeValidity } from '@/client-library/records';
import { filtersReducer } from '@/client-library/reducers/filters';
import { Whole } from '@/client-library/store/state';
import type { LocationFilterUiState } from '../app-ui-state';
import type { TripType } from '../constants/action-keys';
import { Filters } from '../constants/filters';
import { write } from '../create-slice';
import { initialAppState } from '../initial-app-state';
import { key } from '../selecting';
import { selectFilteredLocations } from './filtered-locations';
import { emptyState } from './testing';

const branch = (id: string, more: object = {}) => ({ id, location_type: 'CITY', ...more }) as Branch;
/**
 * The side becomes part of the key, so `closedAt('1', 'pickup')` sets `pickup_validity` alone and
 * leaves the other end open.
 */
const closedAt = (id: string, side: 'pickup' | 'dropoff', validityType: TimeValidity = 'INVALID_ALL_DAY') =>
  branch(id, { additional_data: { [`${side}_validity`]: { validityType } } });

/** A pair of branches, such as "1-2", with its classes; none when there are no cars. */
const pair = (ids: string, ...classes: ClassAvailability['car_classes']): ClassAvailability => {
  // Equal ids, as in "1-1", tell what a branch has itself; different ones, as in "1-2", tell about
  // trips between two branches. The selector treats the two kinds differently.
  const [pickup_location_id = '', return_location_id = ''] = ids.split('-');
  return {
    pickup_location_id,
    return_location_id,
    no_vehicles_available: classes.length === 0,
    car_classes: classes,
  };
};
const car = { code: 'ECAR', status: 'AVAILABLE' } as const;

/**
 * What a case varies. Whatever it leaves out falls back to a round trip without class filter or
 * one-way check, and to the initial location filter.
 */
interface Map {
  branches: Branch[];
  availability?: ClassAvailability[];
  filters?: Partial<LocationFilterUiState>;
  isChecked?: boolean;
  isByPassed?: boolean;
  pickupId?: string;
  returnId?: string;
  classFilter?: string[];
  trip?: TripType;
}

/**
 * Choosing "Small" leaves the code ECAR and "Large" leaves VANS, so a class filter can be told
 * apart by one car.
 */
function stateOf({ branches, availability = [], filters, trip = 'ROUND_TRIP', ...map }: Map) {
  const items = [
    { subcategory: 'Small', topCategoryCodes: ['ECAR'] },
    { subcategory: 'Large', topCategoryCodes: ['VANS'] },
  ];
  const storeKey = Filters.locationVehicleFilter;
  // The actions run in this order, so the filter has been composed from its items when values are
  // set in it.
  const withClasses = [
    composeFiltersUiShape({ items, storeKey, filters: [{ category: 'class', keyPath: 'subcategory' }] }),
    setFiltersUiByKey(storeKey, [{ keyPath: 'subcategory', values: map.classFilter ?? [] }]),
  ].reduce(filtersReducer, emptyState);
  const withApp = write(withClasses, key('app'), {
    ...initialAppState,
    spatialLocations: new Whole(branches),
    unavailableLocations: new Whole(availability),
    locationFilter: { ...initialAppState.locationFilter, ...filters },
    reservation: { ...initialAppState.reservation, selectedTripType: trip },
    map: {
      ...initialAppState.map,
      shouldAddOneWayFilter: map.isChecked ?? false,
      shouldByPassOneWayFilter: map.isByPassed ?? false,
    },
  });
  // The map of pick-up branches takes the return id as the partner of the trip, and the map of
  // return branches takes the pick-up id.
  return write(withApp, key('nuvi.ui.reservations.initiate'), {
    pickup_location_id: map.pickupId,
    return_location_id: map.returnId,
  });
}

const pickup = selectFilteredLocations(false);
const end = selectFilteredLocations(true);

/**
 * Branch 3 has a validity too, but one that doesn't count as closed, so it must be listed like
 * branch 4, which has none.
 */
const closed = [
  closedAt('1', 'pickup'),
  closedAt('2', 'dropoff'),
  closedAt('3', 'dropoff', 'VALID_AFTER_HOURS'),
  branch('4'),
];
const soldOut = { branches: [branch('1'), branch('2')], availability: [pair('1-1'), pair('2-2', car)] };
/**
 * All four have to be filled in before the one-way check applies; a single empty one switches it
 * off.
 */
const dates = {
  pickupDate: '2025-06-12',
  pickupTime: '10:00',
  returnDate: '2025-06-14',
  returnTime: '10:00',
};
/**
 * With 2 as the return branch, "1-2" admits 1 and "2-2" admits 2 itself. Branch 3 has cars of its
 * own, but "3-2" has none, so it can't be booked for this trip. The cases below each change one
 * condition of this.
 */
const oneWay: Map = {
  branches: [branch('1'), branch('2'), branch('3')],
  availability: [pair('1-1', car), pair('2-2', car), pair('3-3', car), pair('1-2', car), pair('3-2')],
  filters: dates,
  trip: 'ONE_WAY',
  isChecked: true,
  returnId: '2',
};

// The last two columns are the ids of the listed and of the other branches, joined in order, so
// ids need to be single characters. A branch in neither column was filtered out: sold-out branch 1
// moves from `more` to nowhere once only cars are wanted.
test.each<[what: string, map: Map, select: typeof pickup, listed: string, more: string]>([
  ['closed at either end of a round trip', { branches: closed }, pickup, '34', '12'],
  ['closed at the start of a one-way trip', { branches: closed, trip: 'ONE_WAY' }, pickup, '234', '1'],
  ['closed at its end', { branches: closed, trip: 'ONE_WAY' }, end, '134', '2'],
  ['sold out', soldOut, pickup, '2', '1'],
  [
    'sold out, when only cars are wanted',
    { ...soldOut, filters: { vehicleAvailability: true } },
    pickup,
    '2',
    '',
  ],
  [
    'no answer about cars yet',
    { branches: [branch('1')], filters: { vehicleAvailability: true }, classFilter: ['Small'] },
    pickup,
    '1',
    '',
  ],
  [
    'of another type',
    {
      branches: [
        branch('1', { location_type: 'AIRPORT' }),
        branch('2', { location_type: 'RAIL' }),
        ...closed,
      ],
      filters: { airportSelected: true, railSelected: true },
    },
    pickup,
    '12',
    '',
  ],
  [
    'no free car of the class',
    {
      branches: [branch('1'), branch('2'), branch('3')],
      availability: [
        pair('1-1', car),
        pair('2-2', { ...car, status: 'ON_REQUEST' }),
        pair('3-3', { ...car, code: 'VANS' }),
      ],
      classFilter: ['Small'],
    },
    pickup,
    '1',
    '',
  ],
  ['no car may go to the return branch', oneWay, pickup, '12', '3'],
  ['the check has failed', { ...oneWay, isByPassed: true }, pickup, '123', ''],
  ['any return branch will do', { ...oneWay, isChecked: false }, pickup, '123', ''],
  ['there is no return branch yet', { ...oneWay, returnId: undefined }, pickup, '123', ''],
  ['a time is missing', { ...oneWay, filters: { ...dates, returnTime: '' } }, pickup, '123', ''],
  [
    'no car may come from the pick-up branch',
    { ...oneWay, pickupId: '1', availability: [pair('1-2', car), pair('1-3')] },
    end,
    '2',
    '13',
  ],
  [
    'the return branch of a trip, whatever cars it has',
    {
      ...oneWay,
      availability: [pair('1-2', car), pair('1-3', car)],
      filters: { ...dates, vehicleAvailability: true },
      classFilter: ['Large'],
      pickupId: '1',
    },
    end,
    '23',
    '1',
  ],
])('Which branches can be booked: %s', (_, map, select, listed, more) => {
  const ids = (branches: Branch[]) => branches.map(({ id }) => id).join('');
  const { filteredLocations, moreLocations } = select(stateOf(map));
  expect([ids(filteredLocations), ids(moreLocations)]).toEqual([listed, more]);
});

test('Branches in one building stand apart on the map, and where they were in the state', () => {
  // Without a street the address list is empty, and pins are compared only with those of the same
  // first street line.
  const at = (id: string, latitude: number, street?: string) =>
    branch(id, { gps: { latitude, longitude: 0 }, address: { street_addresses: street ? [street] : [] } });
  // Branch 2 lies on 1 and takes one step. Branch 3, some 11 metres north of 1, steps once, lands
  // beside the moved 2 and has to step again. Branch 4 has another street, 5 is a whole degree
  // away and 6 has no position, so these stay.
  const branches = [
    at('1', 60, '1 Main Road'),
    at('2', 60, '1 Main Road'),
    at('3', 60.0001, '1 Main Road'),
    at('4', 60, '2 Main Road'),
    at('5', 61, '1 Main Road'),
    branch('6'),
  ];
  // A deep copy, since a selector that moved pins in place could alter these very objects, and
  // comparing them with themselves would not show it.
  const before = structuredClone(branches);
  const positions = pickup(stateOf({ branches })).filteredLocations.map(({ gps }) => gps);
  const kilometer = 1 / 111.32;
  // One step is 0.4 km north and 0.4 km east. At 60 degrees the cosine is 0.5, so the step in
  // longitude is 0.4 / 0.5 = 0.8 in the same unit.
  expect(positions[1]?.latitude).toBeCloseTo(60 + 0.4 * kilometer, 6);
  // A degree of longitude is half as long here as at the equator.
  expect(positions[1]?.longitude).toBeCloseTo(0.8 * kilometer, 6);
  expect(positions[2]?.latitude).toBeCloseTo(60.0001 + 0.8 * kilometer, 6);
  expect([0, 3, 4, 5].map(index => positions[index])).toEqual(
    [0, 3, 4, 5].map(index => branches[index]?.gps),
  );
  expect(branches).toEqual(before);
});

test('The lists stay the same until something changes them', () => {
  const state = stateOf(soldOut);
  const before = selectFilteredLocations(false)(state);
  // Passenger terms play no part in the filtering, so even the object must be the same. Calling
  // `selectFilteredLocations(false)` again is harmless, as it hands out one shared selector.
  expect(selectFilteredLocations(false)(write(state, key('app.passengerTerms'), 'new'))).toBe(before);
  expect(
    selectFilteredLocations(false)(write(state, key('app.locationFilter.vehicleAvailability'), true)),
  ).not.toBe(before);
});
