/*
 * Changes the return of a running rental and checks that the new time counts only once it is
 * submitted. Most journeys go through changeReturn and chooseFriday, which lead from the dashboard
 * to a changed but unpriced return; another "Continue" fetches the price. From there people
 * submit, go back, close the app or follow a link. returnAtServer asks the server directly, so
 * that a wrong time cannot hide behind a right screen.
 */
import assert from 'node:assert/strict';

import { keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** Ann has the car RA1 until Thursday, 11 June, 10:00. */
async function changeReturn({ world, open, see, press, page }: Traveller): Promise<void> {
  await world.signIn('ann@example.com');
  await open('/dashboard');
  await see('#RA1');
  await press('Modify return');
  await page.waitForURL(/modifyMyReturn/);
}

/**
 * Starts and ends on the page for changing the return, and needs it to show the original Thursday.
 * Called after an abandoned attempt, it therefore also proves that Friday was forgotten.
 */
async function chooseFriday({ press, page }: Traveller): Promise<void> {
  await press('Thu, 11 Jun');
  await page.waitForURL(/calendar/);
  // exact leaves out longer texts that contain 12, and first takes the earliest match, should the
  // calendar show more than one month.
  await page.getByText('12', { exact: true }).first().click();
  await press('Continue');
  // Both pages have a "Continue" button. Waiting for the address in between keeps the second press
  // from landing on the calendar again.
  await page.waitForURL(/timePickerScreen/);
  await press('Continue');
  await page.waitForURL(/modifyMyReturn/);
}

async function returnAtServer({ world }: Traveller): Promise<string> {
  const path = 'rentalTicket/currentRental/retrieveAndCheckEligibility/RA1';
  const answer = await world.call<{ session: { rental: { ticket: { return_time: string } } } }>('GET', path);
  return answer.session.rental.ticket.return_time;
}

journey('a member keeps the car a day longer, and knows the price first', async traveller => {
  const { press, see, page, world } = traveller;
  await knowsTheApp(traveller);
  await changeReturn(traveller);
  // The visit must be reported as "Modify", which tells it apart from a new booking.
  const { args } = await world.asked('webAnalytics', 'state', { name: 'modify_return/update_details' });
  assert.equal((args.context as Record<string, string>)['reservation.type'], 'Modify');
  await chooseFriday(traveller);
  await see('Fri, 12 Jun');
  await press('Continue');
  await see('Change in cost');
  await see('£30.00');
  await see('£130.00');
  await press('Submit changes');
  await see('Return Modified');
  await press('Got it!');
  await page.waitForURL('/dashboard');
  await see(/12 Jun/);
  // The date moves from 11 to 12 June while 10:00 stays, because the time page was left as it was.
  assert.equal(await returnAtServer(traveller), '2026-06-12T10:00');
});

journey('a change that is given up changes nothing, whichever way people leave', async traveller => {
  const { press, see, dontSee, page, world } = traveller;
  await changeReturn(traveller);
  await chooseFriday(traveller);
  // The phone's back, before any price was asked for, goes straight to the dashboard.
  await world.happens('app', 'back', {});
  await page.waitForURL('/dashboard');
  await see('#RA1');

  // The browser's back, once there is a new price.
  await press('Modify return');
  await see('Thu, 11 Jun');
  await chooseFriday(traveller);
  await press('Continue');
  await see('Change in cost');
  // The browser's back takes two steps: first from the price to the form, then from the form to
  // the dashboard.
  await page.goBack();
  await see('Modify return');
  await page.goBack();
  await page.waitForURL('/dashboard');
  await see(/11 Jun/);

  // A link into a booking, which has a calendar of its own.
  await press('Modify return');
  await chooseFriday(traveller);
  await press('Continue');
  await see('Change in cost');
  await press('Edit');
  // Opens the calendar of the rental with Friday chosen, so there is a date that could leak into
  // the booking opened next.
  await press('Fri, 12 Jun');
  await see('Return Date');
  await world.happens('app', 'link', { url: 'kovara://ldtScreen' });
  await press('Select date', { near: 'PICK-UP' });
  await page.waitForURL(/calendar/);
  await see('Select Pick-Up Date');
  // The booking's calendar must not carry over the day chosen for the rental.
  await dontSee('Fri, 12 Jun');
  await press('Discard');
  // Discarding has to be confirmed. The button of the page may still be in the document, so last
  // takes the one that was added later.
  await page.getByText('Discard', { exact: true }).last().click();
  await page.waitForURL('/dashboard');
  await see(/11 Jun/);
  // Three attempts have been given up by now, and the server still has the first time.
  assert.equal(await returnAtServer(traveller), '2026-06-11T10:00');
});

/**
 * follow(traveller, 'rental-details', 'RA5') opens
 * "/en/universal-deeplink.html?path=rental-details&token=T-RA5". The token alone names the rental,
 * so it has to belong to the one expected on screen.
 */
const follow = ({ world }: Traveller, link: string, rental: string) =>
  world.happens('app', 'link', { url: `/en/universal-deeplink.html?path=${link}&token=T-${rental}` });

journey('a new return that was only priced counts nowhere', async traveller => {
  const { open, press, see, page, world } = traveller;
  await changeReturn(traveller);
  await chooseFriday(traveller);
  await press('Continue');
  await see('Change in cost');

  // The app is closed, and the server keeps the price.
  await open('/dashboard');
  // The price already asked for must not show up as the agreed return after a fresh start.
  await see('11 Jun 2026');
  await press('Modify return');
  await see('Thu, 11 Jun');
  await chooseFriday(traveller);
  await press('Continue');
  await see('Change in cost');

  // The link arrives while a new price is open. Confirming there has to confirm 11 June, not the
  // Friday that was only priced.
  await follow(traveller, 'return-reminder', 'RA1');
  await see('11 Jun 2026');
  await press('This is correct');
  await page.waitForURL('/dashboard');
  const { booking, returnConfirmed } = (await world.state()).rentals.RA1 ?? {};
  assert.deepEqual([booking?.returnTime, returnConfirmed], ['2026-06-11T10:00', true]);
});

journey('each page has its own rental, whatever a link opens above it', async traveller => {
  const { open, press, see, page, world } = traveller;
  await knowsTheApp(traveller);
  await open('/dashboard');
  await see('SIGN IN');
  // The second link opens above the first, so that going back has to bring RA5 again and not
  // another look at RA14.
  for (const rental of ['RA5', 'RA14']) {
    await follow(traveller, 'rental-details', rental);
    await see(`#${rental}`);
  }
  await world.happens('app', 'back', {});
  await see('#RA5');

  await changeReturn(traveller);
  await chooseFriday(traveller);
  await press('Continue');
  await see('Change in cost');
  await follow(traveller, 'rental-details', 'RA2');
  await see('#RA2');
  await world.happens('app', 'back', {});
  // Going back from the linked rental ends on the dashboard with RA1, not on the price that was
  // left open.
  await page.waitForURL('/dashboard');
  await see('#RA1');
});

journey('who has paid in advance sees the whole rental, and what is left of it to pay', async traveller => {
  const { open, press, see, page } = traveller;
  await keepTrips(traveller, { rental: 'RA14', token: 'T-RA14' });
  await open('/dashboard');
  await press('Modify return');
  await page.waitForURL(/modifyMyReturn/);
  await chooseFriday(traveller);
  await press('Continue');
  // The whole rental costs €140,50. Less the €105,50 paid in advance, €35,00 is left to pay.
  await see('€140,50');
  await see('-€105,50');
  await see('Your new estimated total');
  await see('Prepaid total');
  await see('€35,00');
});

journey('who was led away by a link reads at home that the return was changed', async traveller => {
  const { press, see, page, world } = traveller;
  await changeReturn(traveller);
  await chooseFriday(traveller);
  await press('Continue');
  await see('Change in cost');
  // The second of delay lets the link lead away before the answer to the change comes in.
  await world.plan({ path: 'rentalTicket/commit', delayMs: 1000 });
  await press('Submit changes');
  await world.happens('app', 'link', { url: 'kovara://myRentals' });
  await see('RA2');
  await world.sent('rentalTicket/commit');
  await press('{Drawer menu button}');
  await press('Home');
  // The result was not read on the page that asked for it, so it has to wait until the dashboard
  // is shown again.
  await see('Return Modified');
  await press('Got it!');
  await page.waitForURL('/dashboard');
});
