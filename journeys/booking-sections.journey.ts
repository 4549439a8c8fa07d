/*
 * Checks that choices made on the way to the cars have the effect the screen promises, for the
 * filter by vehicle class and for the renter's age.
 */
import assert from 'node:assert/strict';

import type { ResInitiateRecord } from '../src/client-library/records';
import { searchAgain } from './harness/booking';
import { journey } from './harness/journey';

journey('classes of vehicles count once they are applied, until they are cleared', async traveller => {
  const { press, see, page } = traveller;
  const tick = (name: string) => page.getByRole('checkbox', { name }).click();
  await searchAgain(traveller);
  await press('Filter by Vehicle Class');
  await tick('Economy');
  await tick('Luxury');
  await press('Apply Filter');
  await press('Vehicles (2)');
  await tick('Luxury');
  await page.goBack();
  await press('Vehicles (2)');
  // The tick removed before going back was never applied, so Luxury is still chosen here and this
  // click takes it out, leaving Economy alone.
  await tick('Luxury');
  await press('Apply Filter');
  await press('Clear Economy');
  await see('Filter by Vehicle Class');
});

journey('a young guest gets prices for the age that the screen shows', async traveller => {
  const { press, see, page, world } = traveller;
  await searchAgain(traveller);
  await press("RENTER'S AGE, 30+");
  const wheel = page.getByRole('slider');
  // The loop counts presses, not years: it runs for 30 and 29, and two steps of the wheel lead
  // from 30+ to 24.
  for (let age = 30; age > 28; age -= 1) await wheel.press('ArrowUp');
  await press('Done');
  await see("RENTER'S AGE, 24");
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  const { renter_age } = (await world.sent('reservations/initiate')).body as ResInitiateRecord;
  assert.equal(renter_age, 24);
});
