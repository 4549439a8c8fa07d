import { useFocusEffect, useNavigation } from 'expo-router';
import { useCallback, useState } from 'react';

import { onScreenBackPress } from './back-key';

/**
 * Takes over the phone's back button while the screen has focus and no loader holds it. What the screen gives at its first drawing holds for
 * its whole life: read fresh values from the store.
 */
export function useNativeBackHandler(shouldDisableGoBack: boolean, onGoBack?: () => boolean): void {
  const navigation = useNavigation();
  const [first] = useState({ shouldDisableGoBack, onGoBack });

  useFocusEffect(
    useCallback(() => {
      const enableGesture = (gestureEnabled: boolean) => {
        navigation.setOptions({ gestureEnabled });
        navigation.getParent()?.setOptions({ gestureEnabled });
      };
      enableGesture(!first.shouldDisableGoBack);
      const stopListening = onScreenBackPress(() => first.onGoBack?.() ?? first.shouldDisableGoBack);
      return () => {
        enableGesture(true);
        stopListening();
      };
    }, [navigation, first]),
  );
}
