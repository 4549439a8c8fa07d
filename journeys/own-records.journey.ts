/*
 * Brings two bookings or check-ins into play, mostly by a link that arrives while another one is
 * open, and checks which of them the next step touches. The path and the number on the page tell
 * what is shown, and the server's state tells what was really changed. Other journeys end the
 * session or the line in between: a finished check-in outlives its session, a half-done one does
 * not.
 */
import assert from 'node:assert/strict';

import { outliveSession } from './harness/away';
import { openConfirmation } from './harness/booking';
import { checkIn, openCheckInLink, pressCheckInLink } from './harness/check-in';
import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

// The server has one booking and one check-in open at a time. Whatever that is, a press acts on the one in sight.

const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

/** The numbers of the bookings that are checked in. */
const listCheckedIn = async ({ world }: Traveller) =>
  Object.entries((await world.state()).reservations)
    .filter(([, { checkedIn }]) => checkedIn)
    .map(([number]) => number);

/**
 * Gives undefined for a booking that the server does not have.
 */
const extrasOf = async ({ world }: Traveller, number: string) =>
  (await world.state()).reservations[number]?.booking.extras;

journey('who leaves the check-in of another booking changes and cancels that one', async traveller => {
  const { press, see, world, page } = traveller;
  await openConfirmation(traveller, '70001');
  await see('#70001');
  await pressCheckInLink(traveller, '70007');
  await isOn('/checkInStart', traveller);
  await press('Modify or cancel reservation');
  await press('Yes, leave check-in');
  await see('#70007');
  // Taken before 70007 is changed and cancelled, to show at the end that 70001 has kept its
  // extras.
  const before = await extrasOf(traveller, '70001');
  await press('Modify Reservation');
  await isOn('/reviewAndReserve', traveller);
  // The path does not name a booking and would be the same for either, so the server's session has
  // to tell which one is being changed.
  assert.equal((await world.state()).session.reservation?.confirmationNumber, '70007');
  await page.goBack();
  await see('#70007');
  await press('Cancel Reservation');
  await press(/^Yes, cancel reservation$/i);
  await isOn('/dashboard', traveller);
  const { reservations } = await world.state();
  // A cancelled booking leaves the state, so 70007 reads undefined. For 70001 only its presence
  // matters here, and the double negation reduces it to true.
  assert.deepEqual([reservations['70007'], !!reservations['70001']], [undefined, true]);
  assert.deepEqual(await extrasOf(traveller, '70001'), before);
});

const noAnswer = { expectedErrors: /ERR_NETWORK|Network Error|ERR_EMPTY_RESPONSE/ };

journey("a check-in goes on as one's own after a link to somebody else's", noAnswer, async traveller => {
  const { open, press, see, dontSee, world, page } = traveller;
  await knowsTheApp(traveller);
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await pressCheckInLink(traveller, '70031');
  await isOn('/checkInStart', traveller);
  await press('Check in now');
  await isOn('/headStart', traveller);
  // The server never hears that Ann's is given up.
  await world.plan({ path: 'ticket/session/clear', drop: true, times: 9 });
  await pressCheckInLink(traveller, '70007');
  await see('Reservation Does Not Match Account');
  await page.goBack();
  // The link has taken the one place that the server has for a check-in, so Alice's own cannot go
  // on from where it was and begins anew.
  await see('Your check-in starts again');
  await press('Got It');
  await dontSee('Ann');
  await checkIn(traveller, '£');
  await see("You're checked-in!");
  // The message of success would look the same for the wrong booking. Hence both numbers are
  // checked, the one that should be checked in and the one that should not.
  assert.ok((await listCheckedIn(traveller)).includes('70031'));
  assert.ok(!(await listCheckedIn(traveller)).includes('70007'));
});

