/*
 * Opens the app in the states it can find at a start: a new user, no network, a silent server, a
 * service that fails, a link or an unknown address. Apart from the first journey, they call
 * knowsTheApp before open, and whatever the phone or the network is to do is also set before it.
 * They then check that the app still gets to a page that can be used.
 */
import assert from 'node:assert/strict';

import { knowsTheApp } from './harness/earlier-use';
import { journey } from './harness/journey';

/** What the browser and the app write of calls that fail. */
const noAnswers = /Failed to load resource|app Request Errors|Error Initializing/;

journey('a new user is welcomed, and comes to the dashboard from then on', async traveller => {
  const { open, see, press, page } = traveller;
  await open('/');
  assert.equal(await page.title(), 'Kovara');
  await see('WELCOME!');
  await press('Continue as guest');
  await page.waitForURL(/\/dashboard/);
  // The same address as before, but the choice to go on as a guest is remembered and the welcome
  // is left out.
  await open('/');
  await page.waitForURL(/\/dashboard/);
  await see('SIGN IN');
});

journey(
  'without a network the app opens, says so and goes on',
  { offline: true, german: true, expectedErrors: noAnswers },
  async traveller => {
    const { open, see, dontSee, press } = traveller;
    await knowsTheApp(traveller);
    await open('/');
    await see('Problem mit der Verbindung');
    await press('OK');
    await dontSee('Problem mit der Verbindung');
    // The app has to be usable after the message, not just open: the form comes up without a
    // network.
    await press('ANMELDEN');
    await see('Passwort');
  },
);

journey(
  'a server that never answers holds the start for fifteen seconds at most',
  { expectedErrors: noAnswers },
  async traveller => {
    const { open, see, press, page } = traveller;
    await knowsTheApp(traveller);
    // Held back in the browser: it asks one server only six things at a time, and the app's own files are there too.
    await page.route('**/kovara-kwt/**', () => undefined);
    await open('/');
    // The handler above gives no answer at all, so the app has to give up waiting by itself.
    // Twenty seconds leave five for the rest of the start.
    await page.getByText('SIGN IN', { exact: true }).waitFor({ timeout: 20_000 });
    await press('SIGN IN');
    await see('Forgotten?');
  },
);

journey(
  'a start that leads on to a page shows that it is on its way',
  { released: true },
  async traveller => {
    const { open, see, page } = traveller;
    await knowsTheApp(traveller);
    // A tap on a notice has started the app.
    await page.addInitScript(() => localStorage.setItem('kapp:GEOFENCE_NOTIFICATION_ID', 'true'));
    let letThrough = () => {};
    // The function given to Promise runs at once, so letThrough is the real resolve before a
    // request can be held. The script of the page then waits until the journey has seen the
    // loader.
    const isBusy = new Promise<void>(resolve => (letThrough = resolve));
    await page.route('**/localNotification-*.js', async route => {
      await isBusy;
      await route.continue();
    });
    await open('/');
    // The browser has not loaded all that it asked for until then.
    await page.waitForURL('**/localNotification', { waitUntil: 'commit' });
    await page.getByTestId('PageLoader').filter({ visible: true }).waitFor();
    letThrough();
    // It names no rental, and leads home.
    await see('Start a Reservation');
  },
);

const services = ['consent', 'surveys', 'replay', 'botProtection'] as const;

for (const service of services) {
  journey(`the app opens without ${service}`, { expectedErrors: noAnswers }, async traveller => {
    const { open, see, world } = traveller;
    await knowsTheApp(traveller);
    // One service fails in each journey, so a start that hangs on one of them is found by its
    // name.
    await world.phone({ [service]: { startFails: true } });
    await open('/');
    await see('SIGN IN');
  });
}

journey('a replay service that keeps silent costs three seconds', async traveller => {
  const { open, see, world } = traveller;
  await knowsTheApp(traveller);
  await world.phone({ replay: { session: null } });
  await open('/');
  await see('SIGN IN');
});

journey('a link opens first, and the question for consent on top of it', async traveller => {
  const { open, see, page, world } = traveller;
  await knowsTheApp(traveller);
  await world.phone({ consent: { shouldShowBanner: true } });
  await open('/en/account.html');
  await see('Analytics and app usage reminder');
  // Each step back uncovers what lies beneath: first the form that the link opened, then the
  // dashboard, which this journey has not visited before.
  await page.goBack();
  await see('Forgotten?');
  await page.goBack();
  await see('SIGN IN');
});

journey('the phone leads home from a page that was opened from outside', async traveller => {
  const { open, see, page, world } = traveller;
  await knowsTheApp(traveller);
  await open('/signIn');
  await see('Forgotten?');
  // The form was the first page opened, so there is none before it to go back to. The app has to
  // choose the dashboard itself.
  await world.happens('app', 'back', {});
  await page.waitForURL('**/dashboard');
});

journey('an address that the app does not have leads to the dashboard', async traveller => {
  const { open, see, press, page } = traveller;
  await knowsTheApp(traveller);
  await open('/nowhere/at/all');
  await see("We're sorry.");
  await press('OK');
  await page.waitForURL(/\/dashboard/);
  await see('SIGN IN');
});
