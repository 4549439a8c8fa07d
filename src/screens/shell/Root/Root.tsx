// Filled next.
import { Stack, useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';

import { ThemeProvider } from '@/design-system/theme';
import { useInitializers } from '@/hooks/useInitializers';
import { startNavigation } from '@/navigation';
import { hideSplash, holdSplash } from '@/platform/splash';
import { fillAppPorts } from './fill-app-ports';

export { ErrorBoundary } from 'expo-router';

const SPLASH_FADE_MS = 1000;

/** A link opens its screen above the first route, so that there is a way back. */
export const unstable_settings = { initialRouteName: 'index' };

holdSplash(SPLASH_FADE_MS);
fillAppPorts();

/** Everything that stands around all screens. */
export function Root() {
  const isReady = useInitializers();
  const container = useNavigationContainerRef();
  useEffect(() => {
    if (!isReady) return;
    hideSplash();
    startNavigation(container);
  }, [isReady, container]);
  if (!isReady) return null;

  return (
    <ThemeProvider>
      <StatusBar barStyle="light-content" />
      <Stack screenOptions={{ headerShown: false }} />
    </ThemeProvider>
  );
}
