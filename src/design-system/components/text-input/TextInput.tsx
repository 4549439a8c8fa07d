// Filled next.
import type { ComponentRef, ReactElement, Ref } from 'react';
import type { StyleProp, TextInputProps as NativeTextInputProps, ViewStyle } from 'react-native';
import type { TextInput as KitTextInput, TextInputProps as KitTextInputProps } from 'react-native-paper';

import type { TextButtonProps } from '../button';

/** What a reference to an input offers: `focus`, `blur`, `clear`, `isFocused`. */
export type TextInputHandle = ComponentRef<typeof KitTextInput>;

type OwnInputs =
  | 'ref'
  | 'label'
  | 'error'
  | 'left'
  | 'right'
  | 'style'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur';

/** All other inputs go to the field, such as placeholder, keyboard type and accessibility label. */
export interface TextInputProps extends Omit<KitTextInputProps, OwnInputs> {
  ref?: Ref<TextInputHandle>;
  /** Above the field. */
  label?: string;
  /** Puts " *" behind the label. */
  required?: boolean;
  /** A small underlined button at the right end of the label's row. */
  helperLabel?: string;
  /** Without it the helper label is disabled. */
  onPressHelperLabel?: () => void;
  /** Further settings of the helper label. */
  helperProps?: Partial<TextButtonProps>;
  /** Grey text between label and field. */
  helperTitle?: string;
  /** Grey text at the bottom. */
  helperMessage?: string;
  /** The line under the field. */
  errorMessage?: string;
  /** The red border. When absent: on while there is an `errorMessage`. */
  error?: boolean;
  /** 40 when absent. */
  maxLength?: number;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Inside the field's border, before the text. */
  leftIcon?: ReactElement;
  /** Inside the field's border, behind the text. */
  rightIcon?: ReactElement;
  /** Of the field, 44 when absent. */
  height?: number;
  /** The last word on the field's row and its border. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  autoCompleteAndroid?: NativeTextInputProps['autoComplete'];
  /** Has no effect on Android. */
  autoCompleteiOS?: string;
  /** "TextInput" when absent. */
  testID?: string;
}

export function TextInput(_props: TextInputProps) {
  return null;
}
