/*
 * Walks a signed-in member through typing, correcting and scanning a driving licence. A shared
 * helper reaches the form by an app link, and each journey then fills it and saves, taking the
 * move to the dashboard as the sign that the save went through. What was stored is checked on the
 * reopened form or in the world's log of requests.
 */
import assert from 'node:assert/strict';

import { sampleLicenses } from '../sandbox/phone/barcode';
import { journey, type Traveller } from './harness/journey';

const openLicence = async ({ open, see, world }: Traveller) => {
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await see('WELCOME');
  await world.happens('app', 'link', { url: 'kovara://editDriversLicense' });
  await see('DVLA');
};

journey('a member has a licence of another country now, and the company has it on file', async traveller => {
  const { open, press, see, type, read, page } = traveller;
  // The press needs exactly one slider on the page, so one wheel has to be closed with Done before
  // the next is opened.
  const turn = async (rows: number) => {
    for (let row = 0; row < rows; row += 1) await page.getByRole('slider').press('ArrowDown');
    await press('Done');
  };
  await openLicence(traveller);

  await press(/^Issuing country, /);
  await turn(1);
  await see('Alabama');
  await press(/^Issuing authority, /);
  await turn(2);
  await see('Arizona');
  await type('Driving licence number*', 'AZ 4711');
  await type('Expiry date* DD', '09');
  await type('Expiry date* MM', '06');
  await type('Expiry date* YYYY', '2026');
  // It ended yesterday, so nothing is sent.
  await press('Save Changes');
  // Day and month keep what was typed before, so the licence now ends on 09.06.2036 and can be
  // saved.
  await type('Expiry date* YYYY', '2036');
  await press('Save Changes');
  await page.waitForURL('**/dashboard');

  await open('/editDriversLicense');
  await see('Arizona');
  // "AZ 4711" has seven characters but comes back as five dots and its last four, so the dots do
  // not tell its length.
  assert.equal(await read('Driving licence number*'), '•••••4711');
  assert.equal(await read('Expiry date* YYYY'), '2036');
});

journey(
  'a licence is refused, and what was typed stays for the next try',
  { expectedErrors: /We have to see/ },
  async traveller => {
    const { press, see, type, read, world, page } = traveller;
    await openLicence(traveller);
    await type('Driving licence number*', 'NEW 1');
    // The refusal holds for one request: the second save below gets through without a new plan.
    await world.plan({
      path: 'profile/modify',
      messages: [{ code: 'DVRPR1', message: 'We have to see this licence.', display_as: 'callus' }],
    });
    await press('Save Changes');
    await see('We have to see this licence.');
    await press('Call Us');
    await world.asked('links', 'open', { url: 'tel:0800 100 001' });
    await press('Close');

    assert.equal(await read('Driving licence number*'), 'NEW 1');
    await press('Save Changes');
    await page.waitForURL('**/dashboard');
  },
);

journey('a scanned licence brings its state and its address along', async traveller => {
  const { press, see, world, page } = traveller;
  await world.phone({ locale: { regionCode: 'US' } });
  await openLicence(traveller);
  await press(/^scan/i);
  await see('Scan');
  await world.happens('camera', 'scan', { codes: [{ type: 'PDF417', data: sampleLicenses.NY }] });
  await see('New York');
  await press('Save Changes');
  await page.waitForURL('**/dashboard');

  const sent = (await world.log()).flatMap(entry =>
    entry.kind === 'api' && entry.path === 'profile/modify' ? [JSON.stringify(entry.body)] : [],
  );
  assert.equal(sent.length, 2);
  // The licence has to be sent before the address. Within a body the pattern also depends on the
  // order of the fields, as .* only looks forward.
  assert.match(sent[0] ?? '', /"drivers_license":.*"PAT1NL".*"country_subdivision_code":"NY"/);
  assert.match(sent[1] ?? '', /"address":.*"Albany".*"country_subdivision_code":"NY"/);
});
