import type { ModalId } from '@/foundation/constants';
import { AbandonModal } from './AbandonModal';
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
  const question = {
    id,
    isLoading,
    onClose: onClose(id),
    onAbandonPress: onAbandonPress(id, isModify),
    onResumePress: onResumePress(id),
  };
  return isModify ? (
    <PostCheckinExitModal {...question} trackCallUsAction={trackCallUsAction} />
  ) : (
    <AbandonModal {...question} />
  );
}
