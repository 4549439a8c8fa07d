/*
 * Runs `formatTimeStamp` on a one-key Immutable map for each row, and compares both the new stamp
 * and the flag that tells whether it changed.
 */
import { Map } from 'immutable';
import { formatTimeStamp } from './time-stamp';

// The last row has no "T", so it doesn't split into two halves and stays as stored.
test.each([
  // stored, part, new half, result, changed
  [undefined, 'date', '2024-05-06', '2024-05-06T', true],
  [undefined, 'time', '14:30', 'T14:30', true],
  ['2024-05-06T', 'time', '14:30', '2024-05-06T14:30', true],
  ['2024-05-06T14:30', 'date', '2024-05-07', '2024-05-07T14:30', true],
  ['2024-05-06T14:30', 'time', '14:30', '2024-05-06T14:30', false],
  ['2024-05-06T14:30', 'date', undefined, 'T14:30', true],
  ['T14:30', 'time', null, 'T', true],
  ['2024-05-06', 'time', '14:30', '2024-05-06', false],
] as const)('makes of %p with the %s %p the stamp %p', (stored, part, half, ts, isNewTs) => {
  const state = Map({ stamp: stored });
  expect(formatTimeStamp({ state, path: ['stamp'], part, ts: half })).toEqual({ ts, isNewTs });
});
