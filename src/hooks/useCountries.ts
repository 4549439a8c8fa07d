import type { Country } from '@/client-library/records';
import { isSuccess } from '@/client-library/request/is-success';
import { fetchCountries } from '@/services/calls/content';
import { openQuestion } from '@/services/open-question';
import { quietly } from '@/services/request';
import { selectOrderedContries } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { useTryAgain } from './useTryAgain';

const tryNow = openQuestion();

/** Loads the countries, unless they have come already. Who leaves a wait meanwhile still needs them. */
export const loadCountries = () => tryNow(async () => isSuccess(await fetchCountries(true, quietly)));

/** The countries by name. They load here when the start of the app has got none. */
export function useCountries(): Country[] {
  const countries = useAppSelector(selectOrderedContries);
  useTryAgain(countries.length > 0 ? '' : 'countries', loadCountries, { isQuiet: true });
  return countries;
}
