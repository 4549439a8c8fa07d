/*
 * Mounts the dialogs of the privacy options page side by side, each under an id of its own through
 * which it is shown and hidden. Explanations use DefaultInfoModal, apart from the one on targeted
 * advertising, which brings its own layout. The three confirmations go through Question, which
 * takes text keys and callbacks. What a "yes" does comes from usePrivacyOptions by way of the
 * props, while the "no" is dealt with here.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { DefaultInfoModal } from '@/components/NoticeModals';
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx, type TextKey } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { privacyPage } from './styles';
import { TargetedAdvertisingModal } from './TargetedAdvertisingModal';
import type { usePrivacyOptions } from './usePrivacyOptions';

/**
 * Derived from what the hook returns, so renaming or retyping one of these members there shows up
 * as a type error here. The page spreads the hook's whole result into this component, and only the
 * picked names can be read from it.
 */
type PrivacyModalsProps = Pick<
  ReturnType<typeof usePrivacyOptions>,
  | 'biometricsTitle'
  | 'biometricsDescription'
  | 'clearSavedReservation'
  | 'clearPersonalData'
  | 'handleConfirmClearAnalyticsAndUsageData'
>;

/** Explanations, questions and what comes of them. */
export function PrivacyModals(options: PrivacyModalsProps) {
  // Stands in for Question's own close, so it has to hide the dialog itself besides reporting the
  // answer. Without the hideModal call the "no" button would be tracked but leave the question
  // open.
  const cancelStopping = () => {
    const action = AnalyticsAction.privacyOptionAppUsageHistoricalDataNo;
    trackActionForAdobe({ action, optionalContext: privacyPage });
    hideModal(ModalIds.privacyClearAnalyticsAndUsageData);
  };
  return (
    <>
      <DefaultInfoModal
        modalId={ModalIds.biometricsInfo}
        title={options.biometricsTitle}
        description={options.biometricsDescription}
      />
      <DefaultInfoModal
        modalId={ModalIds.dataCollection}
        title="settings_privacy_data_collection_modal_title"
        description="settings_privacy_data_collection_modal_content"
        testID={modalRoot(ModalIds.dataCollection)}
      />
      <DefaultInfoModal
        modalId={ModalIds.privacySaveHistory}
        title="settings_privacy_row_save_history_title"
        description="settings_privacy_save_history_modal_content"
      />
      <DefaultInfoModal
        modalId={ModalIds.autoSaveContactInformation}
        title="auto_save_contact_modal"
        description="auto_save_contact_modal_details"
      />
      <DefaultInfoModal
        modalId={ModalIds.privacySaveReservations}
        title="save_locally_saved_reservations"
        description="save_locally_privacy_options_subtitle"
        descriptionTwo="save_locally_privacy_options_details"
      >
        <Modal.Header title={tx('save_locally_vantors_members')} />
      </DefaultInfoModal>
      <TargetedAdvertisingModal />
      <DefaultInfoModal
        modalId={ModalIds.privacyClearSavedReservationsTooltip}
        title="clear_saved_res"
        description="clear_saved_res_tooltip_content"
      />
      <DefaultInfoModal
        modalId={ModalIds.privacyClearPersonalData}
        title="settings_privacy_row_clear_data_title"
        description="settings_privacy_clear_data_modal_content"
      />
      <DefaultInfoModal
        modalId={ModalIds.privacyClearAnalyticsAndUsageDataTooltip}
        title="privacy_options_right_to_be_forgotten_info_modal_title"
        description="privacy_options_right_to_be_forgotten_info_modal_body_one"
        descriptionTwo="privacy_options_right_to_be_forgotten_info_modal_body_two"
      />

      <Question
        modalId={ModalIds.clearReservationData}
        title="clear_saved_res_modal_title"
        texts={['clear_saved_res_modal_content']}
        yes="saved_res_clear_button"
        onYes={options.clearSavedReservation}
        no="alert_service_error_cancel"
      />
      <Question
        modalId={ModalIds.clearPersonalData}
        title="settings_clear_data_confirmation_title"
        texts={['settings_clear_data_confirmation_details']}
        yes="settings_clear_button"
        onYes={options.clearPersonalData}
        no="settings_cancel_button"
      />
      <Question
        modalId={ModalIds.privacyClearAnalyticsAndUsageData}
        title="privacy_options_right_to_be_forgotten_clear_modal_title"
        texts={[
          'privacy_options_right_to_be_forgotten_clear_modal_body_one',
          'privacy_options_right_to_be_forgotten_clear_modal_body_two',
        ]}
        yes="privacy_options_right_to_be_forgotten_clear_modal_clear_cta"
        onYes={() => void options.handleConfirmClearAnalyticsAndUsageData()}
        no="privacy_options_right_to_be_forgotten_clear_modal_cancel_cta"
        onNo={cancelStopping}
      />
    </>
  );
}

/**
 * Shared by Question and the data collection explanation, so both follow one pattern: an id of
 * "example" becomes "example-modalRoot".
 */
const modalRoot = (id: ModalId): string => `${id}-modalRoot`;

/**
 * Texts arrive as keys and are translated inside Question, so callers never pass finished
 * sentences.
 */
interface QuestionProps {
  modalId: ModalId;
  title: TextKey;
  /**
   * One paragraph per key, in this order. The key is also the React key, so the same one must not
   * appear twice in a question.
   */
  texts: TextKey[];
  yes: TextKey;
  /**
   * Has to see to the closing of the dialog, because Question doesn't hide anything after a "yes".
   */
  onYes: () => void;
  no: TextKey;
  /** Only hides it when absent. */
  onNo?: () => void;
}

/**
 * The close control is bound to the plain close, even when onNo is given. For the question about
 * analytics data this means that the "no" button reports a refusal, whereas the close control just
 * hides the dialog.
 */
function Question({ modalId, title, texts, yes, onYes, no, onNo }: QuestionProps) {
  const close = () => hideModal(modalId);
  return (
    <Modal.Root id={modalId} testID={modalRoot(modalId)}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx(title)} />
      {texts.map(text => (
        <Modal.Description key={text} title={tx(text)} />
      ))}
      <Modal.Button label={tx(yes)} onPress={onYes} />
      <Modal.Button variant="secondary" label={tx(no)} onPress={onNo ?? close} />
    </Modal.Root>
  );
}
