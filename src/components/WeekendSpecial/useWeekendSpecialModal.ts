import { hideModal } from '@/foundation/app-slices';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { setStorageBoolean } from '@/foundation/storage';
import { useAppSelector } from '@/foundation/use-app-selector';
import { navigateTo } from '@/navigation';
import { selectWeekendDeals } from '@/state';

export function useWeekendSpecialModal() {
  const weekendDeal = useAppSelector(selectWeekendDeals);
  const dismissModal = () => {
    setStorageBoolean('hasShownWeekendSpecialModal', true);
    hideModal(ModalIds.weekendSpecialModal);
  };

  return {
    dismissModal,
    navigateToDealsScreen: () => {
      navigateTo({
        pathname: RouteConstants.localDealsDetailsScreen,
        params: { cid: weekendDeal?.contract_number ?? '', isWeekendSpecial: 'true' },
      });
      dismissModal();
    },
  };
}
