/*
 * Checks the formatters for vehicle categories, charges, branch icons and time units with small
 * made-up records. Most cases pin down the order of results or what comes out when a value is
 * absent or unknown. Prices and bills are first wrapped by `casteImmutable`, because their
 * formatters call `toJS` on what they get.
 */
import { casteImmutable } from '@/client-library/store/caste-immutable';
import type { Money, PaymentLines } from '@/client-library/records';
import { i18n } from '@/localization';
import { generateChargeItemLabel, immutableFormatPrice, immutableSplitCorporateBill } from './charges';
import { getLocationIcon } from './location-icon';
import { getTimeUnitKey } from './time-unit-key';
import { formatUiVehicleCategories, formatVehicleCategoryMap } from './vehicle-categories';

/**
 * Each extra name becomes a subcategory of the one category.
 */
const vehicle = (code: string, category_code: string, ...names: string[]) => ({
  code,
  categories: {
    category_name: `Category ${category_code}`,
    category_code,
    subcategories: names.map(subcategory_name => ({ subcategory_name })),
  },
});

test('Vehicles of one sub-category share an entry; those without a category have none', () => {
  const entries = formatVehicleCategoryMap([
    vehicle('A', '100', 'Small', 'Electric'),
    { code: 'X' },
    vehicle('B', '100', 'Small', ''),
    vehicle('C', '200', 'Small'),
  ]);
  // A has two subcategories and so appears twice. The empty name of B makes no entry, and 'Small'
  // in category 200 stays apart from 'Small' in category 100.
  expect(entries.map(({ subcategory, topCategoryCodes }) => [subcategory, topCategoryCodes])).toEqual([
    ['Small', ['A', 'B']],
    ['Electric', ['A']],
    ['Small', ['C']],
  ]);
});

test('Categories have a fixed order, with unknown ones first', () => {
  const entries = formatVehicleCategoryMap(
    ['500', '200', '999', '100', '300'].map(code => vehicle('A', code, 'S')),
  );
  const codes = formatUiVehicleCategories(entries).map(({ categoryCode }) => categoryCode);
  // 999 is the unknown code and moves to the front. The known ones do not follow their numbers:
  // 300 comes before 200.
  expect(codes).toEqual(['999', '100', '300', '200', '500']);
});

test('A charge names its rate, but taxes and unknown units do not', () => {
  i18n.install('en_GB', { reservation_rate_daily_unit: 'day', reservation_rate_daily_unit_plural: 'days' });
  const money = { symbol: '£', formatted_amount: '20.00' } as Money;
  const line = { description: 'Car', rate_type: 'DAILY', rate_quantity: 3, rate_amount_view: money };
  // The quantity of 3 takes the plural, while the unit after the slash is for one and stays
  // singular.
  expect(generateChargeItemLabel(line)).toBe('Car 3 days @ £20.00/ day');
  expect(generateChargeItemLabel({ ...line, category: 'TAX' })).toBe('Car');
  expect(generateChargeItemLabel({ ...line, rate_type: 'HOURLY' })).toBe('Car');
});

test('A bill is parted by payer and category', () => {
  const line = (payer: string, code: string) => ({ payer, code });
  // Two things are left out of both results: the line of an unknown payer and the category FUEL,
  // which is not one of the split categories.
  const lines = casteImmutable({
    FEE: [line('RENTER', 'f1'), line('BILLTO', 'f2'), line('NOBODY', 'f3')],
    SAVINGS: [line('BILLTO', 's')],
    FUEL: [line('RENTER', 'x')],
  } as unknown as PaymentLines);
  const { billTo, renter } = immutableSplitCorporateBill(lines);
  const codes = (lists: { code: string }[][]) => lists.map(list => list.map(({ code }) => code));
  // The position tells the category, so empty lists must stay. Savings is the fourth of seven and
  // fees are the last.
  expect(codes(renter)).toEqual([[], [], [], [], [], [], ['f1']]);
  expect(codes(billTo)).toEqual([[], [], [], ['s'], [], [], ['f2']]);
  expect(immutableSplitCorporateBill(undefined)).toEqual({ billTo: [], renter: [] });
});

// An absent amount is replaced by an empty text, which leaves the symbol alone. An amount that is
// a number gives no text at all.
test.each([
  ['12.00', '£12.00'],
  ['-9.50', '-£9.50'],
  [undefined, '£'],
  [9, ''],
])('An amount of %s is written "%s"', (amount, text) => {
  expect(immutableFormatPrice(casteImmutable({ symbol: '£', amount } as Money))).toBe(text);
});

// The cases fix the order of the checks. An airport wins over the exotics indicator, which in turn
// wins over a city. The port indicator wins over the truck type unless `byPassTruckIndicator` is
// set.
test.each([
  [{ indicator: 'EXC', locationDetailsType: 'airport' }, 'airport'],
  [{ indicator: 'EXC', locationDetailsType: 'city' }, 'exotics'],
  [{ indicator: 'POC', locationDetailsType: 'TRUCK' }, 'port4'],
  [{ indicator: 'POC', locationDetailsType: 'TRUCK', byPassTruckIndicator: true }, 'truckLocation'],
  [{ indicator: 'KOV', locationDetailsType: 'AIRPORT' }, 'airport'],
  [{ indicator: 'KOV' }, undefined],
])('The icon of a branch: %j', (kind, icon) => {
  expect(getLocationIcon(kind)).toBe(icon);
});

// Every plain object inherits `toString`, so a careless lookup by rate type would find a function
// there. It has to count as an unknown rate and get the general unit, while an empty rate gives an
// empty key.
test.each([
  [3, 'DAILY', 'reservation_rate_daily_unit_plural'],
  [1, 'DAILY', 'reservation_rate_daily_unit'],
  [3, 'toString', 'reservation_rate_rental_unit'],
  [3, '', ''],
])('The unit of %d at the rate "%s"', (count, rateType, unit) => {
  expect(getTimeUnitKey(count, rateType)).toBe(unit);
});
