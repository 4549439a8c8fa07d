/*
 * Books a car and checks in by means of roles, spoken names and the focus instead of visible text.
 * `listenerOn` wraps the page: `press` and `type` find a control by its name, and `hear` waits
 * until the focus is on something with the title. Since names include values, finding a button
 * again also proves that a choice was taken over.
 */
import assert from 'node:assert/strict';

import { addCard, openCheckInLink } from './harness/check-in';
import { journey, type Traveller } from './harness/journey';

/**
 * Taken from Playwright's own signature, so it follows the roles that are known there.
 */
type Role = Parameters<Traveller['page']['getByRole']>[0];

/** Uses the app as somebody who hears it: finds the one thing with a role and a name, which also tells its value. */
function listenerOn({ page }: Traveller) {
  // `exact` makes a string match the whole name, with its case. It has no effect on a pattern, so
  // patterns carry their own anchors.
  const find = (role: Role, name: string | RegExp) => page.getByRole(role, { name, exact: true });
  return {
    find,
    // Two controls with the same role and name make the click fail, as a listener could not tell
    // them apart.
    press: (name: string | RegExp, role: Role = 'button') => find(role, name).click(),
    type: (name: string, text: string) => find('textbox', name).fill(text),
    /** What opens is read out. */
    hear: (title: string) => page.locator(':focus', { hasText: title }).waitFor(),
  };
}

journey('a guest who listens books a car', async traveller => {
  const { press, type, hear, find } = listenerOn(traveller);
  await traveller.open('/dashboard');
  await press('Enter a pick up location');
  await type('Enter a pick up location', 'northport');
  await press('Select Northport Harbour');
  await hear('New Reservation');

  await press("RENTER'S AGE, 30+");
  await hear("RENTER'S AGE");
  // Elements hidden from assistive technology are not found by role, so 0 means that the button
  // behind the open sheet is out of reach.
  assert.equal(await find('button', 'Continue').count(), 0);
  // The slider is named after its value. One step up turns 30+ into 25-29, which the button tells
  // after Done.
  await find('slider', '30+').press('ArrowUp');
  await press('Done');
  await find('button', "RENTER'S AGE, 25-29").waitFor();

  await press('PICK-UP, Select date');
  await hear('Pick-Up & Return Date');
  await press('Wednesday 17 June');
  await press('Friday 19 June');
  await press('Continue');
  await hear('Pick-Up & Return Times');
  await press('Continue');
  await press('Continue');
  await press('Continue');
  await hear('Select Vehicle Class');
  await press(/^{Vehicle type is Economy, Kovara One, Manual, total cost is/);
  await hear('Select optional extras');
  // Who comes back stays where they were.
  await press('{Go back}');
  await traveller.page.waitForURL(/vehicleClass/);
  // Waits for the heading first; otherwise the count below would be 0 merely because the page had
  // not come up.
  await find('heading', 'Select Vehicle Class').waitFor();
  assert.equal(await traveller.page.locator(':focus', { hasText: 'Select Vehicle Class' }).count(), 0);
  await press(/^{Vehicle type is Economy, Kovara One, Manual, total cost is/);
  await hear('Select optional extras');
  await press(/^Continue to Equipment, /);
  await press(/^Child seat, /, 'checkbox');
  await press('Continue');
  await press(/^Continue to review, /);

  await hear('Review & Reserve');
  await press(/^Add Driver Details, /);
  await type('First name*', 'Lea');
  await type('Last name*', 'Guest');
  await type('Phone number*', '7700900123');
  await type('Email address*', 'lea@example.com');
  await press('Continue');
  await press(/^Book Now/);
  await hear('Reservation Confirmed');
});

journey('a renter who listens checks in', async traveller => {
  const { press, hear, find } = listenerOn(traveller);
  await openCheckInLink(traveller, '70001');
  await hear('Complete Check-In');
  await press('Check in now');
  await press('Continue');
  // The name holds the time that is set: 10:00 here, and 10:30 once the choice is done.
  await press('Reservation time*, 10:00');
  await hear('Reservation time*');
  await press('10:30AM');
  await press('Done');
  await find('button', 'Reservation time*, 10:30').waitFor();
  await press('Continue');
  // The name says what is declined, which keeps the two buttons apart.
  await press('Decline, Damage waiver');
  await press('Decline, Personal accident');
  await press('Continue');
  await press('Continue');
  await addCard(traveller);
  await press('Confirm and continue');
  // Either label may be on the button. The anchors keep out longer names that contain one of them.
  await press(/^(Complete check-in|Continue)$/);
  await hear('Check-In Complete');
});
