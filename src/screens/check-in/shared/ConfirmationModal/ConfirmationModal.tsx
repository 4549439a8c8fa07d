import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { PostCheckinExitModal } from './PostCheckinExitModal';
import { useConfirmationModal, type ConfirmationModalTracking } from './useConfirmationModal';

export interface ConfirmationModalProps extends ConfirmationModalTracking {
  id: ModalId;
  /** Whether a check-in that is done is being changed. */
  isModify?: boolean;
  /** Only with `isModify`. */
  trackCallUsAction?: string;
}

/** Asks before somebody leaves a check-in, and leads them out. */
export function ConfirmationModal({
  id,
  isModify = false,
  trackCallUsAction,
  ...tracking
}: ConfirmationModalProps) {
  const { isLoading, onClose, onAbandonPress, onResumePress } = useConfirmationModal(tracking);
  const handlers = {
    onClose: onClose(id),
    onAbandonPress: onAbandonPress(id, isModify),
    onResumePress: onResumePress(id),
  };
  if (isModify) {
    return (
      <PostCheckinExitModal
        id={id}
        isLoading={isLoading}
        trackCallUsAction={trackCallUsAction}
        {...handlers}
      />
    );
  }
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={handlers.onClose} />
      <Modal.Title closeIcon title={tx('check_in_abandon_modal_title')} />
      <Modal.Description title={tx('check_in_abandon_modal_text')} />
      <Modal.Button
        label={tx('check_in_abandon_modal_exit_cta')}
        loading={isLoading}
        onPress={handlers.onAbandonPress}
      />
      <Modal.Button
        variant="secondary"
        label={tx('check_in_abandon_modal_resume_cta')}
        disabled={isLoading}
        onPress={handlers.onResumePress}
      />
    </Modal.Root>
  );
}
