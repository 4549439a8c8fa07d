/*
 * Checks how members look after their means of payment: replacing an expired card, adding one that
 * is refused or lost, and naming, preferring and deleting a billing number. The steps go through
 * the app's own pages, while the cards are also read back by a direct call, so a page that merely
 * looks right is not enough. Replacing a card runs twice with the same steps, once undisturbed and
 * once with every change applied but its answer lost.
 */
import assert from 'node:assert/strict';

import type { SessionAnswer } from '../src/client-library/records';
import { journey, type Traveller } from './harness/journey';

/** What the company has on file: the last digits of each card, with a star at the preferred one. */
async function cardsOnFile({ world }: Traveller) {
  const { session } = await world.call<SessionAnswer>('GET', 'profile');
  const methods = session.prax.profile?.payment_profile.payment_methods ?? [];
  // Methods without last_four, such as a billing number, are left out, and a missing profile gives
  // an empty list. A preferred card ending in 4242 becomes '4242*'.
  return methods.flatMap(method =>
    'last_four' in method ? method.last_four + (method.preferred ? '*' : '') : [],
  );
}

async function enterCard({ page }: Traveller, button = 'Accept') {
  const cardPage = page.frameLocator('iframe');
  await cardPage.getByLabel('Card number').fill('5555 5555 5555 4242');
  await cardPage.getByText(button, { exact: true }).click();
}

const isOnProfile = ({ page }: Traveller) => page.waitForURL(/profileScreen/);

/** Out with the expired card, in with the new one, which pays from now on. */
async function replaceCard(traveller: Traveller) {
  const { open, see, dontSee, press, page } = traveller;
  await open('/profileScreen');
  await see('Expired');
  await press('Edit', { near: 'PAYMENT OPTIONS' });
  // Several rows have a Delete button, so near picks the one of the expired card. Further down it
  // picks the button of the question instead.
  await press('Delete', { near: '••••0005' });
  await see('Credit Card: ••••••••••••••••0005');
  await press('Delete', { near: 'Are you sure' });
  await see('Credit card deleted.');
  await dontSee('••••0005');

  await press('Add credit card');
  // Reported twice, the card may still be added only once: a second '4242' would make the
  // comparison at the end fail.
  await enterCard(traveller, 'Accept, reported twice');
  await isOnProfile(traveller);
  await see('••••4242');
  await dontSee('Expired');
  await press('Edit', { near: 'PAYMENT OPTIONS' });
  await page.getByRole('button', { name: 'Mastercard ••••4242' }).click();
  // Pressing the card is what makes it the preferred one. The wait gives the app time to show that
  // before the file is read.
  await page
    .getByTestId('PaymentMethodContainer')
    .filter({ hasText: /Preferred.*4242/ })
    .waitFor();
  assert.deepEqual(await cardsOnFile(traveller), ['1111', '4444', '4242*']);
}

journey('a member replaces an expired card', async traveller => {
  await traveller.world.signIn('alice@example.com');
  await replaceCard(traveller);
});

/** The app logs what fails. */
const failures = { expectedErrors: /app Request Errors|ERR_EMPTY_RESPONSE/ };

journey('a member replaces a card while every answer is lost', failures, async traveller => {
  const { world } = traveller;
  await world.signIn('alice@example.com');
  const paths = ['profile/removePayment/K1-3', 'profile/addPayment', 'profile/modify'];
  // All three are planned up front, each for its own path, so each loses the answer of its own
  // step.
  for (const path of paths) await world.plan({ path, drop: true, apply: true });
  await replaceCard(traveller);
  // Proves that each answer really was lost. Without this the journey could pass although a plan
  // had never come into play.
  for (const path of paths) assert.equal((await world.sent(path)).answer, 'dropped');
});

journey('a card that is refused or gets lost is not on file', failures, async traveller => {
  const { world, open, press, see } = traveller;
  await world.signIn('alice@example.com');
  const before = await cardsOnFile(traveller);
  await open('/addPaymentMethods');
  await enterCard(traveller, 'Decline');
  await see('Credit card authorisation failed.');
  await press('OK');
  await isOnProfile(traveller);

  await open('/addPaymentMethods');
  // Without apply the card does not reach the file, unlike in the journey above, where only the
  // answers are lost.
  await world.plan({ path: 'profile/addPayment', drop: true });
  await enterCard(traveller);
  await see('Check your internet connection');
  await isOnProfile(traveller);
  // The whole list is compared, so it would also show a card that had gone or a preference that
  // had moved.
  assert.deepEqual(await cardsOnFile(traveller), before);
});

journey('a member names a billing number, prefers it and deletes it', failures, async traveller => {
  const { world, open, press, type, see, dontSee, page } = traveller;
  await world.signIn('ann@example.com');
  await open('/editPaymentMethods');
  await press('Edit', { near: '•••••1234' });
  await type('BILLING NAME', 'ACME');
  await page.getByLabel('Make this the preferred method of payment').first().click();
  const refusal = { code: 'NO', message: 'Not this name.', priority: 'ERROR', display_as: 'alert' } as const;
  // Holds for the first Save only; the second one goes through.
  await world.plan({ path: 'profile/modify', messages: [refusal] });
  await press('Save');
  await see('Not this name.');
  await press('OK');
  // The refusal must not throw away what was chosen in the form, because it is saved again as it
  // stands.
  await see('This is your preferred method of payment');
  await press('Save');

  await press('Edit', { near: 'ACME' });
  await press('Delete');
  await see('Billing Number: ACME (•••••1234)');
  await press('Delete', { near: 'Are you sure' });
  await see('Billing number deleted.');
  await dontSee('ACME');
});
