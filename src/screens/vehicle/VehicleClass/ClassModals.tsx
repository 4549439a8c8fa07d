/*
 * Gathers the modals that can come up while a class is being chosen, so that the list page mounts
 * them in one place. Each has its own modal ID, and the dismiss handlers hide it by that same ID.
 * The call and truck modals take their phone number and address from the pending class; the others
 * don't depend on it.
 */
import { LoyaltyPointsExpirationModal } from '@/components/LoyaltyPointsExpirationModal';
import { NoRedemptionAllowedModal } from '@/components/NoticeModals/NoRedemptionAllowedModal';
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { VehicleClass } from '@/client-library/records';
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { dialNumber, openUrl } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { PointsExpireBeforeReturnModal } from './PointsExpireBeforeReturnModal';
import { SuspendedAccountModal } from './SuspendedAccountModal';

interface ClassModalsProps {
  /** The class that a modal asks about. */
  pending: VehicleClass | undefined;
  /**
   * Ends up in the pay button's label of the suspended account and the points expiry modals.
   */
  currencySymbol: string | undefined;
  /**
   * Goes to the continue button as it is. Unlike the modal's other two handlers it isn't wrapped
   * in closeWith, so any hiding or tracking on continue is up to the caller.
   */
  handleContinueFromLimitedInventory: () => void;
}

export function ClassModals({
  pending,
  currencySymbol,
  handleContinueFromLimitedInventory,
}: ClassModalsProps) {
  // The modals are mounted even while no class is pending, hence the fallbacks for its phone
  // number and address.
  return (
    <>
      <LimitedInventoryModal onContinue={handleContinueFromLimitedInventory} />
      <CallModal phoneNumber={pending?.call_for_availability_phone_number ?? ''} />
      <TruckModal url={pending?.truck_url ?? ''} />
      <LoyaltyPointsExpirationModal
        modalId={ModalIds.loyaltyPointsExpirationVC}
        dismissModal={() => hideModal(ModalIds.loyaltyPointsExpirationVC)}
      />
      <SuspendedAccountModal
        modalId={ModalIds.suspendedAccountVC}
        dismissModal={() => hideModal(ModalIds.suspendedAccountVC)}
        currencySymbol={currencySymbol}
      />
      <PointsExpireBeforeReturnModal
        dismissModal={() => hideModal(ModalIds.pointsExpireBeforeReturn)}
        currencySymbol={currencySymbol}
      />
      <NoRedemptionAllowedModal />
    </>
  );
}

/**
 * Builds a press handler and does nothing until that is called, so it can be used directly in the
 * markup. Cancel in the call modal, for example, hides callForAvailability and then tracks
 * callForAvailabilityModalCancel. The ID passed must be that of the modal around the button, or
 * another one would be hidden.
 */
const closeWith = (id: ModalId, action: string) => () => {
  hideModal(id);
  trackActionForAdobe({ action });
};

/** The branch has to agree first, so the user may want another car. */
const LimitedInventoryModal = ({ onContinue }: { onContinue: () => void }) => (
  <Modal.Root id={ModalIds.limitedInventory}>
    <Modal.Close onPress={closeWith(ModalIds.limitedInventory, AnalyticsAction.limitedInventoryModalClose)} />
    <Modal.Title closeIcon title={tx('on_request_vehicle_modal_title')} />
    <Modal.Description title={tx('on_request_vehicle_modal_body')} />
    <Modal.Button label={tx('info_modal_continue_button')} onPress={onContinue} />
    <Modal.Button
      variant="secondary"
      label={tx('on_request_vehicle_modal_cta_change')}
      onPress={closeWith(ModalIds.limitedInventory, AnalyticsAction.limitedInventoryModalChangeSelection)}
    />
  </Modal.Root>
);

/**
 * For a class whose availability has to be asked by phone. The number comes from the pending
 * class, so that has to be set before the modal is shown.
 */
function CallModal({ phoneNumber }: { phoneNumber: string }) {
  const call = () => {
    // dialNumber returns a function, and the second pair of parentheses runs it. Nothing waits for
    // the call to go through, so the press is tracked either way.
    void dialNumber(phoneNumber)();
    trackActionForAdobe({ action: AnalyticsAction.callForAvailabilityModalCallUs });
  };
  return (
    <Modal.Root id={ModalIds.callForAvailability}>
      <Modal.Title title={tx('reservation_call_for_availability_prompt_call_title')} />
      <Modal.Description title={tx('reservation_call_for_availability_prompt_call_message')} />
      <Modal.Button label={tx('alert_service_error_callus')} onPress={call} />
      <Modal.Button
        variant="secondary"
        label={tx('alert_service_error_cancel')}
        onPress={closeWith(ModalIds.callForAvailability, AnalyticsAction.callForAvailabilityModalCancel)}
      />
    </Modal.Root>
  );
}

/** Trucks are booked on a web site of their own. */
function TruckModal({ url }: { url: string }) {
  // Tracked first, since opening the link takes the user out of the app.
  const leave = () => {
    trackActionForAdobe({ action: AnalyticsAction.exitAppToBookContinue });
    void openUrl(url, tx('{Link is not available}', '{Link is not available}'));
  };
  return (
    <Modal.Root id={ModalIds.navigateToTruckUrl}>
      <Modal.Title title={tx('reservation_price_leave_the_app')} />
      <Modal.Description title={tx('alert_open_browser_text')} />
      <Modal.Button label={tx('alert_service_error_continue')} onPress={leave} />
      <Modal.Button
        variant="secondary"
        label={tx('alert_service_error_cancel')}
        onPress={closeWith(ModalIds.navigateToTruckUrl, AnalyticsAction.exitAppToBookCancel)}
      />
    </Modal.Root>
  );
}
