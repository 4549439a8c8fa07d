/*
 * Follows bookings and rentals through My Rentals and the pages behind it, for members and for
 * guests whose trips were kept on the phone or come by a link. Several journeys take away the
 * session, the network or the speed of the line and check that what was already known stays in
 * sight. Such trouble is planned before the step that should meet it, and where a request has to
 * be under way first, the journey waits for it before it looks at the page.
 */
import assert from 'node:assert/strict';

import { outliveSession } from './harness/away';
import { keep, keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';

const trips = { booking: '70001', rental: 'RA5' };

/**
 * The app is opened before the sign-in, so callers open a page again afterwards to see it as the
 * member.
 */
async function signInAs(name: string, { open, world, page }: Traveller) {
  await knowsTheApp({ page });
  await open('/');
  await world.signIn(`${name}@example.com`);
}

/** Leaves My rentals by the menu and comes back. */
async function comeBack({ press, see }: Traveller) {
  await press('{Drawer menu button}');
  await press('App Settings');
  // Makes sure that the list was really left, so that coming back opens it anew.
  await see('App Preferences');
  await press('{Drawer menu button}');
  await press('My Rentals');
}

journey('a member sees all rentals, and confirms the return of the second one', async traveller => {
  const { open, press, see, dontSee, page } = traveller;
  await signInAs('ann', traveller);
  await open('/myRentals');
  await see('RA1');
  await see('70013');
  await press('Past Rentals');
  await see('21 MAY-24 MAY, 2026');
  await press('Upcoming Rentals');

  await press('RA2');
  await see('#RA2');
  await see('Northport City');
  await dontSee('Keep track of your rental');
  await press('Confirm return');
  await see('Return Confirmed');
  await press('Got It');
  await press('Close');
  // Its ticket does not take the place of the first one.
  await see('#RA1');
  await page.waitForURL(/dashboard/);
  await see('Confirm return');
});

journey('a guest finds the saved rental, and takes it off the phone', async traveller => {
  const { open, press, see, dontSee, page } = traveller;
  await keepTrips(traveller, trips);
  await open('/myRentals');
  await see('70001');
  await press('RA5');
  await see('#RA5');
  await outliveSession(traveller);
  await see('#RA5');
  // The rental is already kept, so this click clears the box. In the next journey the rental is
  // new to the phone, and the same click sets it.
  await page.getByRole('checkbox', { name: 'Save Rental in the App' }).click();
  await press('Close');
  await press('{Drawer menu button}');
  await press('My Rentals');
  await see('70001');
  await dontSee('RA5');
});

journey(
  'a guest comes by a link, keeps it with the rental, and confirms the return later',
  async traveller => {
    const { open, press, see, page } = traveller;
    await knowsTheApp(traveller);
    await open('/en/universal-deeplink.html?path=unauth-lookup&token=T-RA5');
    await press('RA5');
    await page.getByRole('checkbox', { name: 'Save Rental in the App' }).click();

    await open('/myRentals');
    await press('RA5');
    await press('Confirm return');
    await see('Return Confirmed');
  },
);

journey('a rental opened by its number is that one or none', async traveller => {
  const { open, see, dontSee, press, world } = traveller;
  await signInAs('ann', traveller);
  // The ticket of another rental is still open.
  await world.call('GET', 'rentalTicket/currentRental/retrieveAndCheckEligibility/RA1');
  await open('/myRentals');
  await press('RA2');
  await see('#RA2');
  await dontSee('#RA1');

  // Right after the start the app does not know the rentals yet.
  await open('/myRentalDetails?ticketNumber=RA1');
  await see('#RA1');
  // RA1 is the open ticket at this point. A page that fell back on it would show return details,
  // so the message has to come instead.
  for (const route of ['confirmIdentity?ticketNumber=RA3', 'confirmMyReturn?tripIdentifier=RA3']) {
    await open(`/${route}`);
    await see("We couldn't find this rental.");
    await dontSee('Return details');
  }
  await press('Back to Home');
  await see('#RA1');
});

journey(
  'on a bad line and without a network the known rentals stay in sight',
  { expectedErrors: /ERR_NETWORK|Failed to load resource/ },
  async traveller => {
    const { open, see, world, press, page } = traveller;
    await keepTrips(traveller, trips);
    await open('/myRentals');
    await see('RA5');
    // A minute keeps the answer away while the list is looked at, so RA5 has to come from what the
    // app already knows.
    await world.plan({ path: 'rentalTicket/searchTrips', delayMs: 60_000 });
    await comeBack(traveller);
    await see('RA5');
    await world.phone({ network: { isConnected: false, isInternetReachable: false } });
    await comeBack(traveller);
    await see('RA5');
    await see('70001');
    await press('OK');
    await press('RA5');
    await see('Return details');
    await press('Close');
    await page.waitForURL(/dashboard/);
    await see('#RA5');
  },
);

const failures = { expectedErrors: /Failed to load resource|Request Errors|ERR_NETWORK/ };

journey('rentals stay in sight when only the session is over', failures, async traveller => {
  const { open, see, press, world } = traveller;
  await knowsTheApp(traveller);
  await open('/en/universal-deeplink.html?path=unauth-lookup&token=T-RA5');
  await see('RA5');
  await outliveSession(traveller);
  await see('RA5');
  await press('RA5');
  await see('#RA5');
  await outliveSession(traveller);
  await see('#RA5');
  await press('Close');

  await signInAs('ann', traveller);
  await open('/myRentals');
  await press('RA2');
  await see('#RA2');
  // With this answer the remembered login cannot renew the session, so RA2 has to stay without
  // one.
  await world.plan({ path: 'profile/login/rememberme', status: 500 });
  await outliveSession(traveller);
  // Waits until the renewal has been tried. Before that, RA2 would be in sight anyway and prove
  // nothing.
  await world.sent('profile/login/rememberme');
  await see('#RA2');
});

journey('known rentals stay in sight each time the app asks again', failures, async traveller => {
  const { open, see, press, world, page } = traveller;
  const online = (isConnected: boolean) =>
    world.phone({ network: { isConnected, isInternetReachable: isConnected } });
  await world.signIn('ann@example.com');
  await open('/myRentals');
  await see('RA1');
  await online(false);
  await comeBack(traveller);
  await press('OK');
  await see('RA1');
  await world.plan({ method: 'GET', path: 'trips/current', delayMs: 60_000 });
  // The wait is set up before the network returns, because a request that goes out before anybody
  // listens is missed.
  const asksAgain = page.waitForRequest(/trips\/current/);
  await online(true);
  await asksAgain;
  await page.waitForTimeout(300);
  // isVisible looks once and does not wait for the text. After the short pause it therefore
  // catches a list that was emptied while the delayed answer is still out.
  assert.ok(await page.getByText('RA1').isVisible());
});

journey('on a slow line nothing moves under a finger', async traveller => {
  const { open, see, world, page } = traveller;
  const signIn = page.getByRole('button', { name: 'Sign In' });
  // Without a drawn button boundingBox gives null, and Infinity then counts as out of sight. A top
  // edge at 914 is in sight, one at 915 is not.
  const isInSight = async () => ((await signIn.boundingBox())?.y ?? Infinity) < 915;
  await keepTrips(traveller, trips);
  // The rental comes first, the booking above the buttons later.
  await world.plan({ path: 'trips/retrieve', delayMs: 3000, times: 3 });
  await open('/myRentals');
  await see('RA5');
  // While the booking is still awaited, the button must not stand where the booking would push it
  // away. It comes into sight once 70001 has taken its place.
  assert.equal(await isInSight(), false);
  await see('70001');
  await becomes(isInSight, true);

  // The first plan covers up to three requests, so what is left of it is dropped before the next
  // delay is set.
  await world.dropPlans();
  await world.plan({ path: 'trips/retrieve', delayMs: 5000, times: 3 });
  const asksAgain = page.waitForRequest(/trips\/retrieve/);
  await comeBack(traveller);
  await asksAgain;
  await page.waitForTimeout(300);
  // This time the booking is known from before, so nothing has to be held back: it and the button
  // are both in sight while the answer takes its five seconds.
  assert.ok(await page.getByText('70001').isVisible());
  assert.ok(await isInSight());
});

journey(
  'after a start without a network nobody reads that there are no rentals',
  { ...failures, offline: true },
  async traveller => {
    const { open, see, dontSee, press, world } = traveller;
    const online = (isConnected: boolean) =>
      world.phone({ network: { isConnected, isInternetReachable: isConnected } });
    await knowsTheApp(traveller);
    await online(true);
    await world.signIn('ann@example.com');
    // The phone is online just for the sign-in and offline again before the list opens. The page
    // then has no answer about rentals, so it may offer the sign-in but not claim that there are
    // none.
    await online(false);
    await open('/myRentals');
    await press('OK');
    await see('Sign in to see your rentals');
    await dontSee('You have no upcoming rentals.');
    await online(true);
    await see('RA1');

    // The rental named in the address has to be found although the list of current trips fails.
    await world.plan({ method: 'GET', path: 'trips/current', status: 500, times: 3 });
    await open('/myRentalDetails?ticketNumber=RA2');
    await see('#RA2');
  },
);

journey('a guest who signs in below the rental of a link sees all of theirs', async traveller => {
  const { open, see, press, type } = traveller;
  await knowsTheApp(traveller);
  await open('/en/universal-deeplink.html?path=unauth-lookup&token=T-RA5');
  await see('RA5');
  await press('Sign In');
  await type('Email / Member Number', 'ann@example.com');
  await type('Password', 'Secret123');
  await press('Sign in');
  await see('RA1');
  // Past rentals belong to the account and not to the link, so they show that the whole list has
  // come after the sign-in.
  await press('Past Rentals');
  await see('21 MAY-24 MAY, 2026');
});

journey(
  'a reminder starts the app on its return, a notice on arrival leads to the branch',
  async traveller => {
    const { open, see, press, world, page } = traveller;
    // The number at the end of the id ties the notice to booking 70013. The same id is tapped
    // below.
    await keep(traveller, 'registeredGeofences', [
      { id: 'geofenceAirportAssistance_70013', locationId: '1001' },
    ]);
    await signInAs('ann', traveller);
    await world.phone({ notifications: { launch: { id: 'cmReturnReminder_RA2', data: {} } } });
    await open('/');
    await page.waitForURL(/confirmMyReturn\?tripIdentifier=RA2/);

    // Takes the reminder back, so that it no longer stands as what launched the app.
    await world.phone({ notifications: { launch: null } });
    await world.happens('geofences', 'tap', { id: 'geofenceAirportAssistance_70013' });
    await see('Directions from Terminal');
    // Going back from the directions ends on the dashboard, not on the return of RA2 that was open
    // before the tap.
    await press('Go Back Button');
    await see('#RA1');
    assert.match(page.url(), /dashboard/);
  },
);
