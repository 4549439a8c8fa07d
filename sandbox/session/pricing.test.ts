/*
 * Checks the price rules and the money helpers against fixed totals in minor units. The table lays
 * small changes over one three-day booking, prices it with chargesOf and sums the result with
 * total; the later tests cover an agreed price and the notation and conversion of amounts. The
 * expected numbers rest on the daily prices, extras and contracts in the data modules, so a change
 * there shows up here.
 */
import type { Booking } from '../data/reservations';
import { threeDays } from '../data/reservations';
import { convert, money } from './money';
import type { Market, PriceOptions } from './pricing';
import { chargesOf, total } from './pricing';

const british: Market = { country: 'GB', view: 'GBP', payment: 'GBP' };
/**
 * The country adds the sales tax: 9000 for three days, 1000 airport fee and 500 tax make 10500.
 */
const american: Market = { country: 'US', view: 'USD', payment: 'USD' };

// Economy costs 3000 a day plus the airport fee of 1000. DEAL1 takes one day off three, which
// leaves 7000 and makes a day worth 2000, so three days paid with points take off 6000 and leave
// 1000.
test.each<[string, Partial<Booking>, PriceOptions, Market, number]>([
  ['economy', { vehicleClass: 'ECAR' }, {}, british, 10000],
  ['intermediate', { vehicleClass: 'ICAR' }, {}, british, 11500],
  ['intermediate, paid now', { vehicleClass: 'ICAR' }, { prepay: true }, british, 10550],
  ['full size', { vehicleClass: 'FCAR' }, {}, british, 7000],
  ['exotic', { vehicleClass: 'XCAR' }, {}, british, 29500],
  ['a net rate, whatever is chosen', { vehicleClass: 'NCAR', extras: { GPS: 1 } }, {}, british, 0],
  ['economy with American tax', {}, {}, american, 10500],
  ['two child seats and a waiver', { extras: { CST: 2, CDW: 1 } }, {}, british, 10000 + 4800 + 3000],
  [
    'a dearer waiver with intermediate',
    { vehicleClass: 'ICAR', extras: { CDW: 1 } },
    {},
    british,
    11500 + 3600,
  ],
  ['two days paid with points', { redeemedDays: 2 }, {}, british, 4000],
  ['three days for two', { contractNumber: 'DEAL1' }, {}, british, 7000],
  ['two days cost as much', { contractNumber: 'DEAL1', returnTime: '2025-06-15T10:00' }, {}, british, 7000],
  ['a car without a special rate', { contractNumber: 'DEAL1', vehicleClass: 'FCAR' }, {}, british, 7000],
  ['a promotional rate', { contractNumber: 'PROMO1' }, {}, british, 8200],
  ['the rate of a company', { contractNumber: 'CORP1' }, {}, british, 9100],
  ['points beside a deal', { contractNumber: 'DEAL1', redeemedDays: 3 }, {}, british, 1000],
  ['a begun fourth day', { returnTime: '2025-06-16T10:30' }, {}, british, 13000],
  ['less than a day', { returnTime: '2025-06-13T12:00' }, {}, british, 4000],
  ['theft protection on the ticket', {}, { offer: 'check-in' }, british, 10600],
])('%s', (_name, choice, options, market, expected) => {
  // The spread is shallow: extras named in a row replace those of the base booking as a whole.
  const booking = { ...threeDays('2025-06-13', '1002'), ...choice };
  expect(total(chargesOf(booking, market, options))).toBe(expected);
});

test('an agreed total holds with the extras of a ticket, until class or days change', () => {
  const booking: Booking = {
    ...threeDays('2025-06-13', '1002'),
    agreedPrice: { total: 15000, vehicleClass: 'ECAR', days: 3 },
  };
  const price = (change: Partial<Booking>, options: PriceOptions = {}) =>
    total(chargesOf({ ...booking, ...change }, british, options));

  expect(price({})).toBe(15000);
  // The check-in offer adds 600 in fixed charges, but the same 600 is first taken out of the
  // rental part, so the total stays.
  expect(price({}, { offer: 'check-in' })).toBe(15000);
  expect(price({ extras: { GPS: 1 } })).toBe(16500);
  // Another class drops the agreed price: 3 × 3500 + 1000.
  expect(price({ vehicleClass: 'ICAR' })).toBe(11500);
  expect(price({ returnTime: '2025-06-17T10:00' })).toBe(13000);
});

test('amounts are written as their currency is, and converted to the cent', () => {
  expect(money(123456, 'EUR')).toEqual({
    symbol: '€',
    amount: '1234.56',
    code: 'EUR',
    decimal_separator: ',',
    formatted_amount: '1.234,56',
    format: '€1.234,56',
  });
  // The minus sign stands before the symbol, not after it.
  expect(money(-950, 'GBP')).toMatchObject({ amount: '-9.50', format: '-£9.50' });
  expect(money(123456789, 'USD').format).toBe('$1,234,567.89');
  expect(convert(10550, 'GBP', 'USD')).toBe(13188);
  expect(convert(convert(123456, 'EUR', 'GBP'), 'GBP', 'EUR')).toBe(123456);
});
