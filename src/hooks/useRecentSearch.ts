// Filled next.
import type { Branch } from '@/client-library/records';
import type { SearchActivityItem } from './search-activity';

/** The bookings that were begun lately: three at most, newest first. */
export function useRecentSearch() {
  const recentSearches: SearchActivityItem[] = [];
  return {
    recentSearches,
    handleRecentSearch: (
      _pickupBranch: Partial<Branch> & { id: string },
      _returnBranch?: Partial<Branch>,
      _pickupDateTime?: string,
      _returnDateTime?: string,
    ): void => {},
    addRecentSearch: (_item: SearchActivityItem): void => {},
    removeRecentSearch: (_item: Pick<SearchActivityItem, 'id'>): void => {},
    removeRecentSearchId: (_ids: readonly string[]): void => {},
    isRecentSearch: (_id: string): boolean => false,
    clearRecentSearches: (): void => {},
  };
}
