/*
 * Works out for a chosen country which address and licence fields apply and which dates may be
 * left out. The country is looked up in the given list by its code, and its content is turned into
 * flags. When it isn't found, or has no content, the flags are all false, while the subdivision
 * type comes from a fixed table and doesn't depend on the list.
 */
import type { Country } from '../records';

/** Which fields an address and a licence have in a country. */
interface CountryFieldRules {
  enablePostal: boolean;
  enableSubdivisions: boolean;
  subdivisionType: 'state' | 'province' | 'county';
  showIssueDate: boolean;
  showExpirationDate: boolean;
  isIssueDateOptional: boolean;
  isExpirationDateOptional: boolean;
}

const SUBDIVISION_TYPES: Record<string, CountryFieldRules['subdivisionType']> = {
  US: 'state',
  USA: 'state',
  CA: 'province',
  CAN: 'province',
};

/** The code has two or three letters; "US" when absent. */
export function getCountryFieldRules({
  countries = [],
  selectedCountryCode: selected = 'US',
}: {
  countries?: readonly Country[];
  selectedCountryCode?: string;
}): CountryFieldRules {
  // "USA" is compared with the three-letter codes, "US" with the two-letter ones.
  const codeKey = selected.length === 3 ? 'country_iso3_code' : 'country_code';
  const rules = countries.find(country => country[codeKey] === selected)?.country_content;
  const issueDate = rules?.license_issue_date;
  const expiryDate = rules?.license_expiry_date;
  return {
    enablePostal: Boolean(rules?.postal_code_type),
    enableSubdivisions: Boolean(rules?.enable_country_sub_division),
    subdivisionType: SUBDIVISION_TYPES[selected] ?? 'county',
    showIssueDate: issueDate === 'MANDATORY' || issueDate === 'OPTIONAL',
    showExpirationDate: expiryDate === 'MANDATORY' || expiryDate === 'OPTIONAL',
    isIssueDateOptional: issueDate === 'OPTIONAL',
    isExpirationDateOptional: expiryDate === 'OPTIONAL',
  };
}
