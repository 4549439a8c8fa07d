import { useController, type Control, type FieldPath, type FieldValues } from 'react-hook-form';

import { TextInput } from '@/design-system';
import type { TextInputHandle, TextInputProps } from '@/design-system';

/** An e-mail address can be this long, and a cut one signs nobody in. */
const LONGEST = 254;

export interface FormInputProps<Form extends FieldValues> extends Omit<TextInputProps, 'ref' | 'value'> {
  control: Control<Form>;
  name: FieldPath<Form>;
  /** The line under the field while it is empty. */
  requiredMessage: string;
  validate?: (text: string, form: Form) => string | undefined;
  /** Other fields of the form, judged anew with each change of this one. */
  deps?: FieldPath<Form>[];
  /** `TextInput` when absent. */
  input?: (props: TextInputProps) => React.ReactNode;
  /** Gets the field itself, to move the focus there. */
  inputRef?: (input: TextInputHandle | null) => void;
}

/** A required text of a form, whose label can have a link beside it. */
export function FormInput<Form extends FieldValues>({
  control,
  name,
  requiredMessage,
  validate,
  deps,
  input: Input = TextInput,
  inputRef,
  onChangeText,
  ...settings
}: FormInputProps<Form>) {
  const { field, fieldState } = useController({
    control,
    name,
    rules: { required: requiredMessage, validate, deps },
  });
  const { error } = fieldState;
  return (
    <Input
      ref={input => {
        field.ref(input);
        inputRef?.(input);
      }}
      value={field.value}
      maxLength={LONGEST}
      // The return key moves the focus itself, and the keyboard stays open on the way.
      blurOnSubmit={false}
      errorMessage={error?.message}
      {...settings}
      onChangeText={text => {
        field.onChange(text);
        onChangeText?.(text);
      }}
      onBlur={field.onBlur}
    />
  );
}
