/*
 * Mounts the modals of the dashboard side by side, most of them under an id from `ModalIds`. The
 * data and handlers come from `useDashboardModals` by way of the props, except the background
 * permission request, which the dashboard adds. Plain messages with one button go through
 * `Notice`; the others have components of their own. Two of them refresh the dashboard when
 * dismissed.
 */
import { ReturnInstructionModal } from '@/components/ActiveRental/ReturnInstructionModal';
import {
  BackgroundLocationPermissionModal,
  DnrErrorModal,
  ReturnConfirmedModal,
} from '@/components/NoticeModals';
import { QuickStartModals } from '@/components/QuickStart/QuickStartModals';
import { Modal } from '@/design-system';
import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { ExtendRentalModal } from '@/components/ExtendRentalModal';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { removeHtmlTag } from '@/foundation/texts';
import { tx } from '@/localization';
import { JoinKovaraPlusModal } from './JoinKovaraPlusModal/JoinKovaraPlusModal';
import { refreshDashboard } from './refresh-dashboard';
import type { useDashboardModals } from './useDashboardModals';

/**
 * Derived from the hook's result, so the dashboard can spread `modals` into this component, and a
 * field renamed in the hook shows up here as a type error.
 */
interface DashboardModalsProps extends ReturnType<typeof useDashboardModals> {
  /**
   * Belongs to the permissions part of `useDashboard`, which is why it is not in the inherited
   * type.
   */
  onRequestBackgroundPermission: () => void;
}

/** All that can show over the dashboard, by its own doing or by that of the screens that lead here. */
export function DashboardModals({ dismissModals, contactUs, ...dashboard }: DashboardModalsProps) {
  // `dismissModals` is called during render with an id, and what it returns is the press handler;
  // wrapping it in another arrow function would only create that handler and not run it. In the
  // geofence notice button and close share one handler, while in the next two the button has its
  // own and close merely dismisses. The after-hour policy can hold HTML, so its tags are removed
  // before it is shown as text. `void` marks promises that nobody here waits for, so their
  // failures must be handled inside the handlers.
  return (
    <>
      <ReturnConfirmedModal />
      <ReturnInstructionModal rentalAgreement={dashboard.activeRentalNumber} onDismiss={refreshDashboard} />
      <Notice
        id={ModalIds.geofenceReturnInstructionModal}
        title={dashboard.geofenceReturnLocationName}
        text={removeHtmlTag(dashboard.geofenceReturnLocationAfterHourPolicy)}
        buttonLabel={tx('standard_button_gotit')}
        onPressButton={dashboard.dismissGeofenceReturnInstructionModal}
        onPressClose={dashboard.dismissGeofenceReturnInstructionModal}
      />
      <Notice
        id={ModalIds.dashboardModifyReturnConfirmationModal}
        title={tx('return_modified_modal_heading')}
        text={tx('return_modified_modal_body')}
        buttonLabel={tx('return_modified_modal_cta')}
        onPressButton={dashboard.handleRedeemModal}
        onPressClose={dismissModals(ModalIds.dashboardModifyReturnConfirmationModal)}
      />
      <Notice
        id={ModalIds.redemptionCustomerModal}
        title={tx('points_redemption_modal_title')}
        text={tx('points_redemption_modal_message')}
        buttonLabel={tx('got_it_cta')}
        onPressButton={dashboard.onPressRedeemModalGotItButton}
        onPressClose={dismissModals(ModalIds.redemptionCustomerModal)}
      />
      <QuickStartModals onDismiss={refreshDashboard} />
      <ExtendRentalModal
        contactUs={contactUs}
        ticketNumber={dashboard.rentalAgreementNumber}
        headerAdjustment
      />
      <DefaultErrorModal
        modalId={ModalIds.dashboardErrorModal}
        onPressClose={dismissModals(ModalIds.dashboardErrorModal)}
      />
      <DuplicateEmailModal
        modalId={ModalIds.dupeEmailDashboard}
        onDismissModal={() => void dashboard.handleCloseDupeEmailModal(ModalIds.dupeEmailDashboard)}
        emailErrorMessage={dashboard.emailErrorMessage}
        control={dashboard.control}
        isEmailUpdateLoading={dashboard.isEmailUpdateLoading}
        disabled={dashboard.disabledCTA}
        handleSubmit={dashboard.handleSubmit}
        onDisabledPress={dashboard.onDisabledPress}
      />
      <JoinKovaraPlusModal />
      <BackgroundLocationPermissionModal
        id={ModalIds.dashboardLocationPermission}
        onContinueClicked={dashboard.onRequestBackgroundPermission}
      />
      <DnrErrorModal
        id={ModalIds.dashboardDnrError}
        contactUs={contactUs}
        onPressDnrContinueCta={() => void dashboard.handleDnrContinueCta()}
      />
    </>
  );
}

interface NoticeProps {
  id: ModalId;
  title: string;
  text: string;
  buttonLabel: string;
  /**
   * Kept apart from `onPressClose`, because confirming can do more than closing. `Notice` does not
   * close itself: both handlers have to see to that.
   */
  onPressButton: () => void;
  onPressClose: () => void;
}

/**
 * The height limit leaves part of the screen free even when the text is long, as a return policy
 * may be.
 */
const Notice = ({ id, title, text, buttonLabel, onPressButton, onPressClose }: NoticeProps) => (
  <Modal.Root id={id} maxHeight="90%">
    <Modal.Close onPress={onPressClose} />
    <Modal.Title closeIcon title={title} />
    <Modal.Description title={text} />
    <Modal.Button label={buttonLabel} onPress={onPressButton} />
  </Modal.Root>
);
