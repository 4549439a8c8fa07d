/*
 * Holds one request back for a second while the traveller opens something else, then checks what
 * the server has kept and what the screen says. The table `requests` describes the cases, and the
 * loop at the end plays them in the same order: keep trips, lay the delay, send, open the other
 * thing, let the request go, compare. The delay has to be laid before the request is sent.
 */
import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';

import type { WorldState } from '../sandbox/data/state';
import { checkIn, openCheckInLink } from './harness/check-in';
import { keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { becomes, meetFirst } from './harness/patience';

// On a slow line a request can arrive later than others that follow it. Meanwhile people open something else.

const LATE_MS = 1000;

/**
 * One case. `path` is compared with the end of the address, and is also the call that the sandbox
 * is asked about afterwards.
 */
interface LateRequest {
  name: string;
  path: string;
  /** What the phone has kept, and so the dashboard shows. */
  keeps: Parameters<typeof keepTrips>[1];
  /** What people do up to the press that sends it. */
  send: (traveller: Traveller) => Promise<void>;
  /**
   * Runs once `send` has returned, while the request is still meant to be on its way.
   */
  openOther: (traveller: Traveller) => Promise<void>;
  /** What the server holds in the end, and a text in sight. */
  held: (state: WorldState) => unknown[];
  /**
   * Compared with the list from `held`, so both need the same order of bookings or rentals.
   */
  expected: unknown[];
  seen: string;
}

const cancel = async (traveller: Traveller) => {
  await openCheckInLink(traveller, '70010');
  await traveller.press('Cancel Reservation');
  await traveller.press('Yes, Cancel Reservation');
};
/**
 * The link reaches the running app. Loading the page anew would end the request that is being
 * held.
 */
const goHome = ({ world }: Traveller) => world.happens('app', 'link', { url: '/en/home.html' });
const openOtherCheckIn = async (traveller: Traveller) => {
  await goHome(traveller);
  await traveller.press('VIEW CHECK-IN CONFIRMATION');
};
/**
 * After 70010 is cancelled this gives [false, true]. If the late request hit the booking that is
 * open instead, it would give [true, false].
 */
const areThere = ({ reservations }: WorldState) => [!!reservations['70010'], !!reservations['70020']];

const requests: LateRequest[] = [
  {
    name: 'a cancellation ends its own booking, and not the check-in that is opened',
    path: 'ticket/cancel',
    keeps: { booking: '70020' },
    send: cancel,
    openOther: openOtherCheckIn,
    held: areThere,
    expected: [false, true],
    seen: "You're checked-in!",
  },
  {
    name: 'a cancellation leaves the other trips in sight at home',
    path: 'ticket/cancel',
    keeps: { booking: '70020' },
    send: cancel,
    // Waits for the remaining trip at home, so that the late answer meets a dashboard that already
    // shows it.
    openOther: async traveller => {
      await goHome(traveller);
      await traveller.see('70020');
    },
    held: areThere,
    expected: [false, true],
    seen: '70020',
  },
  {
    name: 'the change of a check-in holds although another one is opened',
    path: 'ticket/commit',
    keeps: { booking: '70020' },
    send: async traveller => {
      const { press, page } = traveller;
      await openCheckInLink(traveller, '70010');
      await press('Modify Reservation');
      await press('Yes, Modify Reservation');
      await page.waitForURL(/postCheckInHeadStart/);
      // `checkIn` would go on to the pages after the last press. Throwing from its step ends it
      // there, and the error's own message tells this end from a real failure.
      const lastPress = new Error('Nobody waits for what follows.');
      const finish = async () => {
        await press('Complete check-in');
        throw lastPress;
      };
      const steps = checkIn(traveller, '£121.00*', { '/postCheckInTermsAndConditions': finish });
      // An error with another message does not match and fails the journey.
      await assert.rejects(steps, lastPress);
    },
    openOther: openOtherCheckIn,
    // A booking without a check-in gives undefined, so [1, undefined] says that the extra went to
    // 70010 and nothing to 70020.
    held: ({ reservations }) =>
      ['70010', '70020'].map(number => reservations[number]?.checkedIn?.booking.extras.GPS),
    expected: [1, undefined],
    seen: "You're checked-in!",
  },
  {
    name: 'a new return holds although its page is left',
    path: 'rentalTicket/commit',
    keeps: { rental: 'RA5', token: 'T-RA5' },
    send: async ({ open, press, see, page }) => {
      await open('/dashboard');
      await press('Modify return');
      await press('Thu, 11 Jun');
      // Without `exact`, any text that contains 12 would match too. Several exact matches may
      // remain, and a click on more than one is refused, hence `first`.
      await page.getByText('12', { exact: true }).first().click();
      await press('Continue');
      // Successive pages have a button of the same name. Without this wait the next press could
      // hit the one on the page that is being left.
      await page.waitForURL(/timePickerScreen/);
      await press('Continue');
      await page.waitForURL(/modifyMyReturn/);
      await press('Continue');
      await see('Change in cost');
      await press('Submit changes');
    },
    openOther: goHome,
    held: ({ rentals }) => [rentals.RA5?.booking.returnTime],
    expected: ['2026-06-12T10:00'],
    seen: '12 Jun 2026',
  },
  {
    name: 'the return of its own rental is confirmed, and not of the one that is opened',
    path: 'rentalTicket/confirm',
    keeps: { rental: 'RA5', token: 'T-RA5' },
    send: async ({ open, press }) => {
      await open('/dashboard');
      await press('Confirm return');
    },
    // Opens RA1 while the confirmation of RA5 is held, so a confirmation that followed the open
    // page would give [false, true].
    openOther: ({ world }) =>
      world.happens('app', 'link', { url: '/en/universal-deeplink.html?path=return-reminder&token=T-RA1' }),
    held: ({ rentals }) => ['RA5', 'RA1'].map(number => !!rentals[number]?.returnConfirmed),
    expected: [true, false],
    seen: 'This is correct',
  },
];

for (const { name, path, keeps, send, openOther, held, expected, seen } of requests) {
  journey(`late, ${name}`, async traveller => {
    const { page, see, world } = traveller;
    await knowsTheApp(traveller);
    await keepTrips(traveller, keeps);
    let hasLeft = false;
    const isLate = ({ pathname }: URL) => pathname.endsWith(path);
    // Laid before `send`, because a request that has already gone out can no longer be held.
    await meetFirst(page, isLate, async route => {
      await pause(LATE_MS);
      hasLeft = true;
      await route.continue();
    });
    await send(traveller);
    await openOther(traveller);
    // The flag is passed as a function so that its later value is read; passed directly, it would
    // stay false.
    await becomes(async () => hasLeft, true);
    await world.sent(path);
    await becomes(async () => held(await world.state()), expected);
    // Looked at last, since the text may already have been there before the late request changed
    // anything.
    await see(seen);
  });
}
