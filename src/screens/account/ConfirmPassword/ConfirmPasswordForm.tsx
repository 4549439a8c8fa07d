/*
 * Asks for the member's password again and offers to continue, to cancel or to get help with a
 * forgotten password. All behaviour comes from useConfirmPasswordForm, which also starts
 * biometrics by itself when the screen gets the focus; the password is the other way to the same
 * unlocking.
 */
import { Keyboard, View } from 'react-native';

import { Button, Icon, PasswordInput, Screen, Text, TextButton } from '@/design-system';
import { ContactUsModal } from '@/design-system/components/error-modals';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { CredentialInput } from '@/screens/auth/CredentialInput';
import { ConfirmPasswordTestIds, styles } from './styles';
import { useConfirmPasswordForm } from './useConfirmPasswordForm';

/** Stands in the place of a locked profile, until its member has signed in once more. */
export function ConfirmPasswordForm() {
  // Continue follows isValid, and the keyboard's done key only closes the keyboard, so signing in
  // by password takes a press on the button. The contact dialog has to keep the id
  // profileContactUs, because the hook hands the same id to the biometric sign-in as
  // callUsModalId. The toast only gets its text here; nothing in this component shows it.
  const form = useConfirmPasswordForm();
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <>
          <Button
            label={tx('standard_continue_cta')}
            width="100%"
            disabled={!form.isValid}
            onPress={form.handleSignIn}
            testID={ConfirmPasswordTestIds.continue}
          />
          <Button
            label={tx('standard_button_cancel')}
            variant="secondary"
            width="100%"
            onPress={form.onPressCancel}
            testID={ConfirmPasswordTestIds.cancel}
          />
        </>
      }
      toasts={{ [ToastIds.forgotPasswordEmail]: tx('forgot_password_email_sent_message') }}
      modals={<ContactUsModal modalId={ModalIds.profileContactUs} contactUs={form.contactUs} />}
    >
      <View style={styles.circle}>
        <Icon name="lock2" size={IconSize.xLarge} color={Colors.primary1} />
      </View>
      <View style={styles.texts}>
        <Text variant="headingLgBold" textAlign="center" accessibilityRole="header">
          {tx('rewards_provide_password_header')}
        </Text>
        <Text textAlign="center">{tx('rewards_provide_password_label')}</Text>
      </View>
      <CredentialInput
        control={form.control}
        trigger={form.trigger}
        name="password"
        input={PasswordInput}
        label={tx('login_password_placeholder')}
        required
        requiredMessage={tx('login_password_required_error_message')}
        autoComplete="current-password"
        returnKeyType="done"
        onSubmitEditing={() => Keyboard.dismiss()}
        testID={ConfirmPasswordTestIds.password}
      />
      <TextButton
        title={tx('login_forgot_title')}
        underlined
        textSize="small"
        onPress={form.handleForgotPassword}
        testID={ConfirmPasswordTestIds.forgotten}
      />
    </Screen>
  );
}