journey('a check-in is not done because another one is', async traveller => {
  const { press, see, page } = traveller;
  await openCheckInLink(traveller, '70001');
  await isOn('/checkInStart', traveller);
  await pressCheckInLink(traveller, '70010');
  // 70010 was checked in before, so its link leads straight to this message. That must not rub off
  // on 70001, which still has to go through all its steps below.
  await see("You're checked-in!");
  await page.goBack();
  await isOn('/checkInStart', traveller);
  await press('Check in now');
  await isOn('/headStart', traveller);
  await checkIn(traveller, '£106.00*');
  assert.ok((await listCheckedIn(traveller)).includes('70001'));
});

journey(
  'who gives up the change of a check-in sees its booking, not the one open before',
  async traveller => {
    const { press, see } = traveller;
    await openConfirmation(traveller, '70001');
    await see('#70001');
    await pressCheckInLink(traveller, '70010');
    await see("You're checked-in!");
    await press('Modify Reservation');
    await press('Yes, Modify Reservation');
    await isOn('/postCheckInHeadStart', traveller);
    await press('Close');
    await press('Yes, exit without modifying');
    await see('#70010');
  },
);

journey('on a lost line they are led home instead', noAnswer, async traveller => {
  const { press, see, dontSee, world } = traveller;
  await openConfirmation(traveller, '70001');
  await see('#70001');
  await pressCheckInLink(traveller, '70010');
  await see("You're checked-in!");
  await press('Modify Reservation');
  await press('Yes, Modify Reservation');
  await isOn('/postCheckInHeadStart', traveller);
  // The line goes only after the change has begun, so the booking of 70010 cannot be fetched on
  // the way out. The dashboard takes its place, and 70001 from before must not.
  await world.phone({ network: { isConnected: false, isInternetReachable: false } });
  await press('Close');
  await press('Yes, exit without modifying');
  await isOn('/dashboard', traveller);
  await dontSee('#70001');
});

for (const who of ['guest', 'member']) {
  journey(
    `a ${who} comes back after a pause and cancels, changes or repeats the booking`,
    async traveller => {
      const { press, see, world, page } = traveller;
      if (who === 'member') await world.signIn('ann@example.com');
      await openConfirmation(traveller, '70021');
      await see('#70021');
      // The session ends anew before each of the three actions. Each has to cope with that by
      // itself and cannot profit from what the one before has restored.
      await outliveSession(traveller);
      await press('Start Another Reservation');
      await isOn('/startAnotherReservation', traveller);
      await page.goBack();
      await outliveSession(traveller);
      await press('Modify Reservation');
      await press('YES, CONTINUE');
      await isOn('/reviewAndReserve', traveller);
      await page.goBack();
      await see('#70021');
      await outliveSession(traveller);
      await press('Cancel Reservation');
      await press(/^Yes, cancel reservation$/i);
      await isOn('/dashboard', traveller);
      assert.equal((await world.state()).reservations['70021'], undefined);
    },
  );
}

journey('a link asks before it ends the change of a check-in', async traveller => {
  const { press, world } = traveller;
  await openCheckInLink(traveller, '70010');
  await press('Modify Reservation');
  await press('Yes, Modify Reservation');
  await isOn('/postCheckInHeadStart', traveller);
  // Even a link to the very booking that is being changed would end the change, so the question
  // comes here too.
  await pressCheckInLink(traveller, '70010');
  await press('No, continue modifying');
  await isOn('/postCheckInHeadStart', traveller);
  await checkIn(traveller, '£121.00*');
  // The change is carried to its end after the question, and an accepted commit shows that the
  // link has not disturbed it on the server.
  assert.equal((await world.sent('ticket/commit')).answer, 'ok');
});

journey('a change that was given up for a link is not told as lost', async traveller => {
  const { press, see, dontSee, page } = traveller;
  await openCheckInLink(traveller, '70010');
  await press('Modify Reservation');
  await press('Yes, Modify Reservation');
  await press('Yes, This Is Correct');
  await isOn('/postCheckInConfirmReservation', traveller);
  await pressCheckInLink(traveller, '70010');
  await press('Yes, exit without modifying');
  await see("You're checked-in!");
  // The change had got two pages deep when it was given up. Going back must not lead into it but
  // to the completed check-in.
  await page.goBack();
  await isOn('/checkInCompleted', traveller);
  // The message could come a little late, so its absence is checked only after half a second.
  await page.waitForTimeout(500);
  await dontSee('Your change was not saved');
});

