import { isDateTextAfter } from '@/foundation/dates';
import type { SearchActivityItem } from '@/hooks/search-activity';

interface Activity {
  reservations: readonly SearchActivityItem[];
  searches: readonly SearchActivityItem[];
  favorites: readonly SearchActivityItem[];
}

/**
 * What a booking can begin from: earlier bookings first, then searches for tomorrow and later, then favourites. A branch
 * that is both a booking and a favourite stands first among the favourites.
 */
export function listQuickStart(
  today: string,
  { reservations, searches, favorites }: Activity,
): SearchActivityItem[] {
  // A favourite takes the place of the booking with its id.
  const branches = [
    ...new Map([...reservations, ...favorites].map(branch => [branch.id, branch] as const)).values(),
  ];
  const isReservation = ({ searchActivityType }: SearchActivityItem) => searchActivityType === 'reservation';
  return [
    ...branches.filter(isReservation),
    ...searches.filter(({ pickupDate = '' }) => isDateTextAfter(pickupDate, today)),
    ...branches.filter(branch => !isReservation(branch)),
  ];
}
