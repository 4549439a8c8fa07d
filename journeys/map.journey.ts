/*
 * Reaches the page behind the map by pressing a pin and then its card, once with the user's
 * position and once without it. Between them a user goes back while the position is still being
 * read, and the late answer must not pull them off the dashboard. Pin and card have separate
 * helpers because after a refusal the card alone is pressed again.
 */
import assert from 'node:assert/strict';

import { journey, type Traveller } from './harness/journey';

const button = ({ page }: Traveller, name: string) => page.getByRole('button', { name, exact: true });

/** Presses the pin of a branch, then the button of the card that shows it below the map. */
async function choose(traveller: Traveller, branch: string): Promise<void> {
  await button(traveller, branch).click();
  await take(traveller, branch);
}

const take = (traveller: Traveller, branch: string) =>
  button(traveller, `Select location, ${branch}`).first().click();

journey('a pin on the map around the user leads to a booking', async traveller => {
  const { open, press, page } = traveller;
  await open('/dashboard');
  await press('Use Your Location');
  await press('Enter your dates and times to see accurate results.');
  await choose(traveller, 'Northport Station');
  await page.waitForURL(/ldtScreen/);
});

journey('the map around the user leaves those alone who don’t wait for it', async traveller => {
  const { open, press, see, page, world } = traveller;
  await world.phone({ position: { delayMs: 3000 } });
  await open('/dashboard');
  await press('Enter a pick up location');
  await press('Use my current location');
  await page.getByRole('progressbar').waitFor();
  // Going back counts only once the position has been asked for, since before that no answer is
  // pending.
  await world.asked('position', 'read');
  await world.happens('app', 'back', {});
  await see('SIGN IN');
  // The position takes 3000 ms, so 4000 ms outlast it. A check right away would pass before the
  // late answer could change the page.
  await page.waitForTimeout(4000);
  assert.match(page.url(), /dashboard/);
});

journey(
  'without the phone’s position, the map of a country does the same, also after a refusal',
  { expectedErrors: /Try later/ },
  async traveller => {
    const { open, press, see, page, world } = traveller;
    await world.phone({ position: { fails: true } });
    await open('/map?title=Great Britain&type=cityOrCountry&countryCode=GB');
    const refusal = { code: 'X', message: 'Try later.', priority: 'ERROR' } as const;
    await world.plan({ method: 'GET', path: 'location/1003', messages: [refusal] });
    await choose(traveller, 'Northport Station');
    await see('Try later.');
    await press('OK');
    await take(traveller, 'Northport Station');
    await page.waitForURL(/ldtScreen/);
  },
);
