/*
 * Turns the form's flat values into the nested licence and address records of the enrolment draft,
 * roughly the reverse of startValues. Both functions need the list of countries, since the country
 * decides which members are filled.
 */
import type { Country } from '@/client-library/records';
import { parseFormDate } from '@/foundation/dates';
import type { EnrollmentAddress, EnrollmentLicense } from '@/state/app-ui-state';
import { findCountry, getShouldShowPostalCode } from '@/state/formatters/addresses';
import type { EnrollmentFormValues } from './enrollment-form';

// What the fields hold, letter by letter, as the server takes it.

export function driverIn(values: EnrollmentFormValues, countries: readonly Country[]): EnrollmentLicense {
  const { licenseIssuedBy, issuingAuthority } = values;
  // A country that isn't in the list gives undefined here, and the value then goes out as a
  // subdivision code.
  const hasAuthority = findCountry(licenseIssuedBy, countries)?.country_content?.issuing_authority_name;
  // One field serves two members: with an authority name in the country's content it becomes
  // issuing_authority, else country_subdivision_code, and never both.
  return {
    first_name: values.firstName,
    last_name: values.lastName,
    date_of_birth: parseFormDate(values.dateOfBirth),
    drivers_license: {
      license_number: values.driversLicense,
      country_code: licenseIssuedBy,
      [hasAuthority ? 'issuing_authority' : 'country_subdivision_code']: issuingAuthority,
      license_issue_date: parseFormDate(values.issueDate),
      license_expiration_date: parseFormDate(values.expirationDate),
    },
  };
}

/**
 * The second street line is sent even when empty, so the list has two entries in fixed places.
 */
export const addressIn = (
  values: EnrollmentFormValues,
  countries: readonly Country[],
): NonNullable<EnrollmentAddress['address']> => ({
  street_addresses: [values.streetAddress1, values.streetAddress2],
  city: values.city,
  country_subdivision_code: values.state,
  country_code: values.country,
  postal: getShouldShowPostalCode(values.country, countries) ? values.zipCode : undefined,
});
