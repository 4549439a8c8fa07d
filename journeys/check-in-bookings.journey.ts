/*
 * Checks in for a range of bookings, as guest and as member, and changes and cancels those already
 * checked in. The tables hold the cases and the loops below turn each row into journeys. `checkIn`
 * walks through the pages, and an `Answers` record, keyed by route, replaces what it would do on a
 * page by default. So a row needs to name only the steps in which its booking differs. Success is
 * read on the screen and then from the server.
 */
import assert from 'node:assert/strict';

import type { WholeSessionAnswer } from '../src/client-library/records';
import { openConfirmation } from './harness/booking';
import { addCard, checkIn, openCheckInLink, typeDate, type Answers } from './harness/check-in';
import { keep, keepTrips } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** The app logs what the server refuses. */
const refusal = { expectedErrors: /Your licence has expired|ZOMQPV00121/ };

type Who = 'guest' | 'member';
/**
 * Leaves the traveller at the start of the check-in for this number. Only the way from home looks
 * at `who`; the others may take fewer parameters.
 */
type Beginning = (traveller: Traveller, number: string, who: Who) => Promise<void>;

/** The ways into a check-in. All bookings are Ann Lee's, but her account does not know them. */
const beginnings: Record<string, Beginning> = {
  home: async (traveller, number, who) => {
    await keepTrips(traveller, { booking: number });
    // The dashboard of a member shows the car that she drives now.
    await traveller.open(who === 'member' ? '/myRentals' : '/dashboard');
    await traveller.press('Check in now');
  },
  'the confirmation': async (traveller, number) => {
    await openConfirmation(traveller, number);
    await traveller.press('Check in now');
  },
  'a link': openCheckInLink,
};

const searched: Answers = {
  '/searchForProfile': async ({ type, press }) => {
    await type('Driving licence number*', '47NL');
    await press('Continue');
  },
};
const withNewLicence: Answers = {
  '/confirmDriverDetails': async traveller => {
    // Until the states have come, nobody gets past this page.
    await traveller.see('Kent');
    await typeDate(traveller, 'Expiry date', '01.02.2033');
    await traveller.press('Continue');
  },
};
const withId: Answers = {
  '/confirmDriverDetails': async traveller => {
    // The expiry date belongs to the ID here, while in the record above it is that of the licence.
    await traveller.type('National ID/Passport number*', 'ID 4711');
    await typeDate(traveller, 'Expiry date', '01.02.2033');
    await traveller.press('Continue');
  },
};
const inBetterCar: Answers = {
  '/confirmReservationDetails': async ({ press, see }) => {
    // The button to go on is pressed only after the upgrade was confirmed, so that the later
    // charges include it.
    await press('Upgrade Now');
    await see('Enjoy your upgrade!');
    await press('Continue');
  },
};
/**
 * Both boxes must be ticked before the button is pressed. Its label ends in complete or continue,
 * depending on whether another step follows, and the pattern takes either.
 */
const sign: Answers[string] = async ({ press, page }) => {
  for (const box of ['I agree to the local addendum', 'I agree to the Terms and Conditions']) {
    await page.getByRole('checkbox', { name: box }).click();
  }
  await press(/^Accept and (complete|continue)$/);
};
/**
 * The date is still typed as for an expired licence. The refusal comes at the start page, and
 * after OK the journey has to reach its end all the same.
 */
const withRefusedLicence: Answers = {
  ...withNewLicence,
  '/checkInStart': async ({ press, see }) => {
    await press('Check in now');
    await see('Your licence has expired.');
    await press('OK');
  },
};
const withoutCard: Answers = {
  '/checkInPaymentDetails': ({ press }) => press('Confirm and continue'),
};
const firstCard: Answers = {
  ...withoutCard,
  '/checkInPaymentMethod': async traveller => {
    await addCard(traveller);
    await traveller.press('Confirm & Complete Check-In');
  },
};
/**
 * The same signature is asked for under one route during a check-in and under another when a
 * finished one is changed.
 */
const signed: Answers = { '/checkInTermsAndConditions': sign, '/postCheckInTermsAndConditions': sign };

