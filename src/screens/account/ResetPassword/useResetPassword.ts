/*
 * Keeps the form for a new password and sends it to the server under a loader. After success it
 * unlocks the profile, renews the remembered password and leads to the profile screen, where
 * updatedPassword triggers a toast. If the server finds the accepted terms outdated, the user is
 * asked for the new ones, and the same form is then submitted again with their version. Other
 * failures are thrown on to the loader's wrapper.
 */
import { useRef } from 'react';
import { useForm, type FieldErrors } from 'react-hook-form';
import { Keyboard } from 'react-native';

import type { TextInputHandle } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import { unlockProfile } from '@/hooks/profile-lock';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import { renewRememberedPassword } from '@/screens/auth/remembered-credentials';
import { askForNewTerms, useAcceptedTerms } from '@/screens/auth/TermsAndConditionsModal/new-terms';
import { passwordReset } from '@/services/calls/profile';
import { isApiError } from '@/services/errors';
import { isUserAccountTermsAndConditionsOutdated } from '@/services/session';
import { globalState } from '@/state/global-store';
import { selectKplusTermsAndConditionsVersion } from '@/state/selectors/content';

/**
 * The keys also make up the NewPassword type, so a name added here becomes a field of the form and
 * needs a default value.
 */
export const InputNames = {
  email: 'email',
  new_password: 'new_password',
  confirm_password: 'confirm_password',
} as const;

/** `email` can be a member number too. */
type NewPassword = Record<keyof typeof InputNames, string>;

export function useResetPassword() {
  const { control, handleSubmit, setError, formState } = useForm<NewPassword>({
    defaultValues: { email: '', new_password: '', confirm_password: '' },
  });
  const underLoader = useCallUnderLoader();
  const passwordInput = useRef<TextInputHandle>(null);
  const confirmInput = useRef<TextInputHandle>(null);

  // The flag is false for the save button and true once new terms were accepted. Only then does a
  // version go out with the request.
  const onResetPassword = ({ email, new_password }: NewPassword, acceptsNewTerms: boolean) => {
    Keyboard.dismiss();
    const newTerms = acceptsNewTerms ? selectKplusTermsAndConditionsVersion(globalState()) : undefined;
    // On success the callback resolves to a function that navigates, which leaves that step to
    // underLoader.
    return underLoader(async () => {
      try {
        await passwordReset(email, new_password, newTerms);
      } catch (failure) {
        // Only API errors are given a text below; anything else goes on unchanged.
        if (!isApiError(failure)) throw failure;
        // This attempt ends without unlocking or leaving the page. The handler given to
        // useAcceptedTerms makes the next one.
        if (isUserAccountTermsAndConditionsOutdated(failure)) return askForNewTerms();
        // A refusal without words comes when the link was opened in another session.
        const message = failure.message || tx('common_error_tovo_reset_password_token_missing');
        throw { ...failure, message };
      }
      // The server has signed the member in.
      unlockProfile();
      // Reached only after the server took the password, so a refused one never replaces the
      // remembered one.
      renewRememberedPassword(new_password, email);
      return () =>
        dismissToScreen({ pathname: RouteConstants.profileScreen, params: { updatedPassword: 'true' } });
    });
  };

  // Goes through handleSubmit again, so the values are validated and read as they stand at that
  // moment.
  useAcceptedTerms(() => handleSubmit(typed => onResetPassword(typed, true))());

  /** A password is missing as long as it is not there twice. */
  const markBothPasswords = ({ new_password, confirm_password }: FieldErrors<NewPassword>) => {
    // With the new password typed and the confirmation empty, confirm_password has the type
    // 'required' and new_password is marked as well. Errors of another type, such as a mismatch,
    // are not carried over.
    const missing = { type: 'required', message: tx('deeplink_reset_password_password_required') };
    if (new_password?.type === 'required') setError('confirm_password', missing);
    if (confirm_password?.type === 'required') setError('new_password', missing);
  };

  return {
    control,
    errors: formState.errors,
    onSubmit: handleSubmit(typed => onResetPassword(typed, false), markBothPasswords),

    passwordRef: (input: TextInputHandle | null) => {
      passwordInput.current = input;
    },
    confirmRef: (input: TextInputHandle | null) => {
      confirmInput.current = input;
    },
    // Does nothing while the input is not mounted.
    focusPassword: () => passwordInput.current?.focus(),
    focusConfirm: () => confirmInput.current?.focus(),
  };
}
