/*
 * Takes guests and members to the dashboard and checks what it shows, what stays stored on the
 * phone and which reminders it plans. A journey usually prepares the world or the local storage
 * first, because the app reads both when it opens, and only then loads the page. Afterwards it
 * looks at visible texts, at the stored values or at the log of calls. Values that settle some
 * time after a step are compared through becomes, whereas plain assertions read once and therefore
 * come after a step that has waited.
 */
import assert from 'node:assert/strict';

import { keep, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { reminders } from './harness/reminders';
import { becomes } from './harness/patience';

/** Opens the dashboard as a member who stays signed in on this phone. */
async function comeHome({ world, open }: Traveller, name: string, query = '') {
  await world.signIn(`${name}@example.com`);
  await open(`/dashboard${query}`);
}

/**
 * Reads the raw text inside the page and parses it here. A key that was never stored yields null
 * instead of a parsing error, since the text 'null' takes the place of the missing value.
 */
const kept = async ({ page }: Traveller, key: string): Promise<unknown> =>
  JSON.parse((await page.evaluate(name => localStorage.getItem(name), `kapp:${key}`)) ?? 'null');

const booking = (confirmationNumber: string) => ({ confirmationNumber, firstName: 'Ann', lastName: 'Lee' });

/**
 * Each key is both the sign-in name and the start of the journey's title. The list holds texts
 * that all have to be visible for that member, so a new case needs no more than a new row,
 * provided the world knows the account.
 */
const members = {
  alice: ['Alice', '5,000', 'Upcoming Rental', '#70031', 'Check in now'],
  ann: ['Ann', '12,345', 'Current rental', '#RA1', 'Confirm return'],
  carl: ['Carl', '3,000', 'Current rental', '#RA4', 'Return instructions'],
  fay: ['Fay', '1,500', 'Current rental', '#RA3', 'Modify return'],
};
for (const [name, sights] of Object.entries(members)) {
  journey(`${name} comes home and sees what is booked`, async traveller => {
    await comeHome(traveller, name);
    for (const sight of sights) await traveller.see(sight);
  });
}

journey(
  'a guest finds the booking that is kept on the phone',
  { german: true, dark: true },
  async traveller => {
    await keep(traveller, 'saveReservation', [booking('70001')]);
    await traveller.open('/dashboard');
    await traveller.see('ANMELDEN');
    await traveller.see('#70001');
  },
);

journey('a guest who has picked up the car finds the rental in place of the booking', async traveller => {
  const { open, see, world } = traveller;
  // Of the three stored bookings only 70094 may remain. The first two have to leave the list once
  // the trips have been searched, and the comparison covers the whole list, so a booking too many
  // fails as much as one too few.
  await keep(traveller, 'saveReservation', [booking('70092'), booking('70091'), booking('70094')]);
  await open('/dashboard');
  await world.sent('rentalTicket/searchTrips');
  await see('SIGN IN');
  // The server knows nothing of the third, which is no reason to forget it.
  await becomes(() => kept(traveller, 'saveReservation'), [booking('70094')]);
});

journey('who may rent no more is told so after signing in', async traveller => {
  const { press, see, dontSee } = traveller;
  await comeHome(traveller, 'dan', '?isSignInStatusChange=true');
  // The questions come one at a time. The second is looked for only after the first has been
  // answered, and its own Continue is singled out by the text next to it.
  await see('Please update your email address');
  await press('Remind me next time');
  await see("we can't rent you a vehicle");
  await press('Continue', { near: 'Contact Us' });
  await dontSee('Contact Us');
});

journey('the menu stays closed while a question waits for its answer', async traveller => {
  const { press, see, page } = traveller;
  await comeHome(traveller, 'dan', '?isSignInStatusChange=true');
  await see('Please update your email address');
  // The button is clicked by its position, since a click through the locator would wait until
  // nothing covers the button. The point is its centre: with x 10 and width 40 the mouse goes to
  // 30. If the menu opened after all, the question could not be closed and followed by the next
  // one as below.
  const button = await page.getByLabel('{Drawer menu button}').filter({ visible: true }).boundingBox();
  assert.ok(button);
  await page.mouse.click(button.x + button.width / 2, button.y + button.height / 2);
  await press('{close icon}');
  await see("we can't rent you a vehicle");
});

journey('reminders come once, however often the dashboard is opened', async traveller => {
  const { page, press } = traveller;
  await comeHome(traveller, 'ann');
  await becomes(() => reminders(traveller), [[]]);
  await press('Continue');
  await press('OK');

  // Each visit takes back what is still to come, and has it sent anew.
  const once = ['cmReturnReminder_RA1', 'cmReturnReminder_RA2'];
  // Counts on from the empty entry that was there before the member agreed. The first visit must
  // make it [[], once], the second [[], once, once], so a reminder that is sent twice in one
  // visit, or not at all, breaks the comparison.
  for (const visits of [[once], [once, once]]) {
    await press('Ann');
    await page.waitForURL(/profileScreen/);
    await page.goBack();
    await becomes(() => reminders(traveller), [[], ...visits]);
  }
});

journey(
  'what the phone took back in months without the app is asked for and planned again',
  async traveller => {
    const { open, page, press, see, dontSee, world } = traveller;
    const request = /^Stay on top of your rental/;
    // Counts over the whole log, which goes on across reloads. That is why the expected number
    // rises from 1 to 2 instead of starting again.
    const plans = async () =>
      (await world.log()).filter(
        entry => entry.kind === 'platform' && entry.call === 'schedule' && entry.args.id === '70001',
      ).length;
    const permission = { canAskAgain: true, answer: 'granted' } as const;
    // Sets the permission and empties the list of pending notifications in one go, as if the phone
    // had dropped what was planned. Changing the status alone would leave the old plan in place,
    // and nothing would have to be planned again.
    const permit = (status: 'granted' | 'denied') =>
      world.phone({
        permissions: { notifications: { ...permission, status } },
        notifications: { pending: [] },
      });
    await keep(traveller, 'saveReservation', [booking('70001')]);
    await keep(traveller, 'notificationPermissionStatus', 'granted');
    // The app remembers that permission was granted and that it need not ask. With the phone
    // agreeing, no request may appear; once the phone says denied, the request has to come in
    // spite of these stored values.
    await keep(traveller, 'shouldShowNotificationPrompt', false);
    await permit('granted');
    await open('/dashboard');
    await becomes(plans, 1);
    await dontSee(request);

    await permit('denied');
    await page.reload();
    await see(request);
    await press('Continue', { near: request });
    await press('OK');
    await dontSee(request);
    await page.reload();
    await becomes(plans, 2);
  },
);

journey(
  'who moves a trip is reminded at its new time, though they close the app at once',
  async traveller => {
    const { press, see, page, world } = traveller;
    await keep(traveller, 'pickupReminderEnabled', true);
    await comeHome(traveller, 'alice');
    // Completes a day and time to a full UTC timestamp: '13T07:00' stands for
    // 2026-06-13T07:00:00.000Z. The id is the same before and after the change, so only the time
    // tells the old reminder from the new one.
    const isAskedFor = (at: string) =>
      world.asked('notifications', 'schedule', { id: 'pickupReminder_70031', at: `2026-06-${at}:00.000Z` });
    await isAskedFor('13T07:00');

    await press('View Rental Details');
    await press('Modify Reservation');
    await press('Close', { near: 'You have points to redeem' });
    await press('Press to edit the pick up location, Northport City');
    await page.waitForURL(/ldtScreen/);
    await press('Sat, 13 Jun');
    // The first day pressed is the new pick-up, the second the new return. The pick-up moves from
    // the 13th to the 17th, which is what the reminder at the end has to follow.
    for (const day of ['Wednesday 17 June', 'Friday 19 June']) await press(day);
    for (const next of ['pick-up time', 'return time']) {
      await press('Continue');
      await see(next);
    }
    await press('Continue');
    await page.waitForURL(/ldtScreen/);
    await press('Continue');
    await press(/Vehicle type is Economy/);
    await press('Continue to Equipment');
    await press('Continue to review');
    await press('UPDATE RESERVATION');
    await page.waitForURL(/reservationConfirmation/);
    // Comes straight after the confirmation page, with no further step in between, so the new
    // reminder may not depend on the user going anywhere else.
    await isAskedFor('17T09:00');
  },
);

journey('who changes a trip that begins soon reads only once that its check-in is open', async traveller => {
  const { press, page, world } = traveller;
  // Counts the calls of one kind for one id in the log so far. It serves both for planned
  // reminders ('schedule') and for notifications shown at once ('show').
  const ask = async (call: string, id: string) =>
    (await world.log()).filter(
      entry => entry.kind === 'platform' && entry.call === call && entry.args.id === id,
    ).length;
  await world.phone({
    permissions: { notifications: { status: 'granted', canAskAgain: true, answer: 'granted' } },
  });
  await keep(traveller, 'notificationPermissionStatus', 'granted');
  await keep(traveller, 'pickupReminderEnabled', true);
  // The pick-up is brought forward before the member comes home, so that the app loads the trip
  // with the early time from the start.
  await world.changesElsewhere({ reservations: { 70031: { booking: { pickupTime: '2026-06-11T07:00' } } } });
  await comeHome(traveller, 'alice');
  await press('View Rental Details');
  await press('Modify Reservation');
  await press('Close', { near: 'You have points to redeem' });
  await press('UPDATE RESERVATION');
  await page.waitForURL(/reservationConfirmation/);
  // The second schedule call is awaited first, because the count of shown notifications below is
  // read only once. Read earlier, it could miss a repetition that the update brings about.
  await becomes(() => ask('schedule', 'pickupReminder_70031'), 2);
  assert.equal(await ask('show', '70031'), 1);
});

journey(
  'the trip of who has just signed in loads behind the questions, and pushes nothing away',
  async traveller => {
    const { open, page, press, see, type, world } = traveller;
    await knowsTheApp(traveller);
    // Holding the trips back for three seconds leaves time to answer the questions and to find the
    // loader still there. The plan must be made before signing in, or the request could be gone
    // already.
    await world.plan({ method: 'GET', path: 'trips/upcoming', delayMs: 3000 });
    await open('/dashboard');
    await press('SIGN IN');
    await world.phone({ consent: { shouldShowBanner: true } });
    await type('Email / Member Number', 'alice@example.com');
    await type('Password', 'Secret123');
    await press('Sign in');
    await press('Continue');
    await page.getByTestId('Loader').waitFor();
    const booking = await page.getByTestId('StartReservation').boundingBox();
    // The position is taken while the trip is still loading. A button without a box counts as 0
    // and fails, so a missing button cannot pass for one in its place.
    assert.ok((booking?.y ?? 0) >= 915, 'The booking can be pressed before it has its place.');
    await see('#70031');
    const calls = (await world.log()).filter(
      entry => entry.kind === 'api' && entry.path === 'trips/upcoming',
    );
    // Signing in and answering the questions must together lead to a single request for the trips.
    assert.equal(calls.length, 1);
  },
);

journey('nothing moves under the finger while the app starts with a trip that it knows', async traveller => {
  const { page, see, world } = traveller;
  // Without a box the result is NaN. Every comparison with NaN is false, so the check at the end
  // fails if the button is missing.
  const top = async () => (await page.getByTestId('StartReservation').boundingBox())?.y ?? NaN;
  await comeHome(traveller, 'alice');
  await see('#70031');
  const before = await top();

  // The delay is planned only after the first position has been measured with the trip in view.
  // The reload then keeps the loader up long enough to measure again, and the two positions may
  // differ by less than one pixel.
  await world.plan({ method: 'GET', path: 'trips/upcoming', delayMs: 1500 });
  await page.reload();
  await page.getByTestId('Loader').waitFor();
  assert.ok(Math.abs((await top()) - before) < 1);
});

journey(
  'the dashboard opens without a network, and forgets nothing',
  {
    offline: true,
    expectedErrors: /Failed to load resource|Request Errors|Error Initializing|Something went wrong/,
  },
  async traveller => {
    const { open, press, see } = traveller;
    await keep(traveller, 'saveReservation', [booking('70001')]);
    await open('/dashboard');
    await see("we're having some network trouble");
    await press('OK');
    await see('SIGN IN');
    // A failed start must leave the stored booking as it was, not replace it with an empty answer.
    assert.deepEqual(await kept(traveller, 'saveReservation'), [booking('70001')]);
  },
);

journey(
  'the dashboard opens with half of the calls refused, and with what another version has stored',
  { expectedErrors: /Request Errors|Unhandled API Error|Failed to load resource/ },
  async traveller => {
    const { press, see, world } = traveller;
    const old = [
      'saveReservation',
      'firstUnauthReservation',
      'recentSearches',
      'recentReservations',
      'favorites',
    ];
    // Each key gets an object, although saveReservation, for one, holds a list elsewhere in these
    // journeys. The app has to open all the same, and the check at the end demands that it leaves
    // every one of these values untouched.
    for (const key of old) await keep(traveller, key, { version: 1 });
    const messages = [
      { code: 'DOWN', message: 'We are down.', priority: 'ERROR', display_as: 'alert' } as const,
    ];
    for (const path of ['trips/upcoming', 'location/*']) await world.plan({ method: 'GET', path, messages });

    await comeHome(traveller, 'ann');
    await see('We are down.');
    await press('OK');
    await see('#RA1');
    for (const key of old) assert.deepEqual(await kept(traveller, key), { version: 1 });
  },
);
