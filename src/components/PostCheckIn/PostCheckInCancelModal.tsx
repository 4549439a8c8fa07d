/*
 * Puts a yes-or-no question under a modal id and hands the yes to the caller. A no is measured and
 * hides the modal, but only until the yes has been pressed.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { postCheckInCancelResStatus } from '@/state/selectors/fetching-status';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * `isBusy` comes from the caller and covers the whole wait, while the status in the store is read
 * here.
 */
interface PostCheckInCancelModalProps {
  /** "postCheckInCancel" when absent. */
  id?: ModalId;
  /** From the press on: the ticket may have to be opened first. */
  isBusy: boolean;
  /**
   * Nothing here hides the modal after a yes, so the handler has to bring that about.
   */
  onCheckInCancel: () => void;
}

/** Asks before a booking that is checked in is cancelled. */
export function PostCheckInCancelModal({
  id = ModalIds.postCheckInCancel,
  isBusy,
  onCheckInCancel,
}: PostCheckInCancelModalProps) {
  // This adds to the spinner only; what locks the ways out is `isBusy`.
  const isCancelling = useAppSelector(postCheckInCancelResStatus);
  const keep = () => {
    // Too late.
    if (isBusy) return;
    // Stands after the check, so that a press that comes too late is not measured as a kept
    // booking.
    trackActionForAdobe({ action: AnalyticsAction.confirmationCancelModalKeepRes });
    hideModalIfShown(id);
  };
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={keep} />
      <Modal.Title closeIcon title={tx('post_checkin_cancel_modal_title')} />
      <Modal.Description title={tx('post_checkin_cancel_modal_content')} />
      <Modal.Button
        label={tx('post_checkin_cancel_modal_cta1')}
        loading={isBusy || isCancelling}
        onPress={onCheckInCancel}
      />
      <Modal.Button
        variant="secondary"
        label={tx('post_checkin_cancel_modal_cta2')}
        disabled={isBusy}
        onPress={keep}
      />
    </Modal.Root>
  );
}
