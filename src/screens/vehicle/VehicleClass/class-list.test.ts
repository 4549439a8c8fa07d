/*
 * Checks the order, the highlighting and the separate earlier class that arrangeClasses returns
 * for seven small classes. Each case gives only the input that differs from the defaults, and the
 * expected codes as one string. A highlighted class is written in lower case, so 'r c A N B U'
 * means R and C first and highlighted, then the others.
 */
import type { VehicleClass } from '@/client-library/records';
import { arrangeClasses } from './class-list';

type Facts = [code: string, price: string | undefined, status?: VehicleClass['status'], kind?: string];

/**
 * Without an amount, charges is undefined as well, which leaves N with no price to sort by.
 */
const vehicle = ([code, amount, status = 'AVAILABLE_AT_RETAIL_RATE', kind = 'Cars']: Facts) =>
  ({
    code,
    status,
    sub_category: { name: kind },
    charges: amount && { PAYLATER: { total_price_payment: { amount } } },
  }) as unknown as VehicleClass;

/** N has a net rate, R is on request, S sold out, U can't be changed to. */
const classes = (
  [
    ['U', '10.00', 'MODIFY_UNAVAILABLE'],
    ['A', '100.00'],
    ['N', undefined],
    ['S', '20.00', 'SOLD_OUT'],
    ['R', '70.00', 'ON_REQUEST', 'SUVs'],
    ['B', '9.50', 'AVAILABLE_AT_CONTRACT_RATE'],
    ['C', '95.00', undefined, 'SUVs'],
  ] satisfies Facts[]
).map(vehicle);

type Input = Omit<Parameters<typeof arrangeClasses>[0], 'classes'>;

// Compared as text, 100.00, 9.50 and 95.00 would give A, B, C; the expected start BCA for low
// prices first therefore also checks that amounts are compared as numbers.
test.each<[string, Partial<Input>, string, string]>([
  ['the order of the server', {}, 'ANBCUR', ''],
  ['low prices first, what has none behind them', { order: 'PRICE_LOW_TO_HIGH' }, 'BCANUR', ''],
  ['high prices first, what has none behind them', { order: 'PRICE_HIGH_TO_LOW' }, 'ACBNUR', ''],
  ['what was asked for first', { wanted: ['SUVs'] }, 'r c A N B U', ''],
  [
    'what was asked for among the others',
    { wanted: ['SUVs'], order: 'PRICE_LOW_TO_HIGH' },
    'B r c A N U',
    '',
  ],
  ['the earlier class above the list', { earlierClass: 'B' }, 'ANCUR', 'B'],
  [
    'the earlier class also in a list with wishes',
    { earlierClass: 'B', wanted: ['SUVs'] },
    'r c A N B U',
    'B',
  ],
  ['no earlier class that is sold out', { earlierClass: 'S' }, 'ANBCUR', ''],
])('shows %s', (_, input, expected, earlier) => {
  const { vehicleClasses, currentVehicle } = arrangeClasses({ classes, wanted: [], ...input });
  const codes = vehicleClasses.map(({ code, is_highlighted }) =>
    is_highlighted ? code.toLowerCase() : code,
  );
  // The blanks in the expected codes only help reading and are dropped; a missing earlier class
  // counts as ''.
  expect([codes.join(''), currentVehicle?.code ?? '']).toEqual([expected.replaceAll(' ', ''), earlier]);
});
