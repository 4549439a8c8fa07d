import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { isApiError } from '@/foundation/api-errors';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { tx } from '@/localization';
import { asyncHideModal, hideModal, setDashboardErrorMessage, showModal } from '@/state/app-slices';
import {
  selectDashboardActiveRentalTicketNumber,
  selectDashboardErrorMessage,
  selectDisplayRedemptionCustomerModal,
  selectIsReturnModified,
} from '@/state/selectors/app-ui';
import { selectContactUs } from '@/state/selectors/content';
import { selectRentalAgreementId } from '@/state/selectors/profile-session';
import { setDisplayRedemptionCustomerModal, setIsReturnModified } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { refreshDashboard } from './refresh-dashboard';
import { useGeofenceReturn } from './useGeofenceReturn';
import { useModalPriority } from './useModalPriority';

/** What the modals of the dashboard say, and what their buttons do. */
export function useDashboardModals() {
  const { showDealsModal, setShowDealsModal, hasDnrError } = useModalPriority();
  const { forgetGeofenceReturn, ...geofenceReturn } = useGeofenceReturn();
  const duplicateEmail = useDuplicateEmailModal({ hasDnrError, setShowDealsModal });
  const activeRentalNumber = useAppSelector(selectDashboardActiveRentalTicketNumber);
  const rentalAgreementId = useAppSelector(selectRentalAgreementId);
  const mustTellOfPoints = useAppSelector(selectDisplayRedemptionCustomerModal);
  useReturnModified();

  return {
    showDealsModal,
    ...geofenceReturn,
    ...duplicateEmail,
    activeRentalNumber,
    rentalAgreementNumber: rentalAgreementId ?? activeRentalNumber,
    contactUs: useAppSelector(selectContactUs),
    dashboardErrorMessage: useAppSelector(selectDashboardErrorMessage),

    dismissModals,
    dismissGeofenceReturnInstructionModal: () => {
      dismissModals(ModalIds.geofenceReturnInstructionModal)();
      forgetGeofenceReturn();
    },
    handleRedeemModal: () => {
      dismissModals(ModalIds.dashboardModifyReturnConfirmationModal)();
      if (mustTellOfPoints) showModal(ModalIds.redemptionCustomerModal);
    },
    onPressRedeemModalGotItButton: () => {
      dismissModals(ModalIds.redemptionCustomerModal)();
      setDisplayRedemptionCustomerModal(false);
    },
    handleDnrContinueCta: async () => {
      await asyncHideModal(ModalIds.dashboardDnrError);
      setShowDealsModal(true);
    },
    calendarErrorHandler: showCalendarError,
  };
}

/** Says that a return was changed, also to who was led away meanwhile. */
function useReturnModified(): void {
  const isModified = useAppSelector(selectIsReturnModified);
  useOnceInFocus(String(isModified), () => {
    if (!isModified) return;
    showModal(ModalIds.dashboardModifyReturnConfirmationModal);
    setIsReturnModified(false);
  });
}

/** What a modal told about has changed the trips. */
const dismissModals = (id: ModalId) => () => {
  hideModal(id);
  refreshDashboard();
};

function showCalendarError(error: unknown): void {
  const message = isApiError(error) ? error.message : error;
  setDashboardErrorMessage(typeof message === 'string' ? message : tx('error_generic_title'));
  showModal(ModalIds.defaultErrorDashboard);
}
