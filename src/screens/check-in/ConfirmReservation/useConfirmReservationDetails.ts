import { useFocusEffect, useNavigation } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { AnalyticsState, getConfirmArrivalContext, trackStateForAdobe } from '@/analytics';
import { conditionalRouteTo } from '@/components/BookingRoutes/booking-routes';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { reservationMethodOfPickup, showYoungDriverModalValue } from '@/foundation/constants/app';
import { formatPrice } from '@/foundation/texts';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { moveArrival } from '@/services/booking/check-in-changes';
import { ackYoungFee, commitCheckInReservationDetails } from '@/services/calls/check-in';
import { defaultCatcher, isApiError } from '@/services/errors';
import { isLostAnswer } from '@/services/lost-answer';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { selectIsYoungRenterFeeAlreadyInReservation } from '@/state/selectors/app-ui';
import {
  selectCheckInCarClass,
  selectCheckinDLExpiringDuringReservation,
  selectCheckInMethodOfPickup,
  selectCheckInPickupLocation,
  selectCheckInPickupTime,
  selectCheckInReturnLocation,
  selectCheckInReturnTime,
  selectCheckInVehicleUpgrade,
  selectCheckinYoungDriver,
  selectYoungRenterFee,
} from '@/state/selectors/check-in-session';
import { setShouldOpenEstimatedTotal } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

export function useConfirmReservationDetails({ isModify }: { isModify: boolean }) {
  const screen = useNavigation();
  const [errorMessage, setErrorMessage] = useState('');
  const underLoader = useCallUnderLoader({
    loader: ModalIds.checkInConfirmResDetailsLoadingModal,
    setMessage: setErrorMessage,
  });
  const pickupDateTime = useAppSelector(selectCheckInPickupTime);
  const methodOfPickup = useAppSelector(selectCheckInMethodOfPickup);
  const hasUpgrade = useAppSelector(selectCheckInVehicleUpgrade) !== undefined;
  const youngRenterFee = useAppSelector(selectYoungRenterFee);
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
  useYoungRenterFeeModal(isModify);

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
    formattedFee: formatPrice(youngRenterFee?.total_amount_payment, false),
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

    handleCloseYoungDriverModal: () => {
      hideModalIfShown(ModalIds.checkInYoungRenterFee);
      ackYoungFee({ skipShowNetworkErrorModal: true }).catch((failure: unknown) => {
        defaultCatcher('acknowledging the young renter fee')(failure);
        if (!isApiError(failure) || !screen.isFocused()) return;
        setErrorMessage(failure.message);
        showModal(ModalIds.defaultError);
      });
    },
    handleShowTotal: () => {
      hideModalIfShown(ModalIds.checkInYoungRenterFee);
      setShouldOpenEstimatedTotal(true);
    },
  };
}

/** Tells young drivers of their fee, once, unless they knew it when they booked. */
function useYoungRenterFeeModal(isModify: boolean): void {
  const isNew = useAppSelector(selectCheckinYoungDriver) === showYoungDriverModalValue;
  const isKnown = useAppSelector(selectIsYoungRenterFeeAlreadyInReservation);
  const showIfNew = useEffectEvent(() => {
    if (isNew && !isKnown && !isModify) showModal(ModalIds.checkInYoungRenterFee);
  });
  useEffect(() => showIfNew(), []);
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
