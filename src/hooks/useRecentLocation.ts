// Filled next.
import type { RecentLocation } from './search-activity';

/** The branches chosen lately: five at most, newest first. */
export function useRecentLocation() {
  const recentLocationList: RecentLocation[] = [];
  return {
    recentLocationList,
    saveLocation: (_location: RecentLocation): void => {},
    removeLocation: (_id: string): void => {},
    removeLocationsById: (_ids: readonly string[]): void => {},
    clearRecentActivity: (): void => {},
    storeLocations: (_locations: readonly RecentLocation[]): void => {},
  };
}
