/*
 * Types, scans and corrects a driver's details, and checks them at both ends: what the form shows
 * and what the confirming request carried. A journey opens its step by path, with query parameters
 * for the state it needs, and moves on with Continue. Where the request is read, the next page is
 * awaited first, so that the last one sent is the one meant. The scan that meets a typed passport
 * is never submitted and is judged by the form alone.
 */
import assert from 'node:assert/strict';

import { sampleLicenses } from '../sandbox/phone/barcode';
import { openCheckInStep, typeDate } from './harness/check-in';
import { journey, type Traveller } from './harness/journey';

/** What the server got of the driver last. */
async function toldTheServer({ world }: Traveller) {
  // The cast describes groups of fields without promising one of them, so callers use optional
  // chaining and a group that was not sent compares as undefined.
  const { body } = await world.sent('ticket/driver/confirm');
  return body as Record<string, Record<string, unknown>>;
}

journey(
  'a new driver types everything, and only the refused post code again',
  { expectedErrors: /Bad post code/ },
  async traveller => {
    const { type, press, see, dontSee, read, page } = traveller;
    // The licence number comes with the path, where %20 is a space, and is not typed below; the
    // last assertion expects it in the request as 'NEW 1'.
    await openCheckInStep(traveller, '70002', 'addDriverDetails?driversCountry=GBR&driversNumber=NEW%201');
    await see('DVLA');
    await typeDate(traveller, 'Expiry date', '01.02.2033');
    await typeDate(traveller, 'Issue date', '01.02.2023');
    await typeDate(traveller, 'Date of birth', '14.03.1987');
    await type('Street address 1*', '4 Mill Lane');
    await type('City*', 'York');
    // The form accepts this post code and the server refuses it, so the error turns up only once
    // everything else is filled in.
    await type('Post code*', '00000');
    await type('Email address*', 'lee@example.com');
    await press('Continue');
    // The phone number is still missing, so the form names the gap and stays. Typing the number
    // has to remove the notice without another press.
    await see('Incomplete renter details:');
    // As the phone fills it in.
    await type('Phone number*', '+447700900123');
    await dontSee('Incomplete renter details:');

    await press('Continue');
    await see('Bad post code');
    await press('OK');
    await see('Post code is invalid');
    // Only the refused field is emptied. The city is not typed again, yet has to be in the second
    // request.
    assert.equal(await read('Post code*'), '');
    await type('Post code*', 'YO1 7HH');
    await press('Continue');
    await page.waitForURL('**/confirmReservationDetails');
    const { address, drivers_license: licence, phones } = await toldTheServer(traveller);
    assert.deepEqual([address?.postal, address?.city], ['YO1 7HH', 'York']);
    // Typed as '+447700900123' and sent without the plus sign.
    assert.deepEqual(phones, [{ phone_number: '447700900123' }]);
    assert.deepEqual([licence?.license_number, licence?.issuing_authority], ['NEW 1', 'DVLA']);
  },
);

journey(
  'a scanned licence takes the place of what was searched for, and its driver is known',
  async traveller => {
    const { type, press, see, dontSee, page, world } = traveller;
    // The region changes the wording: the labels below are 'Email Address*' and 'Phone Number*',
    // where the journey above has 'Email address*' and 'Phone number*'.
    await world.phone({ locale: { regionCode: 'US' } });
    await openCheckInStep(
      traveller,
      '70002',
      'addDriverDetails?driversCountry=CAN&driversState=ON&driversNumber=OLD',
    );
    await see('Ontario');
    await press(/^scan/i);
    await see('Scan');
    // The harness plays the camera and hands over the text of a PDF417 code. Ontario, which came
    // with the path, has to give way to it.
    await world.happens('camera', 'scan', { codes: [{ type: 'PDF417', data: sampleLicenses.NY }] });
    await see('New York');
    await dontSee('Ontario');
    await type('Email Address*', 'pat@example.com');
    await type('Phone Number*', '5185550100');
    await press('Continue');
    await page.waitForURL('**/headStart');
    const { address, drivers_license: licence } = await toldTheServer(traveller);
    // Licence and address both take country and state from the scan; CAN and ON from the path may
    // survive in neither.
    assert.deepEqual([licence?.country_code, licence?.issuing_authority], ['USA', 'NY']);
    assert.deepEqual([address?.country_code, address?.country_subdivision_code], ['USA', 'NY']);
  },
);

