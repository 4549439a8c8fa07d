import { useEffect } from 'react';

import type { Country } from '@/client-library/records';
import { fetchCountries } from '@/services/calls/content';
import { defaultCatcher } from '@/services/errors';
import { selectOrderedContries } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';

/** The countries by name. They load here when the start of the app, which asks only once, has got none. */
export function useCountries(): Country[] {
  const countries = useAppSelector(selectOrderedContries);
  const hasCountries = countries.length > 0;
  useEffect(() => {
    if (!hasCountries) fetchCountries().catch(defaultCatcher('fetch countries'));
  }, [hasCountries]);
  return countries;
}
