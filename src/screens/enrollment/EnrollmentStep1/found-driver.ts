/*
 * Builds the driver and address parts of the enrolment draft, and the form values after a scan,
 * from what was typed, what the server has on file and what a licence barcode held. Data on file
 * is laid over the typed driver, while scanned data becomes form values plus a separate address.
 * The results are returned and not stored, which is left to the caller. The country list is needed
 * to turn a scanned country into its ISO3 code and to decide about postal codes.
 */
import type { Country, FoundProfile } from '@/client-library/records';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { removeInBetweenWhiteSpace } from '@/foundation/texts';
import { removeExtraSpaces } from '@/foundation/values';
import type { EnrollmentAddress, EnrollmentLicense } from '@/state/app-ui-state';
import { findCountry, getShouldShowPostalCode } from '@/state/formatters/addresses';
import { startValues, type EnrollmentFormValues } from '../form/enrollment-form';
import { driverIn } from '../form/typed-profile';

// What the first step leaves to the others, from the form, from the server and from a scanned licence.

export const typedDriver = (values: EnrollmentFormValues, countries: readonly Country[]): EnrollmentLicense =>
  removeExtraSpaces(driverIn(values, countries));

/** What is on file of somebody who has rented before. What it lacks was typed just now. */
export function driverOnFile(
  { profile, license_profile: licence }: Partial<FoundProfile>,
  typed: EnrollmentLicense,
): EnrollmentLicense {
  // Names and birth date fall back one by one, but a licence on file replaces the typed one as a
  // block. Only its expiration date may still come from what was typed, so a licence on file
  // without an issue date leaves that date empty. `??` falls back on null and undefined only, so
  // an empty string on file is kept.
  return {
    first_name: profile?.basic_profile.first_name ?? typed.first_name,
    last_name: profile?.basic_profile.last_name ?? typed.last_name,
    date_of_birth: licence?.birth_date ?? typed.date_of_birth,
    drivers_license: licence
      ? {
          license_number: licence.license_number,
          country_code: licence.country_code,
          issuing_authority: licence.issuing_authority,
          country_subdivision_code: licence.country_subdivision_code,
          license_issue_date: licence.license_issue_date,
          license_expiration_date:
            licence.license_expiration_date ?? typed.drivers_license?.license_expiration_date,
        }
      : typed.drivers_license,
  };
}

/**
 * Undefined tells the caller that there is no address on file, which also decides a parameter of
 * the next screen. A first street line that is empty counts as no address.
 */
export function addressOnFile(
  { address_profile: address }: Partial<FoundProfile>,
  countries: readonly Country[],
): EnrollmentAddress['address'] {
  // Nobody can keep an address that isn't there.
  if (!address?.street_addresses?.[0]) return undefined;
  const { street_addresses, city, country_subdivision_name, country_subdivision_code, country_code } =
    address;
  // A postal code on file is left out for a country whose addresses show none, so no value is
  // carried that people couldn't see.
  return {
    street_addresses,
    city,
    country_subdivision_name,
    country_subdivision_code,
    country_code,
    postal: getShouldShowPostalCode(country_code, countries) ? address.postal : undefined,
  };
}

export function valuesFromScan(licence: ParsedBarCode, countries: readonly Country[]): EnrollmentFormValues {
  // The scan is shaped like a stored draft, so startValues fills the form from both in the same
  // way. A country that isn't in the list gives no country code, and a missing number becomes an
  // empty string.
  return startValues({
    first_name: licence.firstName,
    last_name: licence.lastName,
    date_of_birth: licence.birthDate,
    drivers_license: {
      license_number: removeInBetweenWhiteSpace(licence.licenseNumber ?? ''),
      country_code: findCountry(licence.issuingCountry, countries)?.country_iso3_code,
      country_subdivision_code: licence.addressState,
      license_issue_date: licence.issueDate,
      license_expiration_date: licence.expirationDate,
    },
  });
}

/**
 * Unlike addressOnFile this gives an address object in every case: a scan without an address
 * yields two empty street lines, not undefined. The licence's issuing country is used as the
 * country of the address.
 */
export const addressFromScan = (
  licence: ParsedBarCode,
  countries: readonly Country[],
): EnrollmentAddress['address'] => ({
  street_addresses: [licence.addressStreet ?? '', licence.addressStreet2 ?? ''],
  city: licence.addressCity ?? '',
  country_subdivision_code: licence.addressState ?? '',
  country_code: findCountry(licence.issuingCountry, countries)?.country_iso3_code ?? '',
  postal: licence.addressZip ?? '',
});
