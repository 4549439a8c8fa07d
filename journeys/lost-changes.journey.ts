/*
 * Lets the server change a booking while its answer is lost, and checks that the new price is
 * shown before anything is booked. `openReview` prepares the booking by calls to the server and
 * opens its last page. The row's `press` then sends the change, the network goes and comes back,
 * and the main button is pressed twice: the first press must bring up the new total, the second
 * must book once. The log of the sandbox gives the number of commits.
 */
import assert from 'node:assert/strict';

import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';

/** A booking at its last page, and a change of it that the server makes, though nobody hears so. */
interface Change {
  name: string;
  /** The number of a booking that is changed, or the car of a new one and how it is paid. */
  of: string | object;
  /** Who books; Alice Jones when absent. */
  isAnn?: boolean;
  /** Who could pay with points hears of that first. */
  isInvited?: boolean;
  /** What the page says before and after. */
  shown: string;
  /**
   * The total after the change. It differs from `shown` in every row, or the page could not be
   * seen to have caught up.
   */
  booked: string;
  /** The call of the change. */
  path: string;
  /**
   * When absent the call is a POST, as set where the row is unpacked.
   */
  method?: 'GET';
  /** Makes it, and what leads back from there. */
  press: (traveller: Traveller) => Promise<void>;
  /**
   * Needed where `press` leaves the review page, as the rest of the journey goes on there.
   */
  goBack?: (traveller: Traveller) => Promise<void>;
  /** Whoever pays now accepts that first. The card is not entered before the page has shown what it pays. */
  paysNow?: boolean;
}

const changes: Change[] = [
  {
    name: 'a better car',
    of: { car_class_code: 'ECAR' },
    isInvited: true,
    shown: '£100.00',
    booked: '£115.00',
    path: 'reservations/upgrade/select',
    press: ({ press }) => press('Upgrade Now'),
  },
  {
    name: 'no more points',
    of: { car_class_code: 'ICAR', redemption_day_count: 2 },
    shown: '£45.00',
    booked: '£115.00',
    path: 'reservations/selectCarClass',
    press: ({ press }) => press('Remove Points'),
  },
  {
    name: 'paying later',
    of: { car_class_code: 'ICAR', prepay_selected: true },
    shown: '£105.50',
    booked: '£115.00',
    path: 'reservations/prepay/flop',
    method: 'GET',
    press: ({ press }) => press(/^Switch to Pay Later/),
    paysNow: true,
  },
  {
    name: 'paying a paid booking later',
    of: '70021',
    isAnn: true,
    shown: '£105.50',
    booked: '£115.00',
    path: 'reservations/prepay/flop',
    method: 'GET',
    press: ({ press }) => press(/^Switch to Pay Later/),
    paysNow: true,
  },
  {
    name: 'another car for a booking',
    of: '70031',
    isInvited: true,
    shown: '£100.00',
    booked: '£115.00',
    path: 'reservations/selectCarClass',
    // The first two presses lead through the pages for the car, and the third sends the change.
    press: async ({ press }) => {
      await press(/^Press to edit the vehicle clas/);
      await press(/Vehicle type is Intermediate/);
      await press('Pay Later');
    },
    // Two pages were opened on top of the review, so it takes two steps back.
    goBack: async ({ press }) => {
      await press('{Go back}');
      await press('{Go back}');
    },
  },
  {
    name: 'a protection for a booking',
    of: '70031',
    isInvited: true,
    shown: '£100.00',
    booked: '£130.00',
    path: 'reservations/extras/update',
    press: async ({ press }) => {
      await press('No Extras Added');
      await press(/^Damage waiver, /);
    },
    // Only the page of the extras lies on top of the review here.
    goBack: ({ press }) => press('{Go back}'),
  },
];

/**
 * The calls build on one another: a booking is retrieved before its change is started, and a new
 * one is initiated before a car is selected. They come before the page is opened, which then finds
 * the booking as it stands.
 */
async function openReview(
  { world, open, press }: Traveller,
  { of, isAnn, isInvited }: Change,
): Promise<void> {
  await world.signIn(isAnn ? 'ann@example.com' : 'alice@example.com');
  if (typeof of === 'string') {
    const names = isAnn ? 'firstName=Ann&lastName=Lee' : 'firstName=Alice&lastName=Jones';
    await world.call('GET', `reservations/retrieve?confirmationNumber=${of}&${names}`);
    await world.call('POST', 'reservations/modify/start', {});
  } else {
    await world.call('POST', 'reservations/initiate', {
      pickup_location_id: '1001',
      return_location_id: '1001',
      pickup_time: '2026-07-06T10:00',
      return_time: '2026-07-09T10:00',
      one_way_rental: false,
      renter_age: 30,
      show_redemption_rate_to_client: true,
    });
    // The object from the row is the body of the call, so it sets the car, the points and the way
    // of paying together.
    await world.call('POST', 'reservations/selectCarClass', of);
    await world.call('GET', 'reservations/upgrade/rates');
  }
  await open('/reviewAndReserve');
  // The invitation has to be closed before the page beneath it can be used.
  if (isInvited) await press('Close');
}

for (const change of changes) {
  // The row's `press` is renamed because the traveller has a `press` too, and both are used below.
  const { name, shown, booked, path, method = 'POST', press: make, goBack, paysNow } = change;
  journey(
    `${name}, without an answer, is not booked before the page has shown it`,
    { expectedErrors: /Request Errors|ERR_|Failed to load|Error/ },
    async traveller => {
      const { press, see, world, page } = traveller;
      const isThere = (isConnected: boolean) => world.phone({ network: { isConnected } });
      const countCommits = async () =>
        (await world.log()).filter(entry => entry.kind === 'api' && entry.path === 'reservations/commit')
          .length;
      // Pages underneath may hold the same button, so only the visible one is pressed.
      const pressMain = () => page.getByTestId('reservationButton').filter({ visible: true }).click();

      await openReview(traveller, change);
      await see(shown);
      // Planned after the page has opened, so that the plan meets the change and no call before
      // it. The delay leaves time to find the call in the log before it has ended.
      await world.plan({ path, method, apply: true, drop: true, delayMs: 900 });
      await make(traveller);
      // An entry without an answer means that the server has the call. Cutting the network earlier
      // could keep the change from reaching it at all.
      const isUnderWay = async () =>
        (await world.log()).some(entry => entry.kind === 'api' && entry.path === path && !entry.answer);
      await becomes(isUnderWay, true);
      await isThere(false);
      await press('OK');
      await isThere(true);
      await goBack?.(traveller);

      // The app has not heard of the change, so the old price is still there: £100.00 in the first
      // row, although the server already has £115.00.
      await see(shown);
      await pressMain();
      if (paysNow) {
        await page.getByTestId('prepayAcceptanceTermsModalCheckbox').click();
        await press('Continue');
      }
      await see(`Total now: ${booked}`);
      // The first press may only bring up the new total. A commit here would book a price that
      // nobody had seen.
      assert.equal(await countCommits(), 0);
      await press('Got It');
      await see(booked);
      // Pressed without accepting anything again, since the rows with `paysNow` have by now
      // changed to paying later.
      await pressMain();
      await page.waitForURL(/reservationConfirmation/);
      await see(booked);
      assert.equal(await countCommits(), 1);
    },
  );
}
