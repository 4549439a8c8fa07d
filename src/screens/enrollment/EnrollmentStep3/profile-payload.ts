/*
 * Builds the payload for joining from the stored draft and the last form. Missing licence and
 * address parts become empty strings or lists, the e-mail is put in lower case, and the password
 * is added after the spaces are tidied.
 */
import type { Country } from '@/client-library/records';
import { removeExtraSpaces } from '@/foundation/values';
import type { EnrollmentDraft } from '@/state/app-ui-state';
import { findCountry, getShouldShowPostalCode } from '@/state/formatters/addresses';
import type { EnrollmentFormValues } from '../form/enrollment-form';
import { personalInfo, type EnrollmentProfilePayload } from '../join/profile';

/** What the first two steps have left in the draft, and what the last one asks for. */
export function profileFromSteps(
  { drivers_license: licence, address, ...draft }: EnrollmentDraft,
  values: EnrollmentFormValues,
  countries: readonly Country[],
  phoneCountry?: Country,
): EnrollmentProfilePayload {
  // A postal code left in the draft is dropped if its country shows none. The issue date has no ''
  // to fall back on and stays undefined when missing.
  const profile = removeExtraSpaces({
    first_name: draft.first_name,
    last_name: draft.last_name,
    date_of_birth: draft.date_of_birth,
    drivers_license: {
      license_number: licence?.license_number ?? '',
      country_subdivision_code: licence?.country_subdivision_code ?? '',
      issuing_authority: licence?.issuing_authority ?? '',
      country_code: licence?.country_code ?? '',
      license_issue_date: licence?.license_issue_date,
      license_expiration_date: licence?.license_expiration_date ?? '',
    },
    address: {
      street_addresses: address?.street_addresses ?? [],
      city: address?.city ?? '',
      country_subdivision_code: address?.country_subdivision_code ?? '',
      country_code: address?.country_code ?? '',
      postal: getShouldShowPostalCode(address?.country_code ?? '', countries) ? address?.postal : undefined,
    },
    email: values.emailAddress.toLowerCase(),
    ...personalInfo(values, phoneCountry),
    individual_id: draft.individual_id,
  });
  // A country that names its own issuing authority overrides the draft: with 'A' in the draft and
  // 'B' on the country, 'B' is sent. Without such a name 'A' stays.
  const issuer = findCountry(licence?.country_code, countries)?.country_content?.issuing_authority_name;
  if (issuer) profile.drivers_license.issuing_authority = issuer;
  // Its blanks count.
  return { ...profile, password: values.createPassword };
}
