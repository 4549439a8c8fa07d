/*
 * Takes a traveller through the beginnings of a booking and compares the screen with what the
 * server was sent or now holds. Steps on the page go through the traveller's helpers, while
 * `world` calls the server directly, spoils single answers and hands back requests and the
 * session. The first two journeys end at the choice of a car and read the body of the initiate
 * request. The third leaves a change open on the server, enters a new booking in several ways and
 * reads the session to see that the change was given up.
 */
import assert from 'node:assert/strict';

import type { ResInitiateRecord, Session } from '../src/client-library/records';
import { pressSearch, searchAgain } from './harness/booking';
import { journey } from './harness/journey';

journey('a search from last time leads to its cars, unless the user wants to leave', async traveller => {
  const { press, see, page, world } = traveller;
  await searchAgain(traveller);
  await see("RENTER'S AGE");
  // Going back raises the question about discarding. Close stays on the page with the search
  // intact, which is why Continue can still submit it.
  await page.goBack();
  await see('Are you sure you want to discard this reservation?');
  await press('Close');
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  const { pickup_time, renter_age } = (await world.sent('reservations/initiate')).body as ResInitiateRecord;
  // The comparison is strict, so the age has to arrive as the text '30'; the number 30 would fail
  // here.
  assert.deepEqual([pickup_time, renter_age], ['2026-07-06T10:00', '30']);
});

journey(
  'a code that is not valid can be put right, and one that needs it asks for the purpose of the trip',
  { expectedErrors: /Request Errors/ },
  async traveller => {
    const { press, type, see, read, page, world } = traveller;
    const field = 'Add promotion or corporate account number';
    await searchAgain(traveller);
    await press(field);
    await type(field, 'PURP0');
    await press('Continue');
    await see('This code is not valid.');
    await press('Cancel');
    // Cancel closes the message but must not empty the field, or the user would have to type the
    // whole code again.
    assert.equal(await read(field), 'PURP0');
    await type(field, 'PURP01');
    await press('Continue');
    // Only the corrected code brings up this question. The answer has to travel with the initiate
    // request, as the last line checks.
    await press('Leisure');
    await page.waitForURL('/vehicleClass');
    const { travel_purpose } = (await world.sent('reservations/initiate')).body as ResInitiateRecord;
    assert.equal(travel_purpose, 'LEISURE');
  },
);

journey(
  'a change that was left half done is given up before a new booking begins',
  { expectedErrors: /Request Errors|ERR_EMPTY/ },
  async traveller => {
    const { open, press, see, page, world } = traveller;
    await searchAgain(traveller);
    // Each entry leaves the dashboard by another way into a booking. The key serves only as the
    // message of the assertion, to tell which way failed.
    const beginnings: Record<string, () => Promise<unknown>> = {
      'a search': () => press('Enter a pick up location'),
      'the map': () => press('Use Your Location'),
      'an earlier search': () => pressSearch(traveller),
      'the menu': async () => {
        await press('{Drawer menu button}');
        await press('Look Up a Location');
      },
      'a deal': async () => {
        await open('/localDealsScreen');
        await press('Three days for two');
        await press('Book Now');
      },
    };
    // Every round has to open a change anew, because the round before has just given up its own.
    for (const [name, begin] of Object.entries(beginnings)) {
      await world.call('GET', 'reservations/retrieve?confirmationNumber=70001&firstName=Ann&lastName=Lee');
      await world.call('POST', 'reservations/modify/start', {});
      await open('/dashboard');
      await begin();
      await page.waitForURL(/locationSearch|map|ldtScreen/);
      const { tovo } = await world.call<Session>('GET', 'session/current');
      // Strictly false is wanted: a session without `tovo` would give undefined and fail too, so a
      // lost session does not pass for a change given up.
      assert.equal(tovo?.reservation.modify, false, name);
    }

    await world.call('POST', 'reservations/modify/start', {});
    await open('/dashboard');
    // The request that gives up the change is lost once. The app then has to stay on the
    // dashboard, and the same press has to work the second time.
    await world.plan({ path: 'reservations/modify/abort', drop: true });
    await pressSearch(traveller);
    await see("Sorry, we're having some network trouble.");
    await press('OK');
    assert.match(page.url(), /dashboard/);
    await pressSearch(traveller);
    await page.waitForURL(/ldtScreen/);
    await press('Continue');
    await page.waitForURL('/vehicleClass');
    const { prax } = await world.call<Session>('GET', 'session/current');
    // A confirmation number here would mean that the new search still belonged to the old booking
    // and would change it.
    assert.equal(prax?.reservation?.confirmation_number, undefined);
  },
);
