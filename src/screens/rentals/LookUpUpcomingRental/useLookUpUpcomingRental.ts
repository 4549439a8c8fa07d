/*
 * Keeps the fields of a search for an upcoming booking and runs it. An attempt turns loading on,
 * calls retrieveReservation, settles what comes next as a function, turns loading off, and then
 * runs that function if the page still has the focus. Success and failure both pass that check, so
 * neither disturbs a page opened since.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { ErrorDisplayType } from '@/foundation/constants/error-codes';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { navigateBack, navigateTo } from '@/navigation';
import { retrieveReservation } from '@/services/calls/booking';
import { isApiError, tellFailure } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { readMemberName } from '../shared/member-name';

export function useLookUpUpcomingRental() {
  // The button stays disabled while any value here is exactly '', so a key added to this object
  // becomes required too.
  const [search, setSearch] = useState(() => ({ confirmationNumber: '', ...readMemberName() }));
  const [isLoading, setIsLoading] = useState(false);

  const screen = useNavigation();
  const findRental = useOneAtATime(async () => {
    setIsLoading(true);
    let next = () =>
      navigateTo({
        pathname: RouteConstants.reservationConfirmation,
        params: { isFromUpcoming: 'true', lastScreen: RouteConstants.lookUpUpcomingRental },
      });
    try {
      await retrieveReservation(search);
    } catch (failure) {
      // Only an API error marked CALL_US gets the modal with the phone number.
      const isToCall = isApiError(failure) && failure.display_as === ErrorDisplayType.CALL_US;
      next = () => tellFailure(failure, isToCall ? ModalIds.lookupUpcomingCallUsError : undefined);
    }
    // Reached after a failure too, since the catch does not rethrow, so the button can be pressed
    // again.
    setIsLoading(false);
    // The back key was free meanwhile.
    if (screen.isFocused()) next();
  });

  return {
    search,
    isLoading,
    shouldBeDisabled: isLoading || Object.values(search).includes(''),
    handleChange: (change: Partial<typeof search>) => setSearch(last => ({ ...last, ...change })),
    handlePressCloseIcon: navigateBack,
    handlePressCantFindNumber: () => {
      trackActionForAdobe({ action: AnalyticsAction.upComingRentalCantFindNumber });
      showModal(ModalIds.cantFindConfirmationNumber);
    },
    handleFindRental: () => {
      trackActionForAdobe({ action: AnalyticsAction.upComingRentalFindRental });
      void findRental();
    },
  };
}
