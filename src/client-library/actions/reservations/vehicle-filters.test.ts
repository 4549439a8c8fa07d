/*
 * Checks how the vehicle classes of a booking are ordered and described as filters, first through
 * the two pure helpers and then through a store. One fixture with four classes serves both the
 * order cases and the store case. The store case has to write that booking to the state before it
 * builds the filters, because the thunk reads it from there.
 */
import { STATE } from '../../constants';
import type { Reservation, VehicleFilter, VehicleFilterCode } from '../../records';
import { makeStore } from '../../store/make-store';
import { below } from '../../store/key-path';
import { readPlain } from '../../store/state';
import { reservationPath } from '../../utils/reservation-details';
import { setNuviState } from '../nuvi-state';
import {
  getVehicleSelectCarClasses,
  getVehicleSelectFiltersArr,
  initVehicleSelectFilters,
} from './vehicle-filters';

const carClass = (code: string, size: string, previously_selected?: boolean) => ({
  code,
  previously_selected,
  filters: { CLASS: { filter_code: size } },
});
const filter = (filter_code: VehicleFilterCode, filter_description: string): VehicleFilter => ({
  filter_code,
  filter_description,
  filter_values: [
    { code: 'S', description: 'Small' },
    { code: 'L', description: 'Large' },
  ],
});

const RESERVATION = {
  car_classes: [carClass('A', 'S'), carClass('B', 'L', true), carClass('C', 'S'), carClass('D', 'L', true)],
  car_classes_filters: [filter('CLASS', 'Size')],
  car_class_details: carClass('Z', 'L'),
} as unknown as Reservation;
const GONE = { ...RESERVATION, modification_constraints: { original_car_class_unavailable: true } };

// A star stands for a class listed as previously selected. In the first row B and then D are moved
// to the front, so the later one leads: D* B* A C. With C pulled up, B and D keep their stars but
// lose their lead.
test.each([
  ['earlier choices first', RESERVATION, {}, 'D* B* A C'],
  ['one class first', RESERVATION, { pull_to_top: 'C' }, 'C* A B* D*'],
  ['the booked class that is gone', GONE, {}, 'Z* D* B* A C'],
  ['without the booked class that is gone', GONE, { show_unavailable: false }, 'D* B* A C'],
  ['no booking', {}, {}, ''],
])('lists classes: %s', (_, reservation, options, expected) => {
  const listed = getVehicleSelectCarClasses(reservation, options);
  expect(
    listed.map(({ code, previously_selected }) => code + (previously_selected ? '*' : '')).join(' '),
  ).toBe(expected);
});

// Two filters share the code CLASS, and the later one, "Size", is expected. TRANSMISSION has none,
// so undefined holds its place.
test('keeps a place for each filter', () => {
  const filters = [filter('PASSENGERS', 'Seats'), filter('CLASS', 'Old'), filter('CLASS', 'Size')];
  expect(getVehicleSelectFiltersArr(['CLASS', 'TRANSMISSION', 'PASSENGERS'], filters)).toEqual([
    { category: 'Size', keyPath: 'filters.CLASS.filter_code' },
    undefined,
    { category: 'Seats', keyPath: 'filters.PASSENGERS.filter_code' },
  ]);
});

test('builds the filters of the booking, with the earlier choice as a segment', () => {
  const store = makeStore();
  const built = () => readPlain(store.getState(), below(STATE.UI.FILTERS, 'car_classes'));
  store.dispatch(initVehicleSelectFilters());
  expect(built()).toMatchObject({ items: { all: [] }, filters: [] });

  store.dispatch(setNuviState(reservationPath(), RESERVATION));
  store.dispatch(
    initVehicleSelectFilters({ segments: [{ keyPath: 'filters.CLASS.filter_code', values: 'L' }] }),
  );
  // Large is expected before Small although the filter names S first; D, the first listed class,
  // has size L. The test passes one segment, and the thunk puts the one for the earlier choice
  // before it.
  expect(built()).toMatchObject({
    items: { all: [{ code: 'D' }, { code: 'B' }, { code: 'A' }, { code: 'C' }] },
    filters: [{ category: 'Size', available: [{ label: 'Large' }, { label: 'Small' }] }],
    segments: [{ keyPath: 'previously_selected', values: true }, { values: 'L' }],
  });
});
