/*
 * Keeps the marked branches in a stored list. Each change is a function of the list as stored, not
 * of the rendered `favorites`, which serves the screens and `isFavorite`.
 */
import type { Branch } from '@/client-library/records';
import { toSearchActivityItem, type SearchActivityItem } from './search-activity';
import { isNoneOf, useStoredList } from './useStoredList';

/** The branches that the user marked. */
export function useFavorites() {
  const [favorites, change] = useStoredList<SearchActivityItem>('favorites');
  const removeFavoritesById = (ids: readonly string[]) => change(stored => stored.filter(isNoneOf(...ids)));
  return {
    favorites,
    /** Marks the branch, or takes the mark away. */
    handleFavorite: (branch: Partial<Branch> & { id: string }): void =>
      change(stored => {
        const others = stored.filter(isNoneOf(branch.id));
        // A shorter rest means that the branch was marked. With a and b stored, a press on b
        // leaves a, and a press on c gives a, b, c.
        return others.length < stored.length ? others : [...stored, toSearchActivityItem(branch, 'favorite')];
      }),
    // Appends without looking for the same id, unlike `handleFavorite`.
    addFavorite: (item: SearchActivityItem): void => change(stored => [...stored, item]),
    removeFavorite: ({ id }: Pick<SearchActivityItem, 'id'>): void => removeFavoritesById([id]),
    removeFavoritesById,
    isFavorite: (id: string): boolean => favorites.some(favorite => favorite.id === id),
  };
}
