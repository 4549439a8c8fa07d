// Filled next.
import type { Country } from '../records';

/** Which fields an address and a licence have in a country. */
export interface CountryFieldRules {
  enablePostal: boolean;
  enableSubdivisions: boolean;
  subdivisionType: 'state' | 'province' | 'county';
  showIssueDate: boolean;
  showExpirationDate: boolean;
  isIssueDateOptional: boolean;
  isExpirationDateOptional: boolean;
}

/** The code has two or three letters; "US" when absent. */
export function getCountryFieldRules(source: {
  countries?: readonly Country[];
  selectedCountryCode?: string;
}): CountryFieldRules;
export function getCountryFieldRules(): CountryFieldRules {
  return {
    enablePostal: false,
    enableSubdivisions: false,
    subdivisionType: 'county',
    showIssueDate: false,
    showExpirationDate: false,
    isIssueDateOptional: false,
    isExpirationDateOptional: false,
  };
}
