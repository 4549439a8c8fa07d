import { isSavedSearchHistoryEnabled } from '@/foundation/preferences';
import { SearchActivityType, type RecentLocation } from '@/hooks/search-activity';
import { useFavorites } from '@/hooks/useFavorites';
import { useRecentLocation } from '@/hooks/useRecentLocation';

/** Keeps a chosen branch among the recent ones, unless it is a favourite or the user wants nothing kept. */
export function useRememberBranch() {
  const { isFavorite } = useFavorites();
  const { saveLocation } = useRecentLocation();
  /** The section is the key of the title below which the search showed the branch. */
  return (branch: RecentLocation, sectionTitle = ''): void => {
    if (!isSavedSearchHistoryEnabled() || isFavorite(branch.id)) return;
    saveLocation({ ...branch, sectionTitle, searchActivityType: SearchActivityType.recent });
  };
}
