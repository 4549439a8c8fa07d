/*
 * Turns the earliest upcoming trip in the store into the texts, flags and handlers of one card.
 * The trip is the single source: its confirmation number and customer names form the booking that
 * the handlers for details and check-in pass on, and its branch feeds the map and the two location
 * pages. Both booking handlers run under the same loader wrapper, so they share one way of dealing
 * with a refusal. Each time the screen gains focus, a card that counts as checked in is reported
 * to analytics.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { AnalyticsAction, CheckInContext, trackActionForAdobe } from '@/analytics';
import { formatRentalTime } from '@/components/ActiveRental/format-rental-time';
import { navigateToCheckIn } from '@/components/ActiveRental/start-check-in';
import { RouteConstants } from '@/foundation/constants';
import { formattedCarImage } from '@/foundation/images';
import { useCallUnderLoader, type CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { openMap } from '@/notifications';
import type { KnownBooking } from '@/services/booking/own-records';
import { retrieveReservation } from '@/services/calls/booking';
import { getLocationIcon } from '@/state/formatters/reservation';
import { hasTerminalDirections } from '@/state/formatters/terminal-directions';
import { refreshUnseen } from '../Dashboard/refresh-dashboard';
import {
  selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip,
  selectCheckedInTrips,
} from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

/** The next trip as its card shows it, and what the card's buttons do. */
export function useUpcomingRental() {
  const trip = useAppSelector(selectCheckedInAwareUnauthAndAuthEarliestUpcomingTrip);
  const { confirmationNumber, locationDetails: branch, vehicleModelOrSimilar, vehicleImage } = trip;
  const booking = {
    confirmationNumber,
    firstName: trip.customerFirstName,
    lastName: trip.customerLastName,
  };

  // As of the last loading. What a check-in changes meanwhile shows after the next one, with all else about the trip.
  const [checkedInTrips] = useState(useAppSelector(selectCheckedInTrips));
  // Either source is enough. The list stays as useState took it on the first render, while the
  // trip is read anew, so the flag can still turn this true later on.
  const checkedIn = checkedInTrips.includes(confirmationNumber) || trip.isCheckedIn;
  // Runs on each focus, and again if checkedIn changes while the screen is in focus. Without
  // useCallback the effect would be new on every render and would report the card each time.
  useFocusEffect(
    useCallback(() => {
      if (checkedIn) trackCheckedInCard();
    }, [checkedIn]),
  );

  const underLoader = useCallUnderLoader({ onRefusal: refreshUnseen });

  // filter(Boolean) drops a missing or empty part, so no stray space is left: "Heathrow" with
  // "LHR" gives "Heathrow LHR", a code alone gives "LHR", and no branch gives an empty string.
  const locationName = [branch?.name, branch?.airport_code].filter(Boolean).join(' ');
  // Both location pages find their branch by locationId, so a press does nothing while the trip
  // has no branch id.
  const openBranch = (pathname: BranchRoute) => {
    if (branch?.id) navigateTo({ pathname, params: { locationId: branch.id } });
  };

  return {
    confirmationNumber,
    modelSimilarText: vehicleModelOrSimilar
      ? tx('reservation_car_class_make_model_title', null, { make_model: vehicleModelOrSimilar }, true)
      : '',
    image: formattedCarImage(vehicleImage),
    locationName,
    locationIcon: getLocationIcon({
      indicator: branch?.indicators?.[0]?.code,
      locationDetailsType: branch?.location_type,
    }),
    hasTerminalDirections: hasTerminalDirections(branch),
    locationDate: formatRentalTime(trip.pickUpDate),
    isCheckInEligible: trip.isCheckInEligible,
    methodOfPickUp: trip.methodOfPickUp,
    checkedIn,

    handleViewDetails: () => viewDetails(booking, underLoader),
    handleGetDirections: () =>
      openMap({
        address: branch?.address,
        latitude: branch?.gps?.latitude ?? 0,
        longitude: branch?.gps?.longitude ?? 0,
        name: locationName,
      }),
    navigateToLocationDetails: () => openBranch(RouteConstants.locationDetails),
    navigateToDirectionsToTerminal: () => openBranch(RouteConstants.directionsFromTerminal),
    navigateToCheckIn: () => navigateToCheckIn(booking, underLoader),
  };
}

/**
 * Keeps openBranch to the two routes that are opened with a locationId and nothing else.
 */
type BranchRoute = typeof RouteConstants.locationDetails | typeof RouteConstants.directionsFromTerminal;

/**
 * Stands outside the hook, so the focus callback needs only checkedIn as a dependency.
 */
const trackCheckedInCard = () =>
  trackActionForAdobe({
    action: AnalyticsAction.uciPostCheckin,
    prependStateInAction: true,
    optionalContext: { [CheckInContext.impressionTracking]: 'post checkin' },
  });

const viewDetails = (booking: KnownBooking, underLoader: CallUnderLoader) =>
  underLoader(async () => {
    // The reservation has to be retrieved before the confirmation page is due. If this rejects,
    // the navigation below is never handed back and the user stays on the card.
    await retrieveReservation(booking);
    return () =>
      navigateTo({
        pathname: RouteConstants.reservationConfirmation,
        params: {
          confirmationNumber: booking.confirmationNumber,
          isFromUpcoming: 'true',
          lastScreen: RouteConstants.dashboard,
        },
      });
  });
