/*
 * Checks the payment step of the check-in, before and during a rental: what it shows as owed and
 * what confirming it sends. Each journey opens the step directly for a numbered rental whose data
 * sets the scene, such as a company that pays, points or a payment in advance. The amounts are the
 * heart of it: they have to add up after an upgrade, after its undoing and after extras are added.
 */
import assert from 'node:assert/strict';

import { openCheckInStep } from './harness/check-in';
import { journey } from './harness/journey';

/** The app logs what fails. */
const failures = { expectedErrors: /Request Errors|ERR_EMPTY_RESPONSE|payment/ };

const step = 'checkInPaymentDetails';

journey(
  'a renter takes a better car, gives it back, and pays by the card on file',
  failures,
  async traveller => {
    const { press, see, dontSee, world, page } = traveller;
    await world.phone({ locale: { regionCode: 'US' } });
    await openCheckInStep(traveller, '70007', step);
    await see('£106.00');
    // The upgrade is made but its answer is lost, and the renter must still see it: 106.00 + 15.00
    // = 121.00.
    await world.plan({ path: 'ticket/upgradeCarClass', drop: true, apply: true });
    await press('Upgrade Now');
    await see('Enjoy your upgrade!');
    await see('£121.00');
    await press('Undo Upgrade');
    await see('£106.00');
    await dontSee('£121.00*');

    // The message is for one request only: the first Confirm shows it, and the same button gets
    // through the second time.
    await world.plan({
      path: 'ticket/payment/confirm',
      messages: [{ code: 'X', message: 'Try another card' }],
    });
    await press('Confirm & Continue');
    await see('Try another card');
    await press('OK');
    await press('Confirm & Continue');
    await page.waitForURL('**/checkInTermsAndConditions');
    assert.equal((await world.sent('ticket/payment/confirm')).answer, 'ok');
  },
);

journey('a renter whose company pays it all confirms without a card', async traveller => {
  const { press, see, world, page } = traveller;
  await openCheckInStep(traveller, '70015', step);
  await see('paid by Acme Ltd.');
  await see('£0.00*');
  // The company's share takes up the whole price: 150.00 - 150.00 = 0.00 for the renter.
  await see('-£150.00');
  await press('Confirm and continue');
  await page.waitForURL('**/checkInTermsAndConditions');
  const log = await world.log();
  // Looked up after the next page has opened, when a confirmation would already have been sent.
  // With nothing to pay, none may go out.
  assert(!log.some(entry => entry.kind === 'api' && entry.path === 'ticket/payment/confirm'));
});

journey('a renter changes a rental that points pay for, and sees what that costs', async traveller => {
  const { see } = traveller;
  await openCheckInStep(traveller, '70013', 'postCheckInPaymentDetails');
  await see('2 day(s) towards this hire.');
  await see('Estimated total before changes');
  await see('2,000 Pts†');
});

journey(
  'a renter in Germany sees what is paid in advance, and what a car costs in euros',
  { german: true },
  async traveller => {
    const { see } = traveller;
    await openCheckInStep(traveller, '70017', step);
    await see('Schritt 5 von 6');
    // German notation: the point parts the thousands and the comma the cents. This rental shows
    // the sum as paid already, the next one as still to pay.
    await see('€1.234,56 bezahlt.');
    await see('-€1.234,56');
    await openCheckInStep(traveller, '70016', step);
    await see('€1.234,56*');
  },
);

journey(
  'what is still to pay of a rental paid in advance adds up, also after an upgrade',
  async traveller => {
    const { press, see, dontSee, world } = traveller;
    await openCheckInStep(traveller, '70027', 'checkInConfirmExtras');
    // 105 + 6 + 10 - 9.50
    await see('Pay now saving');
    await see('€111,50*');
    await openCheckInStep(traveller, '70027', step);
    // The same sum as after the upgrade below, with the old price of the car: 105 + 6 - 105 = 6.
    await see('€6,00*');
    await dontSee('€285,00');
    await press('Upgrade now');
    await see('€186,00*');
    // 285 + 6 - 105
    await see('€285,00');
    await see('Prepaid charges: Time and distance');
    await see('-€105,00');

    await openCheckInStep(traveller, '70028', 'postCheckInConfirmExtras');
    // Starts the change by a direct call instead of through the pages that lead to it.
    await world.call('POST', 'ticket/modify/start', {});
    await press('Add, Navigation');
    // Waits until the added extra has been sent, so that the totals on the next page include it.
    await world.sent('ticket/extras/equipment');
    await press('Continue');
    await see('Estimated total after changes');
    await see('€126,50');
    await see('-€105,50');
    // What the change costs: 126.50 - 105.50 = 21.00.
    await see('€21,00');

    // Outside the EU: 105 + 6 + 10 - 9.50 - 105.50
    await openCheckInStep(traveller, '70021', step);
    // 111.50 is the new total and 105.50 is paid, which leaves 6.00.
    await see('£6.00*');
    await see('-£105.50');
    await see('£10.00');
  },
);
