import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** Runs when somebody goes back from the screen: not when a later step closes it along with others. */
export function useOnGoBack(action: () => void): void {
  const navigation = useNavigation();
  const run = useEffectEvent(action);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type === 'GO_BACK') run();
      }),
    [navigation],
  );
}
