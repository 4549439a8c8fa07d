/*
 * Lays out two password fields and a save button, with state and handlers from useChangePassword.
 * The fields name each other through confirmName and passwordName. Submitting the first moves the
 * focus to the second by way of confirmRef, and the button hands over to handleUpdatePassword,
 * which saves and then leaves.
 */
import { Button, Header, Screen, Text } from '@/design-system';
import { ChangePasswordTestIds } from '@/design-system/forms';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { FormConfirmPasswordInput, FormPasswordInput } from '../NewPassword/FormPasswordInput';
import { styles } from '../NewPassword/styles';
import { useChangePassword } from './useChangePassword';

/** A member chooses a new password. */
export function ChangePasswordScreen() {
  // No errors exist before the first edit, so the button starts enabled. A press on untouched
  // fields is still caught: handleSubmit runs the rules first and calls its handler only when they
  // pass.
  const { control, errors, ...form } = useChangePassword();
  return (
    <Screen
      header={
        <Header
          title={tx('profile_password_navigation_title')}
          leftIconProps={{
            name: 'chevronLeft',
            buttonAccessibilityLabel: 'Go Back Button',
            onPress: form.onGoBack,
          }}
        />
      }
      contentStyle={styles.form}
      footer={
        <Button
          label={tx('profile_change_password_button')}
          width="100%"
          disabled={Object.keys(errors).length > 0}
          onPress={form.handleUpdatePassword}
          testID={ChangePasswordTestIds.CTAButton}
        />
      }
    >
      <Text variant="bodyDisclaimer" color={Colors.secondary7}>
        {tx('gdpr_my_profile')}
      </Text>
      <FormPasswordInput
        control={control}
        name="new_password"
        confirmName="confirm_password"
        requiredMessage={tx('cp_password_must_meet_requirements')}
        validate={form.rules}
        onSubmitEditing={form.handleFocusConfirm}
      />
      <FormConfirmPasswordInput
        control={control}
        name="confirm_password"
        requiredMessage={tx('cp_passwords_do_not_match')}
        passwordName="new_password"
        inputRef={form.confirmRef}
      />
    </Screen>
  );
}
