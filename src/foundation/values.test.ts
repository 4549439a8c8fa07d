/*
 * Checks the list, copy and blank-cleaning helpers, including that they leave their input alone.
 */
import { arrayHasEvery, arrayHasSome, removeExtraSpaces, removeObjectKeys } from './values';

test('asks lists about their elements', () => {
  expect([arrayHasSome([0, 'a']), arrayHasSome([0, ''])]).toEqual([true, false]);
  // An empty list fails here, unlike with the built-in every.
  expect([arrayHasEvery([1, 'a']), arrayHasEvery([1, '']), arrayHasEvery([])]).toEqual([true, false, false]);
});

test('copies a record without some members', () => {
  const source = { a: 1, b: 2 };
  expect([removeObjectKeys(source, ['a']), removeObjectKeys(source)]).toEqual([{ b: 2 }, source]);
  expect(source).toEqual({ a: 1, b: 2 });
});

test('cleans the blanks in all texts of a form, and leaves everything else', () => {
  const birthday = new Date(0);
  // The single tab stays, since only runs of two or more blanks are replaced. The date is no plain
  // record and passes through as it is.
  const form = { ' first  name ': '  Ana   Maria ', lines: ['a\tb ', null], birthday, age: 30 };
  const clean = { lines: ['a\tb', null], birthday, age: 30 };

  expect(removeExtraSpaces(form)).toEqual({ ...clean, ' first  name ': 'Ana Maria' });
  expect(removeExtraSpaces(form, true)).toEqual({ ...clean, 'first name': 'Ana Maria' });
});
