/*
 * Shows a modal with a title, a text, a button that dials `contactUs` and one that closes.
 * `Modal.Close` and the closing button share `onModalDismissed`, which by default hides the same
 * id that the modal is drawn under, so both ways out act on this one modal.
 */
import { ModalIds, type ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

import { Colors } from '../../theme';
import { Modal } from '../modal';
import { errorModalStyles } from './styles';

export const ContactUsTestIDs = { callUsCta: 'callUsCta', closeCta: 'closeCta' } as const;

export interface ContactUsModalProps {
  /** "callSupport" when absent. */
  modalId?: ModalId;
  /** The number to call. */
  contactUs: string;
  /**
   * Like the other texts, it falls back to a translation only when undefined: an empty string is
   * passed on.
   */
  modalTitle?: string;
  description?: string;
  callUsTitle?: string;
  closeTitle?: string;
  /** Hides the modal when absent. */
  onModalDismissed?: () => void;
  /** Keeps the modal within nine tenths of the height. */
  headerAdjustment?: boolean;
}

/** Offers a call. It stays open behind the dialler. */
export function ContactUsModal({
  modalId = ModalIds.callSupport,
  contactUs,
  modalTitle = tx('dashboard_call_support_title'),
  description = tx('dashboard_call_support_text'),
  callUsTitle = tx('dashboard_call_support_button'),
  closeTitle = tx('standard_close_button'),
  onModalDismissed = () => hideModal(modalId),
  headerAdjustment = false,
}: ContactUsModalProps) {
  // `dialNumber(contactUs)` is called at each render, and what it returns handles the press, so a
  // changed number takes effect with the next render.
  return (
    <Modal.Root
      id={modalId}
      backgroundColor={Colors.primaryBlackTransparent2}
      containerStyle={headerAdjustment && errorModalStyles.heightCap}
    >
      <Modal.Close onPress={onModalDismissed} />
      <Modal.Title closeIcon title={modalTitle} />
      <Modal.Description noFocus title={description} />
      <Modal.Button label={callUsTitle} onPress={dialNumber(contactUs)} testID={ContactUsTestIDs.callUsCta} />
      <Modal.Button
        variant="secondary"
        label={closeTitle}
        onPress={onModalDismissed}
        testID={ContactUsTestIDs.closeCta}
      />
    </Modal.Root>
  );
}
