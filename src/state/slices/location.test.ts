/*
 * Checks that merging filter changes and clearing one date leave the other fields of the location
 * filter alone, using the real store that the store import creates.
 */
import { globalState } from '../global-store';
import { key, toPlain } from '../selecting';
import '../store';
import { initialAppState } from '../initial-app-state';
import { clearFilterDate, setFilterLocations, setFilterPickupDate, setFilterReturnDate } from './location';

const filter = () => toPlain<object>(globalState().getIn(key('app.locationFilter')));
const atStart = initialAppState.locationFilter;

// setFilterLocations merges, so passing the complete initial filter overwrites every field it has.
beforeEach(() => setFilterLocations(atStart));

test('Choosing kinds of branches leaves the dates alone', () => {
  setFilterPickupDate('2025-01-09');
  setFilterReturnDate('2025-01-12');
  setFilterLocations({ airportSelected: true });
  clearFilterDate('return');
  // Only the return date was cleared; the pickup date must have survived both the merge and the
  // clearing.
  expect(filter()).toEqual({ ...atStart, airportSelected: true, pickupDate: '2025-01-09' });
  setFilterLocations(atStart);
  expect(filter()).toEqual(atStart);
});
