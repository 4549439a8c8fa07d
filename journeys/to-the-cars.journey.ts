/*
 * Walks a page through three ways of choosing a branch, and judges each by the body of the request
 * to reservations/initiate rather than by what the page shows. The first two choose their
 * branches, then hand over to one shared helper that picks days, accepts the times and returns
 * that body. The third skips the helper, because its search already has a date, and reads the
 * request itself.
 */
import assert from 'node:assert/strict';

import type { ResInitiateRecord } from '../src/client-library/records';
import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

/**
 * The locator looks the button up anew at each use. Hidden copies are dropped before the first
 * match is taken, since a click on a hidden one would wait until it timed out.
 */
const button = ({ page }: Traveller, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();

/** Chooses days in June, takes the proposed times and goes on. Gives what the server was asked for. */
async function bookDays(traveller: Traveller, ...days: [string, string]): Promise<ResInitiateRecord> {
  const { press, see, page, world } = traveller;
  await button(traveller, 'PICK-UP, Select date').click();
  // One click after the other, never in parallel: the order of the two days is what makes the
  // first the pick-up and the second the return.
  for (const day of days) await button(traveller, day).click();
  await press('Continue');
  await see('Select pick-up time');
  await press('Continue');
  await see('Select return time');
  await press('Continue');
  await see('Filter by Vehicle Class');
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  return (await world.sent('reservations/initiate')).body as ResInitiateRecord;
}

journey('a guest searches for both ends of a trip, and brings a promotion', async traveller => {
  const { open, press, type, see } = traveller;
  const promotion = 'Add promotion or corporate account number';
  await open('/dashboard');
  await press('Enter a pick up location');
  await type('Enter a pick up location', 'northport');
  // Both searches type the same word, so "Select" alone would not tell the branches apart; the
  // name beside it does.
  await press('Select', { near: 'Northport Harbour' });
  await press('ONE-WAY');
  await press('Enter a return location');
  await type('Enter a return location', 'northport');
  await press('Select', { near: 'Northport Station' });
  await see('Northport Station');
  await press(promotion);
  await type(promotion, 'PROMO1');
  const { pickup_location_id, return_location_id, one_way_rental, contract_number } = await bookDays(
    traveller,
    'Wednesday 17 June',
    'Friday 19 June',
  );
  // Each end must keep its own branch: Harbour is 1004 and Station 1003, so swapped ends would
  // fail here too.
  assert.deepEqual(
    [pickup_location_id, return_location_id, one_way_rental, contract_number],
    ['1004', '1003', true, 'PROMO1'],
  );
});

journey('a member takes a branch from the map around the phone', async traveller => {
  const { open, press, page, world } = traveller;
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await press('Use Your Location');
  await press('Enter your dates and times to see accurate results.');
  await button(traveller, 'Northport Station').click();
  await button(traveller, 'Select location, Northport Station').click();
  await page.waitForURL(/ldtScreen/);
  const { pickup_location_id, return_location_id } = await bookDays(
    traveller,
    'Wednesday 17 June',
    'Friday 19 June',
  );
  // Only one branch was chosen, so its id has to stand for the return as well.
  assert.deepEqual([pickup_location_id, return_location_id], ['1003', '1003']);
});

journey(
  'whoever finds a branch without cars takes the next one from the map, at the same time',
  { expectedErrors: /There are no cars/ },
  async traveller => {
    const { press, see, page, world } = traveller;
    await world.phone({ position: { fails: true } });
    await searchAgain(traveller, { id: '1013' });
    await see('Emptyfield');
    await press('Continue');
    await press('See nearby locations');
    await button(traveller, 'Select location, Northport Station').click();
    await page.waitForURL(/ldtScreen/);
    await press('Continue');
    await page.waitForURL('/vehicleClass');
    const { pickup_location_id, pickup_time } = (await world.sent('reservations/initiate'))
      .body as ResInitiateRecord;
    // No day or time is picked after the search, so 10:00 on 6 July can only have been carried
    // over from it, while the branch has changed to 1003.
    assert.deepEqual([pickup_location_id, pickup_time], ['1003', '2026-07-06T10:00']);
  },
);
