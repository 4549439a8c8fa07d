import { useSegments } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, logError, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useAppRouter } from '@/hooks/useAppRouter';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useRecentSearch } from '@/hooks/useRecentSearch';
import { dismissToDashboard, dismissToScreen, navigateBack, useGlobalRouteParams } from '@/navigation';
import { holdBackKey } from '@/navigation/back-key';
import { modifyReservationDiscard, reservationClean } from '@/services/booking/resets';
import { asyncHideModal, hideModal, showModal } from '@/state/app-slices';
import { selectAirlineFilter, selectIsModifyReturn, selectModalVisible } from '@/state/selectors/app-ui';
import { selectModifyReservation } from '@/state/selectors/initiate';
import {
  selectSessionPickupDateTimeStrings,
  selectSessionReturnDateTimeStrings,
} from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { cleanSelectedRegionCode } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useStepProgress } from './StepBars';
import type { BookingMode } from './discard-texts';
import { DISCARD, screenInfo } from './screen-info';
import { buttonsInFocus } from './useHeaderButtons';
import { useReservationHeaderTitle } from './useReservationHeaderTitle';

const longTitles: readonly string[] = [
  RouteConstants.vehicleClassRentalTerms,
  RouteConstants.accountTermsAndConditions,
];

export function useReservationHeader() {
  const { screen, hideProgressBar } = useBookingScreen();
  const isModifying = useAppSelector(selectModifyReservation);
  const isModifyingReturn = useAppSelector(selectIsModifyReturn);
  const mode: BookingMode = isModifying ? 'modifying' : isModifyingReturn ? 'modifyingReturn' : 'booking';
  const info = screenInfo[screen] ?? {};
  const discardModalName = isModifying ? ModalIds.modifyDiscardReservation : ModalIds.discardReservation;
  const rememberSearch = useUnfinishedSearch(screen);
  const underLoader = useCallUnderLoader({ loader: ModalIds.headerLoader });

  const handleLeftButtonPress = () => (buttonsInFocus().onArrow ?? navigateBack)();

  const handleRightButtonPress = () => {
    const { onRight } = buttonsInFocus();
    if (onRight) return onRight();
    if (info.rightIconName) return navigateBack();
    return info.rightButtonLabelKey === DISCARD && showModal(discardModalName);
  };

  const discardReservation = async (): Promise<void> => {
    await asyncHideModal(discardModalName);
    trackActionForAdobe({ action: AnalyticsAction.discardModalConfirm });
    // Only a change of a reservation has to be given up at the server.
    if (mode === 'modifying') return underLoader(discard);
    const leave = await discard();
    leave();
  };

  /** The user leaves in any case. What the server refused is told afterwards, by the app's own handler. */
  const discard = async () => {
    let failure: unknown;
    try {
      await giveUp[mode]();
      rememberSearch();
    } catch (error) {
      logError(error, 'discard reservation failed');
      failure = error;
    }
    return () => {
      if (mode === 'modifying') dismissToScreen({ pathname: RouteConstants.reservationConfirmation });
      if (mode === 'booking') dismissToDashboard();
      if (failure) throw failure;
    };
  };

  const closeDiscardModal = (): void => {
    trackActionForAdobe({ action: AnalyticsAction.discardModalClose });
    hideModal(discardModalName);
  };
  const visibleModal = useAppSelector(selectModalVisible);
  const isAsking = visibleModal === discardModalName;
  const stay = useEffectEvent(closeDiscardModal);
  // To the screen below, the back key could mean to give up what the user is just asked about.
  useEffect(() => (isAsking ? holdBackKey(() => stay()) : undefined), [isAsking]);

  return {
    screen,
    info,
    mode,
    discardModalName,
    title: useReservationHeaderTitle(screen),
    leftIcon: isModifying ? 'chevronLeft' : info.leftIconName,
    isLongTitle: longTitles.includes(screen),
    progress: useStepProgress(info.step),
    shouldDisplayAnimationBar:
      info.step !== undefined && !(screen === RouteConstants.reviewAndReserve && hideProgressBar === 'true'),
    shouldDisplayInput: screen === RouteConstants.filterAirlineScreen,
    airlineFilter: useAppSelector(selectAirlineFilter),
    shouldDisableButtons: !!visibleModal,
    handleLeftButtonPress,
    handleRightButtonPress,
    discardReservation,
    closeDiscardModal,
  } as const;
}

/**
 * The screen that shows, and its parameters. While a page outside the booking lies above, they stay those of the screen
 * below it: else that would change its header, and its height, in sight of the user.
 */
function useBookingScreen() {
  const { currentRoute } = useAppRouter();
  const { hideProgressBar } = useGlobalRouteParams<'reviewAndReserve'>();
  const isInBooking = useSegments()[0] === RouteConstants.reservation;
  const present = { screen: currentRoute, hideProgressBar };
  const [last, setLast] = useState(present);
  if (!isInBooking) return last;
  if (JSON.stringify(last) !== JSON.stringify(present)) setLast(present);
  return present;
}

/** Keeps the search of a booking that is given up. On the first screen nothing has been searched yet. */
function useUnfinishedSearch(screen: string): () => void {
  const { handleRecentSearch } = useRecentSearch();
  const { oneWayRental, locationDetails, returnLocationDetails } = useAppSelector(selectReservationSession);
  const pickup = useAppSelector(selectSessionPickupDateTimeStrings);
  const dropOff = useAppSelector(selectSessionReturnDateTimeStrings);
  return () => {
    if (screen === RouteConstants.ldtScreen || !locationDetails) return;
    const returnBranch = oneWayRental ? returnLocationDetails : undefined;
    handleRecentSearch(locationDetails, returnBranch, pickup.rawTime, dropOff.rawTime);
  };
}

const giveUp: Record<BookingMode, () => Promise<void>> = {
  modifying: async () => {
    try {
      await modifyReservationDiscard();
    } catch (error) {
      reservationClean();
      throw error;
    }
  },
  // The stack of the change gives it up when it closes.
  modifyingReturn: async () => dismissToDashboard(),
  booking: async () => {
    reservationClean();
    cleanSelectedRegionCode();
  },
};
