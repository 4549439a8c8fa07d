import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { formatDateString } from '@/foundation/dates';
import { isSavedSearchHistoryEnabled } from '@/foundation/preferences';
import type { SearchActivityItem } from '@/hooks/search-activity';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { bookAgain } from './book-again';

export type QuickStartActions = ReturnType<typeof useQuickStart>;

export function useQuickStart() {
  // Its switch stands on another screen.
  const [isSaveSearchHistoryEnabled, setIsEnabled] = useState(isSavedSearchHistoryEnabled);
  useFocusEffect(useCallback(() => setIsEnabled(isSavedSearchHistoryEnabled()), []));

  const underLoader = useCallUnderLoader({ loader: ModalIds.dashboardLoadingModal });

  return {
    isSaveSearchHistoryEnabled,
    trackButtonClicked,
    onPressRecentsCard: (entry: SearchActivityItem) => bookAgain(entry, underLoader),
    getAddress,
    getDates,
    getLocationName,
    handleClearRecentActivity: () => showModal(ModalIds.dashboardClearQuickStart),
  };
}

/** Opens the settings, where the switch is. */
function trackButtonClicked(): void {
  trackActionForAdobe({ action: AnalyticsAction.homeTurnOnHistoryTracking });
  navigateTo({ pathname: RouteConstants.appSettings });
}

const getLocationName = ({ name = '', returnLocation }: SearchActivityItem): string =>
  returnLocation ? `${name} - ${returnLocation.name ?? ''}` : name;

function getAddress({ address }: SearchActivityItem): string {
  const { street_addresses, city, country_subdivision_code, postal } = address ?? {};
  return [street_addresses?.[0], city, country_subdivision_code, postal].join(', ');
}

function getDates({ pickupDate, returnDate }: SearchActivityItem): string | undefined {
  if (!pickupDate || !returnDate) return undefined;
  return [pickupDate, returnDate].map(date => formatDateString(date, 'MMM D')).join(' - ');
}
