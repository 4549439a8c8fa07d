/*
 * Edits a member's profile through the form and compares the outcome with the profile that the
 * server returns for the session, so most of what is asserted is the stored record and not the
 * text on the page. The helpers bring a member to the open form, move a picker by one row and
 * save. Two journeys make the list of states fail, one at first and one throughout, and another
 * has an email address refused.
 */
import assert from 'node:assert/strict';

import { sampleLicenses } from '../sandbox/phone/barcode';
import type { Session } from '../src/client-library/records';
import { journey, type Traveller } from './harness/journey';

/** The app logs what the server refuses. */
const refused = { expectedErrors: /app Request Errors|Error loading states|stateAndProvince/ };

/**
 * The sign-in comes first, so that the dashboard already loads for the member.
 */
async function openDetails(traveller: Traveller, as: string) {
  const { open, press, world } = traveller;
  await world.signIn(as);
  await open('/dashboard');
  await press('{Drawer menu button}');
  await press('My Profile');
  await edit(traveller);
}

async function edit({ press, see }: Traveller) {
  await press('Edit', { near: 'MEMBER DETAILS' });
  await see('Save Changes');
}

/** Turns an open wheel by one row, and closes it. */
async function turn({ page, press }: Traveller) {
  await page.getByRole('slider').press('ArrowDown');
  await press('Done');
}

/**
 * Callers read the profile or the page right after this, so it waits for the way back to the
 * profile page and not just for the press.
 */
const save = async ({ press, page }: Traveller) => {
  await press('Save Changes');
  await page.waitForURL('**/profileScreen');
};

journey('a member moves, and the server keeps the new address and a second phone', async traveller => {
  const { press, type, read, see, world } = traveller;
  await openDetails(traveller, 'alice@example.com');

  await press('United Kingdom');
  // The row after the United Kingdom is the United States. Its list then stands at Alabama, and
  // the second turn below moves on to Alaska, which is why AK is stored.
  await turn(traveller);
  assert.equal(await read('Zip code*'), '');
  await press('Alabama');
  await turn(traveller);
  await type('Street address*', '5 Bay Road');
  await type('City*', 'Juneau');
  await type('Zip code*', '99801');

  // Only the second phone gets another country, although both ask the same page for it.
  await press(/^Select Country/, { near: 'Alternate phone' });
  await press('Germany');
  await press('Mobile', { near: 'Alternate phone' });
  // One row on from Mobile is HOME, the type that the stored phone has below.
  await turn(traveller);
  await type('Alternate phone', '030123456');
  await save(traveller);
  await see('5 Bay Road');
  await see('•••••3456');

  const { address_profile, contact_profile } = await profile(world);
  assert.deepEqual(
    [address_profile.street_addresses[0], address_profile.country_subdivision_code, address_profile.postal],
    ['5 Bay Road', 'AK', '99801'],
  );
  // Only the last four digits come back, so 030123456 reads •••••3456. The first phone still has
  // GB, which shows that neither the move to the United States nor the country of the second phone
  // has touched it.
  assert.deepEqual(
    contact_profile.phones.map(phone => [phone.phone_number, phone.phone_type, phone.country_code]),
    [
      ['•••••0123', 'MOBILE', 'GB'],
      ['•••••3456', 'HOME', 'DE'],
    ],
  );
  await edit(traveller);
  assert.equal(await read('Alternate phone'), '•••••3456');
  await see('Alaska');
});

journey(
  'nobody moves to the United States without a state, though the list fails at first',
  refused,
  async traveller => {
    const { press, type, see, world, page } = traveller;
    await openDetails(traveller, 'alice@example.com');
    const path = 'location/countries/US/stateAndProvince';
    const refusal = { code: 'NO', message: 'No list today.', priority: 'ERROR' } as const;
    // Planned before the country changes, so that the first request for the states is the one
    // refused.
    await world.plan({ method: 'GET', path, messages: [refusal] });
    await press('United Kingdom');
    await turn(traveller);
    await type('Zip code*', '99801');
    await press('Save Changes');
    await see('State or issuing authority is required');
    // Pressing the empty field brings the list after all. No wheel is turned here, so the entry it
    // stands at, Alabama, is saved as AL.
    await page.getByRole('button', { name: 'State/Province/County*' }).click();
    await see('Alabama');
    await save(traveller);
    assert.equal((await profile(world)).address_profile.country_subdivision_code, 'AL');
  },
);

journey('an address that somebody else has is refused, and another one taken', refused, async traveller => {
  const { press, type, see, dontSee, world } = traveller;
  await openDetails(traveller, 'nina@example.com');
  // This stands here before anything is typed or saved, so it is about the address that the
  // profile already has.
  await see('Email address already in use');
  await type('Email address*', 'taken@example.com');
  await press('Save Changes');
  await press('Back to My Profile');
  await see('Email address already in use');

  // What was refused isn't sent again.
  await press('Save Changes');
  await type('Email address*', 'nh@example.com');
  await dontSee('Email address already in use');
  await save(traveller);
  const updates = (await world.log()).filter(
    entry => entry.kind === 'api' && entry.path === 'profile/modify',
  );
  assert.equal(updates.length, 2);
  assert.equal((await profile(world)).contact_profile.mask_email, 'n•••@example.com');
});

journey(
  'a licence fills in the address, although the list of states never comes',
  refused,
  async traveller => {
    const { press, read, see, world } = traveller;
    await world.phone({ locale: { regionCode: 'US' } });
    await openDetails(traveller, 'alice@example.com');
    await world.plan({
      method: 'GET',
      path: 'location/countries/US/stateAndProvince',
      status: 500,
      times: 9,
    });
    await press(/^Scan Driver/);
    await see('on the back of your');
    await world.happens('camera', 'scan', { codes: [{ type: 'PDF417', data: sampleLicenses.NY }] });
    // Without the list the form has only the code to show. The name New York is found in the
    // profile read back below.
    await see(/^NY$/);
    assert.equal(await read('City*'), 'Albany');
    await save(traveller);

    const { address_profile, license_profile } = await profile(world);
    assert.equal(address_profile.country_subdivision_name, 'New York');
    assert.equal(license_profile.country_subdivision_code, 'NY');
    assert.equal(license_profile.license_expiration_date, '2049-05-20');
  },
);

/** What the company has on file. */
async function profile(world: Traveller['world']) {
  const { prax } = await world.call<Session>('GET', 'session/current');
  // Narrows the type for the return, and lets a session without a profile fail here and not later
  // in a caller.
  assert(prax.profile);
  return prax.profile;
}
