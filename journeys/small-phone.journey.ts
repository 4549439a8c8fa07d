/*
 * Checks on a small screen that what matters is in sight: the refund above the button that
 * cancels, and the button that goes on above the phone's lower bar. Both compare edges from boxOf,
 * where y grows downwards.
 */
import assert from 'node:assert/strict';

import { openConfirmation } from './harness/booking';
import { openCheckInLink } from './harness/check-in';
import { journey, type Traveller } from './harness/journey';
import { PHONE_BARS } from './harness/walk';

const SMALL = { width: 360, height: 640 };

const boxOf = async ({ page }: Traveller, text: string) => {
  const box = await page.getByText(text, { exact: true }).filter({ visible: true }).last().boundingBox();
  return { top: box?.y ?? 0, bottom: (box?.y ?? 0) + (box?.height ?? 0) };
};

journey('the fee is in sight before a paid booking is cancelled', { german: true }, async traveller => {
  const { page, press, see } = traveller;
  await page.setViewportSize(SMALL);
  await openConfirmation(traveller, '70021');
  await press('Reservierung stornieren');
  await see('Erstatteter Betrag');
  const [refund, yes] = [
    await boxOf(traveller, 'Erstatteter Betrag'),
    await boxOf(traveller, 'Ja, Reservierung stornieren'),
  ];
  // The refund may end just where the button begins: 400 and 400 pass, 401 and 400 fail.
  assert.ok(refund.bottom <= yes.top, JSON.stringify([refund, yes]));
});

journey('a check-in goes on with the largest text', { german: true, largeText: true }, async traveller => {
  const { page, press, see } = traveller;
  await page.setViewportSize(SMALL);
  await openCheckInLink(traveller, '70001');
  await press('Jetzt einchecken');
  await see('Schritt 1 von 6');
  const { bottom } = await boxOf(traveller, 'Weiter');
  // With a bar of 40, say, the button has to end at 600 or higher up.
  assert.ok(bottom <= SMALL.height - PHONE_BARS.bottom, String(bottom));
});
