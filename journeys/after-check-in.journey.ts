/*
 * Takes a booking that is already checked in through a change given up halfway, a cancellation, a
 * new card and a refused cancellation. Steps are pressed in the app as a traveller would, while
 * the outcome is also read from the server's session and its log of calls. Answers are lost on
 * purpose through `world.plan`, so a repeated request would show up as a count above one.
 */
import assert from 'node:assert/strict';

import type { SessionAnswer, WholeSessionAnswer } from '../src/client-library/records';
import { openCheckInLink, pressCheckInLink } from './harness/check-in';
import { journey, type Traveller } from './harness/journey';

/**
 * Compares the bare pathname, so a query string does not matter, and settles at once when the page
 * is already there.
 */
const isOn = (path: string, { page }: Traveller) => page.waitForURL(({ pathname }) => pathname === path);

/** The app logs what fails. */
const failures = { expectedErrors: /Request Errors|ERR_EMPTY_RESPONSE/ };

/**
 * Counts over the whole log and whatever the HTTP method, so the path must match exactly.
 */
const countCalls = async (path: string, { world }: Traveller) =>
  (await world.log()).filter(entry => entry.kind === 'api' && entry.path === path).length;

journey(
  'a guest begins to change a checked-in booking, and cancels it in the end',
  failures,
  async traveller => {
    const { press, see, world } = traveller;
    await openCheckInLink(traveller, '70010');
    await see("You're checked-in!");
    await press('Modify Reservation');
    await press('Yes, Modify Reservation');
    await isOn('/postCheckInHeadStart', traveller);
    await press('Exit Without Modifying');
    await press('Yes, exit without modifying');
    await isOn('/dashboard', traveller);

    await openCheckInLink(traveller, '70010');
    await press('Cancel Reservation');
    // The server cancels, but its answer is lost. The plan has to stand before the confirming
    // press.
    await world.plan({ path: 'ticket/cancel', drop: true, apply: true });
    await press('Yes, Cancel Reservation');
    await isOn('/dashboard', traveller);
    await see('Reservation successfully cancelled');
    assert.equal(await countCalls('ticket/cancel', traveller), 1);
  },
);

journey('a refused card leaves the old one on file, and a new one counts once', failures, async traveller => {
  const { open, world, page } = traveller;
  const ticket = 'ticket/retrieve?confirmation_number=70001&first_name=Ann&last_name=Lee';
  const cardOnFile = async () => {
    const { check_in } = await world.call<WholeSessionAnswer>('GET', 'session/current');
    return check_in?.available_payment_method?.payment_detail.masked_number;
  };
  // Accepting and declining both lead back to the same page, so the outcome must be read from the
  // server afterwards.
  const enterCard = async (number: string, button: string) => {
    await open('/checkInAddPayment');
    await page.frameLocator('iframe').getByLabel('Card number').fill(number);
    await page.frameLocator('iframe').getByText(button, { exact: true }).click();
    await isOn('/checkInPaymentDetails', traveller);
  };
  const record = 'ticket/payment/recordPaymentTransaction';

  await open('/dashboard');
  const { session } = await world.call<SessionAnswer>('GET', ticket);
  const before = session.check_in?.available_payment_method?.payment_detail.masked_number;
  await enterCard('5555 5555 5555 4242', 'Decline');
  assert.equal(await cardOnFile(), before);
  assert.equal(await countCalls(record, traveller), 0);

  // Two disturbances meet here: the bank reports twice, and the answer to the record is lost. From
  // the 0 calls above, the log may still rise to 1 only.
  await world.plan({ path: record, drop: true, apply: true });
  await enterCard('5555 5555 5555 4242', 'Accept, reported twice');
  assert.equal(await cardOnFile(), '4242');
  assert.equal(await countCalls(record, traveller), 1);
});

for (const who of ['guest', 'member']) {
  journey(`a ${who} who cannot cancel here is told why, for each booking anew`, failures, async traveller => {
    const { press, see, dontSee, world } = traveller;
    const cancel = async () => {
      await press('Cancel Reservation');
      await press('Yes, Cancel Reservation');
    };
    if (who === 'member') await world.signIn('ann@example.com');
    await openCheckInLink(traveller, '70011');
    await cancel();
    await see('Call to Cancel Reservation');
    // A second Close stays behind this one, and is pressed next.
    await press('Close', { near: 'Call Us' });
    await dontSee('Cancel Reservation');
    await press('Close');
    await isOn('/dashboard', traveller);

    // The refusal of 70011 must not stick: 70012 has its own reason and text.
    await pressCheckInLink(traveller, '70012');
    await cancel();
    await see('This reservation cannot be cancelled after the check-in.');
    await press('OK');
    // What is still allowed, the ticket says.
    await world.sent('ticket/retrieve');
    await see('Modify Reservation');
  });
}
