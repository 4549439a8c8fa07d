/*
 * Finds the form field that a server's error code belongs to. Two tables list codes under their
 * fields, one for confirming a driver and one for enrolment. The second spreads most lists of the
 * first into its own, so it has to stand below it, and a code added to a spread list counts for
 * both. fieldsByCode turns each table round once, while the module loads, and a look-up is then a
 * plain property read. The answers can differ: PRAX_COUNTRY_NOT_FOUND means licenseIssuedBy on
 * enrolment and nothing when a driver is confirmed.
 */
import { TOVOErrorCode } from './constants/error-codes';

/** The fields of the profile and enrolment forms. */
export const FormFieldNames = {
  firstName: 'firstName',
  lastName: 'lastName',
  licenseIssuedBy: 'licenseIssuedBy',
  issuingAuthority: 'issuingAuthority',
  driversLicense: 'driversLicense',
  expirationDate: 'expirationDate',
  issueDate: 'issueDate',
  dateOfBirth: 'dateOfBirth',
  phoneNumber: 'phoneNumber',
  emailAddress: 'emailAddress',
  promoEmails: 'promotionalEmails',
  createPassword: 'createPassword',
  confirmPassword: 'confirmPassword',
  termsAndConditions: 'termsAndConditions',
  country: 'country',
  streetAddress1: 'streetAddress1',
  streetAddress2: 'streetAddress2',
  city: 'city',
  state: 'state',
  zipCode: 'zipCode',
} as const;

/**
 * Made of the values, not the keys: "promotionalEmails" belongs to it, "promoEmails" does not.
 * EnrollmentErrorCodeMap is checked against it, so a misspelt field there does not compile.
 */
export type FormFieldName = (typeof FormFieldNames)[keyof typeof FormFieldNames];

/** The fields of the forms in which a driver is confirmed. */
export const DriverConfirmKeys = {
  expirationDate: 'expirationDate',
  issueDate: 'issueDate',
  country: 'country',
  streetAddress1: 'streetAddress1',
  city: 'city',
  state: 'state',
  zipCode: 'zipCode',
  emailAddress: 'emailAddress',
  phoneNumber: 'phoneNumber',
  driverLicenseNumber: 'driverLicenseNumber',
  issuingAuthority: 'issuingAuthority',
} as const;

/**
 * Made of the keys, which equal the values in this table. The code map may leave some out, as it
 * does driverLicenseNumber, but a key that is not listed above does not compile there.
 */
type DriverConfirmKey = keyof typeof DriverConfirmKeys;

/** The server's codes that mean a field of those forms. */
export const DriverConfirmErrorCodesMap = {
  expirationDate: ['DVRPR10070', 'DVRPR10071', 'DVRPR10080', 'DVRPR10220'],
  issueDate: ['DVRPR10072', 'DVRPR10073'],
  country: ['DVRPR10023', 'DVRPR10034', 'DVRPR10035', 'DVRPR10069', 'DVRPR10119'],
  streetAddress1: ['DVRPR10029', 'DVRPR10031'],
  city: ['DVRPR10027', 'DVRPR10032'],
  state: ['DVRPR10030', 'DVRPR10068'],
  zipCode: ['DVRPR10028', 'DVRPR10033'],
  emailAddress: ['DVRPR10056', 'DVRPR10057', 'DVRPR10058'],
  phoneNumber: [
    'DVRPR10110',
    'DVRPR10111',
    'DVRPR10112',
    'DVRPR10113',
    'DVRPR10115',
    'DVRPR10116',
    'DVRPR10117',
    'DVRPR10118',
    'DVRPR10120',
    'DVRPR10121',
    'DVRPR10124',
    'DVRPR10125',
    'DVRPR11021',
  ],
  issuingAuthority: ['PRAX_DL_INVALID_ISSUING_AUTHORITY'],
} as const satisfies Partial<Record<DriverConfirmKey, readonly string[]>>;

