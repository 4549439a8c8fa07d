/*
 * Changes bookings, rentals and members on the server while the app still shows their earlier
 * state, and checks that the user neither acts on old facts nor overwrites new ones. The usual
 * order is to load the page, then call `changesElsewhere`, then press: a change made before
 * loading would simply be read with the page. What counts in the end is often the server's own
 * state, read through `world.state()`, as the screen alone could hide a wrong write.
 */
import assert from 'node:assert/strict';

import { whileAway } from './harness/away';
import { keep, keepTrips } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';
import { reminders } from './harness/reminders';

/** The app logs what the server refuses. */
const refused = {
  expectedErrors: /Request Errors|Unhandled API Error|modifyReservationDiscard|Error on return confirmed/,
};

async function comeHomeAs({ world, open }: Traveller, name: string): Promise<void> {
  await world.signIn(`${name}@example.com`);
  await open('/dashboard');
}

/** Ann has RA1 until 11 June, 10:00, at the airport. From now on the line is slow. */
async function moveReturn({ world }: Traveller): Promise<void> {
  // The rental gets another branch and an earlier time in one step, so both have to be renewed on
  // the screen.
  await world.changesElsewhere({
    rentals: { RA1: { booking: { returnBranch: '1002', returnTime: '2026-06-10T18:00' } } },
  });
  // The next 50 requests of each method take a second. That leaves time in which a page that goes
  // on too early would be caught with its old data.
  for (const method of ['GET', 'POST']) await world.plan({ method, path: '*', delayMs: 1000, times: 50 });
}

const isReturnConfirmed = async ({ world }: Traveller) => (await world.state()).rentals.RA1?.returnConfirmed;

// The first press is refused because the page showed 11 June at the airport. Got It brings the new
// return, and only the second press, made with that in view, confirms.
journey('nobody confirms a return that the counter has changed unread', refused, async traveller => {
  const { open, press, see, dontSee, page } = traveller;
  await comeHomeAs(traveller, 'ann');
  await open('/confirmMyReturn?tripIdentifier=RA1');
  await see('Northport Airport');
  await see(/11 Jun/);
  await moveReturn(traveller);
  await press('This is correct');
  await see('The time or location of your return has changed');
  // Read before Got It is pressed, so this proves that the refused press itself confirmed nothing.
  assert.equal(await isReturnConfirmed(traveller), false);
  await press('Got It');
  await see('Northport City');
  await see(/10 Jun/);
  await dontSee('Northport Airport');
  await press('This is correct');
  await page.waitForURL('/dashboard');
  assert.equal(await isReturnConfirmed(traveller), true);
});

journey('nor does a guest, whose link opens the rental', refused, async traveller => {
  const { open, press, see, world } = traveller;
  // A guest has no account; the kept token is what gives access to the rental.
  await keepTrips(traveller, { rental: 'RA5', token: 'T-RA5' });
  await open('/dashboard');
  await see(/11 Jun/);
  await world.changesElsewhere({ rentals: { RA5: { booking: { returnTime: '2026-06-10T18:00' } } } });
  const isConfirmed = async () => (await world.state()).rentals.RA5?.returnConfirmed;
  await press('Confirm return');
  // `near` ties the button to this message, so that no other Got It on the page is pressed.
  await press('Got It', { near: 'Your reservation has changed' });
  await see(/10 Jun/);
  assert.equal(await isConfirmed(), false);
  await press('Confirm return');
  await see('Return Confirmed');
  assert.equal(await isConfirmed(), true);
});

journey('the home page shows the return that was confirmed', async traveller => {
  const { press, see, dontSee } = traveller;
  await comeHomeAs(traveller, 'ann');
  await see(/11 Jun/);
  await moveReturn(traveller);
  await press('Confirm return');
  await see('Return Confirmed');
  // One press is enough here: the message itself names the return as it is now, 10 June at 18:00,
  // and the page behind it has to follow.
  await see(/10 Jun.*18:00/);
  await press('Got It');
  await see('Northport City');
  await dontSee(/11 Jun/);
});

journey('a new phone leaves the consent and the address as they are by now', async traveller => {
  const { press, type, see, page, world } = traveller;
  // Set before the sign-in, so the form is filled with a consent that is withdrawn while it is
  // open.
  await world.changesElsewhere({ members: { K1: { specialOffers: true } } });
  await comeHomeAs(traveller, 'alice');
  await press('{Drawer menu button}');
  await press('My Profile');
  await press('Edit', { near: 'MEMBER DETAILS' });
  await see('Save Changes');
  await world.changesElsewhere({
    members: { K1: { specialOffers: false, address: { street_addresses: ['9 Low Lane', ''] } } },
  });
  await type('Alternate phone', '07700900456');
  await press('Save Changes');
  await page.waitForURL('**/profileScreen');
  await see('9 Low Lane');
  // Only the phone was typed, so only the phone may change. Saving the whole form as loaded would
  // bring back the consent and the old address.
  const { specialOffers, address, phones } = (await world.state()).members.K1 ?? {};
  assert.deepEqual([specialOffers, address?.street_addresses[0], phones?.length], [false, '9 Low Lane', 2]);
});

