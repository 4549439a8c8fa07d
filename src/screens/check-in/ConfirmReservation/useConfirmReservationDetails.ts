import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsState, getConfirmArrivalContext, trackStateForAdobe } from '@/analytics';
import { conditionalRouteTo } from '@/components/BookingRoutes/booking-routes';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { reservationMethodOfPickup } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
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

export function useConfirmReservationDetails({ isModify }: { isModify: boolean }) {
  const [errorMessage, setErrorMessage] = useState('');
  const underLoader = useStepCall({
    loader: ModalIds.checkInConfirmResDetailsLoadingModal,
    setMessage: setErrorMessage,
    isModify,
  });
  const methodOfPickup = useAppSelector(selectCheckInMethodOfPickup);
  const hasUpgrade = useAppSelector(selectCheckInVehicleUpgrade) !== undefined;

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
  const { feeModal, showNewFee } = useYoungRenterFee(setErrorMessage, isModify);
  const onFirstView = useEffectEvent(showNewFee);
  useEffect(() => void onFirstView(), []);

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
    errorMessage,
    setErrorMessage,

    handleOnContinuePress: () =>
      underLoader(
        async () => {
          await settleCarAndArrival();
          await commitCheckInReservationDetails();
          const pathname = conditionalRouteTo({
            condition: isModify,
            truthyRoute: RouteConstants.postCheckInProtections,
            falsyRoute: RouteConstants.protections,
          });
          return () => navigateTo({ pathname });
        },
        { log: 'Error confirming the reservation details' },
      ),

    onNewReservationTimePicked: async (time: string): Promise<boolean> => {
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
