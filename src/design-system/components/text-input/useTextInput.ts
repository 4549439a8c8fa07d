/*
 * Keeps a focus flag for a text field and hands out two handlers that set it before they run the
 * caller's optional ones.
 */
import { useState } from 'react';

import type { TextInputProps } from './TextInput';

/** Whether a field has the focus. */
export function useTextInput({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [isFocused, setIsFocused] = useState(false);
  return {
    isFocused,
    handleFocus: () => {
      setIsFocused(true);
      onFocus?.();
    },
    handleBlur: () => {
      setIsFocused(false);
      onBlur?.();
    },
  };
}
