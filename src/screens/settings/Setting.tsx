import { Stack } from 'expo-router';

import { RouteConstants } from '@/foundation/constants';

/** The pages that the settings lead to. */
export const Setting = () => (
  <Stack screenOptions={{ headerShown: false }}>
    <Stack.Screen name={RouteConstants.termsAndPolicies} />
    <Stack.Screen name={RouteConstants.thirdPartyLicenses} options={{ animation: 'slide_from_bottom' }} />
    <Stack.Screen name={RouteConstants.privacyOptions} />
    <Stack.Screen name={RouteConstants.privacyWebViewModal} />
    <Stack.Screen name={RouteConstants.globalPrivacyPortalWebViewModal} />
    <Stack.Screen name={RouteConstants.consumerHealthDataWebViewModal} />
  </Stack>
);