/** The same for the enrolment forms. */
export const EnrollmentErrorCodeMap = {
  firstName: ['PRAX_FIRST_NAME_REQUIRED', 'RNTR00002', 'RNTR00906', 'RNTR00014'],
  lastName: ['PRAX_LAST_NAME_REQUIRED', 'RNTR00907', 'RNTR00015', 'RNTR00004', 'DVRPR10099'],
  licenseIssuedBy: ['PRAX_PROFILE_RENTER_DRIVER_LICENSE_COUNTRY_CODE_REQUIRED', 'PRAX_COUNTRY_NOT_FOUND'],
  driversLicense: [
    'PRAX_PROFILE_RENTER_DRIVER_LICENSE_NUMBER_REQUIRED',
    'TARQ_RENTER_LICENSE_PROFILE_LICENSE_NUMBER_INVALID',
    'RNTR64111',
    'RNTR00400',
    'DVRPR10065',
    'DVRPR10079',
  ],
  expirationDate: [
    'PRAX_PROFILE_RENTER_DRIVER_LICENSE_EXPIRATION_DATE_REQUIRED',
    'PRAX_PROFILE_RENTER_LICENSE_EXPIRATION_DATE_IN_PAST',
    'TARQ_INVALID_LOCAL_DATE_FORMAT_license_expiration_date',
    'PRAX_INVALID_DATE_MONTH_FORMAT_license_expiration_date',
    'PRAX_INVALID_DATE_DAY_FORMAT_license_expiration_date',
    ...DriverConfirmErrorCodesMap.expirationDate,
  ],
  issueDate: [
    'PRAX_PROFILE_RENTER_LICENSE_ISSUE_DATE_IN_FUTURE',
    'TARQ_INVALID_LOCAL_DATE_FORMAT_license_issue_date',
    'PRAX_INVALID_DATE_MONTH_FORMAT_license_issue_date',
    'PRAX_INVALID_DATE_DAY_FORMAT_license_issue_date',
    'RNTR00408',
    ...DriverConfirmErrorCodesMap.issueDate,
  ],
  dateOfBirth: [
    'PRAX_RENTER_BIRTH_DATE_REQUIRED',
    'TARQ_INVALID_LOCAL_DATE_FORMAT_date_of_birth',
    'PRAX_INVALID_DATE_MONTH_FORMAT_date_of_birth',
    'PRAX_INVALID_DATE_DAY_FORMAT_date_of_birth',
    'RNTR00007',
    'DVRPR10041',
    TOVOErrorCode.UNDERAGED_DRIVER,
  ],
  country: [
    'PRAX_PROFILE_RENTER_COUNTRY_CODE_REQUIRED',
    'TARQ_DOMAIN_INVALID_COUNTRY',
    ...DriverConfirmErrorCodesMap.country,
  ],
  streetAddress1: [
    'RNTR00112',
    'PRAX_PROFILE_RENTER_STREET_ADDRESS_EMPTY',
    ...DriverConfirmErrorCodesMap.streetAddress1,
  ],
  city: ['PRAX_PROFILE_RENTER_ADDRESS_CITY_EMPTY', ...DriverConfirmErrorCodesMap.city],
  state: ['PRAX_PROFILE_RENTER_COUNTRY_SUBDIVISION_CODE_REQUIRED', ...DriverConfirmErrorCodesMap.state],
  zipCode: ['RNTR00111', 'RNTR64027', ...DriverConfirmErrorCodesMap.zipCode],
  emailAddress: [
    'IPC10014',
    'RNTR64050',
    'PRAX_PROFILE_INVALID_EMAIL_ID',
    'PRAX_EMAIL_REQUIRED',
    'RNTR00304',
    'DVRPR10056',
    ...DriverConfirmErrorCodesMap.emailAddress,
  ],
  phoneNumber: [
    'PRAX_PROFILE_PHONE_NUMBER_REQUIRED',
    'RNTR00201',
    'RNTR00203',
    'DVRPR10111',
    'DVRPR10112',
    ...DriverConfirmErrorCodesMap.phoneNumber,
  ],
  createPassword: [
    'RNTR00711',
    'RNTR00712',
    'TARQ_CREATE_PROFILE_PASSWORD_REQUIRED',
    'RNTR00704',
    'RNTR00715',
  ],
  issuingAuthority: ['PRAX_DL_INVALID_ISSUING_AUTHORITY'],
} as const satisfies Partial<Record<FormFieldName, readonly string[]>>;

/** The field of an enrolment form that a code means. */
export const enrollmentErrorsFields: Readonly<Record<string, FormFieldName | undefined>> =
  fieldsByCode(EnrollmentErrorCodeMap);

/**
 * Has to stand below its map, because a const cannot be read before its line has run. fieldsByCode
 * can be called above its own text, since function declarations are hoisted. DVRPR10027 gives
 * "city"; RNTR00002, which only the enrolment table lists, gives undefined.
 */
const driverConfirmFields = fieldsByCode(DriverConfirmErrorCodesMap);

/** The field that a code means when a driver is confirmed. */
export const getDriverConfirmErrorField = (code: string): DriverConfirmKey | undefined =>
  driverConfirmFields[code];

/** The e-mail address has a profile already. */
export const duplicateEmailErrors: ReadonlySet<string> = new Set([
  TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_1,
  TOVOErrorCode.RNTR_DUPLICATE_EMAIL_1,
  TOVOErrorCode.RNTR_DUPLICATE_EMAIL_2,
  TOVOErrorCode.DVRPR_DUPLICATE_EMAIL_2,
  TOVOErrorCode.RNTR_KPLUS_ACCOUNT_ALREADY_EXISTS,
]);

/**
 * Turns codes by field into fields by code. A code that stands twice under one field does no harm:
 * EnrollmentErrorCodeMap names DVRPR10056 itself and spreads it in again, and both entries say
 * emailAddress. Under two fields the later one would win without a warning, so keep a code to one
 * field per table. The undefined in the result type makes callers reckon with unlisted codes.
 */
function fieldsByCode<Field extends string>(
  codes: Readonly<Record<Field, readonly string[]>>,
): Record<string, Field | undefined> {
  // Object.keys is typed as string[], hence the cast. The fields come in the order in which the
  // table writes them.
  const fields = Object.keys(codes) as Field[];
  // { city: ["A", "B"], state: ["C"] } becomes the pairs A-city, B-city and C-state, and then { A:
  // "city", B: "city", C: "state" }. A field with an empty list adds nothing.
  return Object.fromEntries(fields.flatMap(field => codes[field].map(code => [code, field])));
}
