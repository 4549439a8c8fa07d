import assert from 'node:assert/strict';

import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** Begins the check-in of a reservation, and goes to one of its steps by a link. */
async function openStep(traveller: Traveller, number: string, step: string) {
  const { open, page, world } = traveller;
  await knowsTheApp(traveller);
  await open(`/en/universal-deeplink.html?path=checkin&token=T-${number}`);
  await page.waitForURL('**/checkInStart');
  await world.happens('app', 'link', { url: `kovara://${step}` });
}

journey('a known driver confirms', async traveller => {
  const { see, press, page } = traveller;
  await openStep(traveller, '70001', 'confirmDriverDetails');
  await see('Confirm your driver details');
  await page.screenshot({ path: '/tmp/b18-known.png', fullPage: true });
  await press('Continue');
  await page.waitForURL('**/headStart');
});
