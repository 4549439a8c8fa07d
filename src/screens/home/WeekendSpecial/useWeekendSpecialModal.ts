/*
 * Supplies the two answers to the weekend dialog: dismiss it, or go to the offer.
 */
import { ModalIds } from '@/foundation/constants';
import { setStorageBoolean } from '@/foundation/storage';
import { navigateTo } from '@/navigation';
import { hideModalIfShown } from '@/state/app-slices';
import { selectWeekendDeals } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { weekendSpecialPage } from './weekend-special-page';

export function useWeekendSpecialModal() {
  const weekendDeal = useAppSelector(selectWeekendDeals);
  const dismissModal = () => {
    // This flag keeps useLocalDeals from opening the modal again. It is set on an answer and not
    // on opening, so a modal left unanswered may come back.
    setStorageBoolean('hasShownWeekendSpecialModal', true);
    hideModalIfShown(ModalIds.weekendSpecialModal);
  };

  return {
    dismissModal,
    navigateToDealsScreen: () => {
      navigateTo(weekendSpecialPage(weekendDeal));
      dismissModal();
    },
  };
}
