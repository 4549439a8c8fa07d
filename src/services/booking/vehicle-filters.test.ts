/*
 * Runs the filter of the vehicle list and the one by sub-category on the real store, and reads
 * back what they build there. In both, an applied choice changes the filtered items, while a
 * choice that is being tried out only changes a count. The store is shared by the tests of this
 * file, so each part composes its filter before relying on it.
 */
import type { VehicleClass } from '@/client-library/records';
import { globalState } from '@/state/global-store';
import { below, key, plainAt } from '@/state/selecting';
import {
  selectLdtActiveCarClassFilters,
  selectLdtCarClassFilteredCodes,
  selectLdtPreviewCarClassFilters,
} from '@/state/selectors/content';
import '@/state/store';
import type { FilterStoreKey } from '@/state/constants/filters';
import { Filters } from '@/state/constants/filters';
import {
  cleanActiveVehicleClassFilters,
  cleanPreviewVehicleClassFilters,
  composeVehicleClassFilter,
  renewVehicleClassFilter,
  setActiveVehicleClassFilters,
  setPreviewVehicleClassFilters,
} from './vehicle-class-filter';
import type { VehicleChoice } from './vehicle-list-filter';
import {
  applyNextVehicleFilters,
  applyVehicleFilters,
  cleanAllVehicleFilters,
  cleanNextVehicleFilters,
  createVehicleFilter,
} from './vehicle-list-filter';

/**
 * Undefined as long as nobody has composed the filter of that name.
 */
const built = (name: FilterStoreKey) => plainAt(below(key('nuvi.ui.filters'), name))(globalState());

describe('The list of vehicle classes', () => {
  const vehicle = (code: string, size: string, gears: string, unlimited_mileage: boolean, status: string) =>
    ({
      code,
      status,
      filters: { CLASS: { filter_code: size }, TRANSMISSION: { filter_code: gears } },
      mileage_info: { unlimited_mileage },
    }) as VehicleClass;
  const shown = () =>
    built(Filters.vehicleSelectFilter)
      ?.items.filtered.map(({ code }) => code)
      .join('');
  const counted = () => built(Filters.vehicleSelectFilter)?.nextFilters.filteredLength;

  // A and B can be booked and C is sold out, so without any choice the list shows three and the
  // count is 2.
  beforeEach(() =>
    createVehicleFilter([
      vehicle('A', 'small', 'manual', true, 'AVAILABLE_AT_RETAIL_RATE'),
      vehicle('B', 'small', 'automatic', false, 'ON_REQUEST'),
      vehicle('C', 'large', 'automatic', true, 'SOLD_OUT'),
    ]),
  );

  // In the second row the leading ALL_FILTER_VALUES cancels the transmission, although "manual"
  // follows, and the empty class restricts nothing; unlimited mileage leaves A and C, of which
  // only A counts. In the last row both sizes are allowed, but the gears must fit too: B and C
  // remain, and only B counts.
  test.each<[VehicleChoice, string, number]>([
    [{}, 'ABC', 2],
    [{ transmission: ['ALL_FILTER_VALUES', 'manual'], class: [], mileage: [true] }, 'AC', 1],
    [{ mileage: [false] }, 'B', 1],
    [{ class: ['small', 'large'], transmission: ['automatic'] }, 'BC', 1],
  ])('%j shows the classes %s, of which %i can be booked', (choice, expected, length) => {
    applyNextVehicleFilters(choice);
    expect([shown(), counted()]).toEqual(['ABC', length]);
    applyVehicleFilters(choice);
    expect(shown()).toBe(expected);

    cleanNextVehicleFilters();
    // Cleaning the preview still leaves out what is sold out, hence 2 and not 3. The count starts
    // from all classes, not from the applied list: it is 2 even where only B is shown.
    expect([shown(), counted()]).toEqual([expected, 2]);
    cleanAllVehicleFilters();
    expect(shown()).toBe('ABC');
  });
});

const { ldtVehicleFilter: start, locationVehicleFilter: branches } = Filters;
const entry = (subcategory: string, code = subcategory) => ({
  subcategory,
  categoryName: 'Cars',
  categoryCode: '100',
  topCategoryCodes: [code],
});

test('Sub-categories are tried out and chosen, in each search for itself', () => {
  // A choice made before the filter is composed leaves nothing behind.
  setActiveVehicleClassFilters(branches, ['SUV']);
  expect(built(branches)).toBeUndefined();

  composeVehicleClassFilter(start, [entry('SUV'), entry('Economy')]);
  setPreviewVehicleClassFilters(start, ['SUV']);
  // The empty objects only check that two entries are left, whatever they contain.
  expect(built(start)).toMatchObject({ items: { filtered: [{}, {}] }, nextFilters: { filteredLength: 1 } });
  cleanPreviewVehicleClassFilters(start);
  expect(built(start)).toMatchObject({ nextFilters: { filteredLength: 2 } });

  setActiveVehicleClassFilters(start, ['SUV']);
  expect(built(start)).toMatchObject({
    items: { filtered: [entry('SUV')] },
    filters: [{ category: 'Subcategory Name', values: ['SUV'] }],
  });
  cleanActiveVehicleClassFilters(start);
  expect(built(start)).toMatchObject({ items: { filtered: [{}, {}] }, filters: [{ values: [] }] });
  expect(built(branches)).toBeUndefined();
});

test('In another country the choice stands for the classes there, as far as it has them', () => {
  composeVehicleClassFilter(
    start,
    ['SUV', 'Economy', 'Pickup'].map(name => entry(name)),
  );
  setActiveVehicleClassFilters(start, ['SUV', 'Pickup']);
  setPreviewVehicleClassFilters(start, ['Pickup', 'Economy']);
  const choice = () => [
    selectLdtActiveCarClassFilters(globalState()),
    selectLdtPreviewCarClassFilters(globalState()),
    selectLdtCarClassFilteredCodes(globalState()),
  ];

  // An empty list returns early, so even Pickup survives.
  renewVehicleClassFilter(start, []);
  expect(choice()).toEqual([
    ['SUV', 'Pickup'],
    ['Pickup', 'Economy'],
    ['SUV', 'Pickup'],
  ]);
  // Pickup is not offered here and drops out of both choices. The code is now S-DE, which shows
  // that the choice is applied to the new entries and not to the old ones.
  renewVehicleClassFilter(start, [entry('Economy', 'E-DE'), entry('SUV', 'S-DE')]);
  expect(choice()).toEqual([['SUV'], ['Economy'], ['S-DE']]);
});
