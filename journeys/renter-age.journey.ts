/*
 * Covers what happens to a booking when signing in reveals an age other than the one searched
 * with: it is refused, priced again, or kept through a bad line. Most journeys search as a guest,
 * go on to the review and sign in from there. Faults and delays are planned just before the step
 * that should meet them, and the outcome is read both from the screen and from the state of the
 * server.
 */
import assert from 'node:assert/strict';

import type { Session } from '../src/client-library/records';
import { chooseCar, searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';

/**
 * Leaves the traveller on the review with a car chosen for age 22. The age has to be set before
 * the car, and signing in as Alice later turns it into 30, so every caller gets a real change.
 */
async function searchAtTwentyTwo(traveller: Traveller): Promise<void> {
  const { page, press } = traveller;
  await searchAgain(traveller);
  await page.getByText('30+').click();
  // exact keeps "22" from matching longer texts that contain it.
  await page.getByText('22', { exact: true }).click();
  await press('Done');
  await chooseCar(traveller);
}

/** From the review, where a driver is still to be named. */
async function signIn({ press, type }: Traveller, email: string, password = 'Secret123') {
  await press('Add Driver Details');
  await press('Sign in');
  await type('Email / Member Number', email);
  await type('Password', password);
  await press('Sign in');
}

/** Robin Park becomes a member elsewhere, and is 20 in June 2026. */
async function joinAtTwenty({ world }: Traveller): Promise<void> {
  // Born on 31 January 2006, Robin is 20 in June 2026, one year short of the 21 in the expected
  // message. A birth date before June 2005 would take the reason for the refusal away.
  await world.call('POST', 'profile/createProfile', {
    first_name: 'Robin',
    last_name: 'Park',
    date_of_birth: '2006-01-31',
    drivers_license: {
      country_code: 'US',
      country_subdivision_code: 'NY',
      license_number: 'X1',
      license_expiration_date: '2035-01-31',
    },
    address: {
      street_addresses: ['1 Main St'],
      city: 'Albany',
      country_subdivision_code: 'NY',
      postal: '12207',
      country_code: 'US',
    },
    phones: [{ phone_number: '5550100123', phone_type: 'HOME', country_code: 'US', priority: 1 }],
    email: 'robin@example.com',
    password: 'Wheels4all',
    preference: { email_preference: { special_offers: false } },
    terms_and_conditions: { accept_decline: true },
    request_origin_channel: 'NONEXPEDITED',
    verification: { token: 't', key: 'k', process: 'CreateProfile' },
  });
  // Ends the session used for joining, so that the journey decides for itself when Robin signs in.
  await world.call('POST', 'session/invalidate', {});
}

journey(
  'who is too young for the car hears so when they sign in, and books nothing',
  { expectedErrors: /Request Errors/ },
  async traveller => {
    const { see, world, page } = traveller;
    await joinAtTwenty(traveller);
    await searchAgain(traveller);
    await chooseCar(traveller);
    await signIn(traveller, 'robin@example.com', 'Wheels4all');
    await page.waitForURL(/ldtScreen/);
    await see(/at least 21 years/);

    // Entries of other kinds become false, which never equals a path, so only requests to the
    // server are searched.
    const paths = (await world.log()).map(entry => entry.kind === 'api' && entry.path);
    assert.ok(!paths.includes('reservations/commit'));
  },
);

journey(
  'the same when nobody could tell at the start that they are signed in',
  { expectedErrors: /Request Errors|Failed to load/ },
  async traveller => {
    const { press, see, world } = traveller;
    await joinAtTwenty(traveller);
    const credentials = { username: 'robin@example.com', password: 'Wheels4all', remember_credentials: true };
    // The sign-in goes straight to the server, before the app is opened. The app can learn of it
    // only by asking.
    await world.call('POST', 'profile/login', credentials);
    // The first three questions about the session fail, so the search starts without knowing about
    // the member.
    await world.plan({ method: 'GET', path: 'session/current', status: 500, times: 3 });
    await searchAgain(traveller);
    await press('Continue');
    await see(/at least 21 years/);
  },
);

journey(
  'whatever keeps a booking from beginning at their own age, people read it',
  { expectedErrors: /Request Errors/ },
  async traveller => {
    const { see, world, page } = traveller;
    await searchAtTwentyTwo(traveller);
    const messages = [{ code: 'CLOSED', message: 'This branch takes no bookings today.' }];
    // Planned after the search is through, so that the refusal meets the new start which signing
    // in causes.
    await world.plan({ path: 'reservations/initiate', messages });
    await signIn(traveller, 'alice@example.com');
    await page.waitForURL(/ldtScreen/);
    await see('This branch takes no bookings today.');
  },
);

journey('who signs in during a booking keeps their car, and pays the new total at once', async traveller => {
  const { press, see, world, page } = traveller;
  const currentSession = () => world.call<Session>('GET', 'session/current');
  await world.signIn('alice@example.com');
  // Signs in only to read what the server says about Alice, and signs out again, so that the
  // search below is a guest's.
  const { prax: ofAlice } = await currentSession();
  await world.call('POST', 'profile/logout', {});
  await searchAtTwentyTwo(traveller);
  await press('Upgrade Now');
  await press(/^Switch to Pay Now/);
  await page.getByRole('checkbox', { name: /terms/i }).click();

  // No price of the sandbox depends on the age.
  const { tovo, prax } = await currentSession();
  // The order of the spreads matters: Alice's data replaces the guest's, and the reservation is
  // then put back from the guest's session, with the age raised to 30. Otherwise a reservation
  // from her own session could displace the chosen car.
  const session = {
    tovo: { ...tovo, logged_in: true },
    prax: { ...prax, ...ofAlice, reservation: { ...prax.reservation, renter_age: 30 } },
  };
  // Replaces the price in the text of the session, wherever it is written as "129.50". A number
  // held as 129.5 would be written without the zero and stay as it is.
  const cheaper = JSON.parse(JSON.stringify(session).replaceAll('129.50', '99.00')) as object;
  await world.plan({ path: 'reservations/extras/update', body: { session: cheaper }, apply: true });
  await signIn(traveller, 'alice@example.com');
  await see(/total is now £99.00/);
  await press('Got It');
  await see('Alice Jones');
  // The empty object lets a missing booking reach the comparison as undefined values, which then
  // fails with a readable difference instead of a type error.
  const { vehicleClass, extras, renterAge } = (await world.state()).session.reservation?.booking ?? {};
  // The upgraded class and the one extra have to survive the change of age from 22 to 30.
  assert.deepEqual([vehicleClass, renterAge, Object.keys(extras ?? {}).length], ['ICAR', 30, 1]);
  await press('Continue to Payment');
  await press('New One-Time Payment Method');
  // The payment form sits in a frame of its own, which page.getByText does not search.
  await page.frameLocator('iframe').getByText('Accept', { exact: true }).click();
  await page.waitForURL(/reservationConfirmation/);
});

journey(
  'on a bad line "Book Now" first asks for the price at their own age',
  { expectedErrors: /Request Errors|Failed to load/ },
  async traveller => {
    const { press, see, world, page } = traveller;
    await searchAtTwentyTwo(traveller);
    // Both attempts to begin again lose their connection: one after signing in, one on the review.
    // The third, caused by "Book Now", gets through.
    await world.plan({ path: 'reservations/initiate', drop: true, times: 2 });
    await signIn(traveller, 'alice@example.com');
    // Once below the driver's details, and once on the review.
    await press('OK');
    await press('Continue');
    await press('OK');
    await press(/^Book Now/);
    // The first press does not book yet. It only brings the age to 30, which takes a moment, so
    // the state is asked until it fits.
    await becomes(async () => (await world.state()).session.reservation?.booking?.renterAge, 30);
    await see('Child seat');
    await see(/^Upgrade now/);
    // With the price at their own age on screen, the second press books.
    await press(/^Book Now/);
    await page.waitForURL(/reservationConfirmation/);
  },
);

journey('who does not wait for the price at their own age keeps their car', async traveller => {
  const { press, see, world, page } = traveller;
  await searchAtTwentyTwo(traveller);
  await world.plan({ path: 'reservations/selectCarClass', delayMs: 6000 });
  // Waiting for the request starts together with the sign-in. Started afterwards, it could miss a
  // request that had already gone out.
  await Promise.all([page.waitForRequest(/selectCarClass/), signIn(traveller, 'alice@example.com')]);
  await world.phone({ now: '2026-06-10T08:01:00Z' });
  // Goes back while the answer is still held up for six seconds, so the change of age is
  // interrupted halfway.
  await world.happens('app', 'back', {});
  await press('Continue');
  await see(/total is now £124.00/);
  await press('Got It');
  await see('Child seat');
  await press(/^Book Now/);
  await page.waitForURL(/reservationConfirmation/);
  // Read from the stored reservation, not from the screen: the single child seat must have come
  // through the interruption.
  assert.deepEqual((await world.state()).reservations[80001]?.booking.extras, { CST: 1 });
});
