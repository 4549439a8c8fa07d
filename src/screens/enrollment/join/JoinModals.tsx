import { ReCaptchaErrorModal } from '@/design-system/components/error-modals';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectKPlusContact } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { EmailInUseModal } from './EmailInUseModal';
import { MultipleErrorsModal } from './MultipleErrorsModal';
import type { Joining } from './useJoin';

interface JoinModalsProps {
  joining: Joining;
  /** After the reasons why somebody can't join yet. */
  onErrorsRead: () => void;
  /** Without reading on; as `onErrorsRead` when absent. */
  onErrorsClosed?: () => void;
}

/** What somebody who joins waits for, and hears when it does not work. */
export function JoinModals({ joining, onErrorsRead, onErrorsClosed = onErrorsRead }: JoinModalsProps) {
  const contactUs = useAppSelector(selectKPlusContact);
  return (
    <>
      <LoadingModal id={joining.loader} />
      <EmailInUseModal
        id={joining.emailInUseModal}
        errorMessage={joining.emailMessage}
        handleSignIn={joining.handleSignIn}
        handleBackToEnrollment={joining.handleBackToEnrollment}
      />
      <MultipleErrorsModal
        modalId={joining.multipleErrorsModal}
        errorMessages={joining.refusals}
        onPressClose={onErrorsClosed}
        onPressButton={onErrorsRead}
      />
      <ReCaptchaErrorModal
        id={ModalIds.enrollReCaptchaErrorModal}
        description={tx('recaptcha_error')}
        contactUs={contactUs}
        onModalDismissed={() => hideModal(ModalIds.enrollReCaptchaErrorModal)}
      />
    </>
  );
}
