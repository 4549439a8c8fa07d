import { formatDateStringToForm, type FormDate } from '@/foundation/dates';
import { FormFieldNames, type FormFieldName } from '@/foundation/error-fields';
import { isUserRegionInUSCA } from '@/foundation/locale';
import type { EnrollmentDraft } from '@/state/app-ui-state';

type DateField = 'issueDate' | 'expirationDate' | 'dateOfBirth';
type Box = 'promotionalEmails' | 'termsAndConditions';

/**
 * What somebody tells who joins. Each page has a form of all fields and shows some of them, so that the same fields serve
 * the three steps and the one long page.
 */
export interface EnrollmentFormValues
  extends Record<Exclude<FormFieldName, DateField | Box>, string>,
    Record<DateField, FormDate>,
    Record<Box, boolean> {}

/** The way of the return key. It passes over the wheels. */
const step1: FormFieldName[] = [
  FormFieldNames.firstName,
  FormFieldNames.lastName,
  FormFieldNames.driversLicense,
  FormFieldNames.issueDate,
  FormFieldNames.expirationDate,
  FormFieldNames.dateOfBirth,
];
const step2: FormFieldName[] = [
  FormFieldNames.streetAddress1,
  FormFieldNames.streetAddress2,
  FormFieldNames.city,
  FormFieldNames.zipCode,
];
const step3: FormFieldName[] = [
  FormFieldNames.phoneNumber,
  FormFieldNames.emailAddress,
  FormFieldNames.createPassword,
  FormFieldNames.confirmPassword,
];
export const orderedFormNames = { step1, step2, step3, combined: [...step1, ...step2, ...step3] };

/** The form as it begins, with all that is known by then. */
export function startValues(draft: EnrollmentDraft = {}, password = ''): EnrollmentFormValues {
  const { drivers_license: licence, address, phones, preference, terms_and_conditions: terms } = draft;
  const home = address ?? licence;
  return {
    firstName: draft.first_name ?? '',
    lastName: draft.last_name ?? '',
    licenseIssuedBy: licence?.country_code ?? '',
    issuingAuthority: licence?.country_subdivision_code || licence?.issuing_authority || '',
    driversLicense: licence?.license_number ?? '',
    issueDate: formatDateStringToForm(licence?.license_issue_date ?? ''),
    expirationDate: formatDateStringToForm(licence?.license_expiration_date ?? ''),
    dateOfBirth: formatDateStringToForm(draft.date_of_birth ?? ''),
    country: home?.country_code ?? '',
    streetAddress1: address?.street_addresses[0] ?? '',
    streetAddress2: address?.street_addresses[1] ?? '',
    city: address?.city ?? '',
    state: home?.country_subdivision_code ?? '',
    zipCode: address?.postal ?? '',
    phoneNumber: phones?.[0]?.phone_number ?? '',
    emailAddress: draft.email ?? '',
    promotionalEmails: preference?.email_preference?.special_offers ?? isUserRegionInUSCA(),
    createPassword: password,
    confirmPassword: password,
    termsAndConditions: terms?.accept_decline === true,
  };
}
