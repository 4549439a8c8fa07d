/*
 * Checks what remains of a booking that was begun and then discarded, covered by a link, or left
 * beneath another one. The journeys build up pages and then go back, because a page that should be
 * gone would turn up again there. Between steps they wait for the exact path, so that the next
 * press meets the page it is meant for.
 */
import assert from 'node:assert/strict';

import { outliveSession } from './harness/away';
import { pressSearch, searchAgain } from './harness/booking';
import { keepTrips } from './harness/earlier-use';
import { journey } from './harness/journey';

/** An account that asks for its PIN refuses the first try. */
const refusal = { expectedErrors: /Request Errors/ };

journey('a booking is given up only once that is confirmed', async ({ open, press, dontSee, page }) => {
  const question = 'Are you sure you want to discard this reservation?';
  await open('/calendar');
  await press('Discard');
  await page.getByText(question).waitFor();
  await press('Close');
  await dontSee(question);
  await press('Discard');
  // The question and the page beneath it both offer the word, so the last match is taken to answer
  // the question and not to ask it again.
  await page.getByText('Discard', { exact: true }).last().click();
  await page.waitForURL('/dashboard');
});

journey('nothing is left of a booking that a link had covered', refusal, async traveller => {
  const { press, type, see, page, world } = traveller;
  const at = (path: string) => page.waitForURL(({ pathname }) => pathname === path);
  const continueWithAccount = async () => {
    const field = 'Add promotion or corporate account number';
    await press(field);
    await type(field, 'PIN001');
    await press('Continue');
    await at('/cidPinAuthentication');
  };
  await searchAgain(traveller);
  await continueWithAccount();
  await type('PIN*', 'ABC');
  await press('Submit');
  await at('/vehicleClass');
  await world.happens('app', 'link', { url: '/en/universal-deeplink.html?path=unauth-lookup&token=T-RA5' });
  await see('RA5');
  await press('{Drawer menu button}');
  await press('Home');
  await at('/dashboard');
  await pressSearch(traveller);
  await at('/ldtScreen');
  await continueWithAccount();
  await page.goBack();
  await at('/ldtScreen');
  await press('Discard');
  await page.getByText('Discard', { exact: true }).last().click();
  await at('/dashboard');
  await world.happens('app', 'back', {});
  // Nothing is supposed to happen, so there is no event to wait for. The path is already
  // '/dashboard' before going back, and a check made at once would pass even if an old page were
  // about to appear.
  await page.waitForTimeout(500);
  assert.equal(new URL(page.url()).pathname, '/dashboard');
});

// The empty string is falsy, so the first round skips the pause and adds nothing to the name.
for (const pause of ['', ', also after a pause']) {
  journey(`the pages of a change go once another booking was opened above them${pause}`, async traveller => {
    const { open, press, type, see, page, world } = traveller;
    const at = (path: string) => page.waitForURL(({ pathname }) => pathname === path);
    const goBack = () => world.happens('app', 'back', {});
    await keepTrips(traveller, { booking: '70001' });
    await open('/dashboard');
    await press('View Rental Details');
    await press('Modify Reservation');
    await press(/^Press to edit pick up date/);
    await at('/ldtScreen');
    await world.happens('app', 'link', { url: 'kovara://lookUpUpcomingRental' });
    await type('Confirmation number*', '70007');
    await type('First name*', 'Ann');
    await type('Last name*', 'Lee');
    await press('Find rental');
    await see('#70007');
    // The pause falls while the other booking lies on top, so the way back has to work out for the
    // covered change as well.
    if (pause) await outliveSession(traveller);
    await goBack();
    await at('/lookUpUpcomingRental');
    // It would make a second booking out of the change.
    await goBack();
    await at('/dashboard');
    await see('SIGN IN');
  });
}
