import type { FieldPath, FieldValues } from 'react-hook-form';

import type { TextInputProps } from '../components/text-input';
import { DateBoxes } from './DateBoxes';
import type { BoundField } from './field-rules';
import { useFormDate } from './useFormDate';
import type { DateFormType } from './validators';

export interface FormDateProps<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>
  extends Omit<BoundField<Form, Name>, 'isOptional'>,
    Pick<TextInputProps, 'returnKeyType' | 'onSubmitEditing'> {
  label: string;
  /** Month first when it begins with "MM/". */
  dateFormat?: string;
  /** "2030-05-01", maybe masked. Each new one becomes the value. */
  preFilledDate?: string;
  placeholder?: DateFormType;
  /** True when absent. */
  hasClearFocusButton?: boolean;
  /** Two digits lead on to the next box; true when absent. */
  useAutoFocusNext?: boolean;
  /** The return key of the year reads "done". */
  lastFormInput?: boolean;
}

/** A date in three boxes, in the order of the region. */
export function FormDate<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>(
  props: FormDateProps<Form, Name>,
) {
  const { dateFormat, lastFormInput = false, returnKeyType } = props;
  return (
    <DateBoxes
      {...useFormDate(props)}
      label={props.label}
      isMonthFirst={dateFormat?.split('/')[0] === 'MM'}
      placeholder={props.placeholder}
      hasClearFocusButton={props.hasClearFocusButton}
      useAutoFocusNext={props.useAutoFocusNext}
      returnKeyType={lastFormInput ? 'done' : returnKeyType}
      onSubmitEditing={props.onSubmitEditing}
    />
  );
}
