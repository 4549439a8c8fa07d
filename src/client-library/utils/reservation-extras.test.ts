/*
 * Checks how the extras of a booking are sorted into groups and how the rate that holds them is
 * chosen. The same `extras` serve both tests, directly in the first and inside a rate in the
 * second.
 */
import type { Extra, Reservation } from '../records';
import {
  getFormattedReservationExtras,
  getSelectedExtrasFromReservation,
  getVehicleRatesFromReservation,
} from './reservation-extras';

const extra = (code: string, status: Extra['status'], selected_quantity = 0) =>
  ({ code, name: `The ${code}`, status, selected_quantity }) as Extra;

const extras = {
  equipment: [extra('GPS', 'OPTIONAL', 2), extra('CST', 'OPTIONAL')],
  insurance: [extra('CDW', 'MANDATORY', 1), extra('PAI', 'WAIVED')],
};
const reservation = {
  car_class_details: {
    vehicle_rates: [{ charge_type: 'PREPAY' }, { charge_type: 'PAYLATER', extras }],
  },
} as Reservation;

const codes = (list: Extra[]) => list.map(({ code }) => code).join(' ');

test('groups extras by what happens to them', () => {
  const { equipment, fuel, insurance } = getFormattedReservationExtras({ extras });
  expect(equipment.all).toBe(extras.equipment);
  expect([equipment.optional, equipment.selected, equipment.charged].map(codes)).toEqual([
    'GPS CST',
    'GPS',
    '',
  ]);
  // Groups overlap: 'CDW' is mandatory and, with a quantity of 1, also selected.
  expect([insurance.mandatory, insurance.waived, insurance.selected].map(codes)).toEqual([
    'CDW',
    'PAI',
    'CDW',
  ]);
  expect(fuel.all).toEqual([]);
  expect(getFormattedReservationExtras({ extras: { ...extras, fuel: null as never } }).fuel).toEqual(fuel);
  expect(codes(getFormattedReservationExtras({ extras, status: 'selected' }))).toBe('GPS CDW');
});

test('takes the rate to pay later unless another is named', () => {
  // The rate to pay later stands second in the list, so this shows that it is found by its charge
  // type and not by its position.
  expect(getVehicleRatesFromReservation({ reservation }).extras).toBe(extras);
  expect(getVehicleRatesFromReservation({ reservation: null })).toEqual({});
  expect(getSelectedExtrasFromReservation({ reservation })).toEqual([
    { code: 'GPS', name: 'The GPS', quantity: 2 },
    { code: 'CDW', name: 'The CDW', quantity: 1 },
  ]);
  // The first type has a rate without extras, the second has no rate; both give an empty list.
  for (const chargeType of ['PREPAY', 'REDEMPTION'] as const) {
    expect(getSelectedExtrasFromReservation({ reservation, chargeType })).toEqual([]);
  }
});
