/*
 * Follows what people add to a booking on its way to the review: the driver, delivery and
 * collection, and a flight. Three journeys start a new search and let takeCar lead them to the
 * page where the details are asked for; the other two open the confirmation of booking 70024 and
 * change it. Most checks read the screen, while the change of town also looks at the reservation
 * that the world holds in the end.
 */
import assert from 'node:assert/strict';

import { openConfirmation, searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

/** Takes the first car without extras. Twin Terminals first asks for the flight. */
async function takeCar({ press, page }: Traveller) {
  // Has to start on the page whose Continue leads to the cars. The last press is not followed by a
  // wait for a page, so callers go on with something that exists only where they expect to arrive.
  await press('Continue');
  await page.waitForURL(/vehicleClass/);
  await press(/Vehicle type is Economy/);
  await press('Continue to Equipment');
  await press('Continue to review');
}

/**
 * This is a click, not a set value: on a box that is already ticked it would take the tick away.
 */
const tick = ({ page }: Traveller, name: string) => page.getByRole('checkbox', { name }).click();

journey('a guest is remembered, until a sign-in knows better', async traveller => {
  const { press, type, read, see, page, world } = traveller;
  await searchAgain(traveller);
  await takeCar(traveller);
  await press('Add driver details');
  await see("We'll send your confirmation here.");
  await type('First name*', 'Guest');
  await press('Clear');
  assert.equal(await read('First name*'), '');
  await type('First name*', 'Gwen');
  await type('Last name*', 'Guest');
  await type('Phone number*', '07700900123');
  await type('Email address*', 'gwen@example.com');
  await tick(traveller, 'Remember my details for next time.');
  await press('Continue');
  await see('Gwen Guest');

  await searchAgain(traveller);
  await takeCar(traveller);
  // The name now stands where 'Add driver details' stood the first time, which shows that the
  // details outlived the first booking.
  await press('Gwen Guest');
  await press('Sign in');
  await page.waitForURL(/signIn/);
  // Thinking better of it changes nothing.
  await world.happens('app', 'back', {});
  await page.waitForURL(/driverDetails/);
  await press('{Go back}');
  await press('Gwen Guest');
  assert.equal(await read('Email address*'), 'gwen@example.com');
  // A third address, neither the guest's nor the member's, so the check after signing in can tell
  // whose address fills the field.
  await type('Email address*', 'somebody@example.com');
  await press('Sign in');
  await type('Email / Member Number', 'carl@example.com');
  await type('Password', 'Secret123');
  await press('Sign in');
  await see('Acme Ltd');
  await press('Continue at Current Rate');
  await see('Carl Meyer');
  assert.match(await read('Email address*'), /^c•+@example.com$/);
  await press('Continue');
  await page.waitForURL(/reviewAndReserve/);
  await see('Carl Meyer');
});

journey('a company has the car brought to any address and fetched at its depot', async traveller => {
  const { press, type, see, page } = traveller;
  const account = 'Add promotion or corporate account number';
  await searchAgain(traveller);
  await press(account);
  await type(account, 'CORP1');
  await takeCar(traveller);
  await press('Add Delivery or Collection');
  await tick(traveller, 'I want my rental delivered.');
  await type('Street address*', '7 Hill Street');
  await type('City*', 'Northport');
  await type('Post code*', 'NP1 1AA');
  await type('Phone number*', '07700 900555');
  await tick(traveller, 'I want my rental collected.');
  // Both sites and the second phone number are still open.
  await press('Save');
  await press('South depot');
  // With both boxes ticked the form has two countries and two phone numbers. The last of each
  // belongs to the collection, and the delivery's number must stay as it was typed.
  await page.getByRole('button', { name: 'Select Country' }).last().click();
  await press('Germany');
  await page.getByLabel('Phone number*').last().fill('0151 12345678');
  await press('Save');
  await page.waitForURL(/reviewAndReserve/);
  await see('7 Hill Street');
  await see('9 Quay');

  // The driver has a phone of yet another country.
  await press('Add driver details');
  await press(/^Select Country/);
  await press('France');
  await see('+33');
  await press('{Go back}');
  // Each number keeps the country it was entered with, although France was chosen for the driver
  // since: 07700 900555 loses its leading 0 behind +44, and 0151 12345678 becomes +4915112345678.
  await see('+447700900555');
  await see('+4915112345678');
});

journey('whoever changes a booking finds the depot ticked that was chosen', async traveller => {
  const { press, see, page } = traveller;
  await openConfirmation(traveller, '70024');
  await press('Modify Reservation');
  await page.waitForURL(/reviewAndReserve/);
  await press(/2 Dock Road/);
  await see('I want my rental collected.');
  // The wait is the check itself: it rejects if no icon becomes visible inside this one depot.
  await page.getByTestId('collection_S1').getByTestId('Selected_Icon').waitFor();
});

journey('who changes to another town reads that the car is no longer brought', async traveller => {
  const { press, type, see, dontSee, page, world } = traveller;
  await openConfirmation(traveller, '70024');
  await press('Modify Reservation');
  await see('2 Dock Road');
  // The confirmation that slides away names the branch too.
  await press('Press to edit the pick up location, Northport City');
  await page.waitForURL(/ldtScreen/);
  await press('Northport City');
  await type('Enter a pick up location', 'northport');
  await press('Select', { near: 'Northport Harbour' });
  await press('Select date', { near: 'PICK-UP' });
  for (const name of ['Wednesday 17 June', 'Friday 19 June']) await press(name);
  for (const next of ['pick-up time', 'return time', 'Promotion Applied']) {
    await press('Continue');
    // Waiting for the words of the next step keeps the following Continue from being pressed on
    // the step that is just being left.
    await see(next);
  }
  await press('Continue');
  await press(/Vehicle type is Economy/);
  await press('Continue to Equipment');
  await press('Continue to review');
  await see('We no longer deliver the car');
  await see('We no longer collect the car');
  await dontSee('2 Dock Road');
  await page.getByTestId('reservationButton').filter({ visible: true }).click();
  await page.waitForURL(/reservationConfirmation/);
  const { booking, delivery, collection } = (await world.state()).reservations['70024'] ?? {};
  // Should the reservation be missing, all three values would be undefined and the branch '1004'
  // would fail the comparison, so the two undefined ones cannot pass by accident.
  assert.deepEqual([booking?.pickupBranch, delivery, collection], ['1004', undefined, undefined]);
});

journey('whoever lands at an airport with several terminals says with which flight', async traveller => {
  const { press, type, see, read, page } = traveller;
  await searchAgain(traveller, { id: '4001' });
  await takeCar(traveller);
  await see('This airport has several terminals.');
  await type('Flight number (Optional)', 'BB 12');
  await page.getByRole('button', { name: 'Airline' }).click();
  await type('Airline', 'bet');
  await press('Beta Air');
  // Choosing the airline must not empty the flight number that was typed before it.
  assert.equal(await read('Flight number (Optional)'), 'BB 12');
  await press('Save');
  await see('Beta Air');
  await see('BB 12');
});
