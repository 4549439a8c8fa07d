/*
 * Checks which visits a branch accepts at a given minute, and which days its record lists. Both
 * depend on the start date handed in, not on the real clock, so the expected dates hold whenever
 * the tests run.
 */
import { branchRecord, branchValidity } from './branches';
import type { Visit } from './opening-times';

// A Tuesday.
const start = new Date('2025-06-10T09:00Z');

// Both ends of the opening hours count as open: 18:00 is valid, 18:01 is not. A key box helps
// returns only, even on a closed day.
test.each<[string, string, Visit, string, string]>([
  ['at the opening minute', '1002', 'pickup', '2025-06-11T09:00', 'VALID'],
  ['before opening', '1002', 'pickup', '2025-06-11T08:59', 'INVALID_AT_THAT_TIME'],
  ['at the closing minute', '1002', 'return', '2025-06-11T18:00', 'VALID'],
  ['after closing, without a key box', '1002', 'return', '2025-06-11T18:01', 'INVALID_AT_THAT_TIME'],
  ['after closing, with a key box', '1001', 'return', '2025-06-11T23:30', 'VALID_AFTER_HOURS'],
  ['a pick-up after closing', '1001', 'pickup', '2025-06-11T23:30', 'INVALID_AT_THAT_TIME'],
  ['a pick-up on the closed day', '1001', 'pickup', '2025-06-16T10:00', 'INVALID_ALL_DAY'],
  ['a return on the closed day', '1001', 'return', '2025-06-16T10:00', 'VALID_AFTER_HOURS'],
  ['shortly before midnight', '1006', 'pickup', '2025-06-13T23:59', 'VALID'],
  ['after midnight, on a Saturday', '1006', 'pickup', '2025-06-14T00:30', 'VALID'],
  ['after midnight, on a Sunday', '1006', 'pickup', '2025-06-15T00:30', 'INVALID_AT_THAT_TIME'],
  ['never open', '1014', 'return', '2025-06-11T10:00', 'INVALID_ALL_DAY'],
])('%s (%s, %s)', (_name, id, visit, time, expected) => {
  expect(branchValidity(id, visit, time, { start })).toBe(expected);
});

test('a record has hours from the day before on, and moves along with its world', () => {
  const days = branchRecord('1006', { start }).hours[0]?.days ?? [];
  const usual = [{ open_time: '0600', close_time: '2400' }];
  expect(days[0]).toEqual({
    day: 'MONDAY',
    date: '2025-06-09',
    open_all_day: false,
    closed_all_day: false,
    open_close_times: usual,
  });
  // Index 5 is five days after 9 June, a Saturday. A day that is open throughout carries the flag
  // and an empty list of times.
  expect(days[5]).toMatchObject({ date: '2025-06-14', open_all_day: true, open_close_times: [] });
  // The last day lies 400 days after the start, which makes 402 entries if no day is left out.
  expect(days.at(-1)).toMatchObject({ date: '2026-07-15', open_close_times: usual });

  // The day before 1 July also shows that the step back crosses into the month before.
  const later = branchRecord('1006', { start: new Date('2025-07-01T09:00Z') });
  expect(later.hours[0]?.days[0]?.date).toBe('2025-06-30');
});
