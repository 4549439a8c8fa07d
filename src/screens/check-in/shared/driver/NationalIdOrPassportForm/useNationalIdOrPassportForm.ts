/*
 * Settles which kind of ID the driver shows and supplies the checks for its number and date. The
 * handler for a selected country does the work: the first selection may take the kind from the
 * record on file, later ones go by the country alone. It stores the kind, reports it, and empties
 * the fields that belonged to another kind.
 */
import { useState } from 'react';

import type { CountryItem } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { validateFormDate, type DateFormType } from '@/design-system/forms/validators';
import { tx } from '@/localization';
import { selectCheckInPickupLocation, selectNationalIdDetails } from '@/state/selectors/check-in-session';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { IDTypes, type IDType } from './constants';

/**
 * Inclusive: 15 characters pass, 16 get the message.
 */
const MAX_ID_LENGTH = 15;

interface NationalIdSettings {
  orderedCountriesDropdownList: readonly CountryItem[];
  /** Empties a field of the form. */
  resetField: (name: 'nationalPassportIdNumber' | 'nationalPassportExpirationDate') => void;
  /** Told each time that the kind of the ID is decided. */
  onIdTypeChange?: (type: IDType) => void;
}

/** Decides whether the driver shows a passport: everybody does who comes from another country than the branch. */
export function useNationalIdOrPassportForm({
  orderedCountriesDropdownList: countries,
  resetField,
  onIdTypeChange,
}: NationalIdSettings) {
  // Undefined until the first selection, which is how the handler tells that one from the later
  // ones.
  const [idType, setIdType] = useState<IDType>();
  const nationalIdDetails = useAppSelector(selectNationalIdDetails);
  const pickUpCountry = useAppSelector(selectCheckInPickupLocation)?.address?.country_code;
  const region = useAppSelector(selectUserRegion);

  // The record on file goes before the branch, and the branch before the user's region. An empty
  // code falls through like a missing one.
  const defaultCode = nationalIdDetails?.issuing_country || pickUpCountry || region;

  const typeFor = (country: string | undefined): IDType => {
    const chosen = countries.find(({ value }) => value === country);
    // The branch may be given in two letters or three. For branch 'GB' and choice 'GBR' the codes
    // are ['GBR', 'GB'], so it matches and gives ID_CARD. Without a branch country it is a
    // passport.
    const isOfBranch = pickUpCountry && [chosen?.value, chosen?.nonIso3Code].includes(pickUpCountry);
    return isOfBranch ? IDTypes.ID_CARD : IDTypes.PASSPORT;
  };

  const onNationalPassportCountrySelect = (country: string | undefined): void => {
    const storedType = nationalIdDetails?.id_type;
    // A stored kind that is not among IDTypes is ignored, and the country decides instead.
    const isOnFile = !idType && storedType !== undefined && storedType in IDTypes;
    const type = isOnFile ? storedType : typeFor(country);
    // Until the next render idType keeps its former value, so the comparison below is with the
    // previous kind. On the first selection that is undefined, and nothing is emptied.
    setIdType(type);
    onIdTypeChange?.(type);
    // The number and date of the other document.
    if (idType && type !== idType) {
      resetField('nationalPassportIdNumber');
      resetField('nationalPassportExpirationDate');
    }
  };

  // The default country is matched by the length of its code: 'GBR' against value, 'GB' against
  // nonIso3Code.
  return {
    isPassport: idType === IDTypes.PASSPORT,
    defaultIssueCountryItem: countries.find(
      ({ value, nonIso3Code }) => defaultCode === (defaultCode.length === 3 ? value : nonIso3Code),
    ),
    nationalIdDetails,
    onNationalPassportCountrySelect,
    validateIdMaxChars,
    validateExpirationDate,
  };
}

const validateIdMaxChars = (number: string) =>
  number.length <= MAX_ID_LENGTH || tx('check_in_id_number_character_limit');

/**
 * A malformed date and one in the past share the same message.
 */
const validateExpirationDate = (date: DateFormType) =>
  validateFormDate({
    defaultErrorMessage: tx('check_in_id_exp_date_required_error_message'),
    invalidFormType: tx('check_in_id_exp_date_invalid_error_message'),
    dateInPast: tx('check_in_id_exp_date_invalid_error_message'),
  })(date);
