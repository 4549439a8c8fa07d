/*
 * Drives a browser through the end of a check-in and compares the page with what the server knows.
 * Each journey jumps straight to a late step, plans a bad answer for a request, such as a refusal
 * or a lost reply, and presses on as a traveller would. The session then tells whether the
 * check-in holds, and the log how many commits were sent. A plan has to be set before the press
 * that causes its request.
 */
import assert from 'node:assert/strict';

import type { WholeSessionAnswer } from '../src/client-library/records';
import { openCheckInStep } from './harness/check-in';
import { keep } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

const refusals = {
  expectedErrors:
    /Request Errors|Failed to load resource|Error confirming payment|Error committing terms|Try again later/,
};
const busy = { code: 'BUSY', message: 'Try again later.', priority: 'ERROR' } as const;

/** Opens one of the last steps, and gives the server what those before it ask for. */
async function openStep(number: string, step: string, traveller: Traveller) {
  const { world } = traveller;
  await openCheckInStep(traveller, number, step);
  // Read after the step is open, since the profiles sent below come out of this session's
  // check-in.
  const { check_in } = await world.call<WholeSessionAnswer>('GET', 'session/current');
  const { license_profile, address_profile, contact_profile } = check_in?.driver_info ?? {};
  // What the session returned goes back unchanged. Without driver info both profiles are
  // undefined, and spreading an undefined contact profile adds nothing.
  await world.call('POST', 'ticket/driver/confirm', {
    drivers_license: license_profile,
    address: address_profile,
    ...contact_profile,
  });
  // Each code becomes an entry such as { code: 'CDW', quantity: 0 }, so both are answered for and
  // neither is taken. The submit carries no list and has to follow.
  const extras = ['CDW', 'PAI'].map(code => ({ code, quantity: 0 }));
  await world.call('POST', 'ticket/extras/protections', { extras });
  await world.call('POST', 'ticket/extras/protections/submit', {});
}

async function isCheckedIn({ world }: Traveller) {
  const { tovo } = await world.call<WholeSessionAnswer>('GET', 'session/current');
  // Undefined when the session has no check-in, so a strict comparison with false also proves that
  // there is one.
  return tovo.check_in?.flags.checked_in;
}

/**
 * Counts what was sent, whatever became of it: a commit that was dropped is in the log too.
 */
const countCommits = async ({ world }: Traveller) =>
  (await world.log()).filter(entry => entry.kind === 'api' && entry.path === 'ticket/commit').length;

journey('who signs on the screen accepts all of it first', refusals, async traveller => {
  const { press, see, dontSee, page, world } = traveller;
  await openStep('70016', 'checkInTermsAndConditions', traveller);
  await press('Accept and complete');
  await see('•  Accept the local addendum');
  await press('I agree to the local addendum');
  await dontSee('•  Accept the local addendum');
  // The addendum alone is not enough: its line has gone from the page, but the session must still
  // deny the check-in.
  assert.equal(await isCheckedIn(traveller), false);

  // The link stands in the label of the box, but ticks nothing.
  await world.plan({ method: 'GET', path: 'ticket/termsAndConditions', messages: [busy] });
  await press('Terms and Conditions');
  await see('Try again later.');
  await press('OK');
  // Had the link ticked the box, this line would be gone, as that of the addendum was above.
  await see('•  Accept the terms and conditions');
  await press('I agree to the Terms and Conditions');
  await press('Accept and complete');
  await page.waitForURL(/checkInCompleted/);
  assert.equal(await isCheckedIn(traveller), true);
});

journey('a check-in counts once, although nobody heard of it at first', refusals, async traveller => {
  const { press, see, page, world } = traveller;
  await keep(traveller, 'debugCheckInPaymentLanguageOptimization', 'debugForceOn');
  await openStep('70001', 'checkInTermsAndConditions', traveller);
  await press('Continue');
  await see('7 of 7');
  // The commit takes effect, but its answer is lost, and the next look at the session is refused
  // as well. That leaves the app not knowing, which is when it might commit twice.
  await world.plan({ path: 'ticket/commit', drop: true, apply: true });
  await world.plan({ method: 'GET', path: 'session/current', messages: [busy] });
  await press('Confirm & Complete Check-In');
  await press('OK');
  // This press has to discover that the check-in is done; another commit would make the count 2.
  await press('Confirm & Complete Check-In');
  await page.waitForURL(/checkInCompleted/);
  assert.equal(await countCommits(traveller), 1);
});

journey('a change that never arrived leads back to what holds', refusals, async traveller => {
  const { press, page, world } = traveller;
  await openCheckInStep(traveller, '70010', 'checkInCompleted');
  await press('Modify Reservation');
  await press('Yes, Modify Reservation');
  await page.waitForURL(/postCheckInHeadStart/);
  await world.happens('app', 'link', { url: 'kovara://postCheckInConfirmExtras' });
  await press('Add, Navigation');
  // Waits until the extra has reached the server, so that there is a change to commit.
  await world.sent('ticket/extras/equipment');
  await press('Continue');
  await page.waitForURL(/postCheckInPaymentDetails/);
  await world.happens('app', 'link', { url: 'kovara://postCheckInTermsAndConditions' });
  // Without apply the commit has no effect, unlike the one in the journey before, so the old
  // check-in is what holds.
  await world.plan({ path: 'ticket/commit', drop: true });
  await press('Complete check-in');
  await page.waitForURL(/checkInCompleted/);
  await press('OK');
  assert.equal(await countCommits(traveller), 1);
});
