import assert from 'node:assert/strict';

import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

journey('a guest looks at the price, stays once, and then leaves the check-in for home', async traveller => {
  const { open, press, see, dontSee, world } = traveller;
  await knowsTheApp(traveller);
  await open('/en/universal-deeplink.html?path=checkin&token=T-70001');
  await isOn('/checkInStart', traveller);
  await press('Check in now');
  await see('1 of 6');
  await press('Continue');
  await see('2 of 6');
  await see('Your estimated total');

  await press('Close');
  await press('No, continue checking in');
  await dontSee('No, continue checking in');
  await press('Close');
  await press('Yes, leave check-in');
  await isOn('/dashboard', traveller);
  await see('SIGN IN');
  assert.equal((await world.sent('ticket/session/clear')).answer, 'ok');
});

/** The second step has its own journey above. */
const steps = [
  'checkInStart',
  'searchForProfile',
  'addDriverDetails',
  'headStart',
  'confirmDriverDetails',
  'protections',
  'checkInConfirmExtras',
  'checkInPaymentDetails',
  'checkInTermsAndConditions',
  'checkInPaymentMethod',
];

journey('every other step can be left too', async traveller => {
  const { open, press, world } = traveller;
  await knowsTheApp(traveller);
  await open('/dashboard');
  for (const step of steps) {
    await world.happens('app', 'link', {
      url: 'https://gb.kovara.example/en/universal-deeplink.html?path=checkin&token=T-70001',
    });
    await isOn('/checkInStart', traveller);
    await world.happens('app', 'link', { url: `kovara://${step}` });
    await isOn(`/${step}`, traveller);
    await press('Close');
    await press('Yes, leave check-in');
    await isOn('/dashboard', traveller);
  }
});
