/*
 * Walks through bookings with the code of an account that wants more before it shows prices: a PIN
 * in one journey, extra fields in the other. Both give a wrong answer first, see it refused,
 * correct it and must then arrive at the vehicle classes.
 */
import assert from 'node:assert/strict';

import type { ResInitiateRecord } from '../src/client-library/records';
import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

/**
 * A refused answer is written to the log as a request error, which must not fail these journeys.
 */
const refusals = { expectedErrors: /Request Errors/ };

/** Begins a booking with the code of an account. */
async function bookWith(traveller: Traveller, code: string): Promise<void> {
  // The same words name the button that opens the field and the field itself.
  const field = 'Add promotion or corporate account number';
  await searchAgain(traveller);
  await traveller.press(field);
  await traveller.type(field, code);
  await traveller.press('Continue');
}

journey('an account asks for its PIN until it is right', refusals, async traveller => {
  const { type, press, see, page } = traveller;
  await bookWith(traveller, 'PIN001');
  // XYZ is refused, and its message has to be closed before the next try. ABC is accepted, so no
  // message is awaited.
  for (const pin of ['XYZ', 'ABC']) {
    await type('PIN*', pin);
    await press('Submit');
    if (pin === 'XYZ') {
      await see('This PIN is wrong.');
      await press('OK');
    }
  }
  await page.waitForURL('/vehicleClass');
});

journey(
  'an account asks before it shows prices, and again when an answer is wrong',
  refusals,
  async traveller => {
    const { type, press, see, dontSee, page, world } = traveller;
    await bookWith(traveller, 'FIELD1');
    await see('Department');
    await dontSee('Remarks');
    await type('Project code', 'wrong');
    await press('Submit');
    await see('Project code is not valid.');
    await press('OK');
    await type('Project code', 'P-7');
    // Nothing is picked in the list: Done takes the entry it stands on, which is sent as SAL.
    await page.getByRole('button', { name: 'Department' }).click();
    await press('Done');
    await press('Submit');
    await page.waitForURL('/vehicleClass');
    const { additional_information } = (await world.sent('reservations/initiate')).body as ResInitiateRecord;
    // Compares the whole list, so a missing, additional or reordered answer fails: first the
    // project code, then the department.
    assert.deepEqual(
      additional_information?.map(({ value }) => value),
      ['P-7', 'SAL'],
    );
  },
);
