/*
 * Decides whether the weekend offer is shown, opens its modal unasked, and leads to the page with
 * the details. The stored flag read here is the one that useWeekendSpecialModal sets.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { getStorageBoolean } from '@/foundation/storage';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { selectWeekendDeals } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { weekendSpecialPage } from './weekend-special-page';

/** The modal opens by itself until the user has answered it once. */
export function useLocalDeals(showDealsModal = true) {
  const weekendDeal = useAppSelector(selectWeekendDeals);
  const dealsVisible = weekendDeal !== undefined;

  // The key is a string, so it compares by value where a new array would differ on every render.
  // It changes once the offer arrives: without one it reads [true,false,null].
  useOnceInFocus(JSON.stringify([showDealsModal, dealsVisible, weekendDeal?.contract_number]), () => {
    if (showDealsModal && dealsVisible && !getStorageBoolean('hasShownWeekendSpecialModal')) {
      showModal(ModalIds.weekendSpecialModal);
    }
  });

  return {
    dealsVisible,
    onPressViewDetails: () => {
      trackActionForAdobe({ action: AnalyticsAction.homepageWeekendSpecialViewDetails });
      navigateTo(weekendSpecialPage(weekendDeal));
    },
  };
}
