import { getDriverConfirmErrorField, type DriverConfirmKey } from '@/foundation/error-fields';
import type { DateFormType } from '@/design-system/forms/validators';
import { tx, type TextKey } from '@/localization';
import {
  IDTypes,
  noNationalId,
  type IDType,
  type NationalIdFields,
} from './NationalIdOrPassportForm/constants';

/** All that a check-in can ask of a driver. Each screen shows a part of it; the rest stays empty. */
export interface DriverForm extends NationalIdFields {
  issuingCountry: string;
  issuingAuthority: string;
  driverLicenseNumber: string;
  expirationDate: DateFormType;
  issueDate: DateFormType;
  dateOfBirth: DateFormType;
  countryOfResidence: string;
  addressOne: string;
  addressTwo: string;
  city: string;
  state: string;
  zipCode: string;
  emailAddress: string;
  phoneNumber: string;
}

export type DriverFieldName = keyof DriverForm;

const noDate: DateFormType = { mm: '', dd: '', yyyy: '' };

export const emptyDriver: DriverForm = {
  ...noNationalId,
  issuingCountry: '',
  issuingAuthority: '',
  driverLicenseNumber: '',
  expirationDate: noDate,
  issueDate: noDate,
  dateOfBirth: noDate,
  countryOfResidence: '',
  addressOne: '',
  addressTwo: '',
  city: '',
  state: '',
  zipCode: '',
  emailAddress: '',
  phoneNumber: '',
};

/** The fields that people type into, as they stand on the screens. */
export const typedFields = [
  'driverLicenseNumber',
  'expirationDate',
  'issueDate',
  'dateOfBirth',
  'nationalPassportIdNumber',
  'nationalPassportExpirationDate',
  'addressOne',
  'addressTwo',
  'city',
  'zipCode',
  'emailAddress',
  'phoneNumber',
] as const satisfies DriverFieldName[];

/** The field that the server refuses with a code. */
export const refusedField = (code: string): DriverFieldName | undefined => {
  const field = getDriverConfirmErrorField(code);
  return field && formNames[field];
};

const formNames: Partial<Record<DriverConfirmKey, DriverFieldName>> = {
  expirationDate: 'expirationDate',
  issueDate: 'issueDate',
  country: 'countryOfResidence',
  streetAddress1: 'addressOne',
  city: 'city',
  state: 'state',
  zipCode: 'zipCode',
  emailAddress: 'emailAddress',
  phoneNumber: 'phoneNumber',
};

/**
 * What the banner above the form says for each message of a field, by "message_field": in some languages different
 * messages have the same words. What is not in here shows only under its field.
 */
export function bannerLines(idType?: IDType, expiryLine?: TextKey): Record<string, string> {
  const lines = {
    ...usualLines,
    ...(expiryLine && { expirationDate: expiryLine }),
    ...(idType === IDTypes.PASSPORT && {
      nationalPassportExpirationDate: 'check_in_passport_expiration_date_error_banner_bullet' as const,
    }),
  };
  return Object.fromEntries(
    typedFields.flatMap(name =>
      messages[name].map(message => [`${tx(message)}_${name}`, tx(lines[name])] as const),
    ),
  );
}

type TypedField = (typeof typedFields)[number];

const usualLines: Record<TypedField, TextKey> = {
  driverLicenseNumber: 'standard_drivers_license',
  expirationDate: 'check_in_dl_expiration_date_error_banner_bullet',
  issueDate: 'standard_issue_date_field',
  dateOfBirth: 'check_in_date_of_birth',
  nationalPassportIdNumber: 'check_in_id_number_error_banner_bullet',
  nationalPassportExpirationDate: 'check_in_national_id_expiration_date_error_banner_bullet',
  addressOne: 'standard_address_line_1',
  addressTwo: 'standard_address_line_2',
  city: 'standard_city',
  zipCode: 'standard_postal_code',
  emailAddress: 'standard_email_address',
  phoneNumber: 'standard_phone_number',
};

const messages: Record<TypedField, readonly TextKey[]> = {
  driverLicenseNumber: [
    'check_in_drivers_license_required_error_message',
    'invalid_driverlicense_inline_error',
  ],
  expirationDate: [
    'check_in_dl_exp_date_required_error_message',
    'check_in_dl_exp_date_invalid_error_message',
    'check_in_dl_expired_error_message',
  ],
  issueDate: [
    'check_in_dl_issue_date_required_error_message',
    'check_in_dl_issue_date_invalid_error_message',
  ],
  dateOfBirth: [
    'check_in_date_of_birth_required_error_message',
    'check_in_date_of_birth_invalid_error_message',
  ],
  nationalPassportIdNumber: [
    'check_in_id_number_required_error_message',
    'check_in_id_number_character_limit',
  ],
  nationalPassportExpirationDate: [
    'check_in_id_exp_date_required_error_message',
    'check_in_id_exp_date_invalid_error_message',
  ],
  addressOne: ['check_in_address1_required_error_message', 'invalid_streetaddress_inline_error'],
  addressTwo: [],
  city: ['check_in_city_required_error_message', 'invalid_city_inline_error'],
  zipCode: [
    'check_in_postal_code_required_error_message',
    'check_in_postal_code_format_error_message',
    'invalid_zipcode_inline_error',
  ],
  emailAddress: ['check_in_email_required_error_message', 'invalid_email_inline_error'],
  phoneNumber: ['check_in_phone_number_required_error_message'],
};
