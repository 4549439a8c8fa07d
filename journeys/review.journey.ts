/*
 * Takes a booking from the review to its confirmation under awkward conditions: a lost answer, a
 * double press, a link that leads away, a company's questions, and a driver who may not rent.
 * reviewCar brings most journeys to the review. Afterwards findBooked reads the reservation from
 * the server, to be compared with the texts seen before booking, and countCommits shows whether it
 * was sent more than once.
 */
import assert from 'node:assert/strict';

import type { Reservation } from '../src/client-library/records';
import { chooseCar, searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

/**
 * Shared by the planned faults, the search for the sent request and the count, so that all of them
 * mean the same request.
 */
const COMMIT = 'reservations/commit';

/** Chooses an economy car with a child seat, and goes on to the page where it is booked. */
async function reviewCar(traveller: Traveller): Promise<void> {
  await searchAgain(traveller);
  await chooseCar(traveller);
}

/** Class, chosen extras, total and driver, as the server has them. */
async function findBooked({ world }: Traveller): Promise<string[]> {
  const { prax } = await world.call<{ prax: { reservation: Reservation } }>('GET', 'session/current');
  const { car_class_details: car, driver_info: driver, confirmation_number } = prax.reservation;
  // A reservation in progress has the same fields. The number is what shows that it was really
  // booked.
  assert.ok(confirmation_number);
  // Without a car or a rate, the empty list leaves rate undefined. The result then holds empty
  // texts, and the comparison fails where the value is missing.
  const [rate] = car?.vehicle_rates ?? [];
  // The order has to match the lists called shown, as in "Economy", "Child seat", "£124.00", "Gil
  // Guest". Extras with quantity 0 are merely on offer and are left out; several chosen ones would
  // each add an entry.
  return [
    car?.name ?? '',
    ...(rate?.extras.equipment ?? []).filter(extra => extra.selected_quantity > 0).map(({ name }) => name),
    rate?.price_summary.estimated_total_view.format ?? '',
    `${driver?.first_name} ${driver?.last_name}`,
  ];
}

/** How many cars were booked: their numbers count on. */
const countCommits = async ({ world }: Traveller) =>
  (await world.log()).filter(entry => entry.kind === 'api' && entry.path === COMMIT).length;

journey(
  'a guest books a car with a child seat, although the answer is lost',
  { expectedErrors: /Failed to load|ERR_|Request Errors/ },
  async traveller => {
    const { press, see, type, world, page } = traveller;
    await reviewCar(traveller);
    await press('Add Driver Details');
    await type('First name*', 'Gil');
    await type('Last name*', 'Guest');
    // As people type it, key by key.
    await page.getByLabel('Phone number*').pressSequentially('+44 7700 900123');
    await type('Email address*', 'gil@example.com');
    await press('Continue');
    const shown = ['Economy', 'Child seat', '£124.00', 'Gil Guest'];
    for (const text of shown) await see(text);

    // The booking is carried out but its answer never arrives, so the app has to find out by
    // itself that it succeeded.
    await world.plan({ path: COMMIT, drop: true, apply: true });
    await press(/^Book Now/);
    await page.waitForURL(/reservationConfirmation/);
    assert.deepEqual(await findBooked(traveller), shown);
    // Sending the booking again would be the obvious reaction to the lost answer, and could book a
    // second car.
    assert.equal(await countCommits(traveller), 1);
    const { driver_info } = (await world.sent(COMMIT)).body as { driver_info: { phone: object } };
    // "+44 7700 900123" is sent in parts: the prefix becomes the country GB, and the spaces are
    // gone from the number.
    assert.deepEqual(driver_info.phone, {
      phone_number: '7700900123',
      country_code: 'GB',
      phone_type: 'HOME',
    });
  },
);

journey('a member takes another car at the last moment, presses twice, and books once', async traveller => {
  const { press, see, world, page } = traveller;
  await world.signIn('alice@example.com');
  await reviewCar(traveller);
  await see('You have points to redeem');
  // The notice about points has to be closed before the review can be used. Other journeys with
  // Alice do the same.
  await press('Close');
  await see('Alice Jones');
  await press(/^Press to edit the vehicle clas/);
  await press('Continue');
  await page.waitForURL(/vehicleClass/);
  await press(/Vehicle type is Full size/);
  await press('Continue');
  // A new class leads through the equipment again, where the child seat chosen earlier must still
  // be selected.
  await press('Continue to Equipment');
  await press('Continue to review');
  await page.waitForURL(/reviewAndReserve/);
  // The total falls from the £124.00 of the economy car to £94.00, so a price left over from the
  // first choice would be noticed.
  const shown = ['Full size', 'Child seat', '£94.00', 'Alice Jones'];
  for (const text of shown) await see(text);

  // Half a second keeps the first request open while the second click of the double press arrives.
  await world.plan({ path: COMMIT, delayMs: 500 });
  await page.getByRole('button', { name: /^Book Now/ }).dblclick();
  await page.waitForURL(/reservationConfirmation/);
  assert.deepEqual(await findBooked(traveller), shown);
  assert.equal(await countCommits(traveller), 1);
});

journey('who is led away while a booking is made hears of it, and sees it', async traveller => {
  const { press, see, world, page } = traveller;
  await world.signIn('alice@example.com');
  await reviewCar(traveller);
  await press('Close');
  await world.plan({ path: COMMIT, delayMs: 3000 });
  await press(/^Book Now/);
  // The link comes while the booking is still on its way, within its three seconds of delay.
  await world.happens('app', 'link', { url: 'https://gb.kovara.example/en/home.html' });
  await page.waitForURL(/dashboard/);
  await see("You've already booked");
  await press('Got It');
  await see('Reservation confirmed');
  // The result is not compared here. The call is made for the assertion inside it, that there is a
  // confirmation number.
  await findBooked(traveller);
});

journey(
  "a company's answers stand on the review, can be changed there, and go with the booking",
  { expectedErrors: /Request Errors/ },
  async traveller => {
    const { press, type, see, world, page } = traveller;
    // The same words name the button that opens the field and then the field itself.
    const account = 'Add promotion or corporate account number';
    await world.signIn('alice@example.com');
    await searchAgain(traveller);
    await press(account);
    await type(account, 'FIELD1');
    await press('Continue');
    await type('Project code', 'P-7');
    await page.getByRole('button', { name: 'Department' }).click();
    // Accepts the department the picker offers first, without choosing another. It is the "SAL"
    // among the answers below.
    await press('Done');
    await press('Submit');
    await page.waitForURL(/vehicleClass/);
    await press(/Vehicle type is Economy/);
    await press('Continue to Equipment');
    await press('Continue to review');
    await press('Close');
    // Pressing an answer on the review opens the form again. The remark was left empty the first
    // time, which the form allows.
    await press('Project code');
    await type('Remarks (Optional)', 'Blue door');
    await press('Submit');
    await page.waitForURL(/reviewAndReserve/);
    for (const text of ['Paperwork Ltd', 'P-7', 'Blue door']) await see(text);
    await press(/^Book Now/);
    await page.waitForURL(/reservationConfirmation/);
    const { prax } = await world.call<{ prax: { reservation: Reservation } }>('GET', 'session/current');
    const answers = prax.reservation.additional_information?.map(({ value }) => value);
    // The server must have the answers in the order of the questions, with the late remark beside
    // the two given earlier.
    assert.deepEqual(answers, ['P-7', 'SAL', 'Blue door']);
  },
);

journey(
  'whoever may not rent learns it after signing in, and reaches somebody who helps',
  async traveller => {
    const { press, type, see, world } = traveller;
    await reviewCar(traveller);
    await press('Add driver details');
    await press('Sign in');
    await type('Email / Member Number', 'dan@example.com');
    await type('Password', 'Secret123');
    await press('Sign in');
    // The block is tied to the member, so it can only show after the sign-in, when the car has
    // long been chosen.
    await see(/can't rent you a vehicle until it is resolved/);
    await press('Contact Us');
    // Any telephone number will do. What counts is that the phone is asked to start a call.
    assert.match(String((await world.asked('links', 'open')).args.url), /^tel:/);
  },
);
