/*
 * Puts together one object for the modals of the dashboard: the texts and numbers they show, and
 * the handlers of their buttons. Most modals open and close through the store with showModal and
 * hideModal, while the offer of deals hangs on local state in useModalPriority, whose setter also
 * goes to the duplicate e-mail hook. Handlers built on dismissModals close their modal first and
 * then reload the trips.
 */
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { asyncHideModal, hideModal, showModal } from '@/state/app-slices';
import {
  selectDashboardActiveRentalTicketNumber,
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
  // The function to forget the branch is taken out here, so the spread below passes on only its
  // name and policy; callers forget it by dismissing.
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

    dismissModals,
    dismissGeofenceReturnInstructionModal: () => {
      dismissModals(ModalIds.geofenceReturnInstructionModal)();
      forgetGeofenceReturn();
    },
    // The confirmation closes before the next modal opens, since the app shows one at a time.
    handleRedeemModal: () => {
      dismissModals(ModalIds.dashboardModifyReturnConfirmationModal)();
      if (mustTellOfPoints) showModal(ModalIds.redemptionCustomerModal);
    },
    onPressRedeemModalGotItButton: () => {
      dismissModals(ModalIds.redemptionCustomerModal)();
      setDisplayRedemptionCustomerModal(false);
    },
    // Waits until the warning is gone before the deals may open, and leaves the trips as they are.
    handleDnrContinueCta: async () => {
      await asyncHideModal(ModalIds.dashboardDnrError);
      setShowDealsModal(true);
    },
  };
}

/** Says that a return was changed, also to who was led away meanwhile. */
function useReturnModified(): void {
  const isModified = useAppSelector(selectIsReturnModified);
  useOnceInFocus(String(isModified), () => {
    if (!isModified) return;
    showModal(ModalIds.dashboardModifyReturnConfirmationModal);
    // Makes the key "false", for which the callback returns early; the next changed return makes
    // it "true" and is told again.
    setIsReturnModified(false);
  });
}

/** What a modal told about has changed the trips. */
const dismissModals = (id: ModalId) => () => {
  hideModal(id);
  refreshDashboard();
};
