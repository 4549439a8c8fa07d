import { Stack } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';

import { hideSplash, holdSplash } from '@/platform/splash';

const SPLASH_FADE_MS = 1000;

holdSplash(SPLASH_FADE_MS);

/** Everything that stands around all screens. */
export function RootLayout() {
  useEffect(hideSplash, []);

  return (
    <>
      <StatusBar style="light" />
      <Stack screenOptions={{ headerShown: false }} />
    </>
  );
}
