/*
 * Follows receipts from the list to the saved picture, for members and for a guest who searches by
 * name and licence. Every journey calls knowsTheApp before its first open; members then sign in
 * through world and go to their past rentals. What the screen shows is checked with see, and what
 * left the app is checked through the log and the recorded calls to the phone.
 */
import assert from 'node:assert/strict';

import { outliveSession } from './harness/away';
import { knowsTheApp } from './harness/earlier-use';
import { journey } from './harness/journey';

journey('a member finds, reads and saves a receipt', async traveller => {
  const { open, press, see, dontSee, world } = traveller;
  await knowsTheApp(traveller);
  await open('/');
  await world.signIn('ann@example.com');
  await open('/myRentals');
  await press('Past Rentals');

  // The second time it is there at once.
  for (const visit of ['first', 'second']) {
    // The list has several receipts with the same button, so near picks the one that belongs to
    // RA9.
    await press('View Receipt', { near: 'RA9' });
    await see('Rental Agreement #: RA9');
    await see('Acme Ltd');
    await see('$141.00');
    // Only the first visit closes the receipt. The second leaves it open for the saving below.
    if (visit === 'first') await press('Close');
  }
  const asked = (await world.log()).filter(entry => entry.kind === 'api' && entry.path === 'trips/invoice');
  // One request for two visits: the second showing did not ask the server again.
  assert.equal(asked.length, 1);

  await press('Save to photos');
  await see('Receipt saved to your photos.');
  const { args: picture } = await world.asked('screenshot', 'take');
  // The class [^] also matches line breaks, so the picture has to reach from the agreement number
  // down to the closing thanks, not just show the visible part.
  assert.match(String(picture.text), /Rental Agreement #: RA9[^]*Thank you for renting with Kovara/);
  await press('Close');
  await press('View Receipt', { near: 'RA13' });
  await see('Rental Agreement #: RA13');
  // Checked after RA13 is on screen, so that nothing left over from the dollar receipt RA9 goes
  // unnoticed.
  await dontSee('USD');
});

journey('a guest looks a receipt up by licence, and saves it', async traveller => {
  const { open, press, type, read, see, page, world } = traveller;
  await knowsTheApp(traveller);
  await open('/getAReceipt');
  await type('Last name*', 'Lee');
  // Enter has to move the focus on to the licence field, because the next line types into whatever
  // has the focus.
  await page.keyboard.press('Enter');
  await page.keyboard.type('ANN2K');
  await press('Search');
  // "ANN2K" lacks the last letter of "ANN2KP", which finds the rental further down.
  await see("We couldn't find any receipts");
  await press('0800 100 001');
  await world.asked('links', 'open', { url: 'tel:0800 100 001' });

  await press('Search again');
  assert.equal(await read('Last name*'), 'Lee');
  await type('Driving licence number*', 'ANN2KP');
  await press('Search');
  await press('View Receipt', { near: 'RA13' });
  await see('Rental Agreement #: RA13');
  await see('£100.00');
  await press('Save to photos');
  await see('Receipt saved to your photos.');
  await press('Close');
  await press("I don't see my rental");
  await press('Close', { near: 'Call Us' });
});

journey(
  'a receipt is saved once it is whole, and not said to be when that failed',
  { expectedErrors: /Failed to save receipt/ },
  async traveller => {
    const { open, press, see, dontSee, world, page } = traveller;
    await knowsTheApp(traveller);
    await open('/');
    await world.signIn('ann@example.com');
    await open('/myRentals');
    await press('Past Rentals');
    // Has to be planned before the receipt is opened. The three seconds leave time to look at the
    // receipt while its invoice is still on the way.
    await world.plan({ method: 'GET', path: 'trips/invoice', delayMs: 3000 });
    await press('View Receipt', { near: 'RA13' });
    await see('Hire for 21 May 2026');
    // isDisabled waits for the button to exist but not for its state to change, so this has to run
    // before the amount arrives.
    assert.ok(await page.getByRole('button', { name: 'Save to photos' }).isDisabled());
    await see('£100.00');
    await press('Save to photos');
    await see('Receipt saved to your photos.');

    await world.phone({ screenshot: { fails: true } });
    await press('Save to photos');
    await see('unable to complete this action');
    // The message of the first, successful save must be gone too, or it would be taken for the
    // result of this one.
    await dontSee('Receipt saved to your photos.');
    await press('OK');
    await world.phone({ screenshot: { fails: false } });
    await press('Save to photos');
    await see('Receipt saved to your photos.');
  },
);

journey('a receipt stays whole while the app signs in again by itself', async traveller => {
  const { open, press, see, world } = traveller;
  await knowsTheApp(traveller);
  await open('/');
  await world.signIn('ann@example.com');
  await open('/myRentals');
  await press('Past Rentals');
  await press('View Receipt', { near: 'RA9' });
  await see('$141.00');
  await outliveSession(traveller);
  // Waits until the app has sent its remembered sign-in. Only then do the checks below say
  // anything about a receipt that outlived it.
  await world.sent('profile/login/rememberme');
  await see('Rental Agreement #: RA9');
  await press('Save to photos');
  const { args: picture } = await world.asked('screenshot', 'take');
  assert.match(String(picture.text), /Rental Agreement #: RA9[^]*\$141\.00/);
});
