/*
 * Checks that what failed without a network comes by itself once the network is back. The journeys
 * share one pattern: lose the network or start without it, open something, close the messages
 * about the failure, switch the network on and wait for the content. Nobody opens the page or
 * types the search a second time; only the first journey goes on to other pages, to see what the
 * phone has kept.
 */
import assert from 'node:assert/strict';

import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** What the browser and the app write of calls that fail. */
const expectedErrors = /Failed to load resource|app Request Errors|Error|Unhandled/;

/**
 * Both flags change together, so the phone is either fully connected or not at all.
 */
const setNetwork = ({ world }: Traveller, isThere: boolean) =>
  world.phone({ network: { isConnected: isThere, isInternetReachable: isThere } });

/** What the browser can put off comes late, as on a busy machine. */
const slowDown = ({ page }: Traveller) =>
  page.addInitScript(() => {
    // Keeps the browser's own function, which the replacement calls 100 ms later on the same port
    // with the same arguments.
    const post = MessagePort.prototype.postMessage;
    MessagePort.prototype.postMessage = function (...message: [unknown]) {
      setTimeout(() => post.apply(this, message), 100);
    };
  });

/** Several calls can fail, one after the other. */
async function readMessages({ see, page }: Traveller): Promise<void> {
  // The first message must come. How many follow is left open.
  await see('connection');
  const ok = page.getByRole('button', { name: 'OK', exact: true }).filter({ visible: true });
  // Closes up to three messages. A click that finds no button gives up after 1.5 seconds, which is
  // no failure: with one message, the first turn closes it and the other two run out.
  for (let turn = 0; turn < 3; turn += 1) {
    await ok.click({ timeout: 1500 }).catch(() => undefined);
  }
  // A message that is still open, such as a fourth, would cover the page and fails the journey
  // here.
  assert.equal(await ok.count(), 0);
}

journey(
  'after a start without a network people can call for help, and the rest comes with the network',
  { offline: true, expectedErrors },
  async traveller => {
    const { open, see, dontSee, press, page, world } = traveller;
    await knowsTheApp(traveller);
    await open('/supportContact');
    await readMessages(traveller);
    // The numbers of this page have not been loaded yet. Their absence shows that the last lines
    // of the journey see something that was kept.
    await dontSee('0800 100 001');
    await page.goto('/dashboard');
    await readMessages(traveller);
    await press('{Phone icon}');
    await press('Call Us');
    // Calling for help has to work before any number has come from the server.
    await world.asked('links', 'open', { url: 'tel:+44 20 7946 0100' });
    await press('Close');

    await setNetwork(traveller, true);
    await press('{Drawer menu button}');
    await press('Deals');
    await see('Three days for two');

    // From now on the phone keeps the numbers.
    await setNetwork(traveller, false);
    // Loads the app anew without a network, so the number can only come from the phone.
    await page.goto('/supportContact');
    await see('0800 100 001');
  },
);

/**
 * Each text belongs to the content that has to be loaded, so it can't be seen while the network is
 * away. Framed pages show theirs inside an iframe, where a search in the outer page would not find
 * it.
 */
const pages: [what: string, route: string, text: string, isFramed?: true][] = [
  ['a branch', '/locationDetails?locationId=1001', 'HOURS THIS WEEK'],
  ['a deal of a link', '/en/car-rental/deals/mail/DEAL1.html', 'You pay for two.'],
  ['the list of deals', '/localDealsScreen', 'Three days for two'],
  ['a map', '/map?title=Great Britain&type=cityOrCountry&countryCode=GB', 'Northport Station'],
  ['the way from the terminal', '/directionsFromTerminal?locationId=1001', 'Follow', true],
  ['the terms for paying now', '/prepayPolicies', 'cancel', true],
];

for (const [what, route, text, isFramed] of pages) {
  journey(
    `${what} that was opened without a network comes with it`,
    { offline: true, expectedErrors },
    async traveller => {
      await knowsTheApp(traveller);
      await traveller.open(route);
      await readMessages(traveller);
      // A lost connection must not be told as an empty result: the app doesn't know yet whether
      // the branch or the deals exist.
      await traveller.dontSee(/couldn't find|no deals available/);
      await setNetwork(traveller, true);
      const { page } = traveller;
      const place = isFramed ? page.frameLocator('iframe') : page;
      // The text can occur more than once or in a hidden part of the page, so the first visible
      // one counts.
      await place.getByText(text).filter({ visible: true }).first().waitFor();
    },
  );
}

journey('a search that was lost is made again', { expectedErrors }, async traveller => {
  const { open, type, see, page } = traveller;
  await knowsTheApp(traveller);
  await open('/locationSearch');
  // Waits for the calls of the start to end, so that the search is what the lost network hits.
  await page.waitForLoadState('networkidle');
  await setNetwork(traveller, false);
  await type('Enter a pick up location', 'northport');
  await readMessages(traveller);
  await setNetwork(traveller, true);
  // Nothing is typed again after the network is back, so the app itself must have repeated the
  // search.
  await see('Northport Harbour');
});

journey(
  'a receipt that was opened on a lost line comes once that holds again',
  { expectedErrors },
  async traveller => {
    const { open, press, see, world } = traveller;
    await knowsTheApp(traveller);
    await world.signIn('ann@example.com');
    await open('/myRentals');
    await press('Past Rentals');
    await see('RA9');
    // The list of past rentals is already in sight, so what gets lost is the receipt.
    await setNetwork(traveller, false);
    await press('View Receipt', { near: 'RA9' });
    await readMessages(traveller);
    await setNetwork(traveller, true);
    await see('$141.00');
  },
);

journey(
  'a page of the web site that was opened on a lost line comes once that holds again',
  { expectedErrors },
  async traveller => {
    const { open, press, page } = traveller;
    // Has to come before the page is opened, as an init script works only on pages that load after
    // it.
    await slowDown(traveller);
    await open('/appSettings');
    await press('Terms and Policies');
    await setNetwork(traveller, false);
    await press('Terms of Use');
    await readMessages(traveller);
    await setNetwork(traveller, true);
    // The page of the web site shows its own path as text, which proves that the frame holds the
    // right one.
    await page.frameLocator('iframe').getByText('/web/gb/terms.html').waitFor();
  },
);
