import { useEffect, useEffectEvent, useRef } from 'react';
import { useController, type FieldPath, type FieldValues } from 'react-hook-form';

import { formatDateStringToForm } from '@/foundation/dates';

import type { FormDateProps } from './split-date-field';
import { isDateFormType, type DateFormType } from './validators';

const EMPTY_DATE: DateFormType = { mm: '', dd: '', yyyy: '' };

/** The date in the form. */
export function useFormDate<Form extends FieldValues, Name extends FieldPath<Form>>({
  control,
  formName,
  validate,
  preFilledDate,
}: FormDateProps<Form, Name>) {
  const { field, fieldState } = useController({ control, name: formName, rules: { validate } });
  const held: unknown = field.value;
  const value = isDateFormType(held) ? { ...EMPTY_DATE, ...held } : EMPTY_DATE;

  const prefill = useEffectEvent((text: string) => field.onChange(formatDateStringToForm(text)));
  useEffect(() => {
    if (preFilledDate !== undefined) prefill(preFilledDate);
  }, [preFilledDate]);

  /** The date that stood here before is typed anew as a whole. */
  const hasCleared = useRef(false);
  const clearOnce = () => {
    if (hasCleared.current) return;
    hasCleared.current = true;
    // An empty one may hold the reason why it was refused, which a change would replace.
    if (value.mm || value.dd || value.yyyy) field.onChange(EMPTY_DATE);
  };

  return {
    value,
    onChange: field.onChange,
    onFocus: clearOnce,
    firstBoxRef: field.ref,
    error: fieldState.invalid,
    message: fieldState.error?.message,
  };
}
