import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { IconName } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { titleCase } from '@/foundation/texts';
import type { RecentLocation, SearchActivityItem, SearchActivityKind } from '@/hooks/search-activity';
import { useToday } from '@/hooks/useToday';
import { tx, type TextKey } from '@/localization';
import { hideModal, showModal } from '@/state/app-slices';
import { getLocationSearchIconName } from '../LocationSearch/location-search';
import {
  useFavoriteActivity,
  useRecentActivity,
  useRecentReservationsActivity,
  useRecentSearchActivity,
} from './activity-lists';
import { listQuickStart } from './quick-start-list';

/** An entry of any of the lists, as far as they have their members in common. */
export type SearchActivity = Pick<
  RecentLocation,
  'id' | 'searchActivityType' | 'sectionTitle' | 'brand' | 'location_type'
>;

/** Favourites or recent branches, as the location search shows them. */
interface LocationActivitySection {
  title: string;
  data: (SearchActivityItem | RecentLocation)[];
  type: Extract<SearchActivityKind, 'favorite' | 'recent'>;
}

/**
 * The branches that the phone remembers, and how to swipe them away. An entry in the dismissal queue can still be taken
 * back; it leaves the phone at the latest with the screen.
 */
export function useSearchActivity() {
  const today = useToday();
  const favorite = useFavoriteActivity();
  const recent = useRecentActivity();
  const reservation = useRecentReservationsActivity();
  const search = useRecentSearchActivity();

  const lists = { favorite, recent, reservation, search };
  const listOf = ({ searchActivityType = 'favorite' }: SearchActivity) =>
    lists[searchActivityType] ?? favorite;

  const eraseQueuedLocations = () => Object.values(lists).forEach(({ eraseQueue }) => eraseQueue());
  useOnLeave(eraseQueuedLocations);

  const renderClearRecents = reservation.list.length > 0 || search.list.length > 0;
  const sections: LocationActivitySection[] = [
    { title: tx('locations_favorites_header_title'), data: favorite.list, type: 'favorite' },
    { title: tx('locations_recents_header_title'), data: recent.list, type: 'recent' },
  ];

  return {
    recentsDashboardList: listQuickStart(today, {
      reservations: reservation.list,
      searches: search.list,
      favorites: favorite.list,
    }),
    hasRecents: renderClearRecents || favorite.list.length > 0,
    /** Whether there is something that "Clear Recent Activity" would clear. */
    renderClearRecents,
    favoriteLocationList: favorite.list,
    locationActivitySections: sections.filter(({ data }) => data.length > 0),

    addToDismissalQueue: (item: SearchActivity) => {
      const list = listOf(item);
      if (list === favorite) trackActionForAdobe({ action: AnalyticsAction.locationDetailsRemoveFavorite });
      list.addToQueue(item);
    },
    removeFromDismissalQueue: (item: SearchActivity) => listOf(item).removeFromQueue(item),
    deleteLocation: (item: SearchActivity) => listOf(item).deleteNow(item),
    eraseQueuedLocations,

    getIcon,
    getTitle,

    onPressClear: () => showModal(ModalIds.clearRecentLocationActivity),
    onConfirmClear: () => {
      hideModal(ModalIds.clearRecentLocationActivity);
      recent.clearRecents();
    },
  };
}

function getIcon({
  searchActivityType,
  sectionTitle,
  brand,
  location_type,
}: SearchActivity): IconName | undefined {
  return searchActivityType === 'favorite'
    ? 'star1'
    : getLocationSearchIconName(sectionTitle, brand, location_type?.toUpperCase());
}

const titles: Partial<Record<SearchActivityKind, TextKey>> = {
  search: 'quickstart_abandoned_type',
  reservation: 'quickstart_past_type',
};

const getTitle = ({ searchActivityType = 'favorite' }: SearchActivity): string =>
  titleCase(tx(titles[searchActivityType] ?? 'quickstart_favorite_type'));

/** Runs when the screen loses focus or goes away. */
function useOnLeave(action: () => void): void {
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });
  useFocusEffect(useCallback(() => () => latest.current(), []));
}
