import { useState } from 'react';
import { View } from 'react-native';

import { isStringMasked } from '@/foundation/texts';

import { useAppTheme } from '../../theme';
import { Text } from '../text';
import { TextInput, type TextInputProps } from '../text-input';
import { FlagButton } from './FlagButton';
import { phoneInputStyles as styles } from './styles';
import { usePhoneInput } from './usePhoneInput';

/** All other inputs go to the `TextInput`. It always takes 25 characters. */
export interface PhoneInputProps extends Omit<TextInputProps, 'onChangeText'> {
  value?: string;
  /** The number without the code of the country in use, and that country. */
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

export function PhoneInput({
  value,
  onChangeText,
  countryCode,
  onStartCountrySelection,
  autoUpdateCountry,
  hideFlag = false,
  ...input
}: PhoneInputProps) {
  const { component } = useAppTheme();
  const {
    displayValue,
    setPhoneNumber,
    handleOpenCountrySelector,
    currentCountry,
    currentCountryCode,
    updateFormValue,
  } = usePhoneInput({
    onStartCountrySelection,
    countryCode,
    initialValue: value,
    autoUpdateCountry,
    onChangeText,
  });

  // Some countries come without content, and a number of another country with a code of its own.
  const dialingCode = displayValue.startsWith('+')
    ? undefined
    : currentCountry?.country_content?.dialing_code;

  // The field shows what the caller holds, whenever that changes.
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    updateFormValue(value ?? '');
  }

  return (
    <TextInput
      autoComplete="tel"
      inputMode="tel"
      keyboardType="phone-pad"
      autoCapitalize="none"
      value={displayValue}
      // It can only be replaced, and a finger would put the cursor in its middle.
      selectTextOnFocus={isStringMasked(displayValue)}
      onChangeText={setPhoneNumber}
      leftIcon={
        hideFlag ? undefined : (
          <View style={[component.container.row, styles.country]}>
            <FlagButton
              countryCode={currentCountryCode}
              countryName={currentCountry?.country_name}
              onPress={handleOpenCountrySelector}
            />
            {dialingCode ? <Text>{dialingCode}</Text> : null}
          </View>
        )
      }
      {...input}
      maxLength={25}
    />
  );
}
