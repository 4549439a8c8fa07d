/*
 * Holds whether a password is readable: hidden at first, flipped by each toggle.
 */
import { useState } from 'react';

export function usePasswordInput() {
  const [isPasswordVisible, setIsPasswordVisible] = useState(false);
  return {
    isPasswordVisible,
    togglePasswordVisibility: () => setIsPasswordVisible(isVisible => !isVisible),
  };
}
