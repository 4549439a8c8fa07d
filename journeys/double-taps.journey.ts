/*
 * Taps twice, or too early, or slightly beside the button, and checks that the app does what a
 * single deliberate tap would do. doubleTapper supplies the pairs of taps for three of the
 * journeys, and countCalls shows from the log how many requests reached the server. The other two
 * time single taps themselves, because there the pause between taps is the point.
 */
import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';

import { chooseCar, openConfirmation, searchAgain } from './harness/booking';
import { openCheckInLink } from './harness/check-in';
import { journey, type Traveller } from './harness/journey';
import { tapTwice } from './harness/person';

const countCalls = async ({ world }: Traveller, path: string) =>
  (await world.log()).filter(entry => entry.kind === 'api' && entry.path === path).length;

/** Whoever taps twice out of habit. Quicker or slower, as people are. */
function doubleTapper({ page }: Traveller) {
  // The count belongs to one journey and alternates the pause between the two taps: 120 ms for the
  // first pair, 250 for the second, 120 again for the third. Adding or removing a tap therefore
  // changes the rhythm of all that follow.
  let count = 0;
  return (name: string | RegExp, below?: number) => {
    count += 1;
    const button = page.getByRole('button', { name, exact: true }).filter({ visible: true });
    return tapTwice(button, count % 2 ? 120 : 250, below);
  };
}

journey('a guest who taps twice books what was read, and once', async traveller => {
  const { press, type, see, page } = traveller;
  const tap = doubleTapper(traveller);
  await searchAgain(traveller, { id: '7001' });
  await tap('Continue');
  await page.waitForURL(/vehicleClass/);
  await tap(/Vehicle type is Economy/);
  await tap(/^Continue to Equipment/, 30);
  await press(/^Child seat, /);
  await press('Continue');
  // Each of these taps counts.
  await tap('Child seat: 2');
  await see('3');
  await tap(/^Continue to review/);
  await page.waitForURL(/reviewAndReserve/);
  await tap('{Go back}');
  await page.waitForURL(/vehicleExtras/);
  await tap(/^Continue to review/);
  await tap(/^Add Driver Details/);
  await type('First name*', 'Gwen');
  await type('Last name*', 'Guest');
  await type('Phone number*', '07700900123');
  await type('Email address*', 'gwen@example.com');
  await tap('Continue', 30);
  await see('Gwen Guest');
  // Nothing may be booked before the last button, even though every step so far was tapped twice.
  // After that button the count must be exactly 1.
  assert.equal(await countCalls(traveller, 'reservations/commit'), 0);
  await tap(/^Book Now/);
  await page.waitForURL(/reservationConfirmation/);
  assert.equal(await countCalls(traveller, 'reservations/commit'), 1);
});

journey('two taps on "Cancel" only ask whether to cancel', async traveller => {
  const { see, press } = traveller;
  const tap = doubleTapper(traveller);
  await openConfirmation(traveller, '70021');
  await press('Modify/Cancel/Manage');
  await tap('Cancel');
  await see('Yes, Cancel Reservation');
  await press('No, Keep Current Reservation');
  await see('#70021');
  assert.equal(await countCalls(traveller, 'reservations/cancel'), 0);
});

const refused = { expectedErrors: /Request Errors/ };

journey('a message stays until it can have been read', refused, async traveller => {
  const { world, see, dontSee, press, page } = traveller;
  await openConfirmation(traveller, '70021');
  await press('Modify/Cancel/Manage');
  await press('Cancel');
  // The refusal is planned before the cancellation is confirmed. It comes 300 ms late, so the
  // message appears under a finger that may still be tapping.
  await world.plan({
    path: 'reservations/cancel',
    delayMs: 300,
    messages: [{ code: 'KWT0001', message: 'Not today.' }],
  });
  await press('Yes, Cancel Reservation');
  const close = page.getByRole('button', { name: 'Close', exact: true }).filter({ visible: true });
  // Looks in each frame: to wait for the button could take as long as the message is kept.
  await page.waitForFunction(() => document.body.innerText.includes('Not today.'));
  // This first tap comes as soon as the text is there, and must not close the message. After 600
  // ms the text has to be there still, and the second tap then closes it.
  await close.tap();
  await pause(600);
  await see('Not today.');
  await close.tap();
  await dontSee('Not today.');
  await see('#70021');
});

journey('a steady finger goes back page by page, also when its first tap missed', async traveller => {
  const { page } = traveller;
  await searchAgain(traveller);
  await chooseCar(traveller);
  const arrow = page.getByRole('button', { name: '{Go back}' }).filter({ visible: true });
  const box = await arrow.boundingBox();
  assert.ok(box);
  // Taps are placed relative to the right edge of the arrow. With x 10 and width 40 the edge is
  // 50: the first tap lands at 58 and misses, the later ones at 48 and hit.
  const edge = box.x + box.width;
  const tap = (x: number) => page.touchscreen.tap(x, box.y + box.height / 2);
  await tap(edge + 8);
  // One tap has to lead back exactly one page each time. A tap that was swallowed because of the
  // miss before it, or counted twice, would end on the wrong address.
  for (const route of [/vehicleExtras/, /vehicleClass/, /ldtScreen/]) {
    await pause(350);
    await tap(edge - 2);
    await page.waitForURL(route);
  }
});

journey('two taps skip no step of a check-in', async traveller => {
  const { page } = traveller;
  const tap = doubleTapper(traveller);
  await openCheckInLink(traveller, '70001');
  // Each address is awaited before the next pair of taps, so a second tap that went through to the
  // following page would show up as a skipped step.
  await page.waitForURL('/checkInStart');
  await tap('Check in now');
  await page.waitForURL('/headStart');
  await tap('Continue');
  await page.waitForURL('/confirmReservationDetails');
});
