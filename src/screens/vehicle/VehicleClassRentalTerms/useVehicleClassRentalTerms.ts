/*
 * Loads the rental terms and keeps the reader's choice of language. The texts are read from the
 * store, while the state here holds just a position in that list, the loading flag and whether the
 * wheel is open. Until a position is set, the error entry stands in for the terms.
 */
import { useState } from 'react';

import type { RentalTermsAnswer } from '@/client-library/records';
import type { WheelOption } from '@/design-system';
import { isRefusal } from '@/foundation/api-errors';
import { useTryAgain } from '@/hooks/useTryAgain';
import { fetchRentalTermsAndConditions } from '@/services/calls/booking';
import { selectRentalTermsConditions } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';

type Terms = RentalTermsAnswer['rental_terms_and_conditions'][number];

/** In place of terms that can't be had. */
const noTerms: Terms = {
  locale: 'Error',
  locale_label: 'Error',
  rental_terms_and_conditions_text: 'Error, unable to fetch rental terms and conditions',
};

/** The rental terms of the booking, in the language that the reader chooses. */
export function useVehicleClassRentalTerms() {
  const termsAndConditions = useAppSelector(selectRentalTermsConditions);
  const { rental_terms_and_conditions: languages = [] } = termsAndConditions;
  const [loading, setLoading] = useState(true);
  const [openDropDown, setIsOpen] = useState(false);
  /** The place of the chosen language in the list. */
  const [index, setIndex] = useState<number>();

  useTryAgain('rental terms', async (_, options) => {
    try {
      // The answer is used only for its length; an empty one leaves the position unset, so the
      // error entry stays.
      const { rental_terms_and_conditions: loaded } = await fetchRentalTermsAndConditions(options);
      if (loaded.length > 0) setIndex(0);
      return true;
    } catch (failure) {
      // The page says so already.
      if (isRefusal(failure)) return false;
      // Other failures go on to useTryAgain.
      throw failure;
    } finally {
      // Runs after success, refusal and rethrown failure alike, so the loader can't stay.
      setLoading(false);
    }
  });

  // The check against undefined matters because 0 is a valid position. Position 1 of three gives
  // the second language; an unset one gives the error entry with index 0 for the wheel.
  return {
    loading,
    termsAndConditions,
    selectedTerms: { ...((index !== undefined && languages[index]) || noTerms), index: index ?? 0 },
    // A position without terms is ignored, such as the lone "Error" option of an empty list.
    handleOnSelectRentalTerms: (position: number) => {
      if (languages[position]) setIndex(position);
    },
    termsToDropDownList: (terms: readonly Terms[]): WheelOption<number>[] =>
      (terms.length > 0 ? terms : [noTerms]).map(({ locale_label: label }, value) => ({ label, value })),
    openDropDown,
    setOpenDropDown: () => setIsOpen(isOpen => !isOpen),
  };
}
