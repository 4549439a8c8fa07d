import { tx } from '@/localization';
import { selectModalText } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { ContactUsModal, type ContactUsModalProps } from './ContactUsModal';

type CallAboutErrorModalProps = Pick<ContactUsModalProps, 'modalId' | 'contactUs' | 'closeTitle'>;

/** Tells that something went wrong that can be solved by phone, in the words that the modal was shown with. */
export const CallAboutErrorModal = (modal: CallAboutErrorModalProps) => (
  <ContactUsModal
    {...modal}
    modalTitle={tx('alert_service_error_title')}
    description={useAppSelector(selectModalText)}
    callUsTitle={tx('alert_service_error_callus')}
  />
);
