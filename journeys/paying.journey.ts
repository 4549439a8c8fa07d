/*
 * Drives the app in a browser through paying for a booking: now or later, by a card on the
 * profile, a new card or a company's billing, as a guest or as a member. Shared steps lead from
 * the search to the review and on through the terms to the saved cards. The card page sits in an
 * iframe and is pressed by the wording of its buttons. Trouble is planned on the world before the
 * press that sends the request, and the world's log tells afterwards how many commits went out.
 */
import assert from 'node:assert/strict';

import { comeBackAt } from './harness/away';
import { searchAgain } from './harness/booking';
import { keepTrips } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** Chooses the one class that can be paid now, and how to pay for it, and goes on without extras. */
async function reviewBooking(
  traveller: Traveller,
  option: 'Pay Now' | 'Pay Later',
  { reloads = false }: { reloads?: boolean } = {},
) {
  const { press, page } = traveller;
  await searchAgain(traveller);
  await press('Continue');
  await press(/Vehicle type is Intermediate/);
  if (reloads) {
    // The wait comes first so that the reload hits the page with the payment options and not the
    // one before it.
    await page.waitForURL(/selectPaymentOption/);
    await page.reload();
    // Nobody knows any more which car it was.
    await press(/Vehicle type is Intermediate/);
  }
  await press(option);
  await press('Continue to Equipment');
  await press('Continue to review');
  await page.waitForURL(/reviewAndReserve/);
}

/** From the review to the saved cards. */
async function showCards(traveller: Traveller) {
  const { press, page } = traveller;
  await press(/^Select Payment Method/);
  await acceptTerms(traveller);
  // The $ matters: reservationPaymentMethodWebview, where a new card is entered, begins with the
  // same words and would match without it.
  await page.waitForURL(/reservationPaymentMethod$/);
}

/**
 * Waits for no page itself, since what follows differs: saved cards for a member, the driver's
 * form for a guest who books, the card page for a guest who changes a booking.
 */
async function acceptTerms({ press, page }: Traveller) {
  await page.getByTestId('prepayAcceptanceTermsModalCheckbox').click();
  await press('Continue');
}

/**
 * Playwright matches parts of a text by default, so without exact 'Accept' would also fit 'Accept,
 * reported twice'.
 */
const pressOnCardPage = ({ page }: Traveller, button: string) =>
  page.frameLocator('iframe').getByText(button, { exact: true }).click();

const isConfirmed = ({ page }: Traveller) => page.waitForURL(/reservationConfirmation/);

/**
 * Counts requests, not bookings: a commit whose answer was dropped is in the log too, whether or
 * not it was applied.
 */
const countCommits = async ({ world }: Traveller) =>
  (await world.log()).filter(entry => entry.kind === 'api' && entry.path === 'reservations/commit').length;

/** The app logs what fails. */
const failures = { expectedErrors: /Request Errors|ERR_EMPTY_RESPONSE/ };

journey('a guest compares paying now and later, and pays now', failures, async traveller => {
  const { press, see, type, world, page } = traveller;
  await reviewBooking(traveller, 'Pay Later');
  await see('£115.00');
  // Asked for once more, it would switch back.
  await world.plan({ method: 'GET', path: 'reservations/prepay/flop', drop: true, apply: true });
  // 115.00 - 9.50 = 105.50. The flop planned above takes effect but its answer is lost, so the new
  // price has to show without a second flop.
  await press('Switch to Pay Now and save £9.50*');
  await see('£105.50');
  await press('Switch to Pay Later for £9.50* more');
  await see('£115.00');
  await press('or save £9.50* if you pay now');
  await press(/^Add Driver Details/);
  // Not showCards: the guest has no saved cards to choose from and goes from the terms to the
  // form.
  await acceptTerms(traveller);
  await type('First name*', 'Gwen');
  await type('Last name*', 'Guest');
  await type('Phone number*', '07700900123');
  await type('Email address*', 'gwen@example.com');
  await press('Continue to Payment');
  await pressOnCardPage(traveller, 'Accept');
  await isConfirmed(traveller);
  assert.match(page.url(), /isModify=false/);
  await see('Credit Card Charged');
  // Cancelling speaks of an amount paid, which fits a booking paid now and not the Pay Later it
  // began with.
  await press('Cancel Reservation');
  await see('Original Amount Paid');
});

journey(
  'a member pays once, though the page reports twice and the answer is lost',
  failures,
  async traveller => {
    const { press, world, page } = traveller;
    await world.signIn('alice@example.com');
    await reviewBooking(traveller, 'Pay Now');
    await showCards(traveller);
    await page.getByRole('button', { name: 'Mastercard ••••4444' }).click();
    await press(/^Continue/);
    // Planned before the card page is accepted, because that is what sends the commit. The booking
    // is made, yet the app gets no answer.
    await world.plan({ path: 'reservations/commit', drop: true, apply: true });
    await pressOnCardPage(traveller, 'Accept, reported twice');
    await isConfirmed(traveller);
    // Read after the confirmation has come up. Neither the second report nor the lost answer may
    // have led to a second commit.
    assert.equal(await countCommits(traveller), 1);
  },
);

