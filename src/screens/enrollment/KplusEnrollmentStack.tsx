import { Stack } from 'expo-router';

import { RouteConstants } from '@/foundation/constants';

/** The three steps that make somebody a member of Kovara Plus, and the one long page for who is refused. */
export const KplusEnrollmentStack = () => (
  <Stack initialRouteName={RouteConstants.enrollmentStep1} screenOptions={{ headerShown: false }} />
);
