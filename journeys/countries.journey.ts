/*
 * Moves the app between countries through links to its country selector, and checks what follows
 * from the choice. One journey leaves Ireland for the United States and traces the change through
 * the settings, the deals and the headers of a request. The other picks a dialling code, comes
 * back to the dashboard, and opens the selector again to find that code selected.
 */
import assert from 'node:assert/strict';

import { journey } from './harness/journey';

journey(
  'who moves to another country finds its numbers, deals, currency and pages at once',
  async ({ open, press, see, dontSee, world }) => {
    // Ireland has no deals of its own.
    await world.phone({ locale: { regionCode: 'IE' } });
    await open('/appSettings');
    await see('Privacy Policy');
    // The text is absent for Ireland and present after the move. Without this look beforehand, its
    // later appearance would not show that the country made the difference.
    await dontSee('Consumer Health Data');
    await world.happens('app', 'link', { url: 'kovara://countrySelector?updateAppPreference=true' });
    await dontSee('+353');
    await press('United States');
    await see('Consumer Health Data');

    await press('{Drawer menu button}');
    await see('Send Us App Feedback');
    await press('Deals');
    await see('Three days for two');

    const { headers } = await world.sent('reservations/support/contact/US');
    assert.equal(headers.domain_country_of_residence, 'US');
    assert.equal(headers.locale, 'en_US');
  },
);

journey('a customer chooses the country of a phone number', async ({ open, press, see, world, page }) => {
  const chooseCountry = (query = '') =>
    world.happens('app', 'link', { url: `kovara://countrySelector${query}` });
  const chosen = page.locator('[aria-selected=true]');

  await open('/dashboard');
  await see('SIGN IN');
  await chooseCountry('?countryCode=US');
  await see('+1');
  assert.match(await chosen.innerText(), /United States/);
  await press('Germany');
  await page.waitForURL('**/dashboard');
  await world.asked('webAnalytics', 'action', { name: 'phone number select country:DE' });

  // A field without a country of its own takes the one that was chosen last.
  await chooseCountry();
  assert.match(await chosen.innerText(), /\+49\s+Germany/);
  await press('Close Button');
  await page.waitForURL('**/dashboard');
});
