import assert from 'node:assert/strict';

import type { ResInitiateRecord } from '../src/client-library/records';
import { searchAgain } from './harness/booking';
import { journey } from './harness/journey';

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
    assert.equal(await read(field), 'PURP0');
    await type(field, 'PURP01');
    await press('Continue');
    await press('Leisure');
    await page.waitForURL('/vehicleClass');
    const { travel_purpose } = (await world.sent('reservations/initiate')).body as ResInitiateRecord;
    assert.equal(travel_purpose, 'LEISURE');
  },
);
