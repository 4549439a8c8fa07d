import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { navigateToCheckIn } from '@/components/ActiveRental/start-check-in';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { remindAnew } from '@/screens/home/Dashboard/refresh-dashboard';
import { ofBooking, type KnownBooking } from '@/services/booking/own-records';
import { reservationClean } from '@/services/booking/resets';
import { fetchAnotherReservationFields } from '@/services/calls/booking';
import { defaultCatcher } from '@/services/errors';
import { hideModalIfShown, showModal, showToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalIsActive } from '@/state/selectors/app-ui';
import { selectDNRError } from '@/state/selectors/profile-session';
import { selectThirdPartyEmailNotify, tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectCheckedInTrips } from '@/state/selectors/trips';
import { setIsFromAnotherRes } from '@/state/slices/booking';
import { setNavigationSource } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { startModification } from './modification';
import { useAppRating } from './useAppRating';
import { useBookingInSight } from './useBookingInSight';
import { useCheckedInAwareData } from './useCheckedInAwareData';
import { useEnds } from './useEnds';
import { useKeptReservation } from './useKeptReservation';
import { usePageView } from './usePageView';
import { useTripEvents } from './useTripEvents';

/** What can be done with a booking that stands. */
export function useReservationConfirmation() {
  const { isFromUpcoming, isModify } = useLocalRouteParams<'reservationConfirmation'>();
  const booking = useBookingInSight();
  const rental = useCheckedInAwareData();
  const underLoader = useCallUnderLoader();

  // As it was when the page opened: a check-in from here has a page of its own that says so.
  const [isCheckedIn] = useState(() =>
    selectCheckedInTrips(globalState()).includes(booking.confirmationNumber),
  );
  usePageView(rental, isCheckedIn);
  const { checkForAppRating, ...rating } = useAppRating();
  const countVisit = useEffectEvent(checkForAppRating);
  const isFocused = useIsFocused();
  // Before the page is drawn: the banner would push all below it down.
  useLayoutEffect(() => {
    if (isFocused) countVisit();
  }, [isFocused]);

  // After a booking the way back would lead into what is done. Whoever comes back from a change brings no parameters.
  const [isNew] = useState(isFromUpcoming !== 'true');
  useNativeBackHandler(isNew);
  useNotices();
  useEffect(() => {
    setIsFromAnotherRes(false);
    setNavigationSource(null);
  }, []);
  const followChange = useEffectEvent(() => {
    if (isModify === 'true') remindAnew(booking.confirmationNumber);
  });
  useEffect(() => followChange(), []);

  const kept = useKeptReservation();
  return {
    rental,
    isCheckedIn,
    ...rating,
    ...kept,
    ...useEnds(underLoader, kept),
    ...useTripEvents(),
    ...useStartAnother(booking),
    goToModify: () => {
      hideModalIfShown(ModalIds.prepayModifyConfirmation);
      void startModification(booking, underLoader);
    },
    handleNavigateToCheckIn: () =>
      void navigateToCheckIn(booking, underLoader, RouteConstants.reservationConfirmation),
  };
}

/** What opens by itself. */
function useNotices(): void {
  const isRefused = useAppSelector(selectDNRError);
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const mayNotRent = isSignedIn && isRefused;
  useOnceInFocus(String(mayNotRent), () => {
    if (mayNotRent) showModal(ModalIds.reservationConfirmedDnrError);
  });

  const isCompanyTold = useAppSelector(selectThirdPartyEmailNotify);
  useEffect(() => {
    if (isCompanyTold) showToast(ToastIds.willMessageThirdParty);
  }, [isCompanyTold]);
}

/** Begins another booking with parts of this one, where there are any to choose. */
function useStartAnother(booking: KnownBooking) {
  const screen = useNavigation<{ isFocused(): boolean }>();
  const [isStartingAnotherReservation, setIsStarting] = useState(false);
  const handleStartAnotherReservation = useOneAtATime(async () => {
    trackActionForAdobe({ action: AnalyticsAction.resConfirmStartAnotherRes });
    setIsStarting(true);
    // Without an answer everything is chosen anew.
    const fields = await fetchAnotherReservationFields({
      skipShowNetworkErrorModal: true,
      of: ofBooking(booking),
    }).catch(defaultCatcher('fetchAnotherReservationFields'));
    setIsStarting(false);
    // The page was free meanwhile: what people have pressed since, as to change this booking, comes first.
    if (!screen.isFocused() || selectModalIsActive(globalState())) return;
    if (fields?.length) {
      navigateTo({
        pathname: RouteConstants.startAnotherReservation,
        params: { eligibleFields: JSON.stringify(fields) },
      });
    } else {
      reservationClean();
      navigateTo({
        pathname: RouteConstants.locationSearch,
        params: { lastPage: RouteConstants.startAnotherReservation },
      });
    }
  });
  return { isStartingAnotherReservation, handleStartAnotherReservation };
}
