/*
 * Wraps the text and date fields of the design system for a driver's form. Both take `form`, the
 * control and the return-key handler of the form around them, so that each field registers there
 * and hands its own name to the handler. The settings of the caller are spread last.
 */
import type { Control, FieldPath, FieldValues } from 'react-hook-form';

import {
  FormDate,
  FormFieldInput,
  type FormDateProps,
  type FormFieldInputProps,
} from '@/design-system/forms';
import { getStringDateFormat } from '@/foundation/dates';
import { tx } from '@/localization';

/** What the fields need of the form around them. */
interface FormAround<Form extends FieldValues> {
  control: Control<Form>;
  /** Leads on with the return key. */
  onSubmitEditingHandler: (name: FieldPath<Form>) => () => void;
}

interface DriverTextProps<Form extends FieldValues, Name extends FieldPath<Form>>
  extends Omit<FormFieldInputProps<Form, Name>, 'control'> {
  /**
   * Replaces the `control` left out above, so a field can't be given two of them.
   */
  form: FormAround<Form>;
}

/** Folds around what is on file or typed. */
export function DriverText<Form extends FieldValues, Name extends FieldPath<Form>>({
  form,
  ...settings
}: DriverTextProps<Form, Name>) {
  // As the settings come last, a caller can override the defaults before them, such as
  // `returnKeyType` for a last field.
  return (
    <FormFieldInput
      control={form.control}
      isChipField
      hasClearButton
      returnKeyType="next"
      onSubmitEditing={form.onSubmitEditingHandler(settings.formName)}
      {...settings}
    />
  );
}

interface DriverDateProps<Form extends FieldValues, Name extends FieldPath<Form>>
  extends Pick<
    FormDateProps<Form, Name>,
    'formName' | 'label' | 'validate' | 'preFilledDate' | 'lastFormInput'
  > {
  /**
   * Only the picked settings pass through, so a caller can't replace the date format or the
   * placeholders.
   */
  form: FormAround<Form>;
}

/** Says how the region writes dates. */
export function DriverDate<Form extends FieldValues, Name extends FieldPath<Form>>({
  form,
  label,
  ...settings
}: DriverDateProps<Form, Name>) {
  const { standardDateFormat, stringForDateFormat } = getStringDateFormat();
  return (
    <FormDate
      control={form.control}
      label={`${label} ${standardDateFormat}`}
      dateFormat={stringForDateFormat}
      placeholder={{
        mm: tx('form_field_date_month_placeholder'),
        dd: tx('form_field_date_day_placeholder'),
        yyyy: tx('form_field_date_year_placeholder'),
      }}
      returnKeyType="next"
      onSubmitEditing={form.onSubmitEditingHandler(settings.formName)}
      {...settings}
    />
  );
}
