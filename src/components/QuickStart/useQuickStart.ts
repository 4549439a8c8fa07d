/*
 * Gathers what the quick start card needs: whether history is kept, how an entry reads as text,
 * and what the presses do. The setting is local state that is refreshed on focus. Pressing an
 * entry goes through `beginBooking` to `bookAgain`, which works under the loader created here.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { formatDays } from '@/foundation/dates';
import { isSavedSearchHistoryEnabled } from '@/foundation/preferences';
import type { SearchActivityItem } from '@/hooks/search-activity';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { getCopiableLocationAddress } from '@/notifications';
import { showModal } from '@/state/app-slices';
import { bookAgain } from './book-again';

export type QuickStartActions = ReturnType<typeof useQuickStart>;

export function useQuickStart() {
  // Its switch stands on another screen.
  const [isSaveSearchHistoryEnabled, setIsEnabled] = useState(isSavedSearchHistoryEnabled);
  // The initial state is read only at mount, so each focus reads the setting again. The empty
  // dependency list keeps the callback the same; a new one per render would run the effect again
  // each time.
  useFocusEffect(useCallback(() => setIsEnabled(isSavedSearchHistoryEnabled()), []));

  const beginBooking = useBeginBooking();
  const underLoader = useCallUnderLoader();

  return {
    isSaveSearchHistoryEnabled,
    trackButtonClicked,
    // `bookAgain` is handed over as a callback and not started here, which leaves its start to
    // `beginBooking`.
    onPressRecentsCard: (entry: SearchActivityItem) => beginBooking(() => bookAgain(entry, underLoader)),
    getAddress: ({ address }: SearchActivityItem) => getCopiableLocationAddress(address),
    getDates,
    getLocationName,
    // Only opens the question; the clearing happens in `QuickStartModals` after a yes.
    handleClearRecentActivity: () => showModal(ModalIds.dashboardClearQuickStart),
  };
}

/** Opens the settings, where the switch is. */
function trackButtonClicked(): void {
  trackActionForAdobe({ action: AnalyticsAction.homeTurnOnHistoryTracking });
  navigateTo({ pathname: RouteConstants.appSettings });
}

/**
 * An entry from A to B reads `A - B`, and one without a return branch just `A`.
 */
const getLocationName = ({ name = '', returnLocation }: SearchActivityItem): string =>
  returnLocation ? `${name} - ${returnLocation.name ?? ''}` : name;

/**
 * Undefined unless both dates are there, the same condition under which `bookAgain` fills them in.
 */
function getDates({ pickupDate, returnDate }: SearchActivityItem): string | undefined {
  return pickupDate && returnDate ? formatDays(pickupDate, returnDate) : undefined;
}
