import type { Ref } from 'react';
import { Keyboard } from 'react-native';

import type { TextInputHandle } from '@/design-system';
import { DateBoxes } from '@/design-system/forms/DateBoxes';
import type { FormDate } from '@/foundation/dates';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { tx } from '@/localization';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

interface DateFormFieldProps {
  label: string;
  value: Partial<FormDate>;
  onChange: (date: FormDate) => void;
  /** Any box got the focus. */
  onFocus: () => void;
  error: boolean;
  /** Gets the first box. */
  firstBoxRef?: Ref<TextInputHandle>;
  /** Leads on to the date that follows. Without it the keyboard closes after the year. */
  focusNext?: () => void;
}

/** A date of a licence. It keeps nothing: whoever holds the date decides what becomes of it at the first touch. */
export function DateFormField({ value, focusNext, ...boxes }: DateFormFieldProps) {
  const region = useAppSelector(selectUserRegion);
  const { dd = '', mm = '', yyyy = '' } = value;
  return (
    <DateBoxes
      {...boxes}
      value={{ dd, mm, yyyy }}
      isMonthFirst={isUserRegionInUSCA(region)}
      placeholder={{
        dd: tx('form_field_date_day_placeholder'),
        mm: tx('form_field_date_month_placeholder'),
        yyyy: tx('form_field_date_year_placeholder'),
      }}
      returnKeyType={focusNext ? 'next' : 'done'}
      onSubmitEditing={focusNext}
      onComplete={focusNext ?? Keyboard.dismiss}
    />
  );
}
