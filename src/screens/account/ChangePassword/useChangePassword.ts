/*
 * Holds the form of a password change and carries it out: the server call comes first, then the
 * remembered password, then the way back to the profile. The profile learns the outcome from the
 * route parameter updatedPassword.
 */
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import type { TextInputHandle } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToScreen } from '@/navigation';
import { renewRememberedPassword } from '@/screens/auth/remembered-credentials';
import { updatePassword } from '@/services/calls/profile';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import { passwordRules } from '../NewPassword/password-rules';

export function useChangePassword() {
  // Mode onChange validates while the member types, so the errors can switch the button off and on
  // before any submit.
  const { control, handleSubmit, formState } = useForm({
    mode: 'onChange',
    defaultValues: { new_password: '', confirm_password: '' },
  });
  const underLoader = useCallUnderLoader();
  const confirmInput = useRef<TextInputHandle>(null);

  return {
    control,
    errors: formState.errors,
    rules: passwordRules(useAppSelector(selectContactInformation)),
    confirmRef: (input: TextInputHandle | null) => {
      confirmInput.current = input;
    },
    handleFocusConfirm: () => confirmInput.current?.focus(),

    handleUpdatePassword: handleSubmit(({ confirm_password: password }) => {
      Keyboard.dismiss();
      return underLoader(
        async () => {
          // The order matters. A refused updatePassword throws past the next line; the other way
          // round, a password would be remembered that the account never took.
          await updatePassword(password);
          renewRememberedPassword(password);
          return () => leave('true');
        },
        { log: 'Error resetting user password' },
      );
    }),
    onGoBack: () => leave('false'),
  };
}

/**
 * The outcome travels as text in the route, hence 'true' and 'false' and no boolean.
 */
const leave = (updatedPassword: 'true' | 'false') =>
  dismissToScreen({ pathname: RouteConstants.profileScreen, params: { updatedPassword } });
