/*
 * Explains to a member with a suspended account that points can't be used, and offers to pay with
 * money or to phone. Both buttons track the press first; paying then closes the modal, while
 * calling dials the contact number from the store.
 */
import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Exported so that tests can find the two buttons without relying on translated labels.
 */
export const suspendedAccountModalIds = {
  payButton: 'suspendedAccountPayButton',
  callButton: 'suspendedAccountCallButton',
} as const;

interface SuspendedAccountModalProps {
  /**
   * Has to be the same ID that dismissModal hides, as the modal doesn't tie the two together
   * itself.
   */
  modalId: ModalId;
  dismissModal: () => void;
  currencySymbol?: string;
}

/** Tells members why they can't pay with points. */
export function SuspendedAccountModal({
  modalId,
  dismissModal,
  currencySymbol = '',
}: SuspendedAccountModalProps) {
  const phoneNumber = useAppSelector(selectContactUs);
  const pay = () => {
    // The symbol is a parameter of the tracked action as well as part of the button's label, so
    // both name the same currency.
    const action = { template: AnalyticsActionValues.pointsCantBeRedemmedPay, params: { currencySymbol } };
    trackActionForAdobe({ action });
    dismissModal();
  };
  const call = () => {
    trackActionForAdobe({ action: AnalyticsAction.pointsCantBeRedemmedContact });
    // dialNumber only prepares the call; the function it returns starts it. Its result isn't
    // waited for.
    void dialNumber(phoneNumber)();
  };
  return (
    <Modal.Root id={modalId}>
      <Modal.Close onPress={dismissModal} />
      <Modal.Title closeIcon title={tx('redemption_points_suspended_modal_title')} />
      <Modal.Description title={tx('redemption_points_suspended_modal_message')} />
      <Modal.Button
        label={tx('redemption_modal_pay_in_currency_cta', null, { currency: currencySymbol }, true)}
        onPress={pay}
        testID={suspendedAccountModalIds.payButton}
      />
      <Modal.Button
        variant="secondary"
        label={tx('redemption_points_suspended_modal_call_us_cta')}
        onPress={call}
        testID={suspendedAccountModalIds.callButton}
      />
    </Modal.Root>
  );
}
