/*
 * Opens the confirmation page of a booking in several ways and follows what leads away from it:
 * cancelling, changing, saving, checking in and the back key. openBooking starts from a trip kept
 * on the phone, while other journeys look the booking up first; how it was reached matters for
 * where the back key leads and whether the question about saving comes. Where a lost or repeated
 * request matters, calls are counted in the log, because the page alone would not show them.
 */
import assert from 'node:assert/strict';

import { openConfirmation } from './harness/booking';
import { pressCheckInLink } from './harness/check-in';
import { keepTrips } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';
import { PHONE_BARS } from './harness/walk';

/** Opens a booking of Ann Lee, who is a guest on this phone, as from a link of the dashboard. */
async function openBooking(traveller: Traveller, booking: string) {
  // The trip is kept before the dashboard opens, so that the dashboard has it to offer when the
  // button is pressed.
  await keepTrips(traveller, { booking });
  await traveller.open('/dashboard');
  await traveller.press('View Rental Details');
  await traveller.page.waitForURL(/reservationConfirmation/);
}

/**
 * Counts calls that were made, answered or not: in the first journey both cancellations are
 * dropped, and the count is still 2.
 */
const countCalls = async ({ world }: Traveller, path: string) =>
  (await world.log()).filter(entry => entry.kind === 'api' && entry.path === path).length;

/** What a toast says must not take the place of a button, nor stand behind those of the phone. */
async function assertNothingBelowToast({ page }: Traveller) {
  const toast = await page.getByTestId('toast').boundingBox();
  // An invisible toast has no box and fails here. Its lower edge has to stay above the phone's
  // bar: with a window of 800 and a bar of 50, it may reach 750 at most.
  assert.ok(toast && toast.y + toast.height <= 915 - PHONE_BARS.bottom);
  // elementsFromPoint also lists what is covered, so a button hidden beneath the toast is found.
  // One point is tried, the centre: a toast at x 20 with a width of 360 is probed at 200.
  const isOwn = await page.evaluate(
    ([x, y]) => document.elementsFromPoint(x, y).every(found => !found.closest('[role=button]')),
    [toast.x + toast.width / 2, toast.y + toast.height / 2] as const,
  );
  assert.ok(isOwn);
}

/** The app logs what fails. */
const failures = { expectedErrors: /Request Errors|ERR_EMPTY_RESPONSE/ };

journey('a guest cancels a paid booking once, though two answers are lost', failures, async traveller => {
  const { press, see, dontSee, world, page } = traveller;
  await openBooking(traveller, '70021');
  // Both attempts take the same way, and the amount has to be shown each time before the
  // confirming press.
  const cancel = async () => {
    await press('Cancel Reservation');
    await see('£85.50');
    await press('Yes, Cancel Reservation');
  };

  // Without apply nothing is cancelled, so the booking has to remain on the page for a second
  // attempt.
  await world.plan({ path: 'reservations/cancel', drop: true });
  await cancel();
  await see("Sorry, we're having some network trouble.");
  await press('OK');
  await see('#70021');

  // Now the cancellation takes effect and only its answer is lost. The app has to find that out
  // without cancelling again, which the count of 2 at the end confirms.
  await world.plan({ path: 'reservations/cancel', drop: true, apply: true });
  await cancel();
  await page.waitForURL(/dashboard/);
  await see('Your reservation has been cancelled.');
  await dontSee('Add to Calendar');
  await assertNothingBelowToast(traveller);
  assert.equal(await countCalls(traveller, 'reservations/cancel'), 2);
});

journey(
  'a guest whose app is closed while a booking is cancelled is not asked to save it',
  async traveller => {
    const { press, world, page } = traveller;
    await openBooking(traveller, '70021');
    // The delay opens a gap in which the cancellation is under way, and the reload has to fall
    // into it.
    await world.plan({ path: 'reservations/cancel', delayMs: 1000 });
    await press('Cancel Reservation');
    await press('Yes, Cancel Reservation');
    // Reloading before the call is in the log could stop the request from being sent at all.
    await becomes(() => countCalls(traveller, 'reservations/cancel'), 1);
    await page.reload();
    await page.waitForURL(/dashboard/);
    // Waits until the reopened app has asked for its trips, so that the press below does not come
    // before the question could.
    await world.sent('trips/retrieve');
    // The question would lie above it.
    await press('Enter a pick up location');
    await page.waitForURL(/locationSearch/);
  },
);

