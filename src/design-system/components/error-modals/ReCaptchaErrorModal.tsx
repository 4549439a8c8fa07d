/*
 * Shows an error modal with two ways on: a primary button that dials the given number, and a
 * secondary one that dismisses. The close control and the secondary button share onModalDismissed,
 * while dialling never calls it. dialNumber runs on each render and returns the press handler.
 */
import type { ModalId } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';

import { Modal } from '../modal';

interface ReCaptchaErrorModalProps {
  id: ModalId;
  description: string;
  /** The number to call. */
  contactUs: string;
  onModalDismissed: () => void;
}

/** The app could not prove that a person asks: they can call instead. */
export function ReCaptchaErrorModal({
  id,
  description,
  contactUs,
  onModalDismissed,
}: ReCaptchaErrorModalProps) {
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={onModalDismissed} />
      <Modal.Title closeIcon title={tx('alert_service_error_title')} />
      <Modal.Description title={description} />
      <Modal.Button label={tx('standard_button_call')} onPress={dialNumber(contactUs)} />
      <Modal.Button variant="secondary" label={tx('error_modal_ok_cta')} onPress={onModalDismissed} />
    </Modal.Root>
  );
}
