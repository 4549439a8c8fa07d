import { getIn, isList, List } from 'immutable';

export function isArrayNotEmpty<Item>(
  value: readonly Item[] | null | undefined,
): value is readonly [Item, ...Item[]];
export function isArrayNotEmpty(value: unknown): value is readonly [unknown, ...unknown[]];
export function isArrayNotEmpty(value: unknown) {
  return Array.isArray(value) && value.length > 0;
}

/** Also true for null and for nothing at all. */
export function isObjectEmpty(value: unknown): boolean {
  return value == null || (typeof value === 'object' && Object.keys(value).length === 0);
}

export function isNonEmptyObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && !Array.isArray(value) && !isObjectEmpty(value);
}

/**
 * The value at a dotted path, such as "vehicle_rates[0].extras", of a plain or persistent record. Absent when the
 * path leads nowhere.
 */
export function get(source: unknown, path: string): unknown {
  return readerOf(path)(source);
}

/** The members of a query text, decoded. */
export function getObjFromStrPairs(text: string): Record<string, string> {
  const pairs = text.replace(/^\?/, '').split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map(pair => {
      const [, name = '', value = ''] = /^([^=]*)=?(.*)$/s.exec(pair) ?? [];
      return [decode(name), decode(value)];
    }),
  );
}

/** A query text with its "?"; empty when the record holds nothing to send. */
export function getQsFromObj(record: Record<string, unknown>): string {
  const pairs = Object.entries(record)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

/** The items whose value at the path is the given one, or one of a list. */
export function filterObjectsByKeyValues<Item>(
  items: readonly Item[],
  keyPath: string,
  values: unknown,
): Item[] {
  const read = readerOf(keyPath);
  const accepts = testOf(values);
  return items.filter(item => accepts(read(item)));
}

/** The items that pass every filter. Filters without values let everything pass. */
export function filterObjectsByMultipleKeyValues<Item>(
  items: readonly Item[],
  filters: readonly { keyPath: string; values?: unknown }[],
): Item[] {
  const tests = filters
    .filter(({ values }) => values != null && !(Array.isArray(values) && values.length === 0))
    .map(({ keyPath, values }) => ({ read: readerOf(keyPath), accepts: testOf(values) }));
  return items.filter(item => tests.every(({ read, accepts }) => accepts(read(item))));
}

/** In ascending order of a number in each item. */
export function sortArrayOfObjectsByKey<Key extends string, Item extends Record<Key, number>>(
  items: readonly Item[],
  key: Key,
): Item[] {
  return List(items)
    .sortBy(item => item[key])
    .toArray();
}

/**
 * In order of the value at a path, compared as text or as number. Items without one come last, also in descending
 * order. A persistent list gives a persistent list.
 */
export function sortArrayOfObjectsByKeyPath<Item>(
  list: List<Item>,
  keyPath: string,
  isDesc?: boolean,
  isNumber?: boolean,
): List<Item>;
export function sortArrayOfObjectsByKeyPath<Item>(
  list: readonly Item[],
  keyPath: string,
  isDesc?: boolean,
  isNumber?: boolean,
): Item[];
export function sortArrayOfObjectsByKeyPath<Item>(
  list: List<Item> | readonly Item[],
  keyPath: string,
  isDesc = false,
  isNumber = false,
): List<Item> | Item[] {
  const read = readerOf(keyPath);
  const compare = isNumber
    ? (a: unknown, b: unknown) => Number(a) - Number(b)
    : (a: unknown, b: unknown) => String(a).localeCompare(String(b));
  const isAbsent = (value: unknown) => value == null || (isNumber && Number.isNaN(Number(value)));
  const sorted = List(list).sortBy(read, (a, b) => {
    if (isAbsent(a) || isAbsent(b)) return Number(isAbsent(a)) - Number(isAbsent(b));
    return isDesc ? compare(b, a) : compare(a, b);
  });
  return isList(list) ? sorted : sorted.toArray();
}

/** Splits the path once, for reading many records. */
function readerOf(path: string): (source: unknown) => unknown {
  const keys = path.match(/[^.[\]]+/g);
  return keys ? source => getIn(source, keys, undefined) : () => undefined;
}

/** Tells values that are the given one, one of a list, or pass a test. They are compared strictly: 1 is not "1". */
export function testOf(values: unknown): (value: unknown) => boolean {
  if (typeof values === 'function') return value => Boolean(values(value));
  return Array.isArray(values) ? value => values.includes(value) : value => value === values;
}

/** A text that is not encoded properly is taken as it stands. */
function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}