journey('a driver whose licence has expired types the date of the new one', async traveller => {
  const { press, see, dontSee, page } = traveller;
  await openCheckInStep(traveller, '70003', 'confirmDriverDetails?fromDlExpiryModal=true');
  await see('Your driving licence has expired.');
  await see('This expiry date is invalid');
  await typeDate(traveller, 'Expiry date', '01.02.2033');
  // A valid date clears the notice at once, before Continue is pressed.
  await dontSee('This expiry date is invalid');
  await press('Continue');
  await page.waitForURL('**/headStart');
  const { drivers_license: licence } = await toldTheServer(traveller);
  // The date was typed day first, as '01.02.2033', so the second month has to arrive as 02 and the
  // day as 01.
  assert.equal(licence?.license_expiration_date, '2033-02-01');
});

journey('a known driver adds the missing ID, and all that is hidden stays as it is', async traveller => {
  const { type, press, see, page, world } = traveller;
  await openCheckInStep(traveller, '70004', 'confirmDriverDetails?isMissingSecondaryLegalId=true');
  await see('National ID expiry date');
  await type('National ID/Passport number*', 'ID 4711');
  await typeDate(traveller, 'Expiry date', '01.02.2033');
  await press('Continue');
  await page.waitForURL('**/headStart');
  const { address, drivers_license: licence, email } = await toldTheServer(traveller);
  // Masked values go back with their bullets, untouched. The date typed above belongs to the other
  // ID, so that of the licence has to stay masked too.
  assert.deepEqual(
    [address?.country_subdivision_code, address?.postal, licence?.license_expiration_date, email],
    ['•••', '••• •••', '••••-••-••', 'a•••@example.com'],
  );
  // The server has to accept the masked values, not merely receive them.
  assert.equal((await world.sent('ticket/driver/confirm')).answer, 'ok');
});

journey(
  'somebody who has checked in gives another e-mail address, once one is refused',
  { expectedErrors: /e-mail address is not valid/ },
  async traveller => {
    const { type, press, see, page, world } = traveller;
    await openCheckInStep(traveller, '70010', 'postCheckInConfirmDriverDetails');
    // The page was opened directly, so the change it belongs to is started by a call instead of by
    // presses.
    await world.call('POST', 'ticket/modify/start', {});
    await see('4 Mill Lane');
    // The name of this button contains the masked address, so the press also proves that the field
    // held it.
    await press('Clear a•••@example.com');
    await type('Email address*', 'refused@example.com');
    await press('Continue');
    await see('This e-mail address is not valid.');
    await press('OK');
    // The refused address is gone and the old one is back, which is why it has to be cleared a
    // second time.
    await see('a•••@example.com');
    await press('Clear a•••@example.com');
    await type('Email address*', 'new@example.com');
    await press('Continue');
    await page.waitForURL('**/postCheckInHeadStart');
  },
);

journey('a scan leaves a passport alone that was typed before it', async traveller => {
  const { type, press, see, read, world, page } = traveller;
  await world.phone({ locale: { regionCode: 'US' } });
  await openCheckInStep(traveller, '70004', 'addDriverDetails?driversCountry=GBR&driversNumber=NEW%201');
  await press('United Kingdom', { near: 'ID Type' });
  // The picker is a slider to the keyboard: one arrow down leads from the United Kingdom to the
  // United States, and Done takes that over.
  await page.getByRole('slider').press('ArrowDown');
  await press('Done');
  await see('United States');
  await type('National ID/Passport Number*', 'P4711');
  assert.equal(await read('ID Type'), 'Passport');
  await press(/^scan/i);
  await see('Scan');
  await world.happens('camera', 'scan', { codes: [{ type: 'PDF417', data: sampleLicenses.NY }] });
  await see('New York');
  // New York has come into the licence, while number and type of the passport must survive. A form
  // filled afresh from the code would lose them.
  await see('P4711');
  assert.equal(await read('ID Type'), 'Passport');
});
