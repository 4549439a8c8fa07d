/*
 * Follows guests and members as they find a booking or a rental and confirm or change its return,
 * starting from the look-up form, a link or a notification. What the phone remembers and which
 * notification launches the app are set before the page is opened, because the app reads them as
 * it starts. The world's log then shows whether a return was confirmed too early, twice or not at
 * all.
 */
import assert from 'node:assert/strict';

import { outliveSession } from './harness/away';
import { keep, keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** The app logs what the server refuses. */
const refused = { expectedErrors: /app Request Errors|Failed to load resource|was not found/ };

async function nameAnn({ type }: Traveller) {
  await type('First name*', 'Ann');
  await type('Last name*', 'Lee');
}

/** How often a return was confirmed, and of which rental. */
async function confirmations({ world }: Traveller): Promise<string[]> {
  const paths = (await world.log()).flatMap(entry => (entry.kind === 'api' ? [entry.path] : []));
  // These are the requests as they were sent, in order and with repeats, so a return that was
  // confirmed twice gives two entries.
  return paths.filter(path => /rentalTicket\/.*confirm/i.test(path));
}

journey('a guest finds a booking by its number, after a wrong one', refused, async traveller => {
  const { open, press, type, see, page } = traveller;
  await knowsTheApp(traveller);
  await open('/myRentals');
  await press('Look Up a Rental');
  await press('I have an upcoming reservation');
  await type('Confirmation number*', '79999');
  await nameAnn(traveller);
  await press('Find rental');
  await see('We found no reservation');
  await press('OK');
  // Only the number is typed again: the names have to outlast the refusal, or this second search
  // would fail.
  await type('Confirmation number*', '70001');
  await press('Find rental');
  await page.waitForURL(/reservationConfirmation\?isFromUpcoming=true/);
});

journey(
  'a guest finds the rental under way, shows by a link who they are, and confirms its return',
  refused,
  async traveller => {
    const { open, press, type, see, world, page } = traveller;
    await knowsTheApp(traveller);
    await open('/lookUpRental');
    await press("I've picked up my vehicle");
    await press('Confirmation/Hire agreement number');
    await type('Confirmation/hire agreement number*', 'RA99');
    await nameAnn(traveller);
    await press('Find rental');
    await see('We found no rental with these details.');
    await press('OK');
    await type('Confirmation/hire agreement number*', 'RA5');
    await press('Find rental');
    await see('#RA5');

    await press('Confirm return');
    await press('Email');
    await press('Continue');
    await see('Check your email');
    await see('a•••@example.com');
    // It takes so long to find the mail that the session is over.
    await outliveSession(traveller);
    await see('a•••@example.com');
    await press('Send me another email');
    await see('Email sent');
    // The link is taken from what the app asked of the world's messages, in place of a real
    // mailbox. The casts get these names past the types of asked.
    const { link } = (await world.asked('messages' as never, 'link' as never)).args;
    await open(String(link));
    await see('Hi Ann');
    // Opening the link only shows who the guest is. Nothing may be confirmed before they press.
    assert.deepEqual(await confirmations(traveller), []);
    // A double click stands for an impatient guest, and still only one confirmation may be sent.
    await page.getByText('This is correct').dblclick();
    await see('Return confirmed');
    assert.deepEqual(await confirmations(traveller), ['rentalTicket/confirm']);
  },
);

journey('a reminder leads to its own return, which a member confirms once', async traveller => {
  const { open, press, see, dontSee, world } = traveller;
  await knowsTheApp(traveller);
  await open('/');
  await world.signIn('ann@example.com');
  // The id of the reminder ends in the number of its rental, here RA2, and that is how the app
  // knows which return to show.
  await world.phone({ notifications: { launch: { id: 'cmReturnReminder_RA2', data: {} } } });
  await open('/');
  await see('Northport City');
  await press('This is correct');
  await see('Return confirmed');
  await press('Got It');
  // The other rental has its place there, and is not confirmed yet.
  await see('#RA1');
  await see('Confirm return');
  // The confirmed rental has to leave the page, while RA1 keeps its own button to confirm.
  await dontSee('#RA2');
  assert.deepEqual(await confirmations(traveller), ['rentalTicket/confirm']);
});

journey('a guest whose link is over gets a new one before anything is confirmed', async traveller => {
  const { open, press, see, page, world } = traveller;
  await knowsTheApp(traveller);
  // The phone has a link to the rental, but with a token that the server does not accept. The
  // return still shows, and the refusal comes into play only when the guest confirms.
  await keepTrips(traveller, { rental: 'RA5', token: 'bad' });
  await world.phone({ notifications: { launch: { id: 'cmReturnReminder_RA5', data: {} } } });
  await open('/');
  await see('Hi Ann');
  await press('This is correct');
  await page.waitForURL(/confirmIdentity\?ticketNumber=RA5/);
  await see('•••••0123');
  // The guest was sent to prove who they are before any request to confirm went out.
  assert.deepEqual(await confirmations(traveller), []);
});

journey('a reminder leads a guest to a return that the kept link confirms', async traveller => {
  const { open, press, see, world } = traveller;
  await knowsTheApp(traveller);
  // This token is accepted, so the same steps as in the journey before end in a confirmation,
  // without a stop at confirmIdentity.
  await keepTrips(traveller, { rental: 'RA5', token: 'T-RA5' });
  await world.phone({ notifications: { launch: { id: 'cmReturnReminder_RA5', data: {} } } });
  await open('/');
  await see('Hi Ann');
  await press('This is correct');
  await see('Return confirmed');
  assert.deepEqual(await confirmations(traveller), ['rentalTicket/confirm']);
});

// Both journeys take the same steps and differ only in the kept token, which decides where Make a
// change leads.
for (const [token, route, what] of [
  ['T-RA5', 'modifyMyReturn', 'the kept link lets a guest change the return that a reminder names'],
  ['bad', 'confirmIdentity', 'a guest whose link is over gets a new one before anything is changed'],
] as const) {
  journey(what, async traveller => {
    const { open, press, page, world } = traveller;
    await knowsTheApp(traveller);
    await keepTrips(traveller, { rental: 'RA5', token });
    await world.phone({ notifications: { launch: { id: 'cmReturnReminder_RA5', data: {} } } });
    await open('/');
    await press('Make a change');
    // Only the path is compared, so a query such as a ticket number may follow it.
    await page.waitForURL(url => url.pathname === `/${route}`);
  });
}

journey('a notice on arrival tells how to return the car, also while another page loads', async traveller => {
  const { open, press, see, world, page } = traveller;
  await knowsTheApp(traveller);
  // The id has to be the one that is tapped below. It names the rental RA1, while the reminder
  // that launches the app is about RA2.
  await keep(traveller, 'registeredGeofences', [{ id: 'geofenceAfterHourReturn_RA1', locationId: '1001' }]);
  await open('/');
  await world.signIn('ann@example.com');
  // A minute is twice as long as the journeys wait for one thing, so the page of the reminder is
  // still loading when the notice is tapped.
  await world.plan({ method: 'GET', path: 'location/1002', delayMs: 60_000 });
  await world.phone({ notifications: { launch: { id: 'cmReturnReminder_RA2', data: {} } } });
  await open('/');
  // The tap has to come once the reminder's page has taken over, otherwise it would not interrupt
  // anything.
  await page.waitForURL(/localNotification/);
  await world.happens('geofences', 'tap', { id: 'geofenceAfterHourReturn_RA1' });
  await see('drop the key');
  await press('Got It');
  await press('Confirm return');
  await see('Return Confirmed');
});