journey('a check-in that is done outlives the session, and is changed as before', async traveller => {
  const { press, see, dontSee, page } = traveller;
  await openCheckInLink(traveller, '70001');
  await isOn('/checkInStart', traveller);
  await checkIn(traveller, '£106.00*');
  await see("You're checked-in!");
  await outliveSession(traveller);
  // The pause gives the app time to notice that the session is over. Looking at once could pass
  // before any message had a chance to appear.
  await page.waitForTimeout(300);
  await dontSee('Your session has expired');
  await see("You're checked-in!");
  await press('Modify Reservation');
  await press('Yes, Modify Reservation');
  await isOn('/postCheckInHeadStart', traveller);
});

// The title goes on from the journey before: the page of the branch outlives the session like the
// completed check-in from which it is opened.
journey(
  'so does the page of its branch, also after the server has refused to cancel it',
  { expectedErrors: /cannot be cancelled/ },
  async traveller => {
    const { press, see, dontSee, page, world } = traveller;
    await openCheckInLink(traveller, '70012');
    await press('Cancel Reservation');
    await press('Yes, Cancel Reservation');
    await see('This reservation cannot be cancelled');
    await press('OK');
    await press('Northport City');
    await see('Driving Directions');
    await outliveSession(traveller);
    await page.waitForTimeout(300);
    await dontSee('Your session has expired');
    await see('Driving Directions');
    // The check-in below the branch has to be there still, so going back shows it again and not a
    // start from the beginning.
    await world.happens('app', 'back', {});
    await see("You're checked-in!");
  },
);

journey('a return that a link has only shown does not expire', async traveller => {
  const { open, see, dontSee, page, world } = traveller;
  await knowsTheApp(traveller);
  await open('/en/universal-deeplink.html?path=return-reminder&token=T-RA5');
  await isOn('/confirmMyReturn', traveller);
  await pressCheckInLink(traveller, '70010');
  await see("You're checked-in!");
  // Two pages are open when the session ends, the finished check-in in sight and the return below
  // it. Neither may bring up the message, and going back must find the return ready to be
  // confirmed.
  await outliveSession(traveller);
  await page.waitForTimeout(300);
  await dontSee('Your session has expired');
  await world.happens('app', 'back', {});
  await isOn('/confirmMyReturn', traveller);
  await see('This is correct');
});

journey('a check-in that has expired leaves no page behind', async traveller => {
  const { press, see, page } = traveller;
  await openCheckInLink(traveller, '70001');
  await isOn('/checkInStart', traveller);
  // The session ends on the payment page and the button leads home, so the remaining steps cannot
  // be done and checkIn rejects. The catch accepts only an error that names the dashboard; with
  // any other text the match throws and the journey fails.
  await checkIn(traveller, '£106.00*', {
    '/checkInPaymentDetails': async () => {
      await outliveSession(traveller);
      await press('Back to Home');
    },
  }).catch((end: Error) => assert.match(end.message, /on \/dashboard/));
  await isOn('/dashboard', traveller);
  await pressCheckInLink(traveller, '70007');
  await isOn('/checkInStart', traveller);
  await press('Check in now');
  await isOn('/headStart', traveller);
  // Shows that 70007 begins with its first step and does not take up the place where 70001 was
  // left.
  await see('1 of 6');
  await page.waitForTimeout(300);
});

journey('what tells of a booking tells of the one in sight', async traveller => {
  const { press, see, dontSee } = traveller;
  await openConfirmation(traveller, '70001');
  await see('#70001');
  await outliveSession(traveller);
  // The facts are opened after the session has ended and still have to be those of 70001. That
  // booking has a protection, so Third party is named and the sentence for a rental without any
  // stays away.
  await press('Key Rental Facts');
  await dontSee('No protection is included in this rental');
  await see('Third party');
});
