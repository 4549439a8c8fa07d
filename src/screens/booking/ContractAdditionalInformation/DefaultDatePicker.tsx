import { Keyboard } from 'react-native';

import { Dropdown } from '@/design-system';
import { formatDateString, getCurrentDateString } from '@/foundation/dates';
import { pickDay } from '@/platform/date-dialog';

interface DefaultDatePickerProps {
  /** "YYYY-MM-DD", as what `onChange` gets. */
  value?: string;
  onChange: (day: string) => void;
  accessibilityLabel: string;
  testID?: string;
}

/** Shows how a date is written as long as there is none. */
const EXAMPLE = '1969-12-31';

/** A field that opens the phone's own dialog for dates. */
export function DefaultDatePicker({ value, onChange, accessibilityLabel, testID }: DefaultDatePickerProps) {
  const choose = async () => {
    Keyboard.dismiss();
    const day = await pickDay(value || getCurrentDateString());
    if (day) onChange(day);
  };
  const write = (day: string) => formatDateString(day, 'MM/DD/YYYY');
  return (
    <Dropdown
      label={value && write(value)}
      placeholder={write(EXAMPLE)}
      accessibilityLabel={accessibilityLabel}
      setOpen={choose}
      width="100%"
      useExternalContainer
      testID={testID}
    />
  );
}
