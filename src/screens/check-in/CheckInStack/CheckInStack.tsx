import { Stack } from 'expo-router';
import { useState } from 'react';

import { RouteConstants, type RouteName } from '@/foundation/constants';
import { HoldsRecords } from '@/hooks/held-records';
import { Redirect } from '@/navigation';
import { globalState } from '@/state/global-store';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { usePostOrCheckInStartEndState } from './usePostOrCheckInStartEndState';

/** The stack of an online check-in. */
export const CheckInStack = () => <StepStack firstRoute={RouteConstants.checkInStart} />;

/** The same steps again, for a reservation that is checked in. */
export const ModifyCheckInStack = () => <StepStack firstRoute={RouteConstants.postCheckInHeadStart} />;

/** Whoever comes to a step by an old link, or reloads it when the check-in has ended, is led home. */
function StepStack({ firstRoute }: { firstRoute: RouteName }) {
  const [hasTicket] = useState(() => selectCheckInTicketObject(globalState()) !== undefined);
  return hasTicket ? <Steps firstRoute={firstRoute} /> : <Redirect pathname={RouteConstants.dashboard} />;
}

function Steps({ firstRoute }: { firstRoute: RouteName }) {
  usePostOrCheckInStartEndState();
  return (
    <HoldsRecords>
      <Stack initialRouteName={firstRoute} screenOptions={{ headerShown: false }} />
    </HoldsRecords>
  );
}
