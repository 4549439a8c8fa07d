import { composeFiltersUiShape, setFiltersUiByKey } from '@/client-library/actions/filters';
import type { FilterSelection, VehicleClass, VehicleFilter } from '@/client-library/records';
import { casteImmutable } from '@/client-library/store/caste-immutable';
import { Filters, vehicleFilterPaths } from '../constants/filters';
import { write } from '../create-slice';
import { globalDispatch, globalState } from '../global-store';
import { key } from '../selecting';
import '../store';
import { selectVehicleFilters, selectVehicleFiltersLabel } from './vehicle-filters';

const seats = (seatCount: string, amount: string, gears: string, size: string) =>
  ({
    code: seatCount,
    charges: amount && { PAYLATER: { total_price_view: { amount, symbol: '£' } } },
    filters: {
      PASSENGERS: { filter_code: seatCount },
      TRANSMISSION: { filter_code: gears },
      CLASS: { filter_code: size },
    },
    mileage_info: { unlimited_mileage: seatCount === '7' },
  }) as VehicleClass;

const kind = (filter_code: VehicleFilter['filter_code'], ...codes: string[]) =>
  ({ filter_code, filter_values: codes.map(code => ({ code, description: code })) }) as VehicleFilter;

const classes = [
  seats('4', '40.00', 'M', 'cars'),
  seats('5', '130.00', 'A', 'cars'),
  seats('7', '50.00', 'A', 'Vans'),
  seats('9', '', 'A', 'SUVs'),
];

function stateWith(filters: VehicleFilter[], chosen: FilterSelection[] = []) {
  const storeKey = Filters.vehicleSelectFilter;
  const shapes = Object.entries(vehicleFilterPaths).map(([category, keyPath]) => ({ category, keyPath }));
  globalDispatch(composeFiltersUiShape({ storeKey, items: classes, filters: shapes }));
  globalDispatch(setFiltersUiByKey(storeKey, chosen));
  const reservation = { car_classes: classes, car_classes_filters: filters };
  return write(globalState(), key('nuvi.session.prax.reservation'), casteImmutable(reservation) as never);
}

it('prices a number of seats by the cheapest class that has as many or more', () => {
  const state = stateWith([kind('PASSENGERS', '9', '7', 'null', '5', '4'), kind('TRANSMISSION', 'M')]);
  const { passengers, transmission, mileage } = selectVehicleFilters(state);
  const prices = [...passengers, ...mileage].map(({ label, startingPrice }) => [
    label,
    startingPrice?.amount,
  ]);
  expect(prices).toEqual([
    ['4+', '40.00'],
    ['5+', '50.00'],
    ['7+', '50.00'],
    ['9+', undefined],
    [expect.anything(), '40.00'],
    [expect.anything(), '50.00'],
  ]);
  // With a single one there is nothing to choose.
  expect(transmission).toEqual([]);
});

it('names what the list is filtered by, seats by the least number', () => {
  const state = stateWith(
    [
      kind('PASSENGERS', '4', '5', '7'),
      kind('CLASS', 'Vans', 'cars', 'SUVs'),
      kind('TRANSMISSION', 'M', 'A'),
    ],
    [
      { keyPath: vehicleFilterPaths.passengers, values: ['7', '5'] },
      { keyPath: vehicleFilterPaths.class, values: ['Vans', 'cars'] },
      { keyPath: vehicleFilterPaths.transmission, values: ['A'] },
    ],
  );
  expect(selectVehicleFiltersLabel(state)).toEqual(['A', 'cars', 'Vans', '5+']);
});
