/*
 * Puts the three modals for a failed attempt to join side by side and wires them to the state and
 * handlers in `joining`. Which one shows is not decided here; each is only given the id it goes
 * by.
 */
import { ReCaptchaErrorModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectKPlusContact } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { EmailInUseModal } from './EmailInUseModal';
import { MultipleErrorsModal } from './MultipleErrorsModal';
import type { Joining } from './useJoin';

interface JoinModalsProps {
  /**
   * Brings the ids of two modals, the refusals and the handlers for a taken e-mail address. The
   * reCAPTCHA modal has a fixed id from ModalIds instead, and is hidden by that same id.
   */
  joining: Joining;
  /** After the reasons why somebody can't join yet. */
  onErrorsRead: () => void;
  /** Without reading on; as `onErrorsRead` when absent. */
  onErrorsClosed?: () => void;
}

/** What somebody who joins hears when it does not work. */
export function JoinModals({ joining, onErrorsRead, onErrorsClosed = onErrorsRead }: JoinModalsProps) {
  const contactUs = useAppSelector(selectKPlusContact);
  return (
    <>
      <EmailInUseModal
        id={joining.emailInUseModal}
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
