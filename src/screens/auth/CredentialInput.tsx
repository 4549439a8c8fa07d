import type { FieldValues, UseFormTrigger } from 'react-hook-form';

import { isStringMasked } from '@/foundation/texts';
import { tx } from '@/localization';
import { FormInput, type FormInputProps } from './FormInput';

interface CredentialInputProps<Form extends FieldValues>
  extends Omit<FormInputProps<Form>, 'validate' | 'onChangeText'> {
  /** Of the form. */
  trigger: UseFormTrigger<Form>;
}

/** What somebody signs in with: a name or a password that stands already. */
export const CredentialInput = <Form extends FieldValues>({
  trigger,
  ...settings
}: CredentialInputProps<Form>) => (
  <FormInput
    validate={text => (isStringMasked(text) ? tx('login_unrecognized_characters_inline_error') : undefined)}
    // A mask stands for hidden text that nobody can have typed: it is told before the form is sent.
    onChangeText={text => {
      if (isStringMasked(text)) void trigger(settings.name);
    }}
    autoCapitalize="none"
    autoCorrect={false}
    {...settings}
  />
);
