import { Stack } from 'expo-router';

import { RouteConstants } from '@/foundation/constants';

/** How a rental is found and shown, with its receipts. */
export const MyRentalDetailsStack = () => (
  <Stack screenOptions={{ headerShown: false, animation: 'slide_from_bottom' }}>
    <Stack.Screen name={RouteConstants.confirmIdentity} options={{ animation: 'slide_from_right' }} />
    <Stack.Screen name={RouteConstants.lookUpRental} />
    <Stack.Screen name={RouteConstants.lookUpCurrentRental} />
    <Stack.Screen name={RouteConstants.lookUpUpcomingRental} />
    <Stack.Screen name={RouteConstants.lookUpPastRental} />
    <Stack.Screen name={RouteConstants.lookUpRentalCheckMessage} />
    <Stack.Screen name={RouteConstants.getAReceipt} />
    <Stack.Screen name={RouteConstants.rentalReceipt} />
    <Stack.Screen name={RouteConstants.myRentalDetails} />
  </Stack>
);
