/*
 * Handles the two answers to the weekend modal, closing it or going on to the offer. Both end in
 * the same dismissal, which stores that the modal was answered.
 */
import { hideModal } from '@/foundation/app-slices';
import { ModalIds } from '@/foundation/constants';
import { setStorageBoolean } from '@/foundation/storage';
import { useAppSelector } from '@/foundation/use-app-selector';
import { navigateTo } from '@/navigation';
import { selectWeekendDeals } from '@/state/selectors/content';
import { weekendSpecialPage } from './weekend-special-page';

export function useWeekendSpecialModal() {
  const weekendDeal = useAppSelector(selectWeekendDeals);
  const dismissModal = () => {
    // Without this flag, useLocalDeals would open the modal by itself again.
    setStorageBoolean('hasShownWeekendSpecialModal', true);
    hideModal(ModalIds.weekendSpecialModal);
  };

  return {
    dismissModal,
    navigateToDealsScreen: () => {
      // The page is built from the deal as of the last render.
      navigateTo(weekendSpecialPage(weekendDeal));
      dismissModal();
    },
  };
}
