/*
 * Checks what the dashboard offers for a current rental, a coming trip or a finished check-in, and
 * how it reacts when the network or a notice changes underneath it. Members arrive through
 * comeHomeAs, which fills in the real sign-in form; guests arrive through comeHomeWith, which
 * stores a trip on the phone and then opens the page. The member or the stored number decides
 * which trip appears, so each journey depends on the sandbox data behind that name.
 */
import assert from 'node:assert/strict';

import { keepTrips } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

async function comeHomeAs({ open, type, page, see }: Traveller, name: string) {
  await open('/signIn');
  await type('Email / Member Number', `${name}@example.com`);
  await type('Password', 'Secret123');
  // exact keeps the match to the whole name in this case, where the default would also accept
  // longer names that contain it.
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  // Returning only once the points are shown means that callers start on a page that knows the
  // member.
  await see('Points Balance');
}

/** Opens the app on a phone that keeps a booking or a rental. */
async function comeHomeWith(traveller: Traveller, kept: Parameters<typeof keepTrips>[1]) {
  // The trip has to be stored before the app opens, since the journeys expect it on the first
  // page.
  await keepTrips(traveller, kept);
  await traveller.open('/dashboard');
}

journey('a member confirms the return, or asks for another time', async traveller => {
  const { press, see, dontSee, page } = traveller;
  await comeHomeAs(traveller, 'ann');
  await see('#RA1');
  await see('Kovara One (blue)');
  await press('Confirm return');
  await see('Return Confirmed');
  await press('Got It');
  await dontSee('Confirm return');
  await press('Modify return');
  await page.waitForURL(/\/modifyMyReturn/);
});

journey('a member reads how to return the car at night', async traveller => {
  const { press, see } = traveller;
  await comeHomeAs(traveller, 'carl');
  await press('Return instructions');
  await see('After-Hours Return');
  await see('key');
  await press('Got It');
  await see('#RA4');
});

journey('the next trip leads to its check-in, its booking and its branch', async traveller => {
  const { press, see, page, world } = traveller;
  await comeHomeAs(traveller, 'alice');
  await see("It's time to check in for your hire!");
  await see('#70031');
  await press('Driving Directions');
  const { args } = await world.asked('links', 'open');
  // Accepts an address such as "geo:0,0?q=1,2(Northport City Centre)": something to search for,
  // then the branch name as its label.
  assert.match(String(args.url), /geo:0,0\?q=.+\(Northport City/);

  // Each way out is followed by a way back, and the trip must show again before the next press.
  // The const assertion keeps text and pattern as a pair; without it both would have the type
  // string or RegExp.
  for (const [button, route] of [
    ['Northport City', /\/locationDetails/],
    ['View Rental Details', /\/reservationConfirmation/],
  ] as const) {
    await press(button);
    await page.waitForURL(route);
    await page.goBack();
    await see('#70031');
  }
  // Comes last because nothing leads back from the check-in here.
  await press('Check in now');
  await page.waitForURL(/\/checkInStart/);
});

journey('a guest finds the booking that was checked in', async traveller => {
  const { press, see, dontSee, page } = traveller;
  await comeHomeWith(traveller, { booking: '70010' });
  await see('CHECKED IN');
  await dontSee('Check in now');
  await press('VIEW CHECK-IN CONFIRMATION');
  await page.waitForURL(/\/checkInCompleted/);
});

journey(
  'who opens the app without a network finds the rental once it is back',
  {
    offline: true,
    expectedErrors: /Request Errors|ERR_|Something went wrong|Error Initializing|Error running/,
  },
  async traveller => {
    const { press, see, world } = traveller;
    await comeHomeWith(traveller, { rental: 'RA5' });
    await press('OK');
    // Without the rental the page still offers a new booking.
    await see('Start a Reservation');
    await world.phone({ network: { isConnected: true, isInternetReachable: true } });
    // Nothing is pressed or reloaded after the connection returns, so the app has to fetch the
    // rental by itself.
    await see('#RA5');
  },
);

journey('a guest whose link is over says who they are', async traveller => {
  const { press, see, page } = traveller;
  await comeHomeWith(traveller, { rental: 'RA5', token: 'bad' });
  // The bad token does not hide the rental. It matters only at the confirmation, which leads to
  // the identity page instead.
  await see('#RA5');
  await press('Confirm return');
  await page.waitForURL(/\/confirmIdentity\?ticketNumber=RA5&confirmModifyFlow=false/);
});

journey(
  'a notice to all comes and goes while the dashboard shows',
  async ({ open, see, dontSee, press, world }) => {
    await open('/dashboard');
    const notice = {
      id: 1,
      banner_enabled: true,
      supported_country_iso2_codes: ['GB'],
      banner: {
        content: {
          title: { text: { en_US: 'Storm at the coast' } },
          description: { text: { en_US: 'Some branches close early.' } },
          learn_more: { text: { en_US: 'Which ones?' }, url: { en_US: 'https://www.example.com/storm' } },
        },
      },
    };
    // Waits for the finished dashboard, so that the notice arrives on a page already open.
    await see('SIGN IN');
    await world.flags({ 'kma-messaging-banner': [notice] });
    await see('Storm at the coast');
    await press('Which ones?');
    assert.match(String((await world.asked('links', 'open')).args.url), /example\.com\/storm/);
    // Only the country differs from the first notice. It has to vanish without a reload once GB is
    // not on the list.
    await world.flags({ 'kma-messaging-banner': [{ ...notice, supported_country_iso2_codes: ['DE'] }] });
    await dontSee('Storm at the coast');
  },
);