/** What is special, the booking, what the step with the charges says, and what is not answered as usual. */
const checkIns: [string, string, string, Answers?][] = [
  ['a plain booking', '70001', '£106.00*'],
  ['a driver who is not on file', '70002', '£106.00*', searched],
  ['an expired licence', '70003', '£106.00*', withNewLicence],
  ['a missing ID', '70004', '£106.00*', withId],
  ['no card on file', '70005', '$111.00*', firstCard],
  ['a young driver', '70006', 'Young renter fee £15.00/Rental'],
  ['a better car', '70007', '£121.00*', inBetterCar],
  ['a car that is delivered', '70008', 'Delivery location'],
  ['a renter who is fetched', '70009', 'Pick-up requested'],
  ['a company that pays a part', '70014', '£50.00*'],
  ['a company that pays all', '70015', '-£150.00', withoutCard],
  ['a contract signed on the screen', '70016', '€1.234,56*', signed],
  ['a rental paid in advance', '70017', 'You pre-paid €1.234,56', signed],
  ['a licence that the server refuses', '70019', '£106.00*', withRefusedLicence],
];

/**
 * The order of the keys decides which way a turn gets: 0 is home, 1 the confirmation, 2 a link. A
 * new way shifts the pairs below.
 */
const ways = Object.entries(beginnings);
for (const [row, [title, number, charges, answers]] of checkIns.entries()) {
  for (const [column, who] of (['guest', 'member'] as const).entries()) {
    // Neighbours begin elsewhere, and every other one chooses the card in a step of its own.
    const turn = row + column;
    // Row 0 has turn 0 for the guest, who starts from home, and 1 for the member, who starts from
    // the confirmation and pays last. In row 1 these are 1 and 2, so its member comes by a link.
    // Guest and member of one booking thus differ both in the way in and in the payment.
    const [place, begin] = ways[turn % ways.length]!;
    const isCardLast = turn % 2 === 1;
    journey(
      `${title}: a ${who} checks in from ${place}${isCardLast ? ', and pays last' : ''}`,
      refusal,
      async traveller => {
        const { page, see, world } = traveller;
        if (who === 'member') await world.signIn('ann@example.com');
        // The setting is kept before `begin` opens the app, so that it is in place when the
        // check-in starts.
        if (isCardLast) await keep(traveller, 'debugCheckInPaymentLanguageOptimization', 'debugForceOn');
        await begin(traveller, number, who);
        await page.waitForURL(/checkInStart/);
        // The later spread wins: when the card comes last, the page with the charges is passed
        // without choosing one, whatever the row says. Answers for other pages remain, and a false
        // spreads nothing.
        await checkIn(traveller, charges, { ...answers, ...(isCardLast && withoutCard) });
        await see("You're checked-in!");
        const { tovo } = await world.call<WholeSessionAnswer>('GET', 'session/current');
        // The message on the screen could come from the app alone; this flag shows that the server
        // has the check-in as well.
        assert.equal(tovo.check_in?.flags.checked_in, true);
      },
    );
  }
}

/** Those that are checked in already: what they are, the booking, who changes it from where, and the same as above. */
const changes: [string, string, Who, typeof openCheckInLink, string, Answers?][] = [
  ['a rental', '70010', 'guest', openCheckInLink, '£121.00*'],
  ['a rental', '70010', 'member', openConfirmation, '£121.00*'],
  ['a rental that points pay for', '70013', 'member', openCheckInLink, '2,000 Pts†'],
  ['a signed contract', '70020', 'guest', openConfirmation, '€1.249,56*', signed],
  ['a signed contract', '70020', 'member', openCheckInLink, '€1.249,56*', signed],
];

// No expected errors are given here, unlike in the loop above, where the server refuses one
// licence.
for (const [title, number, who, begin, charges, answers] of changes) {
  journey(`${title}: a ${who} changes it after the check-in, and cancels it`, async traveller => {
    const { press, see, page, world } = traveller;
    if (who === 'member') await world.signIn('ann@example.com');
    await begin(traveller, number);
    await press('Modify Reservation');
    // Changing a finished check-in has to be confirmed first, and it then runs through a start
    // page of its own.
    await press('Yes, Modify Reservation');
    await page.waitForURL(/postCheckInHeadStart/);
    await checkIn(traveller, charges, answers);
    await press('Cancel Reservation');
    await press('Yes, Cancel Reservation');
    await see('Reservation successfully cancelled');
    // The last look is at the server's answer, since a message of success alone would not prove
    // the cancellation.
    assert.equal((await world.sent('ticket/cancel')).answer, 'ok');
  });
}
