/*
 * Starts another reservation from one that the phone keeps, and follows what is taken over: a
 * whole trip, a vehicle class that is refused, and an answer that comes too late. openKept
 * prepares the phone and opens the booking; startAnother goes on to the question of what to reuse.
 * The last journey stops at openKept, as it must plan the delay before it presses.
 */
import assert from 'node:assert/strict';

import { keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** Opens a booking that the phone keeps. */
async function openKept(traveller: Traveller, booking: string) {
  await knowsTheApp(traveller);
  await keepTrips(traveller, { booking });
  await traveller.open('/myRentals');
  await traveller.press(booking);
}

/** Asks what another booking can take over from it. */
async function startAnother(traveller: Traveller, booking: string) {
  await openKept(traveller, booking);
  await traveller.press('Start Another Reservation');
  await traveller.see('Which information would you like to reuse?');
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
  // Continue went straight to the review, yet the way back has to pass the pages of a booking in
  // their order. The first step back just leaves the driver details.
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

journey('who changes the booking after all is not led into another one by a late answer', async traveller => {
  const { press, page, world } = traveller;
  const path = 'startAnotherReservation/fields';
  await openKept(traveller, '70001');
  await world.plan({ method: 'GET', path, delayMs: 2000 });
  // The wait is set up together with the press, since a request sent before it would be missed.
  // Once the request is out, its answer is two seconds away, and the next press falls into that
  // gap.
  await Promise.all([page.waitForRequest(/startAnother/), press('Start Another Reservation')]);
  await press('Modify Reservation');
  await page.waitForURL(/reviewAndReserve/);
});
