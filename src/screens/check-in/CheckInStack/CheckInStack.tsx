import { Stack } from 'expo-router';

import { RouteConstants, type RouteName } from '@/foundation/constants';
import { HoldsRecords } from '@/hooks/held-records';
import { OnlyWith } from '@/navigation';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { IsModifyContext } from '../steps';
import { usePostOrCheckInStartEndState } from './usePostOrCheckInStartEndState';

/** The stack of an online check-in. */
export const CheckInStack = () => <StepStack firstRoute={RouteConstants.checkInStart} />;

/** The same steps again, for a reservation that is checked in. */
export const ModifyCheckInStack = () => (
  <IsModifyContext value>
    <StepStack firstRoute={RouteConstants.postCheckInHeadStart} />
  </IsModifyContext>
);

const StepStack = ({ firstRoute }: { firstRoute: RouteName }) => (
  <OnlyWith needed={selectCheckInTicketObject}>
    <Steps firstRoute={firstRoute} />
  </OnlyWith>
);

function Steps({ firstRoute }: { firstRoute: RouteName }) {
  usePostOrCheckInStartEndState();
  return (
    <HoldsRecords>
      <Stack initialRouteName={firstRoute} screenOptions={{ headerShown: false }} />
    </HoldsRecords>
  );
}
