/*
 * Lays out the dialog for the weekend offer and leaves what its buttons do to
 * useWeekendSpecialModal. It does not decide when to appear: useLocalDeals opens it by its modal
 * id.
 */
import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { useWeekendSpecialModal } from './useWeekendSpecialModal';

/** Tells once about the offer for weekends. */
export function WeekendSpecialModal() {
  // The close control and both buttons end in dismissModal, so whichever is pressed, the dialog
  // counts as answered.
  const { dismissModal, navigateToDealsScreen } = useWeekendSpecialModal();
  return (
    <Modal.Root id={ModalIds.weekendSpecialModal}>
      <Modal.Close onPress={dismissModal} />
      <Modal.Title closeIcon title={tx('weekend_special_educational_dialog_title')} />
      <Modal.Description title={tx('weekend_special_educational_dialog_subtitle')} />
      <Modal.Button
        label={tx('weekend_special_educational_dialog_get_started_button_title')}
        onPress={navigateToDealsScreen}
      />
      <Modal.Button
        variant="secondary"
        label={tx('weekend_special_educational_dialog_close_button_title')}
        onPress={dismissModal}
      />
    </Modal.Root>
  );
}
