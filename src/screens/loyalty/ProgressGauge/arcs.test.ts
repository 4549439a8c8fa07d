/*
 * Checks the gauge's geometry in plain numbers, without rendering anything.
 */
import { getArc, getArcRadius, getFilledLength, getUpperArcRadius } from './arcs';

test('the bands lie against each other and stay within the gauge', () => {
  // (170 - 8) / 2 is 81 and (170 - 24) / 2 is 73: the radii differ by one stroke width, so the
  // bands touch without overlapping.
  expect([getUpperArcRadius(170, 8), getArcRadius(170, 8)]).toEqual([81, 73]);
  expect(getArc(170, 81)).toBe('M4 85A81 81 0 0 1 166 85');
});

test.each([
  [0, 0],
  [25, 0.25],
  [100, 1],
  [140, 1],
  [-5, 0],
  [Number.NaN, 0],
  [Infinity, 0],
])('a progress of %p fills %p of the arc', (progress, share) => {
  expect(getFilledLength(73, progress)).toBeCloseTo(share * Math.PI * 73);
});
