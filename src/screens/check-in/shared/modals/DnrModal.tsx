import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { dismissToDashboard } from '@/navigation';
import { hideModal } from '@/state/app-slices';

const DnrModalTestIds = { close: 'checkInDnrModalClose' } as const;

interface DnrModalProps {
  /** The number to call. */
  contactUs: string;
  /** "checkInDnrError" when absent. */
  id?: ModalId;
  /** What stands beside the way to the dashboard: staying ("okayBtn", when absent) or calling. */
  variant?: 'okayBtn' | 'callUsBtn';
}

/** Tells a driver who may not rent, and leads to the dashboard. */
export function DnrModal({ contactUs, id = ModalIds.checkInDnrError, variant = 'okayBtn' }: DnrModalProps) {
  const leave = () => {
    hideModal(id);
    dismissToDashboard();
  };
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={leave} testID={DnrModalTestIds.close} />
      <Modal.Title closeIcon title={tx('check_in_do_not_rent_modal_title')} />
      <Modal.Description />
      <Modal.Button label={tx('check_in_do_not_rent_modal_close_cta')} onPress={leave} />
      {variant === 'okayBtn' ? (
        <Modal.Button
          variant="secondary"
          label={tx('alert_service_error_cancel')}
          onPress={() => hideModal(id)}
        />
      ) : (
        <Modal.Button
          variant="secondary"
          label={tx('alert_service_error_callus')}
          onPress={dialNumber(contactUs)}
        />
      )}
    </Modal.Root>
  );
}
