/*
 * Leaves a check-in, or a change to one, and checks where the traveller lands. A table pairs each
 * way of beginning with its steps, the answer to the closing question and the page to return to; a
 * journey is made from each entry and loops over the steps. The journeys around the table take
 * single cases: staying at first, leaving for the booking, and giving up a change just after an
 * extra was pressed.
 */
import assert from 'node:assert/strict';

import { openConfirmation } from './harness/booking';
import { openCheckInLink, pressCheckInLink } from './harness/check-in';
import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/**
 * The whole pathname has to be equal. A query is ignored, and a path that only contains the wanted
 * one does not count.
 */
const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

journey('a guest looks at the price, stays once, and then leaves the check-in for home', async traveller => {
  const { press, see, dontSee, world } = traveller;
  await openCheckInLink(traveller, '70001');
  await isOn('/checkInStart', traveller);
  await press('Check in now');
  await see('1 of 6');
  await press('Continue');
  await see('2 of 6');
  await see('Your estimated total');

  await press('Close');
  await press('No, continue checking in');
  // The question has to be gone before Close is pressed again, or that press could meet it while
  // it is still closing.
  await dontSee('No, continue checking in');
  await press('Close');
  await press('Yes, leave check-in');
  await isOn('/dashboard', traveller);
  await see('SIGN IN');
  // Leaving has to end the session on the server as well, and that call has to succeed.
  assert.equal((await world.sent('ticket/session/clear')).answer, 'ok');
});

/**
 * Only the place of the first entry matters: begin has to land there. The other steps are opened
 * by link, each from a fresh start.
 */
const stepsOfCheckIn = [
  'checkInStart',
  'searchForProfile',
  'addDriverDetails',
  'headStart',
  'confirmDriverDetails',
  'confirmReservationDetails',
  'protections',
  'checkInConfirmExtras',
  'checkInPaymentDetails',
  'checkInTermsAndConditions',
  'checkInPaymentMethod',
];
const stepsOfChange = [
  'postCheckInHeadStart',
  'postCheckInConfirmDriverDetails',
  'postCheckInConfirmReservation',
  'postCheckInProtections',
  'postCheckInConfirmExtras',
  'postCheckInPaymentDetails',
  'postCheckInTermsAndConditions',
];

/**
 * What open and begin need from each other: open runs once and has to finish on the page named by
 * end, because begin starts from there, the first time as after each departure.
 */
interface Departure {
  open: (traveller: Traveller) => Promise<unknown>;
  /** Opens the first step, each time anew. */
  begin: (traveller: Traveller) => Promise<unknown>;
  steps: string[];
  answer: string;
  end: string;
}

/**
 * Returns a function, so the table can fix the booking while the traveller is handed in later,
 * when the journey runs. The sign-in comes before the page, which is then opened as a member's.
 */
const openBooking = (number: string) => async (traveller: Traveller) => {
  await traveller.world.signIn('ann@example.com');
  await openConfirmation(traveller, number);
};

const departures: Record<string, Departure> = {
  'a guest with a link': {
    open: async traveller => {
      await knowsTheApp(traveller);
      await traveller.open('/dashboard');
    },
    begin: traveller => pressCheckInLink(traveller, '70001'),
    steps: stepsOfCheckIn,
    answer: 'Yes, leave check-in',
    end: '/dashboard',
  },
  'a member with a booking': {
    open: openBooking('70001'),
    begin: ({ press }) => press('Check in now'),
    steps: stepsOfCheckIn,
    answer: 'Yes, leave check-in',
    end: '/reservationConfirmation',
  },
  'a member who changes a check-in': {
    open: openBooking('70010'),
    // Changing takes a second press, because the app asks before it starts.
    begin: async ({ press }) => {
      await press('Modify Reservation');
      await press('Yes, Modify Reservation');
    },
    steps: stepsOfChange,
    answer: 'Yes, exit without modifying',
    end: '/reservationConfirmation',
  },
};

for (const [who, { open, begin, steps, answer, end }] of Object.entries(departures)) {
  journey(`${who} can leave from every step, and is back where it began`, async traveller => {
    const { press, world } = traveller;
    await open(traveller);
    // The check-in has eleven steps, so it is begun and left eleven times in one journey. Anything
    // an earlier departure left behind would show in a later round.
    for (const step of steps) {
      await begin(traveller);
      await isOn(`/${steps[0]}`, traveller);
      // The first step is open already. For 'protections' the link ends in that name, and
      // /protections is the path awaited next.
      if (step !== steps[0]) await world.happens('app', 'link', { url: `kovara://${step}` });
      await isOn(`/${step}`, traveller);
      await press('Close');
      await press(answer);
      await isOn(end, traveller);
    }
  });
}

journey(
  'a guest who leaves a check-in for its booking finds that one, not the one left open',
  async traveller => {
    const { press, see } = traveller;
    // Leaves a first booking open, so that the way out of the second check-in has a wrong one to
    // fall back on.
    await openConfirmation(traveller, '70001');
    await see('#70001');
    await pressCheckInLink(traveller, '70007');
    await isOn('/checkInStart', traveller);
    await press('Modify or cancel reservation');
    await press('Yes, leave check-in');
    await isOn('/reservationConfirmation', traveller);
    // Both bookings share the path of their page, so the number has to tell them apart.
    await see('#70007');
  },
);

journey('a change that is given up leaves nothing behind, also of what was pressed last', async traveller => {
  const { open, press, see, dontSee, world, page } = traveller;
  await knowsTheApp(traveller);
  await world.signIn('ann@example.com');
  await open('/dashboard');
  // A link has begun a check-in, another one has led away from it.
  await pressCheckInLink(traveller, '70001');
  await isOn('/checkInStart', traveller);
  // This leads away without Close, so the check-in was never given up and could be mistaken for
  // the current one when the change begins.
  await world.happens('app', 'link', { url: 'kovara://myRentals' });
  await press('70013');
  await press('Modify Reservation');
  await press('Yes, Modify Reservation');
  await isOn('/postCheckInHeadStart', traveller);
  await world.happens('app', 'link', { url: 'kovara://postCheckInConfirmExtras' });
  await see('Select extras');
  // Close follows at once, while the extra may still be waiting to be sent; a late request could
  // otherwise bring it back.
  await press('Add, Navigation');
  await press('Close');
  await press('Yes, exit without modifying');
  await isOn('/reservationConfirmation', traveller);
  // The booking that was being changed has to show, not that of the check-in begun by link.
  await see('#70013');
  // So long the extra would have waited for more.
  await page.waitForTimeout(1000);
  await dontSee('Navigation');
});
