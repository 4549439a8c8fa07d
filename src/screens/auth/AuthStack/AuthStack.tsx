import { Stack } from 'expo-router';

import { RouteConstants } from '@/foundation/constants';

/** What a guest passes through to become a signed-in member. The group opens on the first route. */
const routes = [
  RouteConstants.authSignIn,
  RouteConstants.authForgotPassword,
  RouteConstants.kPlusEnrollment,
  RouteConstants.biometrics,
  RouteConstants.dataCollectionNotice,
  RouteConstants.enrollmentWelcome,
];

export function AuthStack() {
  return (
    <Stack initialRouteName={RouteConstants.authSignIn} screenOptions={{ headerShown: false }}>
      {routes.map(name => (
        <Stack.Screen key={name} name={name} />
      ))}
    </Stack>
  );
}
