import { useState } from 'react';

import {
  findCountryItem,
  loadStates,
  toCountryItem,
  toStateItem,
} from '@/components/DriverLicenceForm/countries';
import type { ModalId } from '@/foundation/constants';
import { useCountries } from '@/hooks/useCountries';
import { getShouldShowPostalCode } from '@/state/formatters/addresses';
import { selectStatesOrProvinces } from '@/state/selectors/content';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

interface HomeCountrySettings {
  /** Of the address on file, in two or three letters. The user's region stands in for it. */
  startCountry?: string;
  clearZipCode: () => void;
  /** Gets the reason why the states of a country can't be had. */
  setErrorMessage: (message: string) => void;
  /** Shows it; "defaultError" when absent. */
  errorModal?: ModalId;
}

/** Where the driver lives, and what an address there consists of. */
export function useHomeCountry({
  startCountry,
  clearZipCode,
  setErrorMessage,
  errorModal,
}: HomeCountrySettings) {
  const countries = useCountries();
  const countryItems = countries.map(toCountryItem);
  const region = useAppSelector(selectUserRegion);
  const [chosen, setChosen] = useState<string>();
  const stateItems = useAppSelector(selectStatesOrProvinces(chosen)).map(toStateItem);

  return {
    countries,
    countryItems,
    startItem: findCountryItem(countryItems, startCountry || region),
    /** In three letters; undefined until the field has told its first choice. */
    country: chosen,
    stateItems,
    hasPostalCode: chosen !== undefined && getShouldShowPostalCode(chosen, countries),

    onCountrySelected: async (country?: string): Promise<void> => {
      // Who chooses the same country again may want the states that didn't come.
      if (!country || (country === chosen && stateItems.length > 0)) return;
      setChosen(country);
      if (!getShouldShowPostalCode(country, countries)) clearZipCode();
      await loadStates(country, setErrorMessage, errorModal);
    },
  };
}

export type HomeCountry = ReturnType<typeof useHomeCountry>;
