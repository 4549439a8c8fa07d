import assert from 'node:assert/strict';

import type { WholeSessionAnswer } from '../src/client-library/records';
import { addCard, checkIn, typeDate, type Answers } from './harness/check-in';
import { keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** Where a check-in begins. Ann Lee has booked all of them. */
const from = {
  link: async (traveller: Traveller, number: string) => {
    await knowsTheApp(traveller);
    await traveller.open(`/en/universal-deeplink.html?path=checkin&token=T-${number}`);
  },
  dashboard: async (traveller: Traveller, number: string) => {
    await keepTrips(traveller, { booking: number });
    await traveller.open('/dashboard');
    await traveller.press('Check in now');
  },
  confirmation: async ({ world, open, press }: Traveller, number: string) => {
    const trip = new URLSearchParams({ confirmationNumber: number, firstName: 'Ann', lastName: 'Lee' });
    await world.call('GET', `reservations/retrieve?${trip.toString()}`);
    await open('/reservationConfirmation');
    await press('Check in now');
  },
  'link, as a member': async (traveller: Traveller, number: string) => {
    await traveller.world.signIn('ann@example.com');
    await from.link(traveller, number);
  },
  'confirmation, as a member': async (traveller: Traveller, number: string) => {
    await traveller.world.signIn('ann@example.com');
    await from.confirmation(traveller, number);
  },
};

const searched: Answers = {
  '/searchForProfile': async ({ type, press }) => {
    await type('Driving licence number*', '47NL');
    await press('Continue');
  },
};
const withNewLicence: Answers = {
  '/confirmDriverDetails': async traveller => {
    await typeDate(traveller, 'Expiry date', '01.02.2033');
    await traveller.press('Continue');
  },
};
const withId: Answers = {
  '/confirmDriverDetails': async traveller => {
    await traveller.type('National ID/Passport number*', 'ID 4711');
    await typeDate(traveller, 'Expiry date', '01.02.2033');
    await traveller.press('Continue');
  },
};
const inBetterCar: Answers = {
  '/confirmReservationDetails': async ({ press, see }) => {
    await press('Upgrade Now');
    await see('Enjoy your upgrade!');
    await press('Continue');
  },
};
const withoutCard: Answers = {
  '/checkInPaymentDetails': ({ press }) => press('Confirm and continue'),
};
const sign: Answers[string] = async ({ press, page }) => {
  for (const box of ['I agree to the local addendum', 'I agree to the Terms and Conditions']) {
    await page.getByRole('checkbox', { name: box }).click();
  }
  await press('Accept and complete');
};
const signed: Answers = { '/checkInTermsAndConditions': sign, '/postCheckInTermsAndConditions': sign };
const payingLast: Answers = {
  ...withoutCard,
  '/checkInTermsAndConditions': ({ press }) => press('Continue'),
  '/checkInPaymentMethod': async traveller => {
    await addCard(traveller);
    await traveller.press('Confirm & Complete Check-In');
  },
};

/** What is special, the booking, where it begins, what the payment step says, and what is not answered as usual. */
const checkIns: [string, string, keyof typeof from, string, Answers?][] = [
  ['a plain booking', '70001', 'confirmation, as a member', '£106.00*'],
  ['a driver who has to be searched', '70002', 'link', '£106.00*', searched],
  ['an expired licence', '70003', 'dashboard', '£106.00*', withNewLicence],
  ['a missing ID', '70004', 'link, as a member', '£106.00*', withId],
  ['the card at the end', '70005', 'link', '$111.00*', payingLast],
  ['a young driver', '70006', 'confirmation', 'Young renter fee £15.00/Rental'],
  ['a better car', '70007', 'dashboard', '£121.00*', inBetterCar],
  ['a car that is delivered', '70008', 'confirmation', 'Delivery location'],
  ['a renter who is fetched', '70009', 'dashboard', 'Pick-up requested'],
  ['a company that pays a part', '70014', 'link, as a member', '£50.00*'],
  ['a company that pays all', '70015', 'confirmation', '-£150.00', withoutCard],
  ['a rental paid in advance', '70017', 'dashboard', 'You pre-paid €1.234,56', signed],
];

/** Those that are checked in already. */
const changes: typeof checkIns = [
  ['a rental', '70010', 'link', '£106.00*'],
  ['a rental that points pay for', '70013', 'link, as a member', '2,000 Pts†'],
  ['a signed contract', '70020', 'link', '€1.234,56*', signed],
];

for (const [title, number, start, promise, answers] of checkIns) {
  journey(`${title}: checked in from ${start}`, async traveller => {
    await from[start](traveller, number);
    await traveller.page.waitForURL(/checkInStart/);
    await checkIn(traveller, promise, answers);
    await traveller.see("You're checked-in!");
    const { tovo } = await traveller.world.call<WholeSessionAnswer>('GET', 'session/current');
    assert.equal(tovo.check_in?.flags.checked_in, true);
  });
}

for (const [title, number, start, promise, answers] of changes) {
  journey(`${title}: changed after the check-in, and cancelled`, async traveller => {
    const { press, see, page, world } = traveller;
    await from[start](traveller, number);
    await press('Modify Reservation');
    await press('Yes, Modify Reservation');
    await page.waitForURL(/postCheckInHeadStart/);
    await checkIn(traveller, promise, answers);
    await press('Cancel Reservation');
    await press('Yes, Cancel Reservation');
    await see('Reservation successfully cancelled');
    assert.equal((await world.sent('ticket/cancel')).answer, 'ok');
  });
}
