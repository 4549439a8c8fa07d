// Filled next.
import type { Branch } from '@/client-library/records';
import type { SearchActivityItem } from './search-activity';

/** The branches that the user marked. */
export function useFavorites() {
  const favorites: SearchActivityItem[] = [];
  return {
    favorites,
    /** Marks the branch, or takes the mark away. */
    handleFavorite: (_branch: Partial<Branch> & { id: string }): void => {},
    addFavorite: (_item: SearchActivityItem): void => {},
    removeFavorite: (_item: Pick<SearchActivityItem, 'id'>): void => {},
    removeFavoritesById: (_ids: readonly string[]): void => {},
    isFavorite: (_id: string): boolean => false,
  };
}
