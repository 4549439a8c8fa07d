/*
 * Draws the sign-in card with its credential fields, the stay-signed-in box and the button, and
 * puts a banner above it after a counted failure. It keeps no state of its own: useSignInForm
 * takes the screen's props and gives back flags that decide what is shown and handlers that the
 * controls call. Typed text runs through the form control shared by both fields, and the hook
 * reads it when the button is pressed. The forgot link moves with the focus, because focusing a
 * field calls back into the hook, which then turns on that field's helper label.
 */
import { View } from 'react-native';

import { Button, Checkbox, PasswordInput, Text } from '@/design-system';
import { tx } from '@/localization';
import { CredentialInput } from '../CredentialInput';
import { SignInErrorBanner } from './SignInErrorBanner';
import { checkboxHitSlop, formStyles as styles, SignInFormTestID } from './styles';
import { useSignInForm, type SignInFormActions } from './useSignInForm';

interface SignInFormProps extends SignInFormActions {
  testID?: string;
}

/**
 * An empty loyaltyNumber counts as none, here and in the hook. With 'K1' the name field is left
 * out and the hook sends 'K1' as the name; without a number the field is drawn and its text is
 * sent. Both places must keep the same test, or the form could send another name than the one it
 * shows.
 */
export function SignInForm({ testID, ...screen }: SignInFormProps) {
  const form = useSignInForm(screen);
  const { control, trigger } = form;

  return (
    <View testID={testID} onLayout={form.handleFirstLayout}>
      {form.displayErrorBanner && (
        <SignInErrorBanner
          shouldShowResetOptions={form.displayBannerForgotLinks}
          onForgotPassword={form.handleForgotPassword}
          onForgotUsername={form.handleForgotUsername}
        />
      )}
      {form.showAutofillEmptyView && <View style={styles.autofillEmptyView} />}
      <View style={styles.card}>
        {screen.loyaltyNumber ? <Text>{tx('enroll_account_exists_title')}</Text> : null}
        {form.shouldShowCorporateAccountHint && <Text>{tx('sign_in_corp_flow_header_login_error')}</Text>}
        {screen.loyaltyNumber ? null : (
          <CredentialInput
            control={control}
            trigger={trigger}
            name="username"
            label={tx('login_identification_label')}
            requiredMessage={tx('login_email_or_member_number_required')}
            helperLabel={form.shouldShowForgotForUsername ? tx('login_forgot_title') : undefined}
            onPressHelperLabel={form.handleForgotUsername}
            keyboardType="email-address"
            autoComplete="email"
            returnKeyType="next"
            onSubmitEditing={form.focusToPasswordInputs}
            onFocus={form.showForgotForUsername}
            testID={SignInFormTestID.username}
          />
        )}
        <CredentialInput
          control={control}
          trigger={trigger}
          name="password"
          input={PasswordInput}
          inputRef={form.passwordInputRef}
          label={tx('login_password_placeholder')}
          requiredMessage={tx('login_password_required_error_message')}
          helperLabel={form.shouldShowForgottenForPassword ? tx('login_forgot_title') : undefined}
          onPressHelperLabel={form.handleForgotPassword}
          autoComplete="current-password"
          returnKeyType="done"
          onSubmitEditing={form.handleDismissKeyboard}
          onFocus={form.showForgotForPassword}
          testID={SignInFormTestID.password}
        />
        <Checkbox
          title={tx('login_stay_signed_in_label')}
          status={form.keepSignIn ? 'checked' : 'unchecked'}
          hitSlop={checkboxHitSlop}
          onPress={form.toggleKeepSignIn}
          testID={SignInFormTestID.keepSignIn}
        />
        <Button
          label={tx('login_action_title')}
          width="100%"
          onPress={form.handleSignInPress}
          testID={SignInFormTestID.signIn}
        />
      </View>
    </View>
  );
}
