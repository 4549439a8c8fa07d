/*
 * Opens the details of a car class and compares the price on the page with the one the server
 * keeps. openDetails starts a new search and ends on the details page, where the journeys choose
 * between money and points, while price requests may fail or overtake each other. findBooked then
 * reads the outcome from the session. It is called once the page after the choice has been
 * reached, since before that the choice may still be under way.
 */
import assert from 'node:assert/strict';

import type { Reservation } from '../src/client-library/records';
import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

/**
 * The price request, which is made again when the number of redeemed days changes; the plans below
 * refuse it or slow it down.
 */
const PRICE = 'reservations/carClassDetails';

/** Total and redeemed days, as the server has them. */
async function findBooked({ world }: Traveller) {
  const { prax } = await world.call<{ prax: { reservation: Reservation } }>('GET', 'session/current');
  const { code, redemption_day_count: days, vehicle_rates } = prax.reservation.car_class_details ?? {};
  // Missing details give undefined entries, which fail the comparison instead of the read. A car
  // paid with money alone gives, for example, ['ECAR', 0, '£100.00'].
  return [code, days, vehicle_rates?.[0]?.price_summary.estimated_total_view.format];
}

async function openDetails(car: string, traveller: Traveller): Promise<void> {
  const { press, page } = traveller;
  await searchAgain(traveller);
  await press('Continue');
  await page.waitForURL(/vehicleClass/);
  await press('More Details', { near: car });
  await page.waitForURL(/vehicleClassDetails/);
}

journey('a guest reads what a car costs, what the price includes and on which terms', async traveller => {
  const { press, see, world, page } = traveller;
  await openDetails('Economy', traveller);
  // After a reload nobody knows which car it was.
  await page.reload();
  // The dollar sign is needed: without it the pattern would also match /vehicleClassDetails, the
  // page that was reloaded, and the wait would end at once.
  await page.waitForURL(/vehicleClass$/);
  await press('More Details', { near: 'Economy' });
  await see('3 Days of Rental');
  await see('£100.00*');
  await press('Third party');
  await see('what it covers');
  await press('Close');
  await press('Taxes & Fees');
  await see('Airport fee');
  await see('£10.00*');
  await press('Learn More About Taxes and Fees');
  await see('what the airport charges');
  await press('{Go back}');
  await press('Terms & Conditions');
  // The terms are a document of their own inside a frame, which a search for text on the page does
  // not reach.
  await page.frameLocator('iframe').getByText('Bring the car back in time').waitFor();
  await press('{close}');
  // An impatient double press must still lead to one proper choice. The exact name keeps out
  // buttons that merely contain this word.
  await page.getByRole('button', { name: 'Continue', exact: true }).dblclick();
  await page.waitForURL(/vehicleExtras/);
  assert.deepEqual(await findBooked(traveller), ['ECAR', 0, '£100.00']);
  assert.deepEqual((await world.sent('reservations/selectCarClass')).body, { car_class_code: 'ECAR' });
});

journey(
  'a member pays days with points, and the price is that of the server',
  { expectedErrors: /Request Errors|ERR_|Failed to load/ },
  async traveller => {
    const { press, see, dontSee, world, page } = traveller;
    // Locators are resolved at each use, so these also serve after the page has changed.
    const less = page.getByTestId('redeemPointsDecrement');
    const goOn = page.getByTestId('reservationButton').last();
    await world.signIn('alice@example.com');
    await openDetails('Intermediate', traveller);
    await press('Continue');
    await press(/^Redeem Points/);
    await see('£10.00');
    // The most days are redeemed already, so one more is answered with an explanation.
    await page.getByTestId('redeemPointsIncrement').click();
    await see('the most days');

    await world.plan({
      path: PRICE,
      messages: [{ code: 'NO', message: 'No price today.', priority: 'ERROR' }],
      // It is asked for again once the message was read.
      times: 2,
    });
    await less.click();
    await see('No price today.');
    await press('OK');
    // Without a price there is nothing to agree to, so going on stays barred even after the
    // message was closed.
    assert.ok(await goOn.isDisabled());

    // The first answer comes last.
    await world.plan({ path: PRICE, delayMs: 1500 });
    // The two presses lead to 0 days and the next one to 1, which costs £80.00. The slow answer
    // belongs to an earlier number and must not replace that price when it arrives.
    await less.dblclick();
    await see('Days: 0');
    await page.getByTestId('redeemPointsIncrement').click();
    await see('£80.00');

    // The choice takes effect, but its answer is lost. The app has to go on all the same, with 1
    // day and £80.00 in the session.
    await world.plan({ path: 'reservations/selectCarClass', drop: true, apply: true });
    await goOn.click();
    await page.waitForURL(/vehicleExtras/);
    await see('£80.00');
    assert.deepEqual(await findBooked(traveller), ['ICAR', 1, '£80.00']);

    await press('Continue to Equipment');
    await press('Continue to review');
    await see('Days redeemed');
    // That would cost the points, and so nothing is saved by it.
    await dontSee(/if you pay now|Switch to Pay Now/);
    await press('Days redeemed 1 Day');
    await see('Days: 1');
    await see('£115.00');
    // Down to 0 days, so no points are spent any more, and the offer to pay now, absent before,
    // has to appear. last() picks the button of the newest page if an older one is still in the
    // document.
    await less.last().click();
    await goOn.click();
    await page.waitForURL(/reviewAndReserve/);
    await see('Redeem Points');
    await see(/^Switch to Pay Now/);
    assert.deepEqual(await findBooked(traveller), ['ICAR', 0, '£115.00']);
  },
);

journey('a member who changes a booking and keeps the car keeps its points', async traveller => {
  const { press, see, world, page } = traveller;
  await world.signIn('ann@example.com');
  await openDetails('Economy', traveller);
  await press('Continue');
  await press('Continue to Equipment');
  await press('Continue to review');
  await press('Close');
  await press('Redeem Points');
  await press('Continue');
  // The booking is made with points before it is changed; otherwise there would be none to keep.
  await see("You're using points");
  await press(/^Book Now/);
  await page.waitForURL(/reservationConfirmation/);

  await press('Modify/Cancel/Manage');
  await press('Modify');
  // The page that is left has this date too.
  await see('Review & Update');
  await press('Mon, 06 Jul');
  await press('Continue');
  // A car that can't be had for points shows its details all the same.
  await press('More Details', { near: 'Exotic' });
  await page.waitForURL(/vehicleClassDetails/);
  await see('£285.00');
  await press('{Go back}');
  // The other car was only looked at. Its details and its £285.00 must not become the choice.
  await press('Keep Current Selection');
  await press('Continue to Equipment');
  await press('Continue to review');
  await press(/^UPDATE RESERVATION/);
  await page.waitForURL(/reservationConfirmation/);
  // Still the economy car, with 3 days paid by points and £10.00 left to pay, after both the
  // change of date and the look at another car.
  assert.deepEqual(await findBooked(traveller), ['ECAR', 3, '£10.00']);
});
