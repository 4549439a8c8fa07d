import assert from 'node:assert/strict';

import type { ResInitiateRecord } from '../src/client-library/records';
import { keep } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** Opens the dashboard on a phone that remembers a search, and begins a booking with it. */
async function searchAgain(traveller: Traveller, search: object = {}): Promise<void> {
  const northport = { id: '1001', name: 'Northport Airport', location_type: 'airport', address: {} };
  const times = { pickupDate: '2026-07-06T10:00', returnDate: '2026-07-09T10:00' };
  await keep(traveller, 'recentSearches', [
    { ...northport, ...times, searchActivityType: 'search', ...search },
  ]);
  await traveller.open('/dashboard');
  await traveller.press('Jul 6 - Jul 9');
  await traveller.page.waitForURL(/ldtScreen/);
}

journey('a search from last time leads to its cars, unless the user wants to leave', async traveller => {
  const { press, see, page, world } = traveller;
  await searchAgain(traveller);
  await see("RENTER'S AGE");
  await page.goBack();
  await see('Are you sure you want to discard this reservation?');
  await press('Close');
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  const { pickup_time, renter_age } = (await world.sent('reservations/initiate')).body as ResInitiateRecord;
  assert.deepEqual([pickup_time, renter_age], ['2026-07-06T10:00', '30']);
});
