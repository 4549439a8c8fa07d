/*
 * Checks the address line and the geo links built for the phone's map app, with the link opener
 * mocked so that the last link handed to it can be compared.
 */
import { openUrl } from '@/foundation/links';
import { findNearByGasStation, getCopiableLocationAddress, openMap } from './maps';

jest.mock('@/foundation/links', () => ({ openUrl: jest.fn(async () => {}) }));

/**
 * Only the first street line is used, so 'Floor 2' appears in none of the expected texts.
 */
const address = {
  street_addresses: ['1 Main St', 'Floor 2'],
  city: 'Springfield',
  country_subdivision_code: 'IL',
  postal: '62701',
};
const place = { latitude: 41.88, longitude: -87.63, name: 'Downtown' };

test.each([
  [address, '1 Main St, Springfield, IL, 62701'],
  [{ ...address, city: undefined }, '1 Main St, IL, 62701'],
  [{ city: 'Springfield' }, 'Springfield'],
  [null, ''],
])('writes an address in one line: %j', (record, line) => {
  expect(getCopiableLocationAddress(record)).toBe(line);
});

// An empty formattedAddress still counts as given, since the default built from address replaces
// only undefined; the link then falls back to the coordinates.
test.each([
  [{ ...place, address }, 'geo:0,0?q=1 Main St, Springfield, IL, 62701(Downtown)'],
  [{ ...place, address, formattedAddress: '2 High St' }, 'geo:0,0?q=2 High St(Downtown)'],
  [{ ...place, address, formattedAddress: '' }, 'geo:0,0?q=41.88,-87.63(Downtown)'],
  [
    { ...place, name: 'A&B #1', formattedAddress: '100% Road + Søn & Co' },
    'geo:0,0?q=100%25 Road + Søn %26 Co(A%26B %231)',
  ],
])('shows a place in the map app: %j', async (shown, url) => {
  await openMap(shown);
  expect(openUrl).toHaveBeenLastCalledWith(url, 'alert');
});

test('looks for petrol stations around a point', async () => {
  await findNearByGasStation(41.88, -87.63);
  expect(openUrl).toHaveBeenLastCalledWith('geo:41.88,-87.63?q=gas+stations', 'alert');
});
