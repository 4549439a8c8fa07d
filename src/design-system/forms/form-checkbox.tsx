// Filled next.
import type { FieldPath, FieldValues } from 'react-hook-form';

import type { CheckboxProps } from '../components/checkbox/Checkbox';
import type { BoundField } from './field-rules';

export interface FormCheckboxProps<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>
  extends Omit<BoundField<Form, Name>, 'validate'>,
    Pick<CheckboxProps, 'errorMessage' | 'style' | 'appendableElement' | 'secondaryPressFunction'> {
  label: CheckboxProps['title'];
  validate?: (value: boolean, form: Form) => unknown;
  /** Runs before the form holds the new value. */
  onPress?: () => void;
}

export function FormCheckbox<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>(
  _props: FormCheckboxProps<Form, Name>,
) {
  return null;
}
