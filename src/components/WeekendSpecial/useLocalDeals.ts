/*
 * Decides whether the weekend offer is shown, opens its modal unasked where allowed, and leads to
 * the details. The stored flag read here is the one that the modal's own hook sets on dismissal.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { showModal } from '@/foundation/app-slices';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { getStorageBoolean } from '@/foundation/storage';
import { useAppSelector } from '@/foundation/use-app-selector';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { navigateTo } from '@/navigation';
import { selectWeekendDeals } from '@/state';

/** The modal opens by itself until the user has answered it once. */
export function useLocalDeals(showDealsModal = true) {
  const weekendDeal = useAppSelector(selectWeekendDeals);
  const dealsVisible = weekendDeal !== undefined;
  // Empty without a deal, or for a deal without a contract number, so the key and the route params
  // get a string.
  const cid = weekendDeal?.contract_number ?? '';

  // A string, so that equal values give an equal key on each render, as a new array would not.
  // Without a deal it is [true,false,""], and it changes once a deal arrives.
  useOnceInFocus(JSON.stringify([showDealsModal, dealsVisible, cid]), () => {
    // Read when the callback runs, not while drawing, so an answer stored in the meantime counts.
    if (showDealsModal && dealsVisible && !getStorageBoolean('hasShownWeekendSpecialModal')) {
      showModal(ModalIds.weekendSpecialModal);
    }
  });

  return {
    dealsVisible,
    onPressViewDetails: () => {
      trackActionForAdobe({ action: AnalyticsAction.homepageWeekendSpecialViewDetails });
      navigateTo({
        pathname: RouteConstants.localDealsDetailsScreen,
        params: { cid, isWeekendSpecial: 'true' },
      });
    },
  };
}
