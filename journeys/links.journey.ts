/*
 * Opens links and checks where the user ends up. `traveller.open` starts the app with a link,
 * while `follow` sends one to the app that already runs; the tables `pages` and `linksHome` are
 * played both ways. Other journeys add what gets in the way: a lost session, a refused token, a
 * missing choice, another member or no network. `isOn` checks the address, and `dashboardAnswers`
 * checks that the dashboard can really be pressed.
 */
import assert from 'node:assert/strict';

import { outliveSession, whileAway } from './harness/away';
import { chooseCar, searchAgain } from './harness/booking';
import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

const TRIP = '/en/universal-deeplink.html';

/**
 * Kept apart from `pages` because arriving at the dashboard's address is not enough: it also has
 * to answer.
 */
const linksHome = ['/en/home.html?mcid=email:123', '/en/contact.html'];

/** Where other links lead. */
const pages = {
  '/en/account.html': '/signIn',
  '/en/car-rental/deals/kovara/DEAL1.html': '/localDealsDetailsScreen',
  [`${TRIP}?path=return-reminder&token=T-RA1`]: '/confirmMyReturn',
  [`${TRIP}?path=unauth-lookup&token=T-RA5`]: '/myRentals',
  [`${TRIP}?stop=checkin&token=T-70001`]: '/checkInStart',
  [`${TRIP}?path=checkin&token=T-70010`]: '/checkInCompleted',
  [`${TRIP}?path=ResetPassword&token=T-K2`]: '/resetPassword',
};

/** The app logs what the server refuses. */
const refused = { expectedErrors: /app Request Errors|Failed to load resource/ };

/**
 * Compares the whole path and ignores the query, so /checkInStart?x=1 counts as /checkInStart.
 */
const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

/** The user opens a link while the app runs. */
const follow = (link: string, { world }: Traveller) =>
  world.happens('app', 'link', { url: `https://gb.kovara.example${link}` });

/**
 * Leaves a running app with a signed-out dashboard in front, which `follow` needs.
 */
async function startAtHome(traveller: Traveller) {
  await knowsTheApp(traveller);
  await traveller.open('/');
  await isOn('/dashboard', traveller);
  await traveller.see('SIGN IN');
}

/** Waits until the dashboard can be used. It shows earlier, but is covered until a link has led on. */
async function dashboardAnswers({ press, see }: Traveller) {
  await press('SIGN IN');
  await see('Forgotten?');
}

journey('links lead to their page while the app runs, and home again', async traveller => {
  await startAtHome(traveller);
  // The links follow one another without a way home between them, so each later one is opened over
  // the page of the link before.
  for (const [link, path] of Object.entries(pages)) {
    await follow(link, traveller);
    await isOn(path, traveller);
  }
  for (const link of linksHome) {
    // Leaves the dashboard first. Otherwise the wait for /dashboard would be met before the link
    // had done anything.
    await follow('/en/reserve/abc.html', traveller);
    await isOn('/lookUpRental', traveller);
    await follow(link, traveller);
    await isOn('/dashboard', traveller);
  }
  // The count includes hidden elements, so a second dashboard stacked under the first would give
  // 2.
  assert.equal(await traveller.page.getByText('SIGN IN', { exact: true }).count(), 1);
  await dashboardAnswers(traveller);
});

for (const [link, path] of Object.entries(pages)) {
  journey(`${link} starts the app on ${path}`, async traveller => {
    await knowsTheApp(traveller);
    await traveller.open(link);
    await isOn(path, traveller);
  });
}

for (const link of linksHome) {
  journey(`${link} starts the app at home`, async traveller => {
    await knowsTheApp(traveller);
    await traveller.open(link);
    await dashboardAnswers(traveller);
  });
}

journey('a link shows its page also when a booking was lost meanwhile', async traveller => {
  const { dontSee, world, page } = traveller;
  await knowsTheApp(traveller);
  await searchAgain(traveller);
  await chooseCar(traveller);
  // Set up before the app is left, since only answers that come after this call are noticed. It is
  // awaited once the app is back.
  const answer = page.waitForResponse(/session.current/);
  await whileAway(traveller, async () => {
    // The booking ends on the server while the app is away, and the link arrives in the same
    // absence. On return the app has both to deal with.
    await world.call('POST', 'session/invalidate', {});
    await follow(`${TRIP}?path=ResetPassword&token=T-K2`, traveller);
  });
  await answer;
  await isOn('/resetPassword', traveller);
  await dontSee('Your session has expired');
  // Nor is it news at the next return.
  await outliveSession(traveller);
  await dontSee('Your session has expired');
  // Nothing leads back into the booking.
  await world.happens('app', 'back', {});
  await isOn('/dashboard', traveller);
});

