/*
 * Looks up single facts about a country by its code. An unknown code never fails: the currency
 * falls back to GBP, the three-letter code to the given code, and both names to undefined.
 */
import { countryRegions, findCountry } from '../data/countries';

/** What records tell of a country, by its code. */

export function currencyOf(country: string): string {
  return findCountry(country)?.country_content.currency ?? 'GBP';
}

export function countryName(code: string): string | undefined {
  return findCountry(code)?.country_name;
}

export function threeLetterCode(code: string): string {
  return findCountry(code)?.country_iso3_code ?? code;
}

export function subdivisionName(country: string, code: string | undefined): string | undefined {
  const found = findCountry(country);
  return (
    found &&
    countryRegions(found).find(region => region.country_subdivision_code === code)?.country_subdivision_name
  );
}
