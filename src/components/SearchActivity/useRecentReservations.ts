import type { Branch } from '@/client-library/records';
import { toSearchActivityItem, type SearchActivityItem } from '@/hooks/search-activity';
import { isNoneOf, useStoredList } from '@/hooks/useStoredList';

const MOST = 3;

/** Where the user picked up a car: the branches of the last three bookings, newest first, none twice. */
export function useRecentReservations() {
  const [recentReservations, change] = useStoredList<SearchActivityItem>('recentReservations');
  const addRecentReservation = (entry: SearchActivityItem) =>
    change(stored => [entry, ...stored.filter(isNoneOf(entry.id))].slice(0, MOST));
  const removeRecentReservationsId = (ids: readonly string[]) =>
    change(stored => stored.filter(isNoneOf(...ids)));
  return {
    recentReservations,
    /** The return branch is that of a one-way booking. */
    handleRecentReservation: (
      pickupBranch: Partial<Branch> & { id: string },
      returnLocation?: Partial<Branch>,
    ): void => addRecentReservation({ ...toSearchActivityItem(pickupBranch, 'reservation'), returnLocation }),
    addRecentReservation,
    removeRecentReservation: ({ id }: Pick<SearchActivityItem, 'id'>): void =>
      removeRecentReservationsId([id]),
    removeRecentReservationsId,
    clearRecentReservations: (): void => change(() => []),
  };
}
