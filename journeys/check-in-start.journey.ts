/*
 * Follows the ways into a check-in: from the dashboard as a member, by a link as a guest, and with
 * a sign-in in between. The helpers wait for a path before the next press, and signIn has to be
 * called on the start page, where followLink ends. Some journeys meet a refusal there, by plan or
 * because of the booking itself, and check what the traveller is told and where they can go from
 * there.
 */
import assert from 'node:assert/strict';

import { checkIn, openCheckInLink } from './harness/check-in';
import { journey, type Traveller } from './harness/journey';

/**
 * Compares the whole pathname: /headStart matches with or without a query, but a longer path that
 * merely ends like it does not.
 */
const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

/** The app logs what the server refuses. */
const refused = {
  expectedErrors: /Request Errors|Error (initiating|looking up|running)|Failed to load resource/,
};

async function followLink(traveller: Traveller, number: string) {
  await openCheckInLink(traveller, number);
  await isOn('/checkInStart', traveller);
}

/**
 * Begins on the start page and ends at /headStart. A guest is first sent to the search for a
 * profile and reaches the sign-in from there; after it the check-in goes on without Check in now
 * being pressed again.
 */
async function signIn(email: string, traveller: Traveller) {
  const { press, type } = traveller;
  await press('Check in now');
  await isOn('/searchForProfile', traveller);
  await press('Sign in instead');
  await type('Email / Member Number', email);
  await type('Password', 'Secret123');
  await press('Sign in');
  await isOn('/headStart', traveller);
}

journey('a member checks in from home, and after a look back to the end', async traveller => {
  const { open, press, see, world } = traveller;
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await see('#70031');
  // Two buttons bear these words. This one leads to the start page, whose greeting is awaited so
  // that the next press meets the other one.
  await press('Check in now');
  await see('Alice,');
  await press('Check in now');
  await isOn('/headStart', traveller);
  await press('Continue');
  await isOn('/confirmReservationDetails', traveller);

  // Back there, and to the start, which opens the same check-in again.
  await world.happens('app', 'back', {});
  await isOn('/headStart', traveller);
  await world.happens('app', 'back', {});
  await isOn('/checkInStart', traveller);
  await checkIn(traveller, '£106.00*');
  await see("You're checked-in!");
});

journey('whoever is not known signs in on the way, and comes back to the start', async traveller => {
  const { see, press, world } = traveller;
  await followLink(traveller, '70002');
  await signIn('ann@example.com', traveller);
  await see('4 Mill Lane');
  // Signing in on the way also has to tie the booking to the account, and the server has to accept
  // that.
  assert.equal((await world.sent('ticket/associate')).answer, 'ok');
  await world.happens('app', 'back', {});
  await isOn('/checkInStart', traveller);
  await press('Check in now');
  await isOn('/headStart', traveller);
});

journey("nobody checks in for another member's booking", refused, async traveller => {
  const { see, dontSee, press, world, page } = traveller;
  await followLink(traveller, '70002');
  await signIn('alice@example.com', traveller);
  // The path is already /headStart when the mismatch is told, so the path alone would not show it.
  await see('Reservation Does Not Match Account');
  await world.happens('app', 'back', {});
  // Three failures in a row outlast a repeated try, so the app has to reach SIGN IN although the
  // server never confirmed the logout.
  await world.plan({ path: 'profile/logout', status: 500, times: 3 });
  // They leave in any case, so of a lost line they hear nothing.
  await world.plan({ path: 'ticket/session/clear', drop: true, times: 3 });
  await press('Sign Out and Try Again');
  await see('SIGN IN');
  // A check for absence can pass before a late notice turns up; this pause gives the notice time
  // to appear.
  await page.waitForTimeout(300);
  await dontSee('connection');
  await press('SIGN IN');
});

// The member signs in before following the link, the guest not at all. Both have to get the same
// words and find themselves on the start page again.
for (const who of ['guest', 'member']) {
  journey(
    `a ${who} with two bookings for one day is told in the server's words`,
    refused,
    async traveller => {
      const { see, press, dontSee, world } = traveller;
      if (who === 'member') await world.signIn('ann@example.com');
      await followLink(traveller, '70018');
      await press('Check in now');
      await see('You have another reservation at the same time.');
      await press('OK');
      await dontSee('You have another reservation at the same time.');
      await see('Check in now');
    },
  );
}

/** Whether the views around a list reach as far as it does: a phone brings no swipe to what hangs out of them. */
function isWithinViews(line: Node | null): boolean {
  // waitForFunction runs this inside the page, so it may use its argument and the browser's
  // globals, but nothing else from this module. A null line, or one outside a scrolling list,
  // gives false and the wait goes on.
  let list = line?.parentElement;
  // The nearest ancestor whose computed overflowY is auto counts as the list.
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  if (!list) return false;
  const end = list.getBoundingClientRect().bottom;
  for (let view = list.parentElement; view; view = view.parentElement) {
    // One pixel of slack allows for fractional layout: if the list ends at 800, a view ending at
    // 799.4 passes and one ending at 798 fails.
    if (view.getBoundingClientRect().bottom < end - 1) return false;
  }
  return true;
}

journey('a young driver is told of the fee once, with a look at the total', async traveller => {
  const { see, press, type, world, page } = traveller;
  await followLink(traveller, '70002');
  await press('Check in now');
  await isOn('/searchForProfile', traveller);
  // The spaces at both ends are meant: the driver has to be found in spite of them.
  await type('Driving licence number*', ' 47YOUNG ');
  await press('Continue');
  await isOn('/headStart', traveller);
  await press('Continue');
  await see('A young renter fee of £15.00');
  await press('Estimated total');
  await see('Young renter fee');
  await page.waitForFunction(isWithinViews, await page.getByText('Young renter fee').elementHandle());
  // The fee is told once because the server hears that it was read; the next Continue then leads
  // on instead of telling it again.
  assert.equal((await world.sent('ticket/driver/ackYoungFee')).answer, 'ok');
  await press('Continue');
  await isOn('/confirmReservationDetails', traveller);
});

journey('who wants to change the booking instead gets there, at the second try too', refused, async t => {
  const { see, press, world } = t;
  await followLink(t, '70001');
  // Refuses the first attempt to fetch the booking. The traveller stays on the start page, so
  // leave can run a second time from the same place.
  await world.plan({
    method: 'GET',
    path: 'reservations/retrieve',
    messages: [{ code: 'X', message: 'Not right now.', display_as: 'alert' }],
  });
  const leave = async () => {
    await press('Modify or cancel reservation');
    await press('Yes, leave check-in');
  };
  await leave();
  await see('Not right now.');
  await press('OK');
  await see('Ann,');
  await leave();
  await isOn('/reservationConfirmation', t);
  await see('#70001');
});
