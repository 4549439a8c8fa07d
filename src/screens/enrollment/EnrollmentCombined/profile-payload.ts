import type { Country } from '@/client-library/records';
import { parseFormDate } from '@/foundation/dates';
import { findCountry, getShouldShowPostalCode } from '@/state/formatters/addresses';
import type { EnrollmentFormValues } from '../form/enrollment-form';
import { personalInfo, type EnrollmentProfilePayload } from '../join/profile';

/** All that the long page asks for, as it was typed. `individual_id` is that of a person whom the server knows. */
export function profileFromPage(
  values: EnrollmentFormValues,
  countries: readonly Country[],
  phoneCountry?: Country,
  individual_id?: string,
): EnrollmentProfilePayload {
  const issuedBy = findCountry(values.licenseIssuedBy, countries);
  const hasAuthority = Boolean(issuedBy?.country_content?.issuing_authority_name);
  return {
    first_name: values.firstName,
    last_name: values.lastName,
    date_of_birth: parseFormDate(values.dateOfBirth),
    drivers_license: {
      license_number: values.driversLicense,
      // The server finds the licence of a known person only by the two letters.
      country_code: (individual_id && issuedBy?.country_code) || values.licenseIssuedBy,
      license_issue_date: parseFormDate(values.issueDate),
      license_expiration_date: parseFormDate(values.expirationDate),
      [hasAuthority ? 'issuing_authority' : 'country_subdivision_code']: values.issuingAuthority,
    },
    address: {
      street_addresses: [values.streetAddress1, values.streetAddress2],
      city: values.city,
      country_subdivision_code: values.state,
      country_code: values.country,
      postal: getShouldShowPostalCode(values.country, countries) ? values.zipCode : undefined,
    },
    email: values.emailAddress.toLowerCase(),
    password: values.createPassword,
    ...personalInfo(values, phoneCountry),
    individual_id,
  };
}
