import type { VehicleClass } from '@/client-library/records';
import { globalState } from '@/state/global-store';
import { below, key, plainAt } from '@/state/selecting';
import '@/state/store';
import type { FilterStoreKey } from '@/state/constants/filters';
import { Filters } from '@/state/constants/filters';
import {
  cleanActiveVehicleClassFilters,
  cleanPreviewVehicleClassFilters,
  composeVehicleClassFilter,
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

  beforeEach(() =>
    createVehicleFilter([
      vehicle('A', 'small', 'manual', true, 'AVAILABLE_AT_RETAIL_RATE'),
      vehicle('B', 'small', 'automatic', false, 'ON_REQUEST'),
      vehicle('C', 'large', 'automatic', true, 'SOLD_OUT'),
    ]),
  );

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
    expect([shown(), counted()]).toEqual([expected, 2]);
    cleanAllVehicleFilters();
    expect(shown()).toBe('ABC');
  });
});

test('Sub-categories are tried out and chosen, in each search for itself', () => {
  const { ldtVehicleFilter: start, locationVehicleFilter: branches } = Filters;
  const entry = (subcategory: string) => ({
    subcategory,
    categoryName: 'Cars',
    categoryCode: '100',
    topCategoryCodes: [subcategory],
  });
  setActiveVehicleClassFilters(branches, ['SUV']);
  expect(built(branches)).toBeUndefined();

  composeVehicleClassFilter(start, [entry('SUV'), entry('Economy')]);
  setPreviewVehicleClassFilters(start, ['SUV']);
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
