import assert from 'node:assert/strict';

import { journey, type Traveller } from './harness/journey';

const LONG_MS = 1500;

/** A member came home from another page, and asks in haste for something that takes long. */
async function askForCheckIn({ world, open, see, page }: Traveller) {
  await world.signIn('alice@example.com');
  await open('/localDealsScreen');
  await open('/dashboard');
  await see('#70031');
  await world.plan({ method: 'GET', path: 'ticket/retrieve', delayMs: LONG_MS });
  const call = page.waitForRequest(/ticket\/retrieve/);
  const button = page.getByRole('button', { name: 'Check in now' });
  // Both presses at once: a loader would catch a later one.
  await button.evaluate((pressed: HTMLElement) => {
    pressed.click();
    pressed.click();
  });
  await call;
}

const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

journey('neither a double press nor the back key disturbs a call that leads on', async traveller => {
  const { world, see, press, page } = traveller;
  await askForCheckIn(traveller);
  await world.happens('app', 'back', {});
  await isOn('/checkInStart', traveller);
  const calls = await world.log();
  assert.equal(calls.filter(entry => entry.kind === 'api' && entry.path === 'ticket/retrieve').length, 1);

  await world.happens('app', 'back', {});
  await press('Yes, leave check-in');
  await isOn('/dashboard', traveller);
  await see('#70031');
  await page.getByText('Check in now', { exact: true }).click();
  await isOn('/checkInStart', traveller);
});

journey('an answer that comes after a link has led away moves nobody', async traveller => {
  const { world, see, press, page } = traveller;
  await askForCheckIn(traveller);
  await world.happens('app', 'link', { url: 'https://gb.kovara.example/en/account.html' });
  await isOn('/profileScreen', traveller);
  await world.sent('ticket/retrieve');
  await page.waitForTimeout(LONG_MS / 3);
  await isOn('/profileScreen', traveller);

  await press('{Drawer menu button}');
  await press('Home');
  await see('#70031');
  await press('View Rental Details');
  await isOn('/reservationConfirmation', traveller);
});

journey('whoever goes back during the sign-in is signed in where they are', async traveller => {
  const { world, open, press, type, see, page } = traveller;
  await open('/dashboard');
  await press('SIGN IN');
  await world.plan({ path: 'profile/login', delayMs: LONG_MS });
  await type('Email / Member Number', 'alice@example.com');
  await type('Password', 'Secret123');
  const call = page.waitForRequest(/profile\/login/);
  await press('Sign in');
  await call;
  await world.happens('app', 'back', {});
  await isOn('/dashboard', traveller);
  await see('5,000');
  await press('View Rental Details');
  await isOn('/reservationConfirmation', traveller);
});
