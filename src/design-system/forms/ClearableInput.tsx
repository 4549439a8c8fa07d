import { useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { tx } from '@/localization';

import { keepFocus } from '../components/dropdown-input/keepFocus';
import { IconButton, type IconButtonProps } from '../components/icon-button';
import { TextInput, type TextInputProps } from '../components/text-input';
import { Colors, IconSize, Padding } from '../theme';

export interface ClearableInputProps extends Omit<TextInputProps, 'rightIcon'> {
  /** Without it there is no X. */
  onClear?: () => void;
  /** Other looks of the X. */
  clearIcon?: Pick<IconButtonProps, 'name' | 'size' | 'color'>;
  /** `TextInput` when absent. */
  input?: ComponentType<TextInputProps>;
}

/** A field with an X while somebody is in it and it holds a text. */
export function ClearableInput({
  onClear,
  clearIcon,
  input: Input = TextInput,
  onFocus,
  onBlur,
  ...settings
}: ClearableInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Input
      {...settings}
      // The return key moves the focus itself, and the keyboard stays open on the way.
      blurOnSubmit={!settings.onSubmitEditing}
      onFocus={() => {
        setIsFocused(true);
        onFocus?.();
      }}
      onBlur={() => {
        setIsFocused(false);
        onBlur?.();
      }}
      rightIcon={
        onClear && isFocused && settings.value ? (
          <View {...keepFocus}>
            <IconButton
              name="x6"
              size={IconSize.xSmall}
              color={Colors.secondary6}
              {...clearIcon}
              buttonAccessibilityLabel={tx('standard_button_clear')}
              // Brings the small icon to a target of 48.
              viewStyle={{ padding: Padding.nano }}
              onPress={onClear}
            />
          </View>
        ) : undefined
      }
    />
  );
}
