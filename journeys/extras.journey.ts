/*
 * Checks that the extras page and the server agree on the chosen car, its extras and the total,
 * even when answers are slow, refused or lost. The journeys get to a car through chooseCar,
 * disturb the next requests with world.plan, and compare what the page shows with what findBooked
 * reads from the session. Plans have to be set right before the press they are meant for, because
 * they apply to the next matching requests. The totals add up from fixed prices, so a wrong
 * selection shows as a wrong sum.
 */
import assert from 'node:assert/strict';

import type { LogEntry } from '../sandbox/core/log';
import type { Reservation } from '../src/client-library/records';
import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';
import { tapTwice } from './harness/person';

const UPDATE = 'reservations/extras/update';

/** Chooses a class for three days. The economy class costs 100.00 for them. */
async function chooseCar(traveller: Traveller, car = 'Economy', search?: object) {
  const { press, page } = traveller;
  await searchAgain(traveller, search);
  await press('Continue');
  await page.waitForURL(/vehicleClass/);
  await press(new RegExp(`Vehicle type is ${car}`));
  // Most journeys arrive at the extras, but a car with a policy, such as the exotic one, stops at
  // that policy first.
  await page.waitForURL(/vehicleExtras|sippPolicyRequirement/);
}

/** Total and chosen extras, as the server has them. */
async function findBooked({ world }: Traveller) {
  const { prax } = await world.call<{ prax: { reservation: Reservation } }>('GET', 'session/current');
  const [rate] = prax.reservation.car_class_details?.vehicle_rates ?? [];
  // Insurance comes before equipment, whatever was pressed first. The expected lists have to keep
  // this order, since deepEqual compares by position.
  const extras = [...(rate?.extras.insurance ?? []), ...(rate?.extras.equipment ?? [])];
  // An extra with another status is left out even when it has a quantity, so the result holds just
  // what was chosen freely.
  const chosen = extras
    .filter(({ status, selected_quantity }) => status === 'OPTIONAL' && selected_quantity > 0)
    .map(({ code, selected_quantity }) => `${selected_quantity} ${code}`);
  return [rate?.price_summary.estimated_total_view.format, ...chosen];
}

journey('of presses that come faster than answers the last ones count', async traveller => {
  const { press, see, dontSee, world, page } = traveller;
  await chooseCar(traveller);
  await see('£100.00');
  await world.plan({ path: UPDATE, delayMs: 3000, times: 2 });
  await press(/^Damage waiver, /);
  // The answer is still held back for three seconds, so the tick has to come from the press
  // itself.
  assert.ok(await page.getByRole('checkbox', { name: /^Damage waiver/ }).isChecked());
  await press(/^Personal accident, /);
  await press(/^Damage waiver, /);
  // The waiver was pressed twice and is off again, which leaves 100.00 for the car and 12.00 for
  // the accident cover.
  await see('£112.00');
  assert.deepEqual(await findBooked(traveller), ['£112.00', '1 PAI']);

  // The second tap must not carry over to the next page and skip the equipment: the child seat has
  // to be there to press.
  await tapTwice(page.getByRole('button', { name: /^Continue to Equipment/ }), 120);
  await dontSee('Damage waiver');
  await press(/^Child seat, /);
  await press('Continue');
  await world.plan({ path: UPDATE, delayMs: 3000 });
  await press('Child seat: 2');
  await press('Child seat: 3');
  // Three seats at 24.00 make 72.00, on top of the 112.00 from before. Had the quantity of 2 won,
  // the total would be 160.00.
  await see('£184.00');
  assert.deepEqual(await findBooked(traveller), ['£184.00', '1 PAI', '3 CST']);
});

