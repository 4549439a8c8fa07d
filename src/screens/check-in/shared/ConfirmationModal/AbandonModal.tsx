/*
 * Shows the question before a check-in is given up and passes each answer to its caller, without
 * closing itself or keeping any state.
 */
import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

export interface AbandonModalProps {
  id: ModalId;
  /** The way out is being taken. */
  isLoading?: boolean;
  /**
   * Stays connected while isLoading is set, although the resume button is disabled then; the
   * caller has to ignore it, as useConfirmationModal does.
   */
  onClose: () => void;
  onAbandonPress: () => void;
  onResumePress: () => void;
}

/** Asks whether somebody really gives up what they have done so far. */
export function AbandonModal({
  id,
  isLoading = false,
  onClose,
  onAbandonPress,
  onResumePress,
}: AbandonModalProps) {
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={onClose} />
      <Modal.Title closeIcon title={tx('check_in_abandon_modal_title')} />
      <Modal.Description title={tx('check_in_abandon_modal_text')} />
      <Modal.Button
        label={tx('check_in_abandon_modal_exit_cta')}
        loading={isLoading}
        onPress={onAbandonPress}
      />
      <Modal.Button
        variant="secondary"
        label={tx('check_in_abandon_modal_resume_cta')}
        disabled={isLoading}
        onPress={onResumePress}
      />
    </Modal.Root>
  );
}
