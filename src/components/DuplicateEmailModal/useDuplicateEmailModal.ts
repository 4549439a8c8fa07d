/*
 * Keeps the form, the error text and the loading state for the modal that asks for another e-mail
 * address. Each change of the text is judged during render; a valid address goes to the server
 * together with the phone numbers of the profile, and a failure comes back as text under the
 * field. Putting the question off clears the form, hides the modal and then opens what `next`
 * names.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { isValidEmailAddress } from '@/design-system/forms/validators';
import type { ModalId } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { RouteConstants } from '@/foundation/constants/routes';
import { isProfileLocked } from '@/hooks/profile-lock';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import { updateDriverInfo } from '@/services/calls/profile';
import { isApiError, isMultipleApiErrors } from '@/services/errors';
import { asyncHideModal, hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

import type { EmailForm } from './DuplicateEmailModal';

/** Only the dashboard says what comes next. */
export function useDuplicateEmailModal(next?: {
  hasDnrError: boolean;
  setShowDealsModal?: (isShown: boolean) => void;
}) {
  const contact = useAppSelector(selectContactInformation);
  const form = useForm<EmailForm>({ defaultValues: { email: '' } });
  const email = useWatch({ control: form.control, name: 'email' });
  const isValid = isValidEmailAddress(email);
  const [isEmailUpdateLoading, setIsEmailUpdateLoading] = useState(false);
  const [emailErrorMessage, setEmailErrorMessage] = useState('');

  // What the server said about an address holds until the next letter.
  const [judgedEmail, setJudgedEmail] = useState(email);
  // Sets state while rendering, so React renders again before the old message can be seen.
  // `judgedEmail` has to follow in the same step, or this would repeat without end. An empty field
  // gets no message, "alex@exam" does.
  if (email !== judgedEmail) {
    setJudgedEmail(email);
    setEmailErrorMessage(email && !isValid ? tx('invalid_email_inline_error') : '');
  }

  // Marks the field in the form and sets the text to show, which are kept apart.
  const refuse = (message: string) => {
    form.setError('email', { message });
    setEmailErrorMessage(message);
  };

  const update = async ({ email: newEmail }: EmailForm) => {
    if (isProfileLocked()) {
      // Only there can the member say who they are.
      hideModal();
      return dismissToScreen({ pathname: RouteConstants.profileScreen });
    }
    // Noted before the request, to tell afterwards whether the same modal is still the visible
    // one.
    const modal = selectModalVisible(globalState());
    setIsEmailUpdateLoading(true);
    try {
      await updateDriverInfo({ email: newEmail, phones: contact.phones });
      // Whoever put the question off meanwhile may see another modal.
      if (selectModalVisible(globalState()) === modal) hideModal();
    } catch (error) {
      const { code = '', message = '' } = firstFailure(error);
      if (invalidEmailErrors.has(code)) refuse(tx('invalid_email_inline_error'));
      else if (takenEmailErrors.has(code)) refuse(tx('duplicate_email_inline_error'));
      else setEmailErrorMessage(message);
    }
    // Reached after success and failure alike, since the `catch` does not throw again; otherwise
    // the button would keep loading.
    setIsEmailUpdateLoading(false);
  };

  return {
    control: form.control,
    disabledCTA: !isValid,
    onDisabledPress: (): void => {
      form.clearErrors();
      refuse(tx('invalid_email_inline_error'));
    },
    handleSubmit: (): void => void form.handleSubmit(update)(),
    handleCloseDupeEmailModal: async (modalId: ModalId): Promise<void> => {
      trackActionForAdobe({ action: AnalyticsAction.duplicateEmailAddressRemindMe });
      // Resetting the form is not enough: if the field was empty already, the text doesn't change
      // and the check above would leave an old message.
      setEmailErrorMessage('');
      form.reset();
      // Awaited, so that the next modal is asked for only after this one was told to hide.
      await asyncHideModal(modalId);
      if (next?.hasDnrError) showModal(ModalIds.dashboardDnrError);
      else next?.setShowDealsModal?.(true);
    },
    emailErrorMessage,
    isEmailUpdateLoading,
  };
}

/**
 * Both sets turn the server's codes into the app's own words; for a code in neither, the server's
 * message is shown.
 */
const invalidEmailErrors: ReadonlySet<string> = new Set([
  TOVOErrorCode.PRAX_PROFILE_INVALID_EMAIL_ID,
  TOVOErrorCode.RNTR_INVALID_EMAIL,
  TOVOErrorCode.DVRPR_INVALID_EMAIL,
]);

const takenEmailErrors: ReadonlySet<string> = new Set([
  TOVOErrorCode.RNTR_DUPLICATE_EMAIL_1,
  TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_1,
  TOVOErrorCode.RNTR_DUPLICATE_EMAIL_2,
  TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_2,
  TOVOErrorCode.PRAX_PROFILE_INDIVIDUAL_DUPLICATE_EMAIL,
]);

/** Empty for a missing network or a forced update, which have modals of their own. */
function firstFailure(error: unknown): { code?: string; message?: string } {
  // Only the first of several failures counts, and an empty list gives an empty failure, which
  // clears the message.
  if (isMultipleApiErrors(error)) return error.messages[0] ?? {};
  return isApiError(error) ? error : {};
}
