import { useEffect, useEffectEvent, useRef } from 'react';
import { useController, type FieldPath, type FieldValues } from 'react-hook-form';

import { formatDateStringToForm } from '@/foundation/dates';

import type { TextInputHandle } from '../components/text-input';
import type { FormDateProps } from './split-date-field';
import { isDateFormType, type DateFormType } from './validators';

type DatePart = keyof DateFormType;

const EMPTY_DATE: DateFormType = { mm: '', dd: '', yyyy: '' };

/** The date in the form, and the way of the focus through its boxes. */
export function useFormDate<Form extends FieldValues, Name extends FieldPath<Form>>({
  control,
  formName,
  validate,
  dateFormat = '',
  preFilledDate,
  useAutoFocusNext = true,
}: FormDateProps<Form, Name>) {
  const { field, fieldState } = useController({ control, name: formName, rules: { validate } });
  const held: unknown = field.value;
  const date = isDateFormType(held) ? { ...EMPTY_DATE, ...held } : EMPTY_DATE;

  const prefill = useEffectEvent((text: string) => field.onChange(formatDateStringToForm(text)));
  useEffect(() => {
    if (preFilledDate !== undefined) prefill(preFilledDate);
  }, [preFilledDate]);

  const [first, second]: [DatePart, DatePart] =
    dateFormat.split('/')[0] === 'MM' ? ['mm', 'dd'] : ['dd', 'mm'];
  const next: Partial<Record<DatePart, DatePart>> = { [first]: second, [second]: 'yyyy' };

  const inputs = useRef<Partial<Record<DatePart, TextInputHandle | null>>>({});
  /** The date that stood here before is typed anew as a whole. */
  const hasCleared = useRef(false);

  const boxOf = (part: DatePart) => {
    const following = next[part];
    const focusNext = following && (() => inputs.current[following]?.focus());
    return {
      ref: (element: TextInputHandle | null) => {
        inputs.current[part] = element;
        if (part === first && element) field.ref(element);
      },
      value: date[part],
      maxLength: part === 'yyyy' ? 4 : 2,
      onChangeText: (text: string) => {
        field.onChange({ ...date, [part]: text });
        if (useAutoFocusNext && text.length >= 2) focusNext?.();
      },
      onClear: () => field.onChange({ ...date, [part]: '' }),
      onFocus: () => {
        if (hasCleared.current) return;
        hasCleared.current = true;
        field.onChange(EMPTY_DATE);
      },
      onSubmitEditing: focusNext,
    };
  };

  return { first, second, boxOf, invalid: fieldState.invalid, message: fieldState.error?.message };
}
