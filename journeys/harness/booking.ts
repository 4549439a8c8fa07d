import { keep } from './earlier-use';
import type { Traveller } from './journey';

/** Begins a booking with a search that the phone remembers: Northport Airport, for three days in July. */
export async function searchAgain(traveller: Traveller, more: object = {}): Promise<void> {
  const search = {
    id: '1001',
    name: 'Northport Airport',
    location_type: 'airport',
    address: {},
    pickupDate: '2026-07-06T10:00',
    returnDate: '2026-07-09T10:00',
    searchActivityType: 'search',
    ...more,
  };
  await keep(traveller, 'recentSearches', [search]);
  await traveller.open('/dashboard');
  await traveller.press('Northport Airport');
  await traveller.page.waitForURL(/ldtScreen/);
}

/** Opens the confirmation of a booking of Ann Lee. */
export async function openConfirmation({ world, open }: Traveller, number: string): Promise<void> {
  await world.call('GET', `reservations/retrieve?confirmationNumber=${number}&firstName=Ann&lastName=Lee`);
  await open('/reservationConfirmation');
}
