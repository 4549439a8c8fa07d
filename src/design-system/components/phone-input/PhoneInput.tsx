// Filled next.
import type { TextInputProps } from '../text-input';

/** All other inputs go to the `TextInput`. It always takes 25 characters. */
export interface PhoneInputProps extends Omit<TextInputProps, 'onChangeText'> {
  value?: string;
  /** The digits typed, and the country in use. */
  onChangeText?: (phoneNumber: string, countryCode: string) => void;
  /** The input's own country. Without it, the one chosen in the country selector. */
  countryCode?: string;
  /** The flag was pressed, and the country selector is about to open. */
  onStartCountrySelection?: () => void;
  /** Takes the country from the number typed. */
  autoUpdateCountry?: boolean;
  /** Shows neither flag nor dialling code. */
  hideFlag?: boolean;
}

export function PhoneInput(_props: PhoneInputProps) {
  return null;
}
