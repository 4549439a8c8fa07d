// Filled next.
import type { Address, Country } from '@/client-library/records';

/** "1 Main St, Springfield, IL 62701"; empty without a street. */
export function getLocationFullAddress(_address?: Partial<Address> | null): string {
  return '';
}

/** "Paris, FR" */
export function formatReturnLocationAddress(_address?: Partial<Address> | null): string {
  return '';
}

/** Whether addresses of the country have a postal code. */
export function getShouldShowPostalCode(_countryCode: string, _countries: readonly Country[]): boolean {
  return false;
}
