import { useState } from 'react';
import { View } from 'react-native';

import { tx } from '@/localization';

import { keepFocus } from '../components/dropdown-input/keepFocus';
import { IconButton } from '../components/icon-button';
import { TextInput, type TextInputProps } from '../components/text-input';
import { Colors, IconSize } from '../theme';

interface DateBoxProps
  extends Pick<
    TextInputProps,
    'ref' | 'placeholder' | 'maxLength' | 'error' | 'returnKeyType' | 'onSubmitEditing'
  > {
  /** Of the whole date. Screen readers add the placeholder, which tells the part. */
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
  onFocus: () => void;
  hasClearFocusButton: boolean;
}

/** Month, day or year. */
export function DateBox({ label, value, onClear, onFocus, hasClearFocusButton, ...input }: DateBoxProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={{ flex: 3 }}>
      <TextInput
        {...input}
        value={value}
        accessibilityLabel={[label, input.placeholder].filter(Boolean).join(' ')}
        keyboardType="numeric"
        autoComplete="off"
        importantForAutofill="no"
        // The return key moves the focus itself, and the keyboard stays open on the way.
        blurOnSubmit={!input.onSubmitEditing}
        errorMessage=""
        onFocus={() => {
          setIsFocused(true);
          onFocus();
        }}
        onBlur={() => setIsFocused(false)}
        rightIcon={
          hasClearFocusButton && isFocused && value ? (
            <View {...keepFocus}>
              <IconButton
                name="x6"
                size={IconSize.xSmall}
                color={Colors.secondary6}
                buttonAccessibilityLabel={tx('standard_button_clear')}
                onPress={onClear}
              />
            </View>
          ) : undefined
        }
      />
    </View>
  );
}
