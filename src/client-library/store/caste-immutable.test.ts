/*
 * Checks the conversion to persistent values, first alone and then against an earlier value. The
 * table of cases starts from `before`, converts it, and passes the result as the previous value.
 */
import { fromJS, is, List, Map } from 'immutable';
import { casteImmutable } from './caste-immutable';

test('converts records and lists all the way down, and nothing else', () => {
  const date = new Date();
  const kept = Map({ a: 1 });
  const result = casteImmutable({ list: [{ b: null }, []], date, kept, text: '', gone: undefined });

  expect(is(result.get('list'), fromJS([{ b: null }, []]))).toBe(true);
  expect(result.get('date')).toBe(date);
  expect(result.get('kept')).toBe(kept);
  expect(result.has('gone')).toBe(true);
  expect([casteImmutable('text'), casteImmutable(null), casteImmutable(undefined)]).toEqual([
    'text',
    null,
    undefined,
  ]);
});

const before = { same: { deep: [1, { a: 2 }] }, list: [{ id: 1 }, { id: 2 }, { id: 3 }], old: 0 };

// In the third case the previous map has three keys; setting `added` makes four against three in
// the record, so `old` is deleted.
test.each([
  ['the same', before],
  ['a changed member', { ...before, old: 1 }],
  ['a new and a missing member', { same: before.same, list: before.list, added: undefined }],
  ['a shorter list', { ...before, list: [{ id: 1 }] }],
  ['a longer list', { ...before, list: [...before.list, 4] }],
  ['other kinds of values', { same: before.same, list: { 0: 1 }, old: [] }],
  ['nothing but the rest', { same: before.same }],
])('gives %s its own value and keeps what is equal', (_, value) => {
  const previous = casteImmutable(before);
  const next = casteImmutable<object>(value, previous) as unknown as Map<string, unknown>;
  expect(is(next, fromJS(value))).toBe(true);
  // Only the first case passes `before` itself, so only there may the whole map be reused.
  expect(next === previous).toBe(value === before);
  expect(next.get('same')).toBe(previous.get('same'));
  // The earlier value must come through untouched, since others may still hold it.
  expect(is(previous, fromJS(before))).toBe(true);
});

// A list is no base for a record, nor a map for a list, even where their keys match.
test('takes over nothing from a value of another kind', () => {
  expect(is(casteImmutable({ a: 1 }, List([1])), Map({ a: 1 }))).toBe(true);
  expect(is(casteImmutable([1], Map({ 0: 1 })), List([1]))).toBe(true);
});
