/*
 * Gathers what the confirm-arrival step shows and gives it its two ways to act: going on to the
 * next step and moving the pickup time. The reservation is read from the store by selectors on
 * each render, so no copy of it is held here. Both actions hand their work to the same
 * underLoader, together with the text to log on failure. Views are tracked on focus, while the
 * young renter fee is looked at on mount.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { AnalyticsState, getConfirmArrivalContext, trackStateForAdobe } from '@/analytics';
import type { ClockText } from '@/client-library/records';
import { reservationMethodOfPickup } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { moveArrival, settleCarAndArrival } from '@/services/booking/check-in-changes';
import { commitCheckInReservationDetails } from '@/services/calls/check-in';
import {
  selectCheckInCarClass,
  selectCheckinDLExpiringDuringReservation,
  selectCheckInMethodOfPickup,
  selectCheckInPickupLocation,
  selectCheckInPickupTime,
  selectCheckInReturnLocation,
  selectCheckInReturnTime,
  selectCheckInVehicleUpgrade,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { useYoungRenterFee } from '../shared/modals/useYoungRenterFee';
import { useStepCall } from '../shared/useStepCall';
import { useIsModify, useStep } from '../steps';

export function useConfirmReservationDetails() {
  const isModify = useIsModify();
  const { showNext } = useStep('confirmReservationDetails');
  const underLoader = useStepCall();
  const methodOfPickup = useAppSelector(selectCheckInMethodOfPickup);
  // Only undefined counts as having no upgrade.
  const hasUpgrade = useAppSelector(selectCheckInVehicleUpgrade) !== undefined;

  // The callback is memoised because useFocusEffect runs again whenever it gets a new function.
  // Without that, each render of a focused page would count as another view.
  useFocusEffect(
    useCallback(
      () =>
        trackStateForAdobe({
          state: AnalyticsState.checkInConfirmArrivalDetails,
          optionalContext: isModify ? undefined : getConfirmArrivalContext(),
        }),
      [isModify],
    ),
  );
  const { feeModal, showNewFee } = useYoungRenterFee();
  // As an effect event, showNewFee can change between renders without running the effect again.
  // The void below drops its result, which React would otherwise take for a cleanup function.
  const onFirstView = useEffectEvent(showNewFee);
  useEffect(() => void onFirstView(), []);

  // The selectors inside this object are hooks, so they must run on each render in the same order.
  // That is why hasUpgrade is read further up and not behind a condition here.
  return {
    ...titlesOf(methodOfPickup?.type),
    carClassDetails: useAppSelector(selectCheckInCarClass),
    pickupLocation: useAppSelector(selectCheckInPickupLocation),
    returnLocation: useAppSelector(selectCheckInReturnLocation),
    pickupDateTime: useAppSelector(selectCheckInPickupTime),
    returnDateTime: useAppSelector(selectCheckInReturnTime),
    methodOfPickup,
    isDlExpiringDuringReservation: useAppSelector(selectCheckinDLExpiringDuringReservation),
    shouldShowUpgradeBanner: hasUpgrade && !isModify,
    feeModal,

    handleOnContinuePress: () =>
      underLoader(
        async () => {
          // Car and arrival are settled before the details are committed. If either call rejects,
          // showNext is never handed back.
          await settleCarAndArrival();
          await commitCheckInReservationDetails();
          return showNext;
        },
        { log: 'Error confirming the reservation details' },
      ),

    onNewReservationTimePicked: async (time: ClockText): Promise<boolean> => {
      // Turns true only once moveArrival has resolved, so a rejected move leaves it false. No next
      // step is returned from the callback, unlike on continue.
      let isMoved = false;
      await underLoader(
        async () => {
          await moveArrival(time);
          isMoved = true;
        },
        { log: 'Error submitting new time to pick up' },
      );
      return isMoved;
    },
  };
}

/**
 * A method that is neither pickup nor delivery, undefined included, gets the general titles at the
 * end.
 */
function titlesOf(method?: string) {
  if (method === reservationMethodOfPickup.PICKUP) {
    return {
      headerTitle: tx('check_in_confirm_pickup_nav_title'),
      detailsTitle: tx('check_in_confirm_pickup_screen_title'),
    };
  }
  if (method === reservationMethodOfPickup.DELIVER) {
    return {
      headerTitle: tx('check_in_confirm_delivery_nav_title'),
      detailsTitle: tx('check_in_confirm_delivery_screen_title'),
    };
  }
  return {
    headerTitle: tx('check_in_confirm_pickup_screen_header'),
    detailsTitle: tx('check_in_confirm_pickup_title'),
  };
}
