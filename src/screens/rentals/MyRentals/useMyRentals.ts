/*
 * Gathers what the rentals page shows and what its buttons do. Trips, login and loading status
 * come from the store, the wished tab from the route, and only the tab in sight is kept here. From
 * these it works out whether the list is complete enough to stand without a loader, which labels
 * fit, and which handlers go with them. The handlers report to analytics first and then navigate,
 * open a dialog or make a call under the loader; a refused call leads back to refresh.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { navigateToCheckIn } from '@/components/ActiveRental/start-check-in';
import { formatRentalTime } from '@/components/ActiveRental/format-rental-time';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { FeatureFlags, getBooleanFlag } from '@/foundation/feature-flags';
import { dialNumber } from '@/foundation/links';
import { readSavedRentalNumber } from '@/foundation/saved-rentals';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { tx } from '@/localization';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import type { KnownBooking } from '@/services/booking/own-records';
import { retrieveReservation } from '@/services/calls/booking';
import { getSavedReservations } from '@/services/saved-reservations';
import { hideModal, showModal, showToast } from '@/state/app-slices';
import { selectIsAppOpenFromCMDeeplink } from '@/state/selectors/app-ui';
import { selectContactUs } from '@/state/selectors/content';
import { tovoFetchingCurrentAndUpcomingRentalStatus } from '@/state/selectors/fetching-status';
import { selectLookUpRental } from '@/state/selectors/profile-session';
import {
  selectCurrentAndUpcomingTrips,
  selectHasCurrentTripsAnswer,
  selectHasRetrievedTripsAnswer,
  selectHasUpcomingTripsAnswer,
  selectPastTrips,
  type TripListItem,
} from '@/state/selectors/trips';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { MyRentalTabToggleOptions, type MyRentalTab } from '../shared/myRentalDetailsConstants';
import { openReceipt } from '../shared/open-receipt';
import { useReturnFromSignIn } from './useReturnFromSignIn';
import { useTrackMyRentalsState } from './useTrackMyRentalsState';

const { upcoming, past } = MyRentalTabToggleOptions;

/**
 * The rentals that the app knows of, and what can be done with them. They stay in sight while the server is asked again.
 * `isAsking`: it still has to say which there are. `refresh` asks it once more.
 */
