import type { Address, Country } from '@/client-library/records';

/** "1 Main St, Springfield, IL 62701"; empty without a street. */
export function getLocationFullAddress(address?: Partial<Address> | null): string {
  const street = address?.street_addresses?.[0];
  if (!address || !street) return '';
  const { city, country_subdivision_code: region, postal } = address;
  return [street, city, [region, postal].filter(Boolean).join(' ')].filter(Boolean).join(', ');
}

/** "Paris, FR" */
export function formatReturnLocationAddress(address?: Partial<Address> | null): string {
  const { city, country_subdivision_code, country_code, postal } = address ?? {};
  return [city, country_subdivision_code, country_code, postal].filter(Boolean).join(', ');
}

/** By its code of two or three letters: the server uses both. */
export const findCountry = (code: string | undefined, countries: readonly Country[]): Country | undefined =>
  countries.find(
    ({ country_iso3_code, country_code }) => country_iso3_code === code || country_code === code,
  );

/** Whether addresses of the country have a postal code. */
export const getShouldShowPostalCode = (countryCode: string, countries: readonly Country[]): boolean =>
  // Some countries come without content.
  Boolean(findCountry(countryCode, countries)?.country_content?.postal_code_type);
