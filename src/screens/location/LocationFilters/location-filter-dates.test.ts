import { readPlain } from '@/client-library/store/state';
import { key } from '@/state/selecting';
import { setFilterLocations } from '@/state/slices/location';
import { store } from '@/state/store';
import { clearDatesAndTimes, trackToastMessage } from './location-filter-dates';

const mockTrack = jest.fn();
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  // Jest lifts this mock above `mockTrack`, which has no value yet when the factory is set up. The
  // arrow function puts off the lookup until a report is made; passing `mockTrack` itself could
  // hand over nothing.
  trackActionForAdobe: (options: object) => mockTrack(options),
}));

test('a filter without its dates keeps all else', () => {
  const others = { airportSelected: true, vehicleAvailability: true };
  const dates = {
    pickupDate: '2026-07-01',
    returnDate: '2026-07-03',
    pickupTime: '10:00',
    returnTime: '09:30',
  };
  setFilterLocations({ ...others, ...dates });
  clearDatesAndTimes();
  expect(readPlain(store.getState(), key('app.locationFilter'))).toMatchObject({
    ...others,
    pickupDate: '',
    returnDate: '',
    pickupTime: '',
    returnTime: '',
  });
});

test.each([
  ['calendar', 'Pick-up date, please!', 'date:toast message:#{message}', 'pickup date please'],
  ['time', 'pick a time', 'time:toast message:#{message}', 'pick a time'],
] as const)('reports a warning of the %s', (kind, text, template, message) => {
  trackToastMessage(kind, text);
  expect(mockTrack).toHaveBeenLastCalledWith({ action: { template, params: { message } } });
});
