/*
 * Offers two phone calls in one modal: roadside assistance on the main button and customer support
 * on the secondary one. The same id goes to the modal and to the function that hides it, so a
 * caller that passes another modalId gets a second, independent modal with its own numbers and
 * titles. The three titles fall back to translated texts.
 */
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { Colors } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

export const RoadsideTestIDs = {
  roadsideAssistanceCta: 'roadsideAssistanceCta',
  customerSupportCta: 'customerSupportCta',
} as const;

interface RoadsideAssistanceModalProps {
  modalId?: ModalId;
  contactUs: string;
  roadsideAssistance: string;
  roadsideTitle?: string;
  contactUsTitle?: string;
  modalTitle?: string;
  /** Keeps the modal lower than the screen's header. */
  headerAdjustment?: boolean;
}

/** Whom does a member want to call? It stays open behind the dialler. */
export function RoadsideAssistanceModal({
  modalId = ModalIds.callSupport,
  contactUs,
  roadsideAssistance,
  roadsideTitle = tx('call_support_roadside_assistance_button_title'),
  contactUsTitle = tx('call_support_call_center_button_title'),
  modalTitle = tx('call_support_modal_title'),
  headerAdjustment = false,
}: RoadsideAssistanceModalProps) {
  // dialNumber runs while the modal is drawn, and what it returns becomes the press handler. Only
  // the roadside call passes a second argument. The titles' defaults stand in for undefined alone,
  // so an empty string would be shown as it is.
  return (
    <Modal.Root
      id={modalId}
      backgroundColor={Colors.primaryBlackTransparent2}
      containerStyle={headerAdjustment && errorModalStyles.heightCap}
    >
      <Modal.Close onPress={() => hideModal(modalId)} />
      <Modal.Title closeIcon title={modalTitle} />
      <Modal.Button
        label={roadsideTitle}
        leftIconName="phone1"
        onPress={dialNumber(roadsideAssistance, 'ROADSIDE_ASSISTANCE')}
        testID={RoadsideTestIDs.roadsideAssistanceCta}
      />
      <Modal.Button
        variant="secondary"
        label={contactUsTitle}
        leftIconName="phone1"
        onPress={dialNumber(contactUs)}
        testID={RoadsideTestIDs.customerSupportCta}
      />
    </Modal.Root>
  );
}
