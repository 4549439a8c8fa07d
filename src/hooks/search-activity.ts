import type { Branch, ClockText } from '@/client-library/records';

/** Why the app remembers a branch. */
export const SearchActivityType = {
  favorite: 'favorite',
  recent: 'recent',
  reservation: 'reservation',
  search: 'search',
} as const;

export type SearchActivityKind = keyof typeof SearchActivityType;

/** A branch that was chosen lately, as the search found it. */
export type RecentLocation = Partial<Branch> & {
  id: string;
  /** The key of the section's title in the search. */
  sectionTitle?: string;
  searchActivityType?: SearchActivityKind;
};

/** A favourite branch, or one that was searched for with dates. */
export interface SearchActivityItem
  extends Partial<Pick<Branch, 'address' | 'airport_code' | 'brand' | 'location_type' | 'gps' | 'name'>> {
  id: string;
  type: 'BRANCH';
  searchActivityType: SearchActivityKind;
  sectionTitle: 'location_search_ariports';
  // Of a search:
  returnLocation?: Partial<Branch>;
  pickupDate?: ClockText;
  returnDate?: ClockText;
}

/** What is remembered of a branch. */
export function toSearchActivityItem(
  branch: Partial<Branch> & { id: string },
  searchActivityType: SearchActivityKind,
): SearchActivityItem {
  const { id, address, airport_code, brand, location_type, gps, name } = branch;
  return {
    id,
    address,
    airport_code,
    brand,
    location_type,
    gps,
    type: 'BRANCH',
    name,
    searchActivityType,
    sectionTitle: 'location_search_ariports',
  };
}
