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

/** Begins a booking with that search. */
export async function searchAgain(traveller: Traveller, more: object = {}): Promise<void> {
  await keepSearch(traveller, more);
  await traveller.open('/dashboard');
  await traveller.press('Northport Airport');
  await traveller.page.waitForURL(/ldtScreen/);
}

/** Opens the confirmation of a booking of Ann Lee. */
export async function openConfirmation({ world, open }: Traveller, number: string): Promise<void> {
  await world.call('GET', `reservations/retrieve?confirmationNumber=${number}&firstName=Ann&lastName=Lee`);
  await open('/reservationConfirmation');
}
