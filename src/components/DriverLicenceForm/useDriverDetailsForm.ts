import { useState } from 'react';

import type { Country } from '@/client-library/records';
import type { DropDownItem } from '@/design-system/forms/drop-down-field';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { useCountries } from '@/hooks/useCountries';
import { useTellFailure } from '@/hooks/useTellFailure';
import { useMissingStates } from '@/hooks/useMissingStates';
import { getCountryStatesOrProvinces } from '@/services/calls/content';
import { globalState } from '@/state/global-store';
import { findCountry, getShouldShowPostalCode } from '@/state/formatters/addresses';
import { checkIfIsOptionalOrMandatory } from '@/state/formatters/reservation';
import { selectLoadedStatesOrProvinces, selectStatesOrProvinces } from '@/state/selectors/content';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

export interface CountryItem extends DropDownItem {
  nonIso3Code: string;
  issuingAuthorityName?: string;
  issuingAuthorityType?: string;
}

interface DriverLicenceFormSettings {
  /** In two or three letters; the user's region when absent. */
  driversCountry?: string;
  clearZipcodeValue?: () => void;
}

/** What the form of a driver's licence asks for in each country. */
export function useDriverDetailsForm({ driversCountry, clearZipcodeValue }: DriverLicenceFormSettings = {}) {
  const tellFailure = useTellFailure();
  const deviceCountryCode = useAppSelector(selectUserRegion);
  const startCode = driversCountry || deviceCountryCode;
  const [selectedCountryCode, setSelectedCountryCode] = useState(startCode);
  const [issuingAuthority, setIssuingAuthority] = useState<string>();

  const orderedCountriesList = useCountries();
  // Countries that arrive once more would move the choice under the user's finger.
  const [orderedCountriesDropdownList, setDropdownList] = useState(() => orderedCountriesList.map(toItem));
  if (orderedCountriesDropdownList.length === 0 && orderedCountriesList.length > 0) {
    setDropdownList(orderedCountriesList.map(toItem));
  }
  const defaultIssueCountry = orderedCountriesDropdownList.find(({ value, nonIso3Code }) =>
    startCode.length === 3 ? value === startCode : nonIso3Code === startCode,
  );
  const [lastDefault, setLastDefault] = useState<CountryItem>();
  if (defaultIssueCountry !== lastDefault) {
    setLastDefault(defaultIssueCountry);
    if (defaultIssueCountry?.issuingAuthorityType === 'CENTRAL') {
      setIssuingAuthority(defaultIssueCountry.issuingAuthorityName);
    }
  }

  const statesCountry = selectedCountryCode.length === 3 ? selectedCountryCode : defaultIssueCountry?.value;
  const statesAndProvincesDropdownList = useAppSelector(selectStatesOrProvinces(statesCountry)).map(
    ({ country_subdivision_code: value, country_subdivision_name: label }): DropDownItem => ({
      value,
      label,
    }),
  );
  const issuingAuthorityOptions = issuingAuthority
    ? [{ value: issuingAuthority, label: issuingAuthority }]
    : statesAndProvincesDropdownList;

  const selectedCountry = findCountry(selectedCountryCode, orderedCountriesList);
  const { license_issue_date, license_expiry_date, enable_country_sub_division } =
    selectedCountry?.country_content ?? {};
  const loadedStates = useAppSelector(selectLoadedStatesOrProvinces);
  const awaitsStates = Boolean(enable_country_sub_division) && !(selectedCountryCode in loadedStates);
  useMissingStates(enable_country_sub_division ? selectedCountryCode : undefined);

  const onIssueCountrySelected = async (value?: string, index?: number): Promise<void> => {
    const chosenCode = value ?? selectedCountryCode;
    // Before the answer of the server: by then the user may have typed another postal code.
    if (!getShouldShowPostalCode(chosenCode, orderedCountriesList)) clearZipcodeValue?.();
    // Chosen once more, a country whose states did not come gets another try.
    if (chosenCode === selectedCountryCode && chosenCode in selectLoadedStatesOrProvinces(globalState()))
      return;

    setSelectedCountryCode(chosenCode);
    const item = index === undefined ? undefined : orderedCountriesDropdownList[index];
    setIssuingAuthority(
      item?.issuingAuthorityType === 'CENTRAL' ? item.issuingAuthorityName || undefined : undefined,
    );
    try {
      await getCountryStatesOrProvinces(chosenCode);
    } catch (error) {
      tellFailure(error);
      kmLogError(LogType.General, `Error loading states or provinces ${reasonOf(error)}`);
    }
  };

  return {
    orderedCountriesDropdownList,
    orderedCountriesList,
    defaultIssueCountry,
    selectedCountry,
    selectedCountryCode,
    setSelectedCountryCode,
    deviceCountryCode,
    statesAndProvincesDropdownList,
    /** The country has states, and their list has yet to come. */
    awaitsStates,
    /** The list of authorities has yet to come, or that of the countries, most of which have some. */
    awaitsAuthority: awaitsStates || orderedCountriesList.length === 0,
    /** Set where one authority issues all licences of the country. */
    issuingAuthority,
    issuingAuthorityOptions,
    showIssuingAuthorityDropdown: issuingAuthorityOptions.length > 0,
    shouldShowIssueDate: checkIfIsOptionalOrMandatory(license_issue_date),
    shouldShowExpirationDate: checkIfIsOptionalOrMandatory(license_expiry_date),
    shouldShowPostalCode: getShouldShowPostalCode(selectedCountryCode, orderedCountriesList),
    onIssueCountrySelected,
  };
}

const toItem = ({
  country_iso3_code,
  country_code,
  country_name,
  country_content,
}: Country): CountryItem => ({
  value: country_iso3_code,
  label: country_name,
  nonIso3Code: country_code,
  // Some countries come without content.
  issuingAuthorityName: country_content?.issuing_authority_name,
  issuingAuthorityType: country_content?.issuing_authority_type,
});
