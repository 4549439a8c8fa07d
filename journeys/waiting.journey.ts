/*
 * Slows down chosen answers of the server and lets people press twice, go back or follow a link
 * meanwhile. Each journey plans the delay first, starts the call, acts while it is open and then
 * checks where the person ended up and what was kept. Short delays let the answer arrive during
 * the journey; the long ones are for waits that the back key breaks off. The order matters
 * throughout: a plan made after the call would come too late for it.
 */
import assert from 'node:assert/strict';

import type { Session } from '../src/client-library/records';
import { whileAway } from './harness/away';
import { chooseCar, keepSearch, pressSearch, searchAgain } from './harness/booking';
import { keepTrips } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

const LONG_MS = 1500;

/** A member came home from another page, and asks in haste for something that takes long. */
async function askForCheckIn({ world, open, see, page }: Traveller) {
  await world.signIn('alice@example.com');
  await open('/localDealsScreen');
  await open('/dashboard');
  await see('#70031');
  await world.plan({ method: 'GET', path: 'ticket/retrieve', delayMs: LONG_MS });
  // Listening starts before the press, or a request that leaves at once would be missed.
  const call = page.waitForRequest(/ticket\/retrieve/);
  const button = page.getByRole('button', { name: 'Check in now' });
  // Both presses at once: a loader would catch a later one.
  await button.evaluate((pressed: HTMLElement) => {
    pressed.click();
    pressed.click();
  });
  // Returns when the request has left, not when it is answered. Callers have roughly the 1500 ms
  // of the delay to do something in between.
  await call;
}

/**
 * Compares the whole path and ignores any query. It resolves at once when the page is already
 * there, so it can't show by itself that the page will stay.
 */
const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

journey('neither a double press nor the back key disturbs a call that leads on', async traveller => {
  const { world, see, press, page } = traveller;
  await askForCheckIn(traveller);
  await world.happens('app', 'back', {});
  await isOn('/checkInStart', traveller);
  const calls = await world.log();
  // Two presses and a back key, yet exactly one request may have gone out.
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
  // Another 500 ms give a late move the time to happen. Without them the next check would pass at
  // once and prove little.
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
  // The login has left but is not answered yet, so the sign-in has to finish on the dashboard.
  await world.happens('app', 'back', {});
  await isOn('/dashboard', traveller);
  await see('5,000');
  await press('View Rental Details');
  await isOn('/reservationConfirmation', traveller);
});

/** The app logs what ends without an answer. */
const silence = { expectedErrors: /Request Errors/ };
const HANG_MS = 6000;

/** The server keeps silent for long, and the back key gives people their screen back. */
async function leaveWait({ world, page }: Traveller, path: string): Promise<void> {
  // Has to be called before the press that sends the request, since it only notices requests from
  // then on. The back key follows once the call is under way.
  await page.waitForRequest(request => request.url().includes(path));
  await world.phone({ now: '2026-06-10T08:01:00Z' });
  await world.happens('app', 'back', {});
}

journey('a search stays as it was filled in, whatever opens late', silence, async traveller => {
  const { open, press, see, page, world } = traveller;
  const path = 'reservations/modify/start';
  await keepTrips(traveller, { booking: '70001' });
  await keepSearch(traveller);
  await open('/dashboard');
  await press('View Rental Details');
  await see('Modify Reservation');
  await world.plan({ path, delayMs: HANG_MS });
  // The order in the list counts: leaveWait is already listening when the press begins.
  await Promise.all([leaveWait(traveller, path), press('Modify Reservation')]);
  await world.happens('app', 'back', {});
  await press('Close');
  await pressSearch(traveller);
  await page.waitForURL(/ldtScreen/);
  // The wait is as long as the delay, which began earlier, so the late answer falls due before the
  // search is checked.
  await page.waitForTimeout(HANG_MS);
  await see('New Reservation');
  await see('Mon, 6 Jul');
});

journey('whoever leaves the wait for another price finds the extras of the car again', async traveller => {
  const { press, see, dontSee, world } = traveller;
  const path = 'reservations/selectCarClass';
  await world.signIn('alice@example.com');
  await searchAgain(traveller);
  await chooseCar(traveller);
  await press('Close');
  await press('Redeem Points');
  await press(/^Continue/);
  await see('Remove Points');
  // Planned only now, so that choosing the car and redeeming the points are not held up by the
  // same path.
  await world.plan({ path, delayMs: HANG_MS });
  await Promise.all([leaveWait(traveller, path), press('Remove Points')]);
  await whileAway(traveller);
  await dontSee('Child seat');
  await press('No Extras Added');
  await press('Continue');
  await isOn('/vehicleExtras', traveller);
  await press('Continue to Equipment');
  await press('Continue to review');
  await see('Child seat');
  await press(/^Book Now/);
  await isOn('/reservationConfirmation', traveller);
  // Asks the server's state and not the page: one child seat must be in the booking itself,
  // although leaving the wait had removed it from sight.
  assert.deepEqual((await world.state()).reservations[80001]?.booking.extras, { CST: 1 });
});

// The same journey is registered once for each row. The rows differ in the request that hangs and
// the button that starts it; only "More Details" needs a car's name beside it.
for (const { what, path, name, near } of [
  { what: 'details', path: 'reservations/carClassDetails', name: 'More Details', near: 'Economy' },
  { what: 'extras', path: 'reservations/extras/update', name: /Vehicle type is Economy/, near: undefined },
]) {
  journey(
    `whoever leaves the wait for the ${what} of a car can take another one`,
    silence,
    async traveller => {
      const { press, page, world } = traveller;
      await searchAgain(traveller);
      await press('Continue');
      await isOn('/vehicleClass', traveller);
      await world.plan({ path, delayMs: HANG_MS });
      // Started but not awaited yet, since it can't end before the press below sends the request.
      // Awaiting it here would block for good.
      const left = leaveWait(traveller, path);
      await press(name, { near });
      await left;
      await press(/Vehicle type is Exotic/);
      await isOn('/sippPolicyRequirement', traveller);
      // Lets the delay for Economy run out while Exotic is open, so that a late answer could still
      // do its harm before "Accept".
      await page.waitForTimeout(HANG_MS);
      await press('Accept');
      await isOn('/vehicleExtras', traveller);
      const { prax } = await world.call<Session>('GET', 'session/current');
      // The session must hold the second car, XCAR. Had the abandoned choice won, the code would
      // be another one even with the right page open.
      assert.equal(prax?.reservation?.car_class_details?.code, 'XCAR');
    },
  );
}
