import { Stack } from 'expo-router';

import { RouteConstants, type RouteName } from '@/foundation/constants';
import { HoldsRecords } from '@/hooks/held-records';
import { usePostOrCheckInStartEndState } from './usePostOrCheckInStartEndState';

/** The stack of an online check-in. */
export function CheckInStack() {
  usePostOrCheckInStartEndState();
  return <StepStack firstRoute={RouteConstants.checkInStart} />;
}

/** The same steps again, for a reservation that is checked in. */
export function ModifyCheckInStack() {
  usePostOrCheckInStartEndState();
  return <StepStack firstRoute={RouteConstants.postCheckInHeadStart} />;
}

const StepStack = ({ firstRoute }: { firstRoute: RouteName }) => (
  <HoldsRecords>
    <Stack initialRouteName={firstRoute} screenOptions={{ headerShown: false }} />
  </HoldsRecords>
);