journey('a member whose card is refused pays later', failures, async traveller => {
  const { press, see, world, page } = traveller;
  await world.signIn('alice@example.com');
  await reviewBooking(traveller, 'Pay Now');
  await showCards(traveller);
  await press('New One-Time Payment Method');
  await pressOnCardPage(traveller, 'Accept, but paying now is not allowed');
  await see('You cannot pay now.');
  // Back to the saved cards, so the next attempt starts from there and not from the review.
  await press('Cancel');
  await press('New One-Time Payment Method');
  await pressOnCardPage(traveller, 'Accept, but the payment fails');
  await see('Your card could not be charged.');
  await press('OK');
  // The failed payment has led back to the review. The terms were accepted before and are not
  // asked for again, which is why showCards would not fit here.
  await press(/^Select Payment Method/);
  await press('New One-Time Payment Method');
  await pressOnCardPage(traveller, 'Decline');
  await see('You have not been charged.');
  await press('Pay Later');
  await see('£115.00');
  // Paying later is chosen but nothing is booked yet: the page is still the review, now with the
  // price of 115.00 instead of 105.50.
  assert.match(page.url(), /reviewAndReserve/);
});

journey(
  'a new card on the profile pays for the booking, though the way there is reloaded',
  async traveller => {
    const { press, see, world, page } = traveller;
    await world.signIn('alice@example.com');
    await reviewBooking(traveller, 'Pay Now', { reloads: true });
    await showCards(traveller);
    // What was filled in is gone, so nobody pays before they have seen the booking again.
    await page.reload();
    // The reload on the page of saved cards leads back to the review, so the terms have to be
    // accepted a second time.
    await page.waitForURL(/reviewAndReserve/);
    await showCards(traveller);
    await press('Add Payment Method to Profile');
    await page.frameLocator('iframe').getByLabel('Card number').fill('5555 5555 5555 4242');
    // This Accept puts the card on the profile; the one further down pays with it.
    await pressOnCardPage(traveller, 'Accept');
    await see('••••4242');
    await press(/^Continue/);
    await pressOnCardPage(traveller, 'Accept');
    await isConfirmed(traveller);
  },
);

journey('a guest takes more for a paid booking, and is charged anew once', failures, async traveller => {
  const { open, press, see, world } = traveller;
  await keepTrips(traveller, { booking: '70021' });
  await open('/dashboard');
  await press('View Rental Details');
  await press('Modify/Cancel/Manage');
  await press('Modify');
  await press('YES, CONTINUE');
  await see('Original Amount Refundable:');
  await press('No Extras Added');
  await press('Continue to Equipment');
  await press(/^Child seat, /);
  await press('Continue');
  await press('Continue to review');
  await see('£129.50');

  await press(/^Add Payment Method/);
  await acceptTerms(traveller);
  // Dropped without apply, the commit changes nothing, and the guest is told of the trouble and
  // lands on the review again.
  await world.plan({ path: 'reservations/commit', drop: true });
  await pressOnCardPage(traveller, 'Accept');
  await see("Sorry, we're having some network trouble.");
  await press('OK');
  await see('Original Amount Refundable:');
  await press(/^Add Payment Method/);
  // This time the commit is applied and only its answer is lost, so the journey must end at the
  // confirmation and not in another attempt.
  await world.plan({ path: 'reservations/commit', drop: true, apply: true });
  await pressOnCardPage(traveller, 'Accept');
  await isConfirmed(traveller);
  await see('#70021');
  await see('Child seat');
  // One commit for each Accept: 1 that did nothing + 1 that was applied = 2. A third would mean
  // the app had sent one again by itself.
  assert.equal(await countCommits(traveller), 2);
});

journey('a company that is to be billed still is after a look at paying now', async traveller => {
  const { press, see, dontSee, type, world, page } = traveller;
  await world.signIn('carl@example.com');
  await searchAgain(traveller);
  await press('Continue');
  await press(/Vehicle type is Intermediate/);
  await press('Pay Later');
  await press('Continue to Equipment');
  await press('Continue to review');
  await press('Close');
  await page.getByRole('checkbox', { name: 'Use billing' }).click();
  await see('Bill to Acme Ltd');
  await press(/^Switch to Pay Now/);
  // Billing is offered only with Pay Later, so the checkbox goes while the choice behind it has to
  // be kept.
  await dontSee('Use billing');
  await press('Add Your Information');
  await type('Cost centre', 'Sales');
  await press('Submit');
  await showCards(traveller);
  await press('New One-Time Payment Method');
  await page.waitForURL(/reservationPaymentMethodWebview/);
  await press('{Go back}');
  await press(/^Switch to Pay Later/);
  await see('Bill to Acme Ltd');
  // With the company billed there is no card page: the booking is confirmed straight from the
  // review.
  await press(/^Book Now/);
  await isConfirmed(traveller);
});

journey('a card of a booking is entered anew, also while the profile is locked', async traveller => {
  const { press, see, world, page } = traveller;
  await world.signIn('alice@example.com');
  await reviewBooking(traveller, 'Pay Now');
  await showCards(traveller);
  await press('Edit', { near: '••••0005' });
  await page.waitForURL(/editPaymentMethodsWebView/);
  // The card page is open when the time away runs out. Accepting it must still work and lead back
  // to the booking's cards, without a password being asked for.
  await comeBackAt('08:10', traveller);
  await pressOnCardPage(traveller, 'Accept');
  await page.waitForURL(/reservationPaymentMethod/);
  await see('••••0005');
});
