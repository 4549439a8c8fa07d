/*
 * Builds the navigation stacks for a new check-in and for changing a finished one. Both share the
 * same steps and differ in their first route and in the context that marks a change. The steps
 * mount only with a ticket in the store, and each screen is wrapped in OwnStep, which compares
 * check-in counts through the shared beginning.
 */
import { Stack } from 'expo-router';
import { useState, type ComponentProps } from 'react';

import { RouteConstants, type RouteName } from '@/foundation/constants';
import { HoldsRecords } from '@/hooks/held-records';
import { OnlyWith } from '@/navigation';
import { countCheckIns } from '@/services/own-record';
import { selectCheckInTicketObject, selectConfirmationNumber } from '@/state/selectors/check-in-session';
import { IsModifyContext } from '../steps';
import { BeginningContext, OwnStep } from './OwnStep';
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
  // One object for the life of the stack. OwnStep writes a new count into it, which causes no
  // render, so it must not be replaced by a copy.
  const [beginning] = useState(() => ({ count: countCheckIns() }));
  return (
    <BeginningContext value={beginning}>
      <HoldsRecords about={selectConfirmationNumber}>
        <Stack initialRouteName={firstRoute} screenOptions={{ headerShown: false }} screenLayout={ownStep} />
      </HoldsRecords>
    </BeginningContext>
  );
}

/**
 * Returns an element instead of calling OwnStep directly, since that uses hooks and needs to be a
 * component of its own.
 */
const ownStep = (props: ComponentProps<typeof OwnStep>) => <OwnStep {...props} />;
