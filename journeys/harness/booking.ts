import { keep } from './earlier-use';
import type { Traveller } from './journey';

/** The phone remembers a search: Northport Airport, for three days in July. */
export const keepSearch = (traveller: Traveller, more: object = {}) =>
  keep(traveller, 'recentSearches', [
    {
      id: '1001',
      name: 'Northport Airport',
      location_type: 'airport',
      address: {},
      pickupDate: '2026-07-06T10:00',
      returnDate: '2026-07-09T10:00',
      searchActivityType: 'search',
      ...more,
    },
  ]);

/** Presses that search on the home page, where a rental can name the same branch. */
export const pressSearch = ({ press }: Traveller): Promise<void> =>
  press('Northport Airport', { near: 'Reuse Search' });

/** Begins a booking with that search. */
export async function searchAgain(traveller: Traveller, more: object = {}): Promise<void> {
  await keepSearch(traveller, more);
  await traveller.open('/dashboard');
  await pressSearch(traveller);
  await traveller.page.waitForURL(/ldtScreen/);
}

/** Goes on from there with an economy car and a child seat, up to the page where it is booked. */
export async function chooseCar({ press, page }: Traveller): Promise<void> {
  await press('Continue');
  await page.waitForURL(/vehicleClass/);
  await press(/Vehicle type is Economy/);
  await press('Continue to Equipment');
  await press(/^Child seat, /);
  await press('Continue');
  await press('Continue to review');
  await page.waitForURL(/reviewAndReserve/);
}

/** Opens the confirmation of a booking of Ann Lee. */
export async function openConfirmation({ world, open }: Traveller, number: string): Promise<void> {
  await world.call('GET', `reservations/retrieve?confirmationNumber=${number}&firstName=Ann&lastName=Lee`);
  await open('/reservationConfirmation');
}
