import assert from 'node:assert/strict';

import { keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** Opens a booking that the phone keeps, and asks what another one can take over from it. */
async function startAnother(traveller: Traveller, booking: string) {
  const { open, press, see } = traveller;
  await knowsTheApp(traveller);
  await keepTrips(traveller, { booking });
  await open('/myRentals');
  await press(booking);
  await press('Start Another Reservation');
  await see('Which information would you like to reuse?');
}

const tick = ({ page }: Traveller, name: string) => page.getByRole('checkbox', { name, exact: true }).click();

journey('a guest takes the same trip again, and can still change all of it', async traveller => {
  const { press, see, read, page, world } = traveller;
  await startAnother(traveller, '70001');
  await tick(traveller, 'All Reservation Information');
  await press('Continue');
  await page.waitForURL(/reviewAndReserve/);
  await see('Northport City');
  await press(/^Add Driver Details/);
  assert.equal(await read('First name*'), 'Ann');
  for (const route of [/reviewAndReserve/, /vehicleExtras/, /vehicleClass/, /ldtScreen/]) {
    await world.happens('app', 'back', {});
    await page.waitForURL(route);
  }
  await see('Economy');
});

const refusal = { expectedErrors: /was refused/ };

journey('a car that can not be had again is told, and chosen anew', refusal, async traveller => {
  const { press, see, page } = traveller;
  await startAnother(traveller, '70023');
  await tick(traveller, 'Vehicle Class');
  await press('Continue');
  await see('the vehicle class you selected is not available');
  await press('OK');
  await page.waitForURL(/vehicleClass/);
});
