import type { RecentLocation } from './search-activity';
import { isNoneOf, useStoredList } from './useStoredList';

const MOST = 5;

/** The branches chosen lately: five at most, newest first. */
export function useRecentLocation() {
  const [recentLocationList, change] = useStoredList<RecentLocation>('recentLocations');
  const removeLocationsById = (ids: readonly string[]) => change(stored => stored.filter(isNoneOf(...ids)));
  return {
    recentLocationList,
    /** A branch that is in the list already moves to its front. */
    saveLocation: (location: RecentLocation): void =>
      change(stored => {
        const others = stored.filter(isNoneOf(location.id));
        const isFull = others.length === stored.length && others.length >= MOST;
        return [location, ...(isFull ? others.slice(0, -1) : others)];
      }),
    removeLocation: (id: string): void => removeLocationsById([id]),
    removeLocationsById,
    clearRecentActivity: (): void => change(() => []),
    storeLocations: (locations: readonly RecentLocation[]): void => change(() => locations),
  };
}
