import { tx } from '@/localization';
import { selectModalText } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { ContactUsModal, type ContactUsModalProps } from './ContactUsModal';

interface CallAboutErrorModalProps
  extends Pick<ContactUsModalProps, 'modalId' | 'contactUs' | 'closeTitle' | 'onModalDismissed'> {
  /** What the modal was shown with when absent. */
  errorMessage?: string;
}

/** Tells that something went wrong that can be solved by phone. */
export function CallAboutErrorModal({ errorMessage, ...modal }: CallAboutErrorModalProps) {
  const text = useAppSelector(selectModalText);
  return (
    <ContactUsModal
      {...modal}
      modalTitle={tx('alert_service_error_title')}
      description={errorMessage ?? text}
      callUsTitle={tx('alert_service_error_callus')}
    />
  );
}
