/*
 * Checks the helpers that inspect, read, filter and sort records, and those that write and read
 * query texts. Plain data and persistent data from `immutable` go through the same calls where
 * both are accepted. The filter tests share the list `cars`, and `ids` reduces results to their
 * ids, so that order and membership show at once.
 */
import { fromJS, List } from 'immutable';
import {
  filterObjectsByKeyValues,
  filterObjectsByMultipleKeyValues,
  get,
  getObjFromStrPairs,
  getQsFromObj,
  isArrayNotEmpty,
  isNonEmptyObject,
  isObjectEmpty,
  sortArrayOfObjectsByKey,
  sortArrayOfObjectsByKeyPath,
} from './records';
import { types } from './types';

// A list without items counts as an empty record too, since it has no keys. A key with an
// undefined value is still a key, so that record is not empty.
test.each([
  // value, list with items, empty record, record with members
  [undefined, false, true, false],
  [null, false, true, false],
  [[], false, true, false],
  [[0], true, false, false],
  [{}, false, true, false],
  [{ a: undefined }, false, false, true],
  ['text', false, false, false],
  [0, false, false, false],
])('tells what %p holds', (value, list, empty, record) => {
  expect(isArrayNotEmpty(value)).toBe(list);
  expect(isObjectEmpty(value)).toBe(empty);
  expect(isNonEmptyObject(value)).toBe(record);
});

test('tells null and lists from records', () => {
  expect(types(null)).toMatchObject({ isDefined: true, isNull: true, isObject: false });
  expect(types([])).toMatchObject({ isArray: true, isObject: false });
  expect(types(List())).toMatchObject({ isArray: false, isObject: true });
  expect(types(Number.NaN)).toMatchObject({ isNumber: true, isDefined: true });
});

test('reads values by path, from plain and persistent records', () => {
  const record = { rates: [{ extras: { gps: 0 } }], none: null };
  for (const source of [record, fromJS(record)]) {
    expect(get(source, 'rates[0].extras.gps')).toBe(0);
    expect(get(source, 'none')).toBeNull();
    // These lead nowhere in different ways: no keys at all, an index past the end, a step below
    // null, a step below the number 0, and an inherited member, which is not read. A null that is
    // really stored, as above, stays null.
    for (const path of ['', 'rates[1].extras', 'none.more', 'rates.0.extras.gps.more', 'toString']) {
      expect(get(source, path)).toBeUndefined();
    }
  }
  expect(get(undefined, 'a.b')).toBeUndefined();
});

test('writes and reads query texts', () => {
  const query = { name: 'Ann & Lee', day: '6/5', none: null, absent: undefined, no: false, empty: '' };
  expect(getQsFromObj(query)).toBe('?name=Ann%20%26%20Lee&day=6%2F5&no=false&empty=');
  expect(getObjFromStrPairs(getQsFromObj(query))).toEqual({
    name: 'Ann & Lee',
    day: '6/5',
    no: 'false',
    empty: '',
  });
  // Only the first "=" splits a pair, "+" is a space, empty pairs are skipped, and "100%" cannot
  // be decoded, so it stays as written.
  expect(getObjFromStrPairs('a=b=c&d+e&&f=100%')).toEqual({ a: 'b=c', 'd e': '', f: '100%' });
  expect(getQsFromObj({ none: null })).toBe('');
  expect(getObjFromStrPairs('')).toEqual({});
});

const cars = [
  { id: 1, gear: { code: 'A' }, seats: 5 },
  { id: 2, gear: { code: 'M' }, seats: '5' },
  { id: 3, gear: { code: 'A' }, seats: 7 },
  { id: 4, seats: 4 },
];
const ids = (items: Iterable<{ id: number }>) => [...items].map(({ id }) => id);

test('filters by one value or several, strictly', () => {
  expect(ids(filterObjectsByKeyValues(cars, 'gear.code', 'A'))).toEqual([1, 3]);
  expect(ids(filterObjectsByKeyValues(cars, 'seats', [5, 4]))).toEqual([1, 4]);

  const filter = (...filters: { keyPath: string; values?: unknown }[]) =>
    ids(filterObjectsByMultipleKeyValues(cars, filters));
  // Cars 1 and 3 have the gear and cars 1 and 2 have the seats, so only car 1 passes both.
  expect(filter({ keyPath: 'gear.code', values: ['A'] }, { keyPath: 'seats', values: [5, '5'] })).toEqual([
    1,
  ]);
  expect(filter({ keyPath: 'seats', values: (seats: unknown) => Number(seats) > 4 })).toEqual([1, 2, 3]);
  expect(filter({ keyPath: 'gear.code', values: 'M' })).toEqual([2]);
  // Filters with an empty list or no values are dropped before any car is tested. In
  // `filterObjectsByKeyValues` an empty list would match nothing instead.
  expect(filter({ keyPath: 'seats', values: [] }, { keyPath: 'seats' })).toEqual([1, 2, 3, 4]);
});

test('sorts without changing the list, ties in their order and absent values last', () => {
  expect(ids(sortArrayOfObjectsByKey([{ id: 10 }, { id: 9 }], 'id'))).toEqual([9, 10]);

  const prices = [{ id: 1, price: '10' }, { id: 2, price: '9' }, { id: 3 }, { id: 4, price: '9' }];
  // As text '10' comes before '9'; as numbers, in the next line, it comes after. Cars of equal
  // price, 2 and 4, keep their order even when descending.
  expect(ids(sortArrayOfObjectsByKeyPath(prices, 'price'))).toEqual([1, 2, 4, 3]);
  expect(ids(sortArrayOfObjectsByKeyPath(prices, 'price', false, true))).toEqual([2, 4, 1, 3]);
  expect(ids(sortArrayOfObjectsByKeyPath(prices, 'price', true, true))).toEqual([1, 2, 4, 3]);
  expect(ids(prices)).toEqual([1, 2, 3, 4]);
  expect(List.isList(sortArrayOfObjectsByKeyPath(List(prices), 'price'))).toBe(true);
});
