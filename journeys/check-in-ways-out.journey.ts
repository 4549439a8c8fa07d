import assert from 'node:assert/strict';

import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

journey('a guest looks at the price, stays once, and then leaves the check-in for home', async traveller => {
  const { open, press, see, dontSee, world } = traveller;
  await knowsTheApp(traveller);
  await open('/en/universal-deeplink.html?path=checkin&token=T-70001');
  await isOn('/checkInStart', traveller);
  await press('Check in now');
  await see('1 of 6');
  await press('Continue');
  await see('2 of 6');
  await see('Your estimated total');

  await press('Close');
  await press('No, continue checking in');
  await dontSee('No, continue checking in');
  await press('Close');
  await press('Yes, leave check-in');
  await isOn('/dashboard', traveller);
  await see('SIGN IN');
  assert.equal((await world.sent('ticket/session/clear')).answer, 'ok');
});

type Way = (traveller: Traveller) => Promise<unknown>;

const openApp: Way = async traveller => {
  await knowsTheApp(traveller);
  await traveller.open('/dashboard');
};
const followLink: Way = ({ world }) =>
  world.happens('app', 'link', {
    url: 'https://gb.kovara.example/en/universal-deeplink.html?path=checkin&token=T-70001',
  });
const openConfirmation = (number: string) => async (traveller: Traveller) => {
  const { world, open } = traveller;
  await world.signIn('ann@example.com');
  await world.call('GET', `reservations/retrieve?confirmationNumber=${number}&firstName=Ann&lastName=Lee`);
  await open('/reservationConfirmation');
};
const startChange: Way = async ({ press }) => {
  await press('Modify Reservation');
  await press('Yes, Modify Reservation');
};

const steps = [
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

/** Who leaves, where they come from, how they begin each time, the steps, and the answer to the question. */
const departures: [string, string, Way, Way, string[], string][] = [
  ['a guest with a link', '/dashboard', openApp, followLink, steps, 'Yes, leave check-in'],
  [
    'a member with a booking',
    '/reservationConfirmation',
    openConfirmation('70001'),
    ({ press }) => press('Check in now'),
    steps,
    'Yes, leave check-in',
  ],
  [
    'a member who changes a check-in',
    '/reservationConfirmation',
    openConfirmation('70010'),
    startChange,
    stepsOfChange,
    'Yes, exit without modifying',
  ],
];

for (const [who, origin, open, begin, itsSteps, yes] of departures) {
  journey(`${who} can leave from every step, and is back at the start`, async traveller => {
    const { press, world } = traveller;
    await open(traveller);
    for (const step of itsSteps) {
      await begin(traveller);
      await isOn(`/${itsSteps[0]}`, traveller);
      await world.happens('app', 'link', { url: `kovara://${step}` });
      await isOn(`/${step}`, traveller);
      await press('Close');
      await press(yes);
      await isOn(origin, traveller);
    }
  });
}
