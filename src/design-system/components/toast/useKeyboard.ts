import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** From the top of the keyboard up to the top of a toast above it. */
const TOAST_ROOM = 80;

/** Where the keyboard puts a toast. The place stays known after the keyboard has gone. */
export function useKeyboard() {
  const [toastPosition, setToastPosition] = useState(0);
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
        setToastPosition(endCoordinates.screenY - TOAST_ROOM);
        setIsKeyboardVisible(true);
      }),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardVisible(false)),
    ];
    return () => listeners.forEach(listener => listener.remove());
  }, []);

  return { toastPosition, isKeyboardVisible };
}
