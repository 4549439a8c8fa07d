/*
 * Tries the list of cars: its filter and sorting, a car that can't be had, and a warning about
 * points. Each journey reaches the list through one helper, which repeats a search and continues
 * to the class page. What follows is checked in the order on the page, in the request sent or in
 * the address.
 */
import assert from 'node:assert/strict';

import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

async function showCars(traveller: Traveller): Promise<void> {
  await searchAgain(traveller);
  await traveller.press('Continue');
  await traveller.page.waitForURL('/vehicleClass');
}

/** The list draws a card only when it comes near. */
async function scrollTo(name: string, { page }: Traveller): Promise<void> {
  const card = page.getByText(name, { exact: true });
  // Wheel turns go to whatever lies under the pointer, so it has to rest over the list first.
  await page.mouse.move(200, 500);
  // The count is asked anew each turn, and a card already drawn needs no turn. The limit is 30
  // turns of 300 pixels, 9000 in all, and only downwards: ask for cars in the order in which they
  // stand.
  for (let turn = 0; turn < 30 && (await card.count()) === 0; turn += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(100);
  }
  await card.scrollIntoViewIfNeeded();
}

journey('a guest narrows the cars, sorts them by price and takes one', async traveller => {
  const { press, see, page, world } = traveller;
  // A smaller number means higher on the page.
  const top = async (name: string) => (await page.getByText(name, { exact: true }).boundingBox())?.y ?? 0;
  await showCars(traveller);
  // Economy stands first before sorting. Without this check, the reversed order further down would
  // not show that sorting changed anything.
  assert.ok((await top('Economy')) < (await top('Intermediate')));
  await press('Filter');
  await page.getByText('Price: high to low').first().click();
  await press('Vehicle type');
  await page.getByRole('checkbox', { name: 'Cars' }).click();
  // The digit after the bracket tells this button from the plain "Filter" that opened the panel.
  await press(/^Filter \(\d/);
  await see('Filter: Cars');
  assert.ok((await top('Intermediate')) < (await top('Economy')));
  await press('Economy');
  await page.waitForURL('/vehicleExtras');
  const { body } = await world.sent('reservations/selectCarClass');
  assert.deepEqual(body, { car_class_code: 'ECAR' });
});

journey(
  'a car that is scarce or refused tells so, and the list stays',
  { expectedErrors: /Request Errors|status of 4/ },
  async traveller => {
    const { press, see, page, world } = traveller;
    await showCars(traveller);
    await scrollTo('Full size', traveller);
    await press('Full size');
    // The refusal has to be planned before "Continue" is pressed, as that press brings the message
    // up.
    await world.plan({
      path: 'reservations/selectCarClass',
      messages: [{ code: 'GONE', message: 'The last one has just gone.', priority: 'ERROR' }],
    });
    await press('Continue');
    await see('The last one has just gone.');
    await press('OK');
    await scrollTo('Passenger van', traveller);
    await press('Passenger van');
    await press('Call Us');
    // Other cars have other numbers.
    await world.asked('links', 'open', { url: 'tel:0222' });
    assert.match(page.url(), /vehicleClass$/);
  },
);

journey('a member learns once that an earlier return would save the points', async traveller => {
  const { press, see, dontSee, page, world } = traveller;
  await world.signIn('fay@example.com');
  await showCars(traveller);
  await press('Modify Dates');
  await page.waitForURL(/ldtScreen/);
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  await see('Your points expire before return date');
  // The dates were confirmed unchanged, so the same warning would have had cause to come back.
  await dontSee('Modify Dates');
});
