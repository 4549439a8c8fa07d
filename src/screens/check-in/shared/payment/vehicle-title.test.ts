/*
 * Checks the titles that getVehicleTitle makes of payment lines, with translation replaced by keys
 * and JSON.
 */
import type { Money, PaymentLine } from '@/client-library/records';
import { getVehicleTitle } from './vehicle-title';

// The rate is the only text translated with values, so it appears as JSON of price and unit; the
// units appear as shortened keys.
jest.mock('@/localization', () => ({
  tx: (key: string, _: null, values?: object) =>
    values ? JSON.stringify(values) : key.replace('reservation_rate_', ''),
}));

const price: Money = {
  symbol: '€',
  amount: '1045.00',
  code: 'EUR',
  decimal_separator: ',',
  formatted_amount: '1.045,00',
  format: '€1.045,00',
};
const line = {
  rate_type: 'DAILY',
  rate_quantity: 3,
  rate_amount_payment: price,
  description: 'Car',
} as const;

// The unit after the quantity follows the number, while the one inside the JSON stays singular. A
// rental unit, a missing price or a missing quantity leaves the description alone.
it.each<[string, Partial<PaymentLine>, boolean]>([
  ['3 daily_unit_plural {"price":"€1.045,00","unit":"daily_unit"}', line, false],
  ['Car 3 daily_unit_plural {"price":"€1.045,00","unit":"daily_unit"}', line, true],
  [
    '1 weekly_unit {"price":"€1.045,00","unit":"weekly_unit"}',
    { ...line, rate_type: 'WEEKLY', rate_quantity: 1 },
    false,
  ],
  [
    '0 hourly_unit_plural {"price":"€1.045,00","unit":"hourly_unit"}',
    { ...line, rate_type: 'HOURLY', rate_quantity: 0 },
    false,
  ],
  ['Car', { ...line, rate_type: 'RENTAL' }, true],
  ['Car', { ...line, rate_amount_payment: undefined }, false],
  ['Car', { ...line, rate_quantity: undefined }, false],
])('a line reads %s', (title, rate, withDescription) => {
  expect(getVehicleTitle(rate, withDescription)).toBe(title);
});
