/*
 * Sends a filled-in enrollment profile and decides what the user sees next. On success the profile
 * is unlocked, the session is requested, the draft is dropped and the welcome page is the next
 * stop. On failure one of four ways to tell is picked: the captcha modal, the loader's own `tell`,
 * the modal for an email in use, or the modal for several refusals. The refusals are kept in
 * state, so that whatever renders the returned object can list them.
 */
import { useState } from 'react';

import type { ServiceMessage } from '@/client-library/records';
import { ModalIds, RouteConstants, type ModalId } from '@/foundation/constants';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { FormFieldNames } from '@/foundation/error-fields';
import { unlockProfile } from '@/hooks/profile-lock';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { getCurrentSession } from '@/services/calls/session';
import { briefly } from '@/services/in-time';
import {
  defaultCatcher,
  getDuplicateEmailErrorMessage,
  isApiError,
  isMultipleApiErrors,
  isNetworkFailure,
} from '@/services/errors';
import { hideModal, showModal } from '@/state/app-slices';
import type { EnrollmentForm } from '../form/useEnrollmentForm';
import { globalState } from '@/state/global-store';
import { selectLoyaltyNumber } from '@/state/selectors/loyalty';
import { forgetDraft } from './forget-draft';
import { sendProfile, type EnrollmentProfilePayload } from './profile';

interface JoinSettings {
  /** Where somebody joins, so that signing in instead does not lead back there. */
  page: typeof RouteConstants.enrollmentStep3 | typeof RouteConstants.enrollmentCombined;
  form: Pick<EnrollmentForm, 'getValues' | 'setError' | 'setFocus'>;
  emailInUseModal: ModalId;
  multipleErrorsModal: ModalId;
  /** Gets what the server minds. */
  onRefused?: (messages: readonly ServiceMessage[]) => void;
}

/** Makes a member, and tells what speaks against it. `JoinModals` shows that. */
export function useJoin({ page, form, onRefused, ...modals }: JoinSettings) {
  // Stays as it is until the next refused attempt replaces it. No other outcome clears it.
  const [refusals, setRefusals] = useState<readonly ServiceMessage[]>([]);
  const underLoader = useCallUnderLoader();
  // A link opens these pages for members too.
  const [memberBefore] = useState(() => selectLoyaltyNumber(globalState()));

  const join = (profile: EnrollmentProfilePayload): Promise<void> =>
    underLoader(
      async () => {
        // The number is the one held at the first render, so a change in the store while the form
        // is open does not alter the request. A rejection here skips all that follows, and the
        // draft survives for another try.
        await sendProfile(profile, memberBefore);
        unlockProfile();
        // From here on somebody is a member, whatever else fails.
        await briefly(getCurrentSession()).catch(defaultCatcher('getCurrentSession'));
        forgetDraft();
        // Handed to the loader as a function instead of being called here.
        return () => navigateTo({ pathname: RouteConstants.enrollmentWelcome });
      },
      {
        onFailure: (failure, tell) => {
          // Has to come first: a captcha error that is not a multiple one would otherwise end in
          // `tell`.
          if (isApiError(failure) && failure.code === ErrorCode.APP.RECAPTCHA_ERROR) {
            return showModal(ModalIds.enrollReCaptchaErrorModal);
          }
          // A lost answer is no refusal, though it comes with a message too.
          if (!isMultipleApiErrors(failure) || isNetworkFailure(failure)) return tell(failure);

          const emailInUse = getDuplicateEmailErrorMessage(failure);
          if (emailInUse) return showModal(modals.emailInUseModal, emailInUse);

          // Set before the modal is shown, so that it opens with the new messages.
          setRefusals(failure.messages);
          onRefused?.(failure.messages);
          showModal(modals.multipleErrorsModal);
        },
      },
    );

  return {
    ...modals,
    join,
    refusals,
    handleSignIn: () =>
      navigateTo({
        pathname: RouteConstants.authSignIn,
        params: { lastPage: page, emailAddress: form.getValues(FormFieldNames.emailAddress) },
      }),
    // Closes the modal before the form takes over, then marks the email and puts the cursor there.
    handleBackToEnrollment: () => {
      hideModal(modals.emailInUseModal);
      form.setError(FormFieldNames.emailAddress, {
        type: 'validation',
        message: tx('duplicate_email_inline_error'),
      });
      form.setFocus(FormFieldNames.emailAddress);
    },
  };
}

export type Joining = ReturnType<typeof useJoin>;
