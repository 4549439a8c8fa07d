import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { AnalyticsState, getConfirmArrivalContext, trackStateForAdobe } from '@/analytics';
import { conditionalRouteTo } from '@/components/BookingRoutes/booking-routes';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { reservationMethodOfPickup } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { moveArrival } from '@/services/booking/check-in-changes';
import { commitCheckInReservationDetails } from '@/services/calls/check-in';
import { isLostAnswer } from '@/services/lost-answer';
import { showModal } from '@/state/app-slices';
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
  const pickupDateTime = useAppSelector(selectCheckInPickupTime);
  const methodOfPickup = useAppSelector(selectCheckInMethodOfPickup);
  const hasUpgrade = useAppSelector(selectCheckInVehicleUpgrade) !== undefined;
  /** A new time was sent, and nobody knows what the server has made of it. */
  const isTimeInDoubt = useRef(false);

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
  const { feeModal, isFeeDue } = useYoungRenterFee(setErrorMessage);
  const showNewFee = useEffectEvent(() => {
    if (!isModify && isFeeDue()) showModal(ModalIds.checkInYoungRenterFee);
  });
  useEffect(() => showNewFee(), []);

  return {
    ...titlesOf(methodOfPickup?.type),
    carClassDetails: useAppSelector(selectCheckInCarClass),
    pickupLocation: useAppSelector(selectCheckInPickupLocation),
    returnLocation: useAppSelector(selectCheckInReturnLocation),
    pickupDateTime,
    returnDateTime: useAppSelector(selectCheckInReturnTime),
    methodOfPickup,
    isDlExpiringDuringReservation: useAppSelector(selectCheckinDLExpiringDuringReservation),
    shouldShowUpgradeBanner: hasUpgrade && !isModify,
    feeModal,
    errorMessage,
    setErrorMessage,

    handleOnContinuePress: () =>
      underLoader(async () => {
        await commitCheckInReservationDetails(isTimeInDoubt.current ? pickupDateTime : undefined);
        isTimeInDoubt.current = false;
        const pathname = conditionalRouteTo({
          condition: isModify,
          truthyRoute: RouteConstants.postCheckInProtections,
          falsyRoute: RouteConstants.protections,
        });
        return () => navigateTo({ pathname });
      }),

    onNewReservationTimePicked: async (time: string): Promise<boolean> => {
      let isMoved = false;
      await underLoader(async () => {
        try {
          await moveArrival(time);
          isMoved = true;
          isTimeInDoubt.current = false;
        } catch (failure) {
          isTimeInDoubt.current ||= isLostAnswer(failure);
          throw failure;
        }
        return undefined;
      });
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
