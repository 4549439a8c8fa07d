/*
 * Chooses a branch by its opening hours, on the page with its details, and carries it into the
 * form with the dates. The first journey comes from the menu with no dates chosen; the second has
 * dates on which one branch is closed and swaps it for another on the map. In both, the chosen
 * branch has to show up in the form afterwards.
 */
import assert from 'node:assert/strict';

import { searchAgain } from './harness/booking';
import { journey } from './harness/journey';

journey(
  'whoever arrives on a Sunday evening reads which branch is open then, and starts there',
  async ({ open, press, type, see, page }) => {
    await open('/dashboard');
    await press('{Drawer menu button}');
    await press('Start a Reservation', { near: 'Look Up a Location' });
    await type('Enter a pick up location', 'northport');
    await press('Northport Late Desk');
    await see('HOURS THIS WEEK');
    // The day and its hours are separate pieces of text, so any white space may stand between
    // them. 00:00 is the midnight that ends the Sunday.
    assert.match(await page.locator('body').innerText(), /Sun, Jun 14\s+06:00 - 00:00/);
    await press('Select location');
    await page.waitForURL('/ldtScreen?lastPage=locationDetails');
    await see('Northport Late Desk');
  },
);

journey('a branch that is closed on arrival says so, and an open one takes its place', async traveller => {
  const { press, see, page } = traveller;
  // Both times are 20:00, two hours after the station closes on Sunday at 06:00 pm, as the page
  // says further down.
  const [sunday, monday] = ['2026-07-05T20:00', '2026-07-06T20:00'];
  await searchAgain(traveller, { pickupDate: sunday, returnDate: monday });
  await press('Open map');
  // The pin carries the bare name, the card that it brings up the name with a comma and more.
  // Hence the first lookup is exact, or it could match the card as well.
  const openDetails = async (branch: string) => {
    await page.getByRole('button', { name: branch, exact: true }).filter({ visible: true }).click();
    await page.getByRole('button', { name: `${branch}, ` }).click();
    await see('HOURS THIS WEEK');
  };
  await openDetails('Northport Station');
  await see('Closed On Your Pickup & Return');
  await see('Sun, 05 Jul: 08:00 am - 06:00 pm');
  assert.ok(await page.getByRole('button', { name: 'Select location' }).isDisabled());

  await page.goBack();
  await openDetails('Northport Late Desk');
  await press('Select location');
  await page.waitForURL('/ldtScreen?lastPage=locationDetails');
  await see('Northport Late Desk');
  // Changing the branch must leave the chosen time alone.
  await see('20:00');
  await press('Continue');
  await page.waitForURL('/vehicleClass');
});