journey('whoever opens a refused or expired link is told so and comes home', refused, async traveller => {
  const { open, see, dontSee, press } = traveller;
  await knowsTheApp(traveller);
  await open(`${TRIP}?path=checkin&token=refused`);
  await see('Link expired');
  await press('OK');
  await isOn('/dashboard', traveller);

  // This refusal comes while the app runs, the one above while it starts. The two kinds of link
  // also have different messages.
  await follow(`${TRIP}?path=return-reminder&token=bad`, traveller);
  await see('This link has expired.');
  await press('OK');
  await dontSee('This link has expired.');
  await dashboardAnswers(traveller);
});

/** Pages that need what was chosen before them, a trip or a member. */
const pagesWithout = [
  'reviewAndReserve',
  'vehicleExtras',
  'checkInStart',
  'editMemberDetails',
  'aboutPoints',
];

journey('a page without what it needs leads home, to the dashboard that is open', async traveller => {
  const { open, page, world } = traveller;
  const dashboards = page.getByText('SIGN IN', { exact: true });
  // On a fresh phone too.
  await open('/protections');
  await dashboardAnswers(traveller);
  await startAtHome(traveller);
  for (const route of pagesWithout) {
    // Goes to a page that needs no earlier choice, so that reaching the dashboard afterwards is
    // the work of the second link.
    await world.happens('app', 'link', { url: 'kovara://kovaraPlusProgramDetails' });
    await isOn('/kovaraPlusProgramDetails', traveller);
    await world.happens('app', 'link', { url: `kovara://${route}` });
    await isOn('/dashboard', traveller);
    // Home has to be the dashboard that was open from the start; a new one in each round would
    // raise the count.
    assert.equal(await dashboards.count(), 1);
  }
  await dashboardAnswers(traveller);
});

/**
 * `follow` puts the host in front, so '//evil.test/home.html' arrives as a path with two leading
 * slashes. Other entries repeat a parameter, use names that every JavaScript object inherits, or
 * hold a broken percent code, on which `decodeURIComponent` throws.
 */
const hostile = [
  `${TRIP}?path=constructor&path=__proto__&token=%00&token=T1`,
  `${TRIP}?token=${'x'.repeat(5000)}&path=../../profile/logout`,
  '/en/%E0%A4%A.html',
  '//evil.test/home.html',
  '/en/car-rental/deals/..%2F..%2Fx/%3Cscript%3E.html',
  '/no/such/page/at/all',
  '/webViewModal?uri=https%3A%2F%2Fevil.test%2F&leftIconName=constructor',
  '/webViewModal?leftIconName=&uri=https%3A%2F%2Fgb.kovara.example%2F',
  '/signIn?path=1&path=2',
  '/_sitemap',
];

journey('no hostile link leaves the user stuck', refused, async traveller => {
  const { page } = traveller;
  await startAtHome(traveller);
  for (const link of hostile) {
    await follow(link, traveller);
    // Pages further down may still be in the document, so only a visible way out counts.
    const wayOut = page
      .getByText('OK', { exact: true })
      .or(page.getByText('Go back', { exact: true }))
      .or(page.getByLabel('Go Back Button'))
      .filter({ visible: true });
    // Whichever comes first is enough. The wait that loses may time out later, but the race has
    // already taken charge of its rejection.
    await Promise.race([wayOut.first().waitFor(), isOn('/dashboard', traveller)]);
    assert.equal(await page.locator('iframe[src*="evil"]').count(), 0);
    // The way home must still work after the link, and the next one then starts from the same
    // place.
    await follow('/en/home.html', traveller);
    await isOn('/dashboard', traveller);
  }
  await dashboardAnswers(traveller);
});

journey('a member who opens the link of somebody else signs out first', async traveller => {
  const { press, see, world } = traveller;
  await knowsTheApp(traveller);
  await world.signIn('alice@example.com');
  await traveller.open(`${TRIP}?path=checkin&token=T-70001`);
  await see('Reservation Does Not Match Account');
  await press('Sign Out and Try Again');
  await isOn('/dashboard', traveller);
  await see('SIGN IN');
  // Signing out ends at the dashboard, so the link is opened once more and now leads to the
  // check-in.
  await follow(`${TRIP}?path=checkin&token=T-70001`, traveller);
  await isOn('/checkInStart', traveller);
});

journey('a link without a network leads home, where the app says why', refused, async traveller => {
  const { press, see, world } = traveller;
  await startAtHome(traveller);
  // The network goes after the start, so it is the link that meets its absence.
  await world.phone({ network: { isConnected: false, isInternetReachable: false } });
  await follow(`${TRIP}?path=checkin&token=T-70001`, traveller);
  await see('Connection');
  await press('OK');
  await isOn('/dashboard', traveller);
  await dashboardAnswers(traveller);
});