journey(
  'the page shows the extras and the car that the server has, also after refusals and lost answers',
  { expectedErrors: /Request Errors|ERR_|upgrading|Failed to load/ },
  async traveller => {
    const { press, see, dontSee, world, page } = traveller;
    // This reads the box once and does not wait, so something that shows the new state has to be
    // awaited before it.
    const isChosen = (name: RegExp) => page.getByRole('checkbox', { name }).isChecked();
    await chooseCar(traveller);
    await see('£100.00');
    const messages = [
      { code: 'X', message: 'Not today', priority: 'ERROR' as const, display_as: 'alert' as const },
    ];
    await world.plan({ path: UPDATE, messages });
    await press(/^Damage waiver, /);
    await see('Not today');
    await press('OK');
    assert.equal(await isChosen(/^Damage waiver/), false);
    await see('£100.00');

    // The server books the waiver, but its answer gets lost. The page has to find out by itself
    // that the total is now 130.00.
    await world.plan({ path: UPDATE, drop: true, apply: true });
    await press(/^Damage waiver, /);
    await see('£130.00');
    assert.ok(await isChosen(/^Damage waiver/));

    // It takes effect, but nobody can be asked whether it has.
    await world.plan({ path: UPDATE, delayMs: 1000 });
    await press(/^Personal accident, /);
    const isUnderWay = (entry: LogEntry) => entry.kind === 'api' && entry.path === UPDATE && !entry.answer;
    // The request has to be on its way before the network goes. Cut off earlier, it would not
    // reach the server, and there would be nothing to disagree about.
    await becomes(async () => (await world.log()).some(isUnderWay), true);
    await world.phone({ network: { isConnected: false } });
    await press('OK');
    await world.phone({ network: { isConnected: true } });
    assert.equal(await isChosen(/^Personal accident/), false);
    // For now the two differ: the server has the accident cover, 100.00 + 30.00 + 12.00, while the
    // page shows it as not chosen. The change is delayed, so this waits for it.
    await becomes(() => findBooked(traveller), ['£142.00', '1 CDW', '1 PAI']);
    await press('Continue to Equipment');
    await see('Your Selections');
    // Going on has brought the server back to what the page showed, so the accident cover and its
    // 12.00 are gone.
    assert.deepEqual(await findBooked(traveller), ['£130.00', '1 CDW']);

    await world.plan({ path: 'reservations/upgrade/select', drop: true, apply: true });
    await press('Upgrade Now');
    // The upgrade adds 21.00 to the 130.00, although its answer was lost as well.
    await see('£151.00');
    await see('upgraded');
    await dontSee('Upgrade Now');
    assert.deepEqual(await findBooked(traveller), ['£151.00', '1 CDW']);
  },
);

journey(
  'who chooses another car reads which extras it was refused',
  { expectedErrors: /Request Errors|Extras update/ },
  async traveller => {
    const { press, see, dontSee, world, page } = traveller;
    await chooseCar(traveller);
    await press(/^Damage waiver, /);
    await see('£130.00');
    await page.goBack();
    await page.waitForURL(/vehicleClass/);
    // Set only now, after the waiver was booked with the first car, the refusal meets the update
    // that carries it over to the second.
    await world.plan({ path: UPDATE, messages: [{ code: 'X', message: 'No', priority: 'ERROR' }] });
    await press(/Vehicle type is Intermediate/);
    await press('Pay Later');
    await page.waitForURL(/vehicleExtras/);
    await see('No longer included: Damage waiver.');
    await press('Got It');
    await dontSee('No longer included');
    // This is the price of the intermediate car alone, so the refused waiver is neither listed nor
    // charged.
    assert.deepEqual(await findBooked(traveller), ['£115.00']);
  },
);

journey('a coverage that the country wants can be left out, which is asked once', async traveller => {
  const { press, see, world, page } = traveller;
  await chooseCar(traveller, 'Economy', { id: '2001' });
  await press('Continue to Equipment');
  await see('To pick up a vehicle in Mexico');
  await press('Add Coverage');
  // Add Coverage only leads back to the page and selects nothing, so going on brings the same
  // question again. It counts as answered with Continue Without Adding.
  await press('Continue to Equipment');
  await press('Continue Without Adding');
  await see('EQUIPMENT');
  await press('Continue to review');
  await page.waitForURL(/reviewAndReserve/);
  // Whoever comes back stays, and is not asked again.
  await world.happens('app', 'back', {});
  await page.waitForURL(/vehicleExtras$/);
  await press('Continue to review');
  await page.waitForURL(/reviewAndReserve/);
});

journey('a special car is booked once its policy is accepted', async traveller => {
  const { press, see, page, world } = traveller;
  await chooseCar(traveller, 'Exotic');
  await see('Exotic car policy');
  // Declining leads back to the list of cars, where the same one can be chosen again.
  await press('Decline');
  await press(/Vehicle type is Exotic/);
  await press('Accept');
  await see('Damage waiver');
  assert.deepEqual(await findBooked(traveller), ['£295.00']);
  // The policy is not asked about again.
  await world.happens('app', 'back', {});
  // Back from the extras leads straight to the cars and passes over the policy page.
  await page.waitForURL(/vehicleClass/);
});
