/*
 * Each helper is called directly with small tables of input and expected text or number. The rows
 * sit mostly at the edges where a rule changes, such as a whole day, the second extra hour or
 * savings larger than the taxes. Price summaries are built by one function that fills in just the
 * fields the helpers read, so a helper that starts to read another field needs it added there.
 */
import type { PriceSummary } from '@/client-library/records';
import * as helpers from './helpers';

test('only facts are sent, as texts', () => {
  // Zero and the empty text are facts and stay. False, null, undefined and NaN are dropped, so d,
  // f, g and h are missing from the result.
  const context = { a: 3, b: 2.5, c: true, d: false, e: '', f: null, g: undefined, h: NaN, i: 0 };
  expect(helpers.normalizeContext(context)).toEqual({ a: '3', b: '2.5', c: 'true', e: '', i: '0' });
});

// The status is told only beside both a code and a message. An empty status leaves no underscore
// behind.
test.each([
  [{ code: 'C1', message: 'M', httpStatusCode: 404 }, 'C1_404::M'],
  [{ code: 'C1', message: 'M', httpStatusCode: '' }, 'C1::M'],
  [{ code: 'C1', httpStatusCode: 404 }, 'C1'],
  [{ message: 'M', httpStatusCode: 404 }, 'M'],
  [{}, ''],
])('the error %j reads "%s"', (error, text) => {
  expect(helpers.composeErrorMessage(error)).toBe(text);
});

test.each([
  ['2025-03-30T12:00', '1'],
  // Summer time takes an hour of this night.
  ['2025-03-30T06:00', '1'],
  ['2025-03-30T05:00', '0'],
  ['2025-03-28T07:00', '0'],
  ['2025-03-28T00:00', '-1'],
  ['', 'Unknown'],
  // Only the hour is chosen yet.
  ['T10:00', 'Unknown'],
])('at six on 29 March a pick-up at "%s" is %s days ahead', (pickupTime, days) => {
  // The lead time is counted from the phone's clock, so it is held at six. Seven o'clock on the
  // day before is 23 hours back and gives 0, while midnight is 30 hours back and gives -1: part
  // days are cut towards zero.
  jest.useFakeTimers({ now: new Date('2025-03-29T06:00') });
  expect(helpers.calculateLeadTime(pickupTime)).toBe(days);
  jest.useRealTimers();
});

/**
 * The names are the middle of the field names: "taxes_and_fees_" fills
 * estimated_total_taxes_and_fees_payment and the empty name fills estimated_total_payment.
 */
const summary = (amounts: Record<string, string>, hours?: number) =>
  ({
    ...Object.fromEntries(
      Object.entries(amounts).map(([name, amount]) => [`estimated_total_${name}payment`, { amount }]),
    ),
    payment_line_items: {
      VEHICLE_RATE: [{ rate_type: 'DAILY', rate_quantity: 1 }].concat(
        hours ? { rate_type: 'HOURLY', rate_quantity: hours } : [],
      ),
    },
  }) as unknown as Partial<PriceSummary>;

test.each([
  ['2025-06-03T10:00', undefined, 2],
  ['2025-06-03T11:00', undefined, 2.33],
  ['2025-06-03T12:00', undefined, 2.67],
  ['2025-06-03T12:30', undefined, 3],
  ['2025-06-02T10:30', undefined, 1.33],
  // What is charged by the hour counts, not the clock.
  ['2025-06-01T13:00', 2, 0.67],
  ['2025-06-02T13:00', 1, 1.33],
  ['2025-06-02T13:00', 3, 2],
])('from ten on 1 June until %s, with %s hours charged, are %s days', (returnTime, hours, days) => {
  // In the last row three charged hours match neither special case, so the clock decides: 27 hours
  // are one day and three hours, which count as 2.
  const rates = [{ price_summary: summary({}, hours) }];
  expect(helpers.calculateRentalDurationInDays('2025-06-01T10:00', returnTime, rates)).toBe(days);
});

// Savings are negative amounts. 20 - 5 leaves 15.00 of taxes, but 3 - 5 falls below zero, so there
// the taxes stay 3.00 and the rest is 115 - 3 = 112.00.
test.each([
  [{ '': '115.00', taxes_and_fees_: '20.00', savings_: '-5.00' }, '15.00', '100.00'],
  [{ '': '115.00', taxes_and_fees_: '3.00', savings_: '-5.00' }, '3.00', '112.00'],
  [{ '': '115.00', taxes_and_fees_: '20.5' }, '20.50', '94.50'],
  [{}, '0.00', undefined],
])('of %j the taxes are %s and the rest %s', (amounts, taxes, rest) => {
  expect(helpers.getReservationTaxes(summary(amounts))).toBe(taxes);
  expect(helpers.getReservationTotalWithoutTaxes(summary(amounts))).toBe(rest);
});

test('of a currency the last amount counts', () => {
  const list = [
    { code: 'USD', amount: '1.00' },
    { code: 'USD', amount: '2.00' },
    { code: 'USD', amount: '' },
    { code: 'EUR', amount: '3.00' },
  ];
  expect(helpers.getAnalyticDataForCurrencies(list, 'USD')).toBe('2.00');
  expect(helpers.getAnalyticDataForCurrencies(list, 'GBP')).toBe('');
  expect(helpers.getAnalyticDataForCurrencies(undefined, 'USD')).toBe('');
});

test('equipment for a driver is not limited, even if the branch must ask for it', () => {
  const plain = { allocation: 'FREE_SELL', adaptive_equipment: false } as const;
  const limited = { allocation: 'ON_REQUEST', adaptive_equipment: false } as const;
  const adaptive = { allocation: 'ON_REQUEST', adaptive_equipment: true } as const;
  // The order must match the expected list below.
  const kinds = [[], [plain], [plain, limited], [adaptive], [adaptive, limited]];
  expect(kinds.map(helpers.getReservationEquipmentType)).toEqual([
    undefined,
    'equipment',
    'limited equipment',
    'adaptive equipment',
    'adaptive and limited equipment',
  ]);
});
