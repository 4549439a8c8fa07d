import { getCountryStatesOrProvinces } from '@/services/calls/content';
import { defaultCatcher } from '@/services/errors';
import { globalState } from '@/state/global-store';
import { selectLoadedStatesOrProvinces } from '@/state/selectors/content';
import { useNextChance } from './useTryAgain';
import { quietly } from '@/services/request';

/** Asks again for the states of a country that has some, when a first try elsewhere has not brought them. */
export function useMissingStates(country: string | undefined): void {
  useNextChance(() => {
    if (!country || country in selectLoadedStatesOrProvinces(globalState())) return;
    getCountryStatesOrProvinces(country, quietly).catch(defaultCatcher('states or provinces'));
  });
}
