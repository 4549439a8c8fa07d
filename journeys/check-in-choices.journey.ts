/*
 * Takes single steps of a check-in apart: the upgrade, the time of arrival, protections and
 * extras. Each journey puts the session in place by direct calls and opens its page straight away,
 * without walking through the earlier ones. Then it delays or loses answers and compares the price
 * on the screen with what the server charges. The plans with both `drop` and `apply` are the hard
 * case: the server has made the change, but the app is not told.
 */
import assert from 'node:assert/strict';

import type { CheckIn, ExtraSelection } from '../src/client-library/records';
import { journey, type Traveller } from './harness/journey';

const lostAnswers = { expectedErrors: /Request Errors|Failed to load resource/ };

const busy = { code: 'BUSY', message: 'Try again later.', priority: 'ERROR' } as const;

/** Opens a step of Ann's check-in, as after those before it. */
async function openStep(number: string, route: string, { world, open }: Traveller) {
  // The order matters: the first call finds the booking, the second begins its check-in, and only
  // then does the page have a ticket to show.
  await world.call('GET', `ticket/retrieve?confirmation_number=${number}&first_name=Ann&last_name=Lee`);
  await world.call('GET', 'ticket/initiate');
  await open(route);
}

/** What the server has. */
async function readTicket({ world }: Traveller) {
  const { check_in } = await world.call<{ check_in: CheckIn }>('GET', 'session/current');
  // Only the first rate of the chosen car is read.
  const [rate] = check_in.ticket.car_class_details.vehicle_rates;
  return {
    total: rate?.price_summary.estimated_total_view?.format,
    extras: rate?.extras.equipment?.map(({ code, selected_quantity }) => `${selected_quantity} ${code}`),
  };
}

journey('an upgrade counts although its answer was lost, and is given back', lostAnswers, async traveller => {
  const { press, see, world } = traveller;
  await openStep('70007', '/confirmReservationDetails', traveller);
  await see('£106.00');
  // The upgrade is made, but its answer never arrives. The app has to find out the new state by
  // itself, or it would go on showing £106.00.
  await world.plan({ path: 'ticket/upgradeCarClass', drop: true, apply: true });
  await press('Upgrade Now');
  await see('Enjoy your upgrade!');
  await see('£121.00');
  await press('Undo Upgrade');
  await see('Upgrade now to Intermediate');
  // Undoing has to restore both the offer and the price before the upgrade.
  await see('£106.00');
});

journey(
  'a traveller in New York moves an arrival in London, after the clocks went forward',
  { timeZone: 'America/New_York' },
  async traveller => {
    const { page, press, see, world } = traveller;
    // On this day London is still on winter time; the clocks change on 29 March, between now and
    // the arrival.
    await world.phone({ now: '2026-03-27T08:00:00Z' });
    await openStep('70001', '/confirmReservationDetails', traveller);
    // The time is that of the branch. Converted to the phone's zone it would show an hour in the
    // early morning.
    await see('30 Mar 10:00');
    // That day has come. By summer time, which has begun since, it is 9:45 at the branch.
    await world.phone({ now: '2026-03-30T08:45:00Z' });
    await press('Reservation time*, 10:00');
    await press('11:00AM');
    await world.happens('app', 'back', {});
    // Leaving the picker with the back button drops the 11:00 that was pressed, so the field still
    // says 10:00.
    await press('Reservation time*, 10:00');
    await press('11:30AM');
    // At 9:45 the time 9:30 has passed, so this press has no effect and 11:30 stays chosen.
    await press('9:30AM');
    await press('Done');
    await see('30 Mar 11:30');
    assert.deepEqual((await world.sent('ticket/details/confirm')).body, { pickup_time: '2026-03-30T11:30' });

    // The time booked stays in the middle.
    await press('Reservation time*, 11:30');
    // From 11:30 the list reaches to 2:00PM and back to 6:00AM, two and a half hours later and
    // five and a half earlier.
    await see('2:00PM');
    await see('6:00AM');
    await press('Done');
    await press('Continue');
    await page.waitForURL('/protections');
    // Nothing was changed this time, so the body is empty. Sending the time again would look like
    // another change.
    assert.deepEqual((await world.sent('ticket/details/confirm')).body, {});
  },
);

journey(
  'a protection costs what the screen shows, also after a lost answer',
  lostAnswers,
  async traveller => {
    const { page, press, see, dontSee, world } = traveller;
    await openStep('70001', '/protections', traveller);
    // Nothing is chosen yet, so the page must stay and say why. The message goes once both
    // protections have an answer.
    await press('Continue');
    await see('Please accept or decline all protections in order to continue.');
    await press('Decline, Personal accident');
    await press('Decline, Damage waiver');
    await dontSee('Please accept or decline');

    // The server takes this choice. The phone hears of it only by the way.
    await world.plan({ path: 'ticket/extras/protections', drop: true, apply: true });
    // After the lost answer the app reads the session, and that first attempt is refused as busy.
    // The OK below belongs to this message, and the right price has to appear in spite of it.
    await world.plan({ method: 'GET', path: 'session/current', messages: [busy] });
    await press('Accept, Damage waiver');
    await press('OK');
    // The waiver adds £30.00 to the £106.00, although its own answer was lost. Declining it takes
    // the same amount off again.
    await see('£136.00');
    await press('Decline, Damage waiver');
    await see('£106.00');
    await press('Continue');
    await page.waitForURL('/checkInConfirmExtras');
    assert.equal((await readTicket(traveller)).total, '£106.00');
  },
);

journey(
  'extras that are pressed faster than the server answers cost what the server says',
  async traveller => {
    const { page, press, see, world } = traveller;
    await openStep('70001', '/checkInConfirmExtras', traveller);
    // Only one answer is slow, that to the first choice. The presses that follow are made while it
    // is still open.
    await world.plan({ path: 'ticket/extras/equipment', delayMs: 2000 });
    await press('Add, Child seat');
    // The waiting begins before the press that causes the request, or a quick request could be
    // missed.
    const sent = page.waitForRequest(/extras\/equipment/);
    await press('Child seat: 2');
    await sent;
    await press('Child seat: 3');
    await press('Add, Navigation');
    await press('Child seat: 2');
    // The last count pressed is two seats, not three: £106.00 and £15.00 for the navigation leave
    // £48.00, which is £24.00 for each seat.
    await see('£169.00');
    assert.deepEqual(await readTicket(traveller), { total: '£169.00', extras: ['1 GPS', '2 CST', '0 WIF'] });

    // Whoever goes on at once takes the last change along.
    await press('Remove, Navigation');
    await press('Continue');
    await page.waitForURL('/checkInPaymentDetails');
    const { extras } = (await world.sent('ticket/extras/equipment')).body as { extras: ExtraSelection[] };
    // An extra that is taken away is sent with quantity 0 and not just left out of the list.
    assert.equal(extras.find(({ code }) => code === 'GPS')?.quantity, 0);
    // Without the £15.00 of the navigation, £169.00 becomes £154.00, and the server must have it
    // by the time the next page is open.
    assert.equal((await readTicket(traveller)).total, '£154.00');
  },
);

journey('an extra costs what the server says, also after a lost answer', lostAnswers, async traveller => {
  const { press, see, world } = traveller;
  await openStep('70001', '/checkInConfirmExtras', traveller);
  await see('£106.00');
  await world.plan({ path: 'ticket/extras/equipment', drop: true, apply: true });
  await press('Add, Navigation');
  // The extra was added on the server, so its £15.00 has to show up without a second press.
  await see('£121.00');
});
