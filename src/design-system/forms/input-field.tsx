// Filled next.
import type { FieldPath, FieldValues } from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';

import type { TextInputProps } from '../components/text-input';
import type { BoundField } from './field-rules';

type InputSettings = Omit<
  TextInputProps,
  'ref' | 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'error' | 'errorMessage' | 'rightIcon' | 'label'
>;

/** All other inputs go to the text or phone input. */
export interface FormFieldInputProps<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>
  extends InputSettings,
    BoundField<Form, Name> {
  label?: string;
  /** Only the red border shows when absent. */
  fieldRequiredErrorMessage?: string;
  /** A shorter value fails, without a text. */
  minAllowed?: number;
  usePhone?: boolean;
  /** Folds the field to a chip when it is filled and left. */
  isChipField?: boolean;
  /** A text from outside, such as a scanned licence. Each new one becomes the value. */
  customContent?: string;
  /** Whether the return key reaches a chip too; true when absent. */
  focusesChipFields?: boolean;
  /** An X in the field, once its value has changed. */
  hasClearFocusButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text or phone field of a form. */
export function FormFieldInput<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>(
  _props: FormFieldInputProps<Form, Name>,
) {
  return null;
}
