import { View } from 'react-native';

import type { TextInputProps } from '../components/text-input';
import { ClearableInput } from './ClearableInput';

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
export const DateBox = ({ label, onClear, hasClearFocusButton, ...input }: DateBoxProps) => (
  <View style={{ flex: 3 }}>
    <ClearableInput
      {...input}
      accessibilityLabel={[label, input.placeholder].filter(Boolean).join(' ')}
      keyboardType="numeric"
      autoComplete="off"
      errorMessage=""
      onClear={hasClearFocusButton ? onClear : undefined}
    />
  </View>
);
