import { tx } from '@/localization';
import { ContactUsModal, type ContactUsModalProps } from './ContactUsModal';

export interface CallAboutErrorModalProps
  extends Pick<ContactUsModalProps, 'modalId' | 'contactUs' | 'closeTitle' | 'onModalDismissed'> {
  errorMessage: string;
}

/** Tells that something went wrong that can be solved by phone. */
export const CallAboutErrorModal = ({ errorMessage, ...modal }: CallAboutErrorModalProps) => (
  <ContactUsModal
    {...modal}
    modalTitle={tx('alert_service_error_title')}
    description={errorMessage}
    callUsTitle={tx('alert_service_error_callus')}
  />
);