export function useMyRentals(isAsking: boolean, refresh: () => void) {
  // Route parameters are text, so the sign-in change is compared with 'true' below and not used as
  // a boolean.
  const { rentalType, isSignInStatusChange } = useLocalRouteParams<'myRentals'>();
  const isLoggedIn = useAppSelector(selectHasMember);
  const contactUs = useAppSelector(selectContactUs);
  const isLoading = useAppSelector(tovoFetchingCurrentAndUpcomingRentalStatus);
  const isFromDeeplink = useAppSelector(selectIsAppOpenFromCMDeeplink) ?? false;
  const currentAndUpcomingTrips = useAppSelector(selectCurrentAndUpcomingTrips(isFromDeeplink));
  const pastTrips = useAppSelector(selectPastTrips);
  const isEachKnown = useIsEachKnown(isLoggedIn);

  // Whoever comes here can ask for a tab, also a second time for the same one.
  const [tab, setTab] = useState<MyRentalTab>(upcoming);
  // Both parameters in one string, so that a change of either counts as a new arrival. Example:
  // 'past true' becomes 'past false' when useReturnFromSignIn resets the parameter, and the past
  // tab is chosen once more.
  const arrival = `${rentalType} ${isSignInStatusChange}`;
  const [lastArrival, setLastArrival] = useState('');
  // State is set while drawing, so React draws again before anybody sees the old tab. lastArrival
  // has to be set in the same pass, or this would repeat without end. A member who asks for no
  // past tab stays on the one in use.
  if (arrival !== lastArrival) {
    setLastArrival(arrival);
    if (!isLoggedIn) setTab(upcoming);
    else if (rentalType === past) setTab(past);
  }
  useReturnFromSignIn(isLoggedIn && isSignInStatusChange === 'true');

  // A guest has one list.
  const isUpcoming = !isLoggedIn || tab === upcoming;
  // False on the upcoming tab even if past trips are loaded. The label of the first button and its
  // action both depend on this value and so change together.
  const hasPastTrips = !isUpcoming && pastTrips.length > 0;
  // An empty list never counts as whole. With two upcoming trips and each source known, a new
  // request shows no loader; with one source unknown, the loader stands below the two trips; with
  // no trips, it stands in place of the empty text.
  const isWhole = isUpcoming ? isEachKnown && currentAndUpcomingTrips.length > 0 : hasPastTrips;

  useTrackMyRentalsState({
    isLoading,
    isUpcoming,
    tripsLength: currentAndUpcomingTrips.length,
    isLoggedIn,
    rentalType,
  });

  const beginBooking = useBeginBooking();
  // Shared by opening a booking and by check-in; as onRefusal it gets refresh, which asks for the
  // rentals again.
  const underLoader = useCallUnderLoader({ onRefusal: refresh });

  const openRental = (trip: TripListItem) => {
    trackActionForAdobe({
      action: isLoggedIn
        ? AnalyticsAction.upcomingRentalBackToDashboard
        : AnalyticsAction.unauthUpcomingRentalBackToDash,
    });
    navigateTo({ pathname: RouteConstants.myRentalDetails, params: { ticketNumber: trip.id } });
  };
  // Unlike a current rental, a booking is retrieved before its page opens. The navigation is
  // returned as a function for underLoader to run; if the retrieval fails, there is no such
  // function and the user stays on the list.
  const openReservation = (trip: TripListItem) => {
    trackActionForAdobe({
      action: isLoggedIn ? AnalyticsAction.upcomingRentalViewTrip : AnalyticsAction.tripsRentalViewTrip,
    });
    void underLoader(async () => {
      await retrieveReservation(bookingOf(trip));
      return () =>
        navigateTo({
          pathname: RouteConstants.reservationConfirmation,
          params: {
            confirmationNumber: trip.id,
            isFromUpcoming: 'true',
            lastScreen: RouteConstants.myRentals,
          },
        });
    });
  };

  // Only for a press that leads to the lookup. The past tab gets here when it is empty, because
  // handleFirstCtaPress opens a dialog otherwise.
  const lookUpAction = () => {
    if (!isUpcoming) return AnalyticsAction.pastRentalLookUpRental;
    return currentAndUpcomingTrips.length === 0
      ? AnalyticsAction.noTripsLookupRental
      : AnalyticsAction.lookupRental;
  };

  return {
    isLoggedIn,
    /** More rentals are about to come than those in sight. */
    isFirstLoad: (isAsking || isLoading) && !isWhole,
    isUpcoming,
    contactUs,
    currentAndUpcomingTrips,
    pastTrips,
    emptyTripDescription: tx(isUpcoming ? 'rentals_fallback_upcoming_text' : 'rentals_fallback_past_text'),
    firstCtaLabel: tx(hasPastTrips ? 'past_rentals_dont_see' : 'standard_lookup_rental_button_text'),

    // A current rental gets a fixed heading, a booking its pick-up time in capitals.
    getTitle: ({ isCurrentRental, pickUpDate }: TripListItem): string =>
      isCurrentRental ? tx('current_rentals_cell_header') : formatRentalTime(pickUpDate).toUpperCase(),
    handleCardPress: (trip: TripListItem) =>
      trip.isCurrentRental ? openRental(trip) : openReservation(trip),
    navigateToCheckIn: (trip: TripListItem) => navigateToCheckIn(bookingOf(trip), underLoader),
    handleViewReceipt: (tripId: string) => {
      trackActionForAdobe({ action: AnalyticsAction.pastRentalViewReceipt });
      openReceipt(tripId);
    },

    onUpcomingTabClicked: withLayoutAnimation(() => setTab(upcoming), LayoutAnimation.Presets.linear),
    onPastTabClicked: withLayoutAnimation(() => {
      trackActionForAdobe({ action: AnalyticsAction.upcomingTripsToPastRentalTab });
      setTab(past);
    }, LayoutAnimation.Presets.linear),

    handleFirstCtaPress: () => {
      // With past trips in sight the button reads that one is missing and opens the dialog; in all
      // other cases it goes to the lookup, whose page depends on a feature flag.
      if (hasPastTrips) {
        trackActionForAdobe({ action: AnalyticsAction.pastRentalLookUpNoRental });
        return showModal(ModalIds.dontSeeMyRentalModal);
      }
      trackActionForAdobe({ action: lookUpAction() });
      navigateTo({
        pathname: getBooleanFlag(FeatureFlags.unauthRentalLookupFlag)
          ? RouteConstants.lookUpRental
          : RouteConstants.lookUpUpcomingRental,
      });
    },
    handleStartReservation: () => {
      trackActionForAdobe({
        action: isUpcoming ? AnalyticsAction.upcomingRentalStartRes : AnalyticsAction.pastRentalStartRes,
      });
      // The navigation is handed over as a callback, so beginBooking decides when the search
      // opens.
      void beginBooking(() => navigateTo({ pathname: RouteConstants.locationSearch }));
    },
    handleDialNumber: async () => {
      trackActionForAdobe({
        action: isUpcoming ? AnalyticsAction.upcomingRentalCallUs : AnalyticsAction.pastRentalCallUs,
      });
      await dialNumber(contactUs)();
    },
    navigateToSignIn: () => {
      // Counted only for a guest who sees no trips; the way to the sign-in is the same for
      // everybody.
      if (currentAndUpcomingTrips.length === 0) {
        trackActionForAdobe({ action: AnalyticsAction.noTripsSignIn });
      }
      navigateTo({ pathname: RouteConstants.authSignIn, params: { lastPage: RouteConstants.myRentals } });
    },
    // Makes up for the greeting that useReturnFromSignIn leaves out while there is a DNR error,
    // but only for those who came for the past tab.
    onPressDnrContinueCta: () => {
      hideModal(ModalIds.myRentalsDnRError);
      if (rentalType === past) showToast(ToastIds.myRentalSignInSuccess);
    },
  };
}

/** Whether each kind of rental that the list can hold was loaded before. */
function useIsEachKnown(isLoggedIn: boolean): boolean {
  // All selectors are read before the test below, since hooks must run in each drawing and &&
  // would skip some. What does not exist counts as known: a guest without a saved number or saved
  // reservations gets true at once, while a member with current trips but no answer on upcoming
  // ones gets false.
  const savedNumber = useAppSelector(readSavedRentalNumber);
  const isSavedRentalKnown = useAppSelector(selectLookUpRental(savedNumber)) !== undefined;
  const areKeptKnown = useAppSelector(selectHasRetrievedTripsAnswer);
  const areCurrentKnown = useAppSelector(selectHasCurrentTripsAnswer);
  const areUpcomingKnown = useAppSelector(selectHasUpcomingTripsAnswer);
  return (
    (isSavedRentalKnown || !savedNumber) &&
    (areKeptKnown || getSavedReservations().length === 0) &&
    ((areCurrentKnown && areUpcomingKnown) || !isLoggedIn)
  );
}

/**
 * The id of a list item serves as confirmation number, so this is meant for bookings and not for
 * current rentals.
 */
const bookingOf = ({ id, customerFirstName, customerLastName }: TripListItem): KnownBooking => ({
  confirmationNumber: id,
  firstName: customerFirstName,
  lastName: customerLastName,
});
