/*
 * Checks that points pay for whole days only, up to the maximum, and for none when the class has
 * no price in points.
 */
import { getFreeDays } from './points';

test.each([
  [12_500, 1000, 30, 12],
  [12_500, 1000, 5, 5],
  [1000, 1000, 30, 1],
  [999, 1000, 30, 0],
  [500, undefined, 30, 0],
])('%i points at %p a day, for at most %i days, pay for %i', (points, pointsPerDay, maxDays, days) => {
  const vehicle = { redemption_points: pointsPerDay, kplus_max_redemption_days: maxDays };
  expect(getFreeDays(points, vehicle)).toBe(days);
});
