import type { AwaitedFieldName } from '@/components/DriverLicenceForm/AwaitedField';
import type { DateFormType } from '@/design-system/forms/validators';
import { getDriverConfirmErrorField } from '@/foundation/error-fields';
import { tx, type TextKey } from '@/localization';
import { IDTypes, type IDType } from './NationalIdOrPassportForm/constants';

interface DriverField {
  empty: string | DateFormType;
  /** What the banner above the form says when something is wrong with it. Only fields that people type into have it. */
  line?: TextKey;
  /** What can stand under the field itself. */
  messages?: readonly TextKey[];
}

const noDate: DateFormType = { mm: '', dd: '', yyyy: '' };

/**
 * All that a check-in can ask of a driver, in the order of the screens. Each screen shows a part of it; the rest stays
 * empty.
 */
const driverFields = {
  issuingCountry: { empty: '' },
  issuingAuthority: { empty: '' },
  driverLicenseNumber: {
    empty: '',
    line: 'standard_drivers_license',
    messages: ['check_in_drivers_license_required_error_message', 'invalid_driverlicense_inline_error'],
  },
  expirationDate: {
    empty: noDate,
    line: 'check_in_dl_expiration_date_error_banner_bullet',
    messages: [
      'check_in_dl_exp_date_required_error_message',
      'check_in_dl_exp_date_invalid_error_message',
      'check_in_dl_expired_error_message',
    ],
  },
  issueDate: {
    empty: noDate,
    line: 'standard_issue_date_field',
    messages: [
      'check_in_dl_issue_date_required_error_message',
      'check_in_dl_issue_date_invalid_error_message',
    ],
  },
  dateOfBirth: {
    empty: noDate,
    line: 'check_in_date_of_birth',
    messages: [
      'check_in_date_of_birth_required_error_message',
      'check_in_date_of_birth_invalid_error_message',
    ],
  },
  nationalPassportCountryOfOrigin: { empty: '' },
  nationalPassportIDType: { empty: '' },
  nationalPassportIdNumber: {
    empty: '',
    line: 'check_in_id_number_error_banner_bullet',
    messages: ['check_in_id_number_required_error_message', 'check_in_id_number_character_limit'],
  },
  nationalPassportExpirationDate: {
    empty: noDate,
    line: 'check_in_national_id_expiration_date_error_banner_bullet',
    messages: ['check_in_id_exp_date_required_error_message', 'check_in_id_exp_date_invalid_error_message'],
  },
  countryOfResidence: { empty: '' },
  addressOne: {
    empty: '',
    line: 'standard_address_line_1',
    messages: ['check_in_address1_required_error_message', 'invalid_streetaddress_inline_error'],
  },
  addressTwo: { empty: '', line: 'standard_address_line_2' },
  city: {
    empty: '',
    line: 'standard_city',
    messages: ['check_in_city_required_error_message', 'invalid_city_inline_error'],
  },
  state: { empty: '' },
  zipCode: {
    empty: '',
    line: 'standard_postal_code',
    messages: [
      'check_in_postal_code_required_error_message',
      'check_in_postal_code_format_error_message',
      'invalid_zipcode_inline_error',
    ],
  },
  emailAddress: {
    empty: '',
    line: 'standard_email_address',
    messages: ['check_in_email_required_error_message', 'invalid_email_inline_error'],
  },
  phoneNumber: {
    empty: '',
    line: 'standard_phone_number',
    messages: ['check_in_phone_number_required_error_message'],
  },
} satisfies Record<string, DriverField>;

export type DriverFieldName = keyof typeof driverFields;
export type DriverForm = { [Name in DriverFieldName]: (typeof driverFields)[Name]['empty'] };

const entries = Object.entries(driverFields) as [DriverFieldName, DriverField][];

export const emptyDriver = Object.fromEntries(
  entries.map(([name, { empty }]) => [name, empty]),
) as DriverForm;

/** The fields that people type into, as they stand on the screens. */
export const typedFields = entries.flatMap(([name, { line }]) => (line ? [name] : []));

/** The field that the server refuses with a code. */
export function refusedField(code: string): DriverFieldName | undefined {
  const field = getDriverConfirmErrorField(code);
  if (field === 'country') return 'countryOfResidence';
  return field === 'streetAddress1' ? 'addressOne' : field;
}

/** Fields whose list is missing, so that nobody can choose. */
const awaitedFields: Record<AwaitedFieldName, TextKey> = {
  awaitedAuthority: 'profile_edit_issuing_authority_title',
  awaitedState: 'standard_state',
};

/**
 * What the banner above the form says for each message of a field, by "message_field": in some languages different
 * messages have the same words. What is not in here shows only under its field.
 */
export function bannerLines(idType?: IDType, expiryLine?: TextKey): Record<string, string> {
  const otherLines: Partial<Record<DriverFieldName, TextKey>> = {
    expirationDate: expiryLine,
    nationalPassportExpirationDate:
      idType === IDTypes.PASSPORT ? 'check_in_passport_expiration_date_error_banner_bullet' : undefined,
  };
  const awaited = Object.entries(awaitedFields).map(
    ([name, line]) => [`${tx('check_in_state_is_required_error_message')}_${name}`, tx(line)] as const,
  );
  const typed = entries.flatMap(([name, { line, messages = [] }]) =>
    line ? messages.map(message => [`${tx(message)}_${name}`, tx(otherLines[name] ?? line)] as const) : [],
  );
  return Object.fromEntries([...awaited, ...typed]);
}
