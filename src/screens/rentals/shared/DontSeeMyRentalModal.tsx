/*
 * Shows a modal with a button that calls customer service and two ways to close it. Its id serves
 * both to register it and to hide it, so a caller that passes its own modalId closes that one and
 * not the default.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

/**
 * gotItCta belongs to the secondary button, whose label is the text for closing.
 */
export const DontSeeMyRentalModalTestIDs = { callUsCta: 'callUsCta', gotItCta: 'gotItCta' } as const;

interface DontSeeMyRentalModalProps {
  /** The number to call. */
  contactUs: string;
  /** "dontSeeMyRentalModal" when absent. */
  modalId?: ModalId;
}

/** Tells whom to call about a rental that is not in the list. */
export function DontSeeMyRentalModal({
  contactUs,
  modalId = ModalIds.dontSeeMyRentalModal,
}: DontSeeMyRentalModalProps) {
  // Shared by the Modal.Close and the secondary button.
  const close = () => hideModal(modalId);
  // Records the tap, then dials; the modal is not hidden by this and stays until it is closed.
  const call = async () => {
    trackActionForAdobe({ action: AnalyticsAction.dontSeeRentalCallUs });
    await dialNumber(contactUs)();
  };
  return (
    <Modal.Root id={modalId} maxHeight="90%">
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('rentals_cannot_find_title')} />
      <Modal.Description noFocus title={tx('rentals_cannot_find_details')} />
      <Modal.Button
        label={tx('rentals_cannot_find_call_us_button')}
        onPress={call}
        testID={DontSeeMyRentalModalTestIDs.callUsCta}
      />
      <Modal.Button
        variant="secondary"
        label={tx('standard_close_button')}
        onPress={close}
        testID={DontSeeMyRentalModalTestIDs.gotItCta}
      />
    </Modal.Root>
  );
}
