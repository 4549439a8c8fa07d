import { Stack } from 'expo-router';

/** Holds the screens of a group that has no navigator of its own yet. */
export function StubStack() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
