/*
 * Joins each stored list with a queue of its own, held in memory. A swiped entry stays in storage
 * while it is queued: removeFromQueue takes it back, deleteNow removes it alone, and eraseQueue
 * removes whatever is still waiting.
 */
import { useFavorites } from '@/hooks/useFavorites';
import { useRecentLocation } from '@/hooks/useRecentLocation';
import { useRecentSearch } from '@/hooks/useRecentSearch';
import { useQueuedLocationList } from './useQueuedLocationList';
import { useRecentReservations } from './useRecentReservations';

// The four lists of branches that the phone remembers, each with the entries that are about to leave it.

export function useFavoriteActivity() {
  const { favorites, removeFavoritesById } = useFavorites();
  return useDismissals(favorites, removeFavoritesById);
}

export function useRecentActivity() {
  const { recentLocationList, removeLocationsById, clearRecentActivity } = useRecentLocation();
  return { ...useDismissals(recentLocationList, removeLocationsById), clearRecents: clearRecentActivity };
}

export function useRecentReservationsActivity() {
  const { recentReservations, removeRecentReservationsId } = useRecentReservations();
  return useDismissals(recentReservations, removeRecentReservationsId);
}

export function useRecentSearchActivity() {
  const { recentSearches, removeRecentSearchId } = useRecentSearch();
  return useDismissals(recentSearches, removeRecentSearchId);
}

function useDismissals<Item extends { id: string }>(
  list: Item[],
  removeFromStorage: (ids: readonly string[]) => void,
) {
  const { getLocationItems, addToQueue, removeFromQueue, clearRef } = useQueuedLocationList<{ id: string }>();
  return {
    list,
    addToQueue,
    removeFromQueue,
    deleteNow: (item: { id: string }) => {
      // Leaves the queue as well, or a later eraseQueue would remove the same id again, even if it
      // had been stored anew by then.
      removeFromQueue(item);
      removeFromStorage([item.id]);
    },
    eraseQueue: () => {
      // The ids must be read before clearRef empties the queue they come from. A second call finds
      // nothing and leaves storage alone.
      const ids = getLocationItems().map(({ id }) => id);
      clearRef();
      if (ids.length > 0) removeFromStorage(ids);
    },
  };
}
