import { get, useFormState, useWatch, type Control, type FieldPath, type FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { PasswordInput, Text } from '@/design-system';
import { PasswordRule } from '@/design-system/forms';
import { tx } from '@/localization';
import { FormInput, type FormInputProps } from '@/screens/auth/FormInput';
import type { PasswordRuleLine } from './password-rules';
import { styles } from './styles';

const LONGEST_NEW_PASSWORD = 40;

type PasswordSettings<Form extends FieldValues> = Pick<
  FormInputProps<Form>,
  'input' | 'inputRef' | 'onSubmitEditing' | 'testID'
> & {
  control: Control<Form>;
  name: FieldPath<Form>;
  /** "New password", and "Confirm new password", when absent. */
  label?: string;
  /** "Password is required" when absent. */
  requiredMessage?: string;
};

interface FormPasswordInputProps<Form extends FieldValues> extends PasswordSettings<Form> {
  /** They stand below the field, each with whether it is met. */
  validate: readonly PasswordRuleLine[];
  /** The field where it is typed once more. */
  confirmName: FieldPath<Form>;
}

/** A new password of a form. */
export function FormPasswordInput<Form extends FieldValues>({
  validate,
  confirmName,
  label = tx('profile_password_new_title'),
  ...settings
}: FormPasswordInputProps<Form>) {
  const { control, name } = settings;
  const { errors } = useFormState({ control, name: confirmName });
  const password: string = useWatch({ control, name });
  return (
    <View style={styles.password}>
      <Password
        {...settings}
        label={label}
        returnKeyType="next"
        validate={text => validate.map(({ rule }) => rule(text)).find(answer => answer !== true)}
        // A confirmation that did not match may do so by now. Before it is typed nobody is told that it is missing.
        deps={get(errors, confirmName) ? [confirmName] : []}
      />
      {validate.length > 0 && (
        <View>
          <Text flexStyle={styles.rulesTitle}>{tx('enrollment_password_requirements')}</Text>
          {validate.map(({ rule, title }) => (
            <PasswordRule
              key={title}
              title={title}
              ruleSatisfied={rule(password) === true}
              newPasswordString={password}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface FormConfirmPasswordInputProps<Form extends FieldValues> extends PasswordSettings<Form> {
  /** The field that it has to match. */
  passwordName: FieldPath<Form>;
}

/** The same password, typed once more. */
export function FormConfirmPasswordInput<Form extends FieldValues>({
  passwordName,
  label = tx('profile_password_confirm_title'),
  ...settings
}: FormConfirmPasswordInputProps<Form>) {
  const { control } = settings;
  const formState = useFormState({ control, name: passwordName });
  const { error } = control.getFieldState(passwordName, formState);
  return (
    <Password
      {...settings}
      label={label}
      returnKeyType="done"
      validate={(text, form) =>
        text === get(form, passwordName) ? undefined : tx('cp_passwords_do_not_match')
      }
      // It can count as missing only because this one was.
      deps={error?.type === 'required' ? [passwordName] : []}
    />
  );
}

const Password = <Form extends FieldValues>({
  requiredMessage = tx('deeplink_reset_password_password_required'),
  ...settings
}: Omit<FormInputProps<Form>, 'requiredMessage'> & { requiredMessage?: string }) => (
  <FormInput
    input={PasswordInput}
    required
    requiredMessage={requiredMessage}
    maxLength={LONGEST_NEW_PASSWORD}
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="off"
    {...settings}
  />
);
