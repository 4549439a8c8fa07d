import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';

import { ThemeProvider } from '@/design-system/theme';
import { hideSplash, holdSplash } from '@/platform/splash';

const SPLASH_FADE_MS = 1000;

holdSplash(SPLASH_FADE_MS);

/** Everything that stands around all screens. */
export function RootLayout() {
  useEffect(hideSplash, []);

  return (
    <ThemeProvider>
      <StatusBar barStyle="light-content" />
      <Stack screenOptions={{ headerShown: false }} />
    </ThemeProvider>
  );
}