// With null the reservation is gone from the server; with `refuseWith` it remains, but the server
// turns requests down with this code. Both must end the same for the user.
for (const [what, change] of [
  ['cancelled on the website', null],
  ['picked up at the counter', { refuseWith: 'TARQ_RESERVATION_OPEN_TICKET' }],
] as const) {
  // The first trip is refused on the home page and the second in the list of rentals, because each
  // of the two has to drop it by itself.
  journey(`a trip that was ${what} leaves both lists with the refusal`, refused, async traveller => {
    const { press, see, dontSee, world } = traveller;
    await comeHomeAs(traveller, 'alice');
    await see('#70031');
    await world.changesElsewhere({ reservations: { 70031: change } });
    await press('Check in now');
    await press('OK');
    await see('#70032');
    await dontSee('#70031');

    await press('{Drawer menu button}');
    await press('My Rentals');
    await see('#70032');
    await world.changesElsewhere({ reservations: { 70032: change } });
    await press('Check in now');
    await press('OK');
    await dontSee('#70032');
  });
}

journey('a trip that was cancelled meanwhile is gone when people come back', async traveller => {
  const { press, see, dontSee, world } = traveller;
  // The change happens while the app is in the background, so nothing but coming back can make the
  // app notice it.
  const cancel = (number: string) =>
    whileAway(traveller, () => world.changesElsewhere({ reservations: { [number]: null } }));
  // Has to be set before the app opens, or no reminder would be scheduled that could be taken back
  // later.
  await keep(traveller, 'pickupReminderEnabled', true);
  await comeHomeAs(traveller, 'alice');
  await world.asked('notifications', 'schedule', { id: 'pickupReminder_70031' });
  await see('#70031');
  await cancel('70031');
  await see('#70032');
  await dontSee('#70031');
  // The last entry is the current set of reminders. As long as there is none, the result is
  // undefined, which is not the false that is awaited.
  await becomes(async () => (await reminders(traveller)).at(-1)?.some(id => id.includes('70031')), false);

  await press('{Drawer menu button}');
  await press('My Rentals');
  await see('#70032');
  // Waits until the list has asked for past trips too, so that its first loading does not get
  // mixed up with the one after coming back.
  await world.sent('trips/past');
  await cancel('70032');
  await dontSee('#70032');
  await world.asked('notifications', 'cancel', { id: 'pickupReminder_70032' });
});

journey('who cancels reads what it costs by now', async traveller => {
  const { open, press, see, world } = traveller;
  await keepTrips(traveller, { booking: '70001' });
  await open('/dashboard');
  await press('View Rental Details');
  await see('Cancel Reservation');
  const paidWith = { sessionId: 'paid-before', cardType: 'VISA', lastFour: '1111' } as const;
  // The page of details was loaded without a fee. The fee is in pence: 2000 has to be read as
  // £20.00.
  await world.changesElsewhere({
    reservations: { 70001: { booking: { chargeType: 'PREPAY' }, cancelFee: 2000, paidWith } },
  });
  await press('Cancel Reservation');
  await see('£20.00');
  // Asking for the cancellation only shows the cost; until the user agrees, the booking must still
  // exist.
  assert((await world.state()).reservations['70001']);
});

journey('a change of a booking that was cancelled meanwhile books nothing', refused, async traveller => {
  const { open, press, see, page, world } = traveller;
  await keepTrips(traveller, { booking: '70001' });
  await open('/dashboard');
  await press('View Rental Details');
  await press('Modify Reservation');
  await page.waitForURL(/reviewAndReserve/i);
  await world.changesElsewhere({ reservations: { 70001: null } });
  // Taken after the removal, so the cancelled number is not in it. If the change were booked as a
  // new reservation, another key would appear.
  const before = Object.keys((await world.state()).reservations);
  await page.getByTestId('reservationButton').filter({ visible: true }).click();
  await see('We found no reservation with this number and name.');
  assert.deepEqual(Object.keys((await world.state()).reservations), before);
  // After the refusal the user must still find a way out, through discarding the change, to the
  // dashboard.
  await press('OK');
  await press('Discard');
  await press('Discard Updates');
  await press('Back to Home');
  await page.waitForURL('/dashboard');
});
