/*
 * Turns a chosen pick-up branch, with its return branch and dates if given, into an entry at the
 * head of a stored list. All changes work on the list as stored, and the rendered copy is for
 * reading.
 */
import type { Branch, ClockText } from '@/client-library/records';
import { toSearchActivityItem, type SearchActivityItem } from './search-activity';
import { isNoneOf, useStoredList } from './useStoredList';

const MOST = 3;

/** The bookings that were begun lately: three at most, newest first. A branch can be in it more than once. */
export function useRecentSearch() {
  const [recentSearches, change] = useStoredList<SearchActivityItem>('recentSearches');
  // Cuts after adding, so the oldest falls out: a, b, c with d added becomes d, a, b. The same
  // branch is not looked for, since other dates make another search.
  const addRecentSearch = (item: SearchActivityItem) => change(stored => [item, ...stored].slice(0, MOST));
  const removeRecentSearchId = (ids: readonly string[]) => change(stored => stored.filter(isNoneOf(...ids)));
  return {
    recentSearches,
    handleRecentSearch: (
      pickupBranch: Partial<Branch> & { id: string },
      returnLocation?: Partial<Branch>,
      pickupDate?: ClockText,
      returnDate?: ClockText,
    ): void =>
      addRecentSearch({
        ...toSearchActivityItem(pickupBranch, 'search'),
        returnLocation,
        pickupDate,
        returnDate,
      }),
    addRecentSearch,
    removeRecentSearch: ({ id }: Pick<SearchActivityItem, 'id'>): void => removeRecentSearchId([id]),
    removeRecentSearchId,
    isRecentSearch: (id: string): boolean => recentSearches.some(search => search.id === id),
    clearRecentSearches: (): void => change(() => []),
  };
}