journey('giving up a change leaves the booking as it was, also after a reload', async traveller => {
  const { press, see, dontSee, page, world } = traveller;
  await openBooking(traveller, '70021');
  await press('Modify/Cancel/Manage');
  const giveUpChange = async ({ reloads }: { reloads: boolean }) => {
    await press('Modify');
    await press('YES, CONTINUE');
    await page.waitForURL(/reviewAndReserve/);
    // The change has to outlast the reload, since Discard is pressed on it just as without one.
    if (reloads) await page.reload();
    await see('Ann Lee');
    // To the question the back key says no, and only then gives up.
    await press('Discard');
    await see('Discard Updates');
    await world.happens('app', 'back', {});
    await dontSee('Discard Updates');
    await world.happens('app', 'back', {});
    await page.waitForURL(/reservationConfirmation/);
    // The total has to be that of the booking before the change.
    await see('£105.50');
  };
  await giveUpChange({ reloads: false });
  // The second round also shows that the first has left a booking that can be changed again.
  await giveUpChange({ reloads: true });
  // One abort for each round. The count is awaited, because the page can change before the call is
  // in the log.
  await becomes(() => countCalls(traveller, 'reservations/modify/abort'), 2);
});

journey(
  'a guest who looks up a booking goes back there, and is asked once whether to keep it',
  async traveller => {
    const { open, press, type, see, page } = traveller;
    await open('/lookUpUpcomingRental');
    await type('Confirmation number*', '70001');
    await type('First name*', 'Ann');
    await type('Last name*', 'Lee');
    await press('Find rental');
    await see("It's time to check in for your hire!");
    // The reminder to check in comes first and has to be closed before the question about saving
    // shows.
    await press('{close}');
    await see('Save in My Rentals');
    // Behind the question the booking still shows, though the session has ended.
    await see('#70001');
    await press('Yes, Save Reservation');
    await page.waitForURL(/lookUpUpcomingRental/);

    // Nothing is typed again: the form still has to hold the number and both names.
    await press('Find rental');
    // The booking is kept by now, so the box is ticked, and leaving leads to the dashboard without
    // an answer to the question.
    await page.getByRole('checkbox', { name: 'Save Reservation in the App', checked: true }).waitFor();
    await press('Return to Dashboard');
    await page.waitForURL(/dashboard/);
  },
);

journey('the back key leads on from a booking whose check-in was left', async traveller => {
  const { open, press, see, type, page, world } = traveller;
  const goBack = () => world.happens('app', 'back', {});
  await open('/lookUpUpcomingRental');
  await type('Confirmation number*', '70007');
  await type('First name*', 'Ann');
  await type('Last name*', 'Lee');
  await press('Find rental');
  await press('Check in now');
  await page.waitForURL(/checkInStart/);
  // Inside the check-in the back key brings up the question whether to leave, instead of leaving
  // at once.
  await goBack();
  await press('Yes, leave check-in');
  await page.waitForURL(/reservationConfirmation/);
  await see('#70007');
  // From the booking the key has to lead to the look-up, not back into the check-in that was just
  // left.
  await goBack();
  await page.waitForURL(/lookUpUpcomingRental/);

  // Another booking now, reached through the check-in of a link. The look-up is still what lies
  // behind it.
  await pressCheckInLink(traveller, '70001');
  await press('Modify or cancel reservation');
  await press('Yes, leave check-in');
  await see('#70001');
  await goBack();
  await page.waitForURL(/lookUpUpcomingRental/);
});

journey('who looks into the check-in of a new booking is still asked whether to keep it', async traveller => {
  const { press, see, page, world } = traveller;
  // Counts the views of the confirmation page that were reported to web analytics; other entries
  // of the log are filtered out by kind, facility and name.
  const countViews = async () =>
    (await world.log()).filter(
      entry =>
        entry.kind === 'platform' &&
        entry.facility === 'webAnalytics' &&
        entry.args.name === 'reservationpage/confirmation',
    ).length;
  await openConfirmation(traveller, '70007');
  await press('Check in now');
  await page.waitForURL(/checkInStart/);
  await press('Close');
  await press('Yes, leave check-in');
  await page.waitForURL(/reservationConfirmation/);
  await see('#70007');
  await world.happens('app', 'back', {});
  await press('{close}');
  await see('Save in My Rentals');
  // One view for opening the booking and one for returning from the check-in. The back key and the
  // question about saving must not add a third.
  assert.equal(await countViews(), 2);
});

journey(
  'who books for a company reads that it is told, and that the trip stands in the calendar',
  async traveller => {
    const { press, see } = traveller;
    await openBooking(traveller, '70026');
    await see('The travel administrators for Sunways were emailed');
    await press('Modify/Cancel/Manage');
    // This entry is reached through the menu opened by the press before, so the order of the two
    // matters.
    await press('Add to Calendar');
    await see('Added to calendar');
  },
);
