/*
 * Asks people to confirm before they leave the app, with a cancel and a continue button in a modal
 * that is shown by its id. Both buttons report the choice first and then hide the modal under the
 * same `modalId`. They differ in what follows: cancelling calls back right after it asks for the
 * hide, continuing waits until the hide is done.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { asyncHideModal, hideModal } from '@/state/app-slices';
import { ModalBody } from '../modal/ModalBody';
import { ModalButton } from '../modal/ModalButton';
import { ModalDescription } from '../modal/ModalDescription';
import { ModalTitle } from '../modal/ModalTitle';

export const testIds = {
  component: 'aboutToLeaveAppModal',
  cancelCta: 'aboutToLeaveAppModalCancelCta',
  continueCta: 'aboutToLeaveAppModalContinueCta',
} as const;

interface AboutToLeaveAppModalProps {
  /** The entry of `ModalIds` that shows it, `aboutToLeaveApp` when absent. */
  modalId?: ModalId;
  /** An explanation under the title. */
  bodyText?: string;
  /** Runs once the modal is hidden. */
  onContinuePress: () => void;
  /**
   * Without it cancelling just reports and hides.
   */
  onCancelPress?: () => void;
}

/** Asks before an address is handed to another app. */
export function AboutToLeaveAppModal({
  modalId = ModalIds.aboutToLeaveApp,
  bodyText,
  onContinuePress,
  onCancelPress,
}: AboutToLeaveAppModalProps) {
  const cancel = () => {
    trackActionForAdobe({ action: AnalyticsAction.exitingModalCancel });
    hideModal(modalId);
    onCancelPress?.();
  };

  const goOn = async () => {
    trackActionForAdobe({ action: AnalyticsAction.exitingModalContinue });
    // Awaited so that `onContinuePress` starts after the hide has resolved. If the hide rejects,
    // the callback doesn't run.
    await asyncHideModal(modalId);
    onContinuePress();
  };

  return (
    <ModalBody id={modalId} testID={testIds.component}>
      <ModalTitle title={tx('alert_open_browser_text')} />
      {!!bodyText && <ModalDescription title={bodyText} />}
      <ModalButton testID={testIds.cancelCta} label={tx('alert_cancel_title')} onPress={cancel} />
      <ModalButton
        testID={testIds.continueCta}
        variant="secondary"
        label={tx('alert_continue_button_title')}
        onPress={goOn}
      />
    </ModalBody>
  );
}
