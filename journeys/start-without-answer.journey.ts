/*
 * Starts the app while its question about the session gets no answer, and checks that nothing of
 * an earlier member passes to whoever uses it next, while members find their own things again.
 * Journeys first leave something on the server by direct calls; startWithoutAnswer then opens the
 * app and gives back the function that mends the line. The moment of that call decides what the
 * app has to do without knowing who is there. One journey cuts the line by plans of the world
 * instead, in the middle of a booking.
 */
import assert from 'node:assert/strict';

import { chooseCar, keepSearch, pressSearch } from './harness/booking';
import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

// People open the app where no answer comes, and use it as soon as the line is better. Till then nobody knows who is there.

const failures = {
  expectedErrors: /Failed to load resource|Request Errors|Error Initializing|Error running|SERVICE/,
};

const ofAnn = 'firstName=Ann&lastName=Lee';

/** Somebody has used the app and closed it. Ann doesn't stay signed in. */
const signInAnn = ({ world }: Traveller) =>
  world.call('POST', 'profile/login', { username: 'ann@example.com', password: 'Secret123' });
/**
 * modify/start has an empty body, so it relies on the booking that the retrieve before it has
 * brought into the session.
 */
async function beginChange({ world }: Traveller) {
  await world.call('GET', `reservations/retrieve?confirmationNumber=70001&${ofAnn}`);
  await world.call('POST', 'reservations/modify/start', {});
}

/** Opens the app without an answer to who is there. Gives what mends the line. */
async function startWithoutAnswer(traveller: Traveller): Promise<() => void> {
  const { page, open } = traveller;
  await knowsTheApp(traveller);
  await keepSearch(traveller);
  let isDead = true;
  // The handler stays in place and reads isDead on each request, so flipping it is enough to mend
  // the line. fallback then hands the request on as if this route were not there.
  await page.route('**/session/current', route => (isDead ? route.abort() : route.fallback()));
  await open('/dashboard');
  await traveller.see('SIGN IN');
  return () => void (isDead = false);
}

/**
 * Needs the search that startWithoutAnswer has kept on the phone, as no place or time is entered
 * here.
 */
async function searchForCars(traveller: Traveller) {
  await pressSearch(traveller);
  await traveller.page.waitForURL(/ldtScreen/);
  await traveller.press('Continue');
  await traveller.page.waitForURL(/vehicleClass/);
}

journey('after a start without an answer nobody books as the last member', failures, async traveller => {
  await signInAnn(traveller);
  const mendLine = await startWithoutAnswer(traveller);
  mendLine();
  await searchForCars(traveller);
  const { session } = await traveller.world.state();
  // The missing member number means something because there is a reservation, as the next line
  // makes sure.
  assert.equal(session.memberNumber, undefined);
  assert.ok(session.reservation);
});

journey(
  'after a start without an answer a new booking leaves the old one alone',
  failures,
  async traveller => {
    const { world } = traveller;
    await beginChange(traveller);
    const { reservations } = await world.state();
    const mendLine = await startWithoutAnswer(traveller);
    mendLine();
    await searchForCars(traveller);
    const { session, reservations: later } = await world.state();
    // A number here would mean that the search went on with the change of 70001 begun before the
    // start.
    assert.equal(session.reservation?.confirmationNumber, undefined);
    assert.deepEqual(later['70001'], reservations['70001']);
  },
);

journey(
  'after a start without an answer the next member finds nothing of the last one',
  failures,
  async traveller => {
    const { press, type, see, world } = traveller;
    await signInAnn(traveller);
    await beginChange(traveller);
    const mendLine = await startWithoutAnswer(traveller);
    await press('SIGN IN');
    await type('Email / Member Number', 'alice@example.com');
    await type('Password', 'Secret123');
    // The form was opened and filled in while the app did not know of Ann's session, which the
    // server still has. Signing in as Alice must not hand on the reservation in it.
    mendLine();
    await press('Sign in');
    await see('5,000');
    const { memberNumber, reservation } = (await world.state()).session;
    assert.deepEqual([memberNumber, reservation], ['K1', undefined]);
  },
);

journey('what became of a booking only its member hears', failures, async traveller => {
  const { world, dontSee } = traveller;
  await signInAnn(traveller);
  await world.call('GET', `reservations/retrieve?confirmationNumber=70001&${ofAnn}`);
  const booked = (await world.state()).session.reservation?.booking;
  const trip = { kind: 'changed', memberId: 'ann', number: '70001', pickupTime: booked?.pickupTime };
  // An init script runs before the scripts of the page, so the note is there when the app starts.
  // It goes in as an argument, because the function runs in the browser and can't see trip.
  await traveller.page.addInitScript(
    note => localStorage.setItem('encrypted:tripInDoubt', note),
    JSON.stringify(trip),
  );
  const mendLine = await startWithoutAnswer(traveller);
  mendLine();
  await searchForCars(traveller);
  await dontSee('70001');
});

journey(
  'who was signed out by a start hears after signing in what they have booked',
  failures,
  async traveller => {
    const { world, open, press, type, see, page } = traveller;
    const signIn = async () => {
      await type('Email / Member Number', 'ann@example.com');
      await type('Password', 'Secret123');
      await press('Sign in');
    };
    await knowsTheApp(traveller);
    await keepSearch(traveller);
    await open('/signIn');
    await signIn();
    await pressSearch(traveller);
    await page.waitForURL(/ldtScreen/);
    await chooseCar(traveller);
    await press('Close');
    // The server makes the booking but its answer is lost, and the plan after it keeps the app
    // from asking for the session. So the app can't tell the member what became of it.
    await world.plan({ path: 'reservations/commit', drop: true, apply: true });
    await world.plan({ method: 'GET', path: 'session/current', drop: true, times: 9 });
    await page.getByTestId('reservationButton').filter({ visible: true }).click();
    await press('OK');

    // Much later.
    await world.dropPlans();
    await world.call('POST', 'session/invalidate', {});
    await open('/dashboard');
    await press('SIGN IN');
    await signIn();
    await see("You've already booked");
    await see('80001');
  },
);

journey('after a start without an answer a member finds their rentals', failures, async traveller => {
  const { press, see, dontSee, world } = traveller;
  await world.signIn('ann@example.com');
  const mendLine = await startWithoutAnswer(traveller);
  await press('{Drawer menu button}');
  await press('My Rentals');
  // Not knowing who is there is something else than having no rentals. Once the line is mended the
  // list has to fill without another press.
  await dontSee('You have no upcoming rentals');
  mendLine();
  await see('RA1');
});
