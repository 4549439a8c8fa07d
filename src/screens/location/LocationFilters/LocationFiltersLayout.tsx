import { Stack } from 'expo-router';

/** The stack in which people say which branches the map should show. */
export const LocationFiltersLayout = () => (
  <Stack screenOptions={{ headerShown: false }}>
    <Stack.Screen name="vehicle" options={{ animation: 'slide_from_bottom' }} />
  </Stack>
);
