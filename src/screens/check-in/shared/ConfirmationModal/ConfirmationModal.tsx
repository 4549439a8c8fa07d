import type { ModalId } from '@/foundation/constants';
import { useIsModify } from '../../steps';
import { AbandonModal } from './AbandonModal';
import { PostCheckinExitModal } from './PostCheckinExitModal';
import { useConfirmationModal, type ConfirmationModalTracking } from './useConfirmationModal';

export interface ConfirmationModalProps extends ConfirmationModalTracking {
  id: ModalId;
  /** Only in the change of a check-in that is done. */
  trackCallUsAction?: string;
}

/** Asks before somebody leaves a check-in, and leads them out. */
export function ConfirmationModal({ id, trackCallUsAction, ...tracking }: ConfirmationModalProps) {
  const isModify = useIsModify();
  const { isLoading, onClose, onAbandonPress, onResumePress } = useConfirmationModal(tracking);
  const question = {
    id,
    isLoading,
    onClose: onClose(id),
    onAbandonPress: onAbandonPress(id),
    onResumePress: onResumePress(id),
  };
  return isModify ? (
    <PostCheckinExitModal {...question} trackCallUsAction={trackCallUsAction} />
  ) : (
    <AbandonModal {...question} />
  );
}
