import { day } from '@/client-library/utils/day';
import { globalState } from '../global-store';
import { key, toPlain } from '../selecting';
import '../store';
import { initialAppState } from '../initial-app-state';
import {
  clearFilterDate,
  setFilterLocations,
  setFilterPickupDate,
  setFilterPickupTime,
  setFilterReturnDate,
  setFilterReturnTime,
} from './location';

const filter = () => toPlain<object>(globalState().getIn(key('app.locationFilter')));
const atStart = initialAppState.locationFilter;

beforeEach(() => setFilterLocations(atStart));

test('Choosing kinds of branches leaves the dates alone', () => {
  setFilterPickupDate('2025-01-09');
  setFilterReturnDate('2025-01-12');
  setFilterLocations({ airportSelected: true });
  clearFilterDate('return');
  expect(filter()).toEqual({ ...atStart, airportSelected: true, pickupDate: '2025-01-09' });
  setFilterLocations(atStart);
  expect(filter()).toEqual(atStart);
});

test.each([
  ['14:05', day('2025-01-09T14:05')],
  ['09:30', day('2025-01-09T09:30')],
  ['', day('no date')],
  ['', ''],
  ['', null],
  ['', undefined],
])('A time is kept as "%s"', (expected, time) => {
  setFilterPickupTime(day('2025-01-09T10:00'));
  setFilterReturnTime(day('2025-01-09T10:00'));
  setFilterPickupTime(time);
  setFilterReturnTime(time);
  expect(filter()).toEqual({ ...atStart, pickupTime: expected, returnTime: expected });
});
