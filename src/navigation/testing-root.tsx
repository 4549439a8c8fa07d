import { Stack, useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/state/store';
import { startNavigation } from './routes';

/** The layout of the root in tests that draw with the real router. `navigateTo` and the others lead on from there. */
export function TestRoot() {
  const container = useNavigationContainerRef();
  useEffect(() => startNavigation(container), [container]);
  return (
    <Provider store={store}>
      <Stack screenOptions={{ headerShown: false }} />
    </Provider>
  );
}
