import type { Country } from '@/client-library/records';
import { findCountry } from '@/state/formatters/addresses';
import type { EnrollmentFormValues } from '../form/enrollment-form';
import { addressIn, driverIn } from '../form/typed-profile';
import { personalInfo, type EnrollmentProfilePayload } from '../join/profile';

/** All that the long page asks for, as it was typed. `individual_id` is that of a person whom the server knows. */
export function profileFromPage(
  values: EnrollmentFormValues,
  countries: readonly Country[],
  phoneCountry?: Country,
  individual_id?: string,
): EnrollmentProfilePayload {
  const driver = driverIn(values, countries);
  // The server finds the licence of a known person only by the two letters.
  const issuer = individual_id && findCountry(values.licenseIssuedBy, countries)?.country_code;
  return {
    ...driver,
    drivers_license: issuer ? { ...driver.drivers_license, country_code: issuer } : driver.drivers_license,
    address: addressIn(values, countries),
    email: values.emailAddress.toLowerCase(),
    password: values.createPassword,
    ...personalInfo(values, phoneCountry),
    individual_id,
  };
}
