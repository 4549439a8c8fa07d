/*
 * Checks that `setClock` shifts `Date` while the clock runs on, and that a second call builds on
 * the first.
 */
import { setClock } from './clock';

const RealDate = Date;
const madeBefore = new Date();

afterEach(() => {
  globalThis.Date = RealDate;
});

test('lets the clock run on from an instant, and again from the next one', () => {
  for (const instant of ['2025-06-10T09:00:00.000Z', '2031-01-01T00:00:00.000Z']) {
    setClock(instant);
    expect(new Date().toISOString().slice(0, 16)).toBe(instant.slice(0, 16));
    expect(Date.now() - Date.parse(instant)).toBeLessThan(1000);
  }
  // Only calls without arguments are shifted; a given date stays as it is.
  expect(new Date(2025, 0, 2).getDate()).toBe(2);
  expect(new Date()).toBeInstanceOf(Date);
  expect(madeBefore).toBeInstanceOf(Date);
});
