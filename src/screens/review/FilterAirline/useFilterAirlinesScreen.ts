import { useEffect } from 'react';

import type { Branch } from '@/client-library/records';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { setFlightInfoCode, setFlightInfoNumber } from '@/services/booking/reservation';
import { selectAirlineFilter } from '@/state/selectors/app-ui';
import { selectPickupAirlines } from '@/state/selectors/initiate';
import { setAirlineFilter } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

type Airlines = Branch['airline_details'];

export function useFilterAirlinesScreen() {
  const search = useAppSelector(selectAirlineFilter);
  const airlines = useAppSelector(selectPickupAirlines);
  const navigateBack = useNavigateBackOnce();

  // The field for it stands in the header, which outlives the screen.
  useEffect(() => () => setAirlineFilter(''), []);

  return {
    filteredAirlines: filterAirlines(airlines, search),
    onSelectAirline: (code: string): void => {
      setFlightInfoCode(code);
      // It was one of another airline.
      setFlightInfoNumber(null);
      navigateBack();
    },
  };
}

/** The one to take when one's own is not in the list. */
const OTHER = 'other';

export function filterAirlines(airlines: Airlines, search: string): Airlines {
  const text = search.trim().toLowerCase();
  const named = airlines.filter(({ description }) => description);
  if (text === OTHER) return named;
  const found = named.filter(({ description }) => description.toLowerCase().startsWith(text));
  return found.length > 0
    ? found
    : named.filter(({ description }) => description.toLowerCase() === OTHER).slice(0, 1);
}
