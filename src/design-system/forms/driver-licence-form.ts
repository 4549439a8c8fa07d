// Filled next.
import type { Country } from '@/client-library/records';
import { getRegionCode } from '@/foundation/locale';
import type { DropDownItem } from './drop-down-field';

export interface CountryItem extends DropDownItem {
  nonIso3Code: string;
  issuingAuthorityName?: string;
  issuingAuthorityType?: string;
}

export interface DriverLicenceFormSettings {
  setErrorMessage: (message: string) => void;
  /** In two or three letters; the user's region when absent. */
  driversCountry?: string;
  clearZipcodeValue?: () => void;
}

/** What the form of a driver's licence asks for in each country. */
export function useDriverDetailsForm(_settings: DriverLicenceFormSettings) {
  const deviceCountryCode = getRegionCode();
  const orderedCountriesDropdownList: CountryItem[] = [];
  const orderedCountriesList: Country[] = [];
  const statesAndProvincesDropdownList: DropDownItem[] = [];
  const issuingAuthorityOptions: DropDownItem[] = [];
  return {
    orderedCountriesDropdownList,
    orderedCountriesList,
    defaultIssueCountry: undefined as CountryItem | undefined,
    selectedCountryCode: deviceCountryCode,
    setSelectedCountryCode: (_code: string): void => {},
    deviceCountryCode,
    statesAndProvincesDropdownList,
    /** Set where one authority issues all licences of the country. */
    issuingAuthority: undefined as string | undefined,
    issuingAuthorityOptions,
    showIssuingAuthorityDropdown: false,
    shouldShowIssueDate: false,
    shouldShowExpirationDate: false,
    shouldShowPostalCode: false,
    onIssueCountrySelected: async (_value?: string, _index?: number): Promise<void> => {},
  };
}
