/*
 * Counts the calls that a user has to wait for one after the other on two ways through the app.
 * Each row hands over the app's build and two functions: the first brings the traveller to the
 * starting point, the second is the way that counts.
 */
import { chooseCar, keepSearch, pressSearch } from '../../journeys/harness/booking';
import type { Traveller } from '../../journeys/harness/journey';
import { getBuilds } from '../builds';
import { countCallsInARow } from '../calls-in-a-row';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'waiting from home to a booked car with a child seat, as a guest',
    unit: 'calls in a row',
    goal: 7,
    measure: async () => countCallsInARow((await getBuilds()).own, openHome, bookCar),
  },
  {
    name: "waiting from a later start to a member's trip",
    unit: 'calls in a row',
    goal: 2,
    // The same visit is made twice. The first one signs in and sees the trip, so the second is a
    // later start.
    measure: async () =>
      countCallsInARow(
        (await getBuilds()).own,
        async traveller => {
          await traveller.world.signIn('alice@example.com');
          await seeTrip(traveller);
        },
        seeTrip,
      ),
  },
];

async function seeTrip({ open, see }: Traveller): Promise<void> {
  await open('/');
  await see('#70031');
}

async function openHome(traveller: Traveller): Promise<void> {
  // The kept search is what the home page offers to reuse. Seeing that offer means that home is
  // ready before the counting begins.
  await keepSearch(traveller, { address: { country_code: 'GB' } });
  await traveller.open('/');
  await traveller.see('Reuse Search');
}

/**
 * Goes from the search to the confirmation as a guest, who has to type in the driver's details. It
 * ends only when the address is that of the confirmation, so the booking call is part of the way.
 */
async function bookCar(traveller: Traveller): Promise<void> {
  const { press, type, page } = traveller;
  await pressSearch(traveller);
  await chooseCar(traveller);
  await press('Add Driver Details');
  await type('First name*', 'Gil');
  await type('Last name*', 'Guest');
  await type('Phone number*', '7700900123');
  await type('Email address*', 'gil@example.com');
  await press('Continue');
  await press(/^Book Now/);
  await page.waitForURL(/reservationConfirmation/);
}
