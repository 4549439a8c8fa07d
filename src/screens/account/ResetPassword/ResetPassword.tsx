/*
 * Lays out the form for a new password: one field for the e-mail address or member number and two
 * for the password. All state and actions come from useResetPassword, while this component passes
 * them to the fields and buttons. The return key leads from the first field to the new password
 * and on to its confirmation. The modal for terms and conditions is mounted along with the form,
 * as the hook may ask for new terms during a save.
 */
import { Button, Header, PasswordInput, Screen, type TextInputProps } from '@/design-system';
import { tx } from '@/localization';
import { dismissToDashboard } from '@/navigation';
import { FormInput } from '@/screens/auth/FormInput';
import { TermsAndConditionsModal } from '@/screens/auth/TermsAndConditionsModal/TermsAndConditionsModal';
import { FormConfirmPasswordInput, FormPasswordInput } from '../NewPassword/FormPasswordInput';
import { passwordRules } from '../NewPassword/password-rules';
import { styles } from '../NewPassword/styles';
import { InputNames, useResetPassword } from './useResetPassword';

/** Where the link in the e-mail about a forgotten password leads. */
export function ResetPassword() {
  // What is left in form are the submit handler, the two callback refs and the two focus
  // functions.
  const { control, errors, ...form } = useResetPassword();
  // The object has one key for each field in error. Saving is disabled while there is one, so a
  // correction must clear its error or the form could not be sent again. The password fields get
  // each other's names for this reason: an edit in one can settle an error in both.
  const hasErrors = Object.keys(errors).length > 0;
  return (
    <Screen
      header={
        <Header
          title={tx('profile_password_navigation_title')}
          rightIconProps={{
            name: 'x2',
            buttonAccessibilityLabel: tx('standard_close_button'),
            onPress: dismissToDashboard,
          }}
        />
      }
      contentStyle={styles.form}
      footer={
        <>
          <Button
            label={tx('deeplink_reset_password_save_password')}
            width="100%"
            disabled={hasErrors}
            onPress={form.onSubmit}
          />
          <Button
            label={tx('deeplink_reset_password_cancel')}
            variant="secondary"
            width="100%"
            disabled={hasErrors}
            onPress={dismissToDashboard}
          />
        </>
      }
      modals={<TermsAndConditionsModal />}
    >
      <FormInput
        control={control}
        name={InputNames.email}
        label={tx('login_identification_label')}
        required
        requiredMessage={tx('login_email_or_member_number_required')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="next"
        onSubmitEditing={form.focusPassword}
      />
      <FormPasswordInput
        control={control}
        name={InputNames.new_password}
        confirmName={InputNames.confirm_password}
        input={NewPasswordInput}
        inputRef={form.passwordRef}
        validate={passwordRules()}
        onSubmitEditing={form.focusConfirm}
      />
      <FormConfirmPasswordInput
        control={control}
        name={InputNames.confirm_password}
        input={NewPasswordInput}
        inputRef={form.confirmRef}
        passwordName={InputNames.new_password}
      />
    </Screen>
  );
}

/**
 * Defined once at module level, because a component created during render would be a new type each
 * time, and React would remount the input and drop its focus.
 */
const NewPasswordInput = (props: TextInputProps) => <PasswordInput {...props} eyeTellsState />;
