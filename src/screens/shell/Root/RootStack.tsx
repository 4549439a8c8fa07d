import { Stack } from 'expo-router';
import { useState, type ReactNode } from 'react';

import { audienceOf, RouteConstants } from '@/foundation/constants';
import { MemberPage } from '@/screens/account/MemberPage';
import { getHomeRoute } from '../AppStack/AppStack';
import { ScreenBoundary } from './ErrorBoundary';

const fromBottom = { animation: 'slide_from_bottom' } as const;
const atOnce = { animation: 'none' } as const;

const layOut = ({ route: { name }, children }: { route: { name: string }; children: ReactNode }) => {
  const audience = audienceOf(name);
  const isForMembers = audience === 'members' || audience === 'members, unless locked';
  return (
    <ScreenBoundary>
      {isForMembers ? (
        <MemberPage name={name} hasLock={audience !== 'members'}>
          {children}
        </MemberPage>
      ) : (
        children
      )}
    </ScreenBoundary>
  );
};

/** Routes without a line here open in the usual way. */
export function RootStack() {
  // A phone starts without an address. Over the first route, which leads here too, it would draw the stack twice.
  const [home] = useState(getHomeRoute);
  return (
    <Stack initialRouteName={home} screenOptions={{ headerShown: false }} screenLayout={layOut}>
      <Stack.Screen name="index" />
      <Stack.Screen name={RouteConstants.onboarding} options={atOnce} />
      <Stack.Screen name={RouteConstants.drawer} options={atOnce} />
      <Stack.Screen name={RouteConstants.myRentalDetailsStack} options={fromBottom} />
      <Stack.Screen name={RouteConstants.auth} options={fromBottom} />
      <Stack.Screen name={RouteConstants.locationFilters} />
      {/* Analytics reads it for the first page, before the stack in there is drawn. */}
      <Stack.Screen name={RouteConstants.confirmModifyStack} initialParams={{ isModify: 'true' }} />
      <Stack.Screen name={RouteConstants.error} />
      <Stack.Screen name={RouteConstants.settings} options={fromBottom} />
      <Stack.Screen name={RouteConstants.webViewModal} options={fromBottom} />
      <Stack.Screen name={RouteConstants.termsOfUseWebViewModal} options={fromBottom} />
      <Stack.Screen name={RouteConstants.localNotification} />
      <Stack.Screen name={RouteConstants.resetPassword} />
    </Stack>
  );
}
