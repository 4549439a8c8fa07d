/*
 * Reads the stored airline, keeps the typed flight number, and writes both to the reservation when
 * the user leaves for the review.
 */
import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { AirlineCode } from '@/services/booking/commit-state-setters';
import { setFlightInfoCode, setFlightInfoNumber } from '@/services/booking/reservation';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectPickupAirlines } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';

export function useFlightDetailScreen() {
  // Without a commit state or airline information, the code is empty and the number undefined.
  const { code = '', flight_number } = useAppSelector(selectCommitState)?.airline_information ?? {};
  const airlines = useAppSelector(selectPickupAirlines);
  // The stored number only fills the first render; after that the typed text counts.
  const [flightNumberInput, onAddFlightNumber] = useState(flight_number ?? '');

  // Both ways out pass here, so code and number are written together, before the navigation.
  const arriveWith = (airline: string, flightNumber: string | null): void => {
    setFlightInfoCode(airline);
    setFlightInfoNumber(flightNumber);
    navigateTo({
      pathname: RouteConstants.reviewAndReserve,
      params: { lastPage: RouteConstants.flightDetailScreen },
    });
  };

  // The walk-in code gives an empty label, just like an unknown code, and so reads as no airline
  // chosen.
  return {
    airlineSelectedLabel:
      code === AirlineCode.walk_in
        ? ''
        : (airlines.find(airline => airline.code === code)?.description ?? ''),
    flightNumberInput,
    onAddFlightNumber,
    navigateToFilterAirline: () => navigateTo({ pathname: RouteConstants.filterAirlineScreen }),
    handleUserHasNoFlight: () => arriveWith(AirlineCode.walk_in, null),
    // A number left blank is sent as an empty string, whereas having no flight sends null.
    onSubmitFlightDetails: () => arriveWith(code.trim(), flightNumberInput.trim()),
  };
}
