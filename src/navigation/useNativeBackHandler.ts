/*
 * One effect switches the gestures of the screen and its parent, the other listens for the back
 * button; both work only with focus.
 */
import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onScreenBackPress } from './back-key';

/** Takes over the phone's back button while the screen has focus and no loader holds it. */
export function useNativeBackHandler(shouldDisableGoBack: boolean, onGoBack?: () => boolean): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Only null or undefined falls through `??`: a `false` from `onGoBack` stands even while going
  // back is disabled.
  const handlePress = useEffectEvent(() => onGoBack?.() ?? shouldDisableGoBack);

  useEffect(() => {
    if (!isFocused || !shouldDisableGoBack) return undefined;
    const enableGesture = (gestureEnabled: boolean) => {
      navigation.setOptions({ gestureEnabled });
      navigation.getParent()?.setOptions({ gestureEnabled });
    };
    enableGesture(false);
    // Losing focus or unmounting also gives the gestures back.
    return () => enableGesture(true);
  }, [navigation, isFocused, shouldDisableGoBack]);
  useEffect(() => (isFocused ? onScreenBackPress(() => handlePress()) : undefined), [isFocused]);
}
