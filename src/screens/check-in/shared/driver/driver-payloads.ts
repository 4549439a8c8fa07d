import type {
  Address,
  CheckInDriverDetailsPayload,
  Country,
  DriverLicenseLookupPayload,
  NationalId,
} from '@/client-library/records';
import type { DateFormType } from '@/design-system/forms/validators';
import { parseFormDate } from '@/foundation/dates';
import { getShouldShowPostalCode } from '@/state/formatters/addresses';
import type { IDType, NationalIdFields } from './NationalIdOrPassportForm/constants';

/** What the server gets of a driver. Country codes come from lists, in three letters. */

export const toDriverLookup = (licence: {
  number: string;
  country: string;
  /** The one authority of the country, else the chosen state. Null goes out as null. */
  authority?: string | null;
}): DriverLicenseLookupPayload => ({
  driver_license_number: licence.number.trim(),
  country: licence.country,
  issuing_authority: licence.authority,
});

export interface HomeAddress {
  addressOne: string;
  addressTwo: string;
  city: string;
  /** Undefined where the form shows no states. */
  state?: string;
  countryCode: string;
  zipCode: string;
}

/** `countries` tells who has postal codes. */
export const toAddress = (home: HomeAddress, countries: readonly Country[]): Address => ({
  street_addresses: [home.addressOne, ...(home.addressTwo ? [home.addressTwo] : [])].map(line => line.trim()),
  city: home.city.trim(),
  country_subdivision_code: home.state,
  country_code: home.countryCode,
  postal: getShouldShowPostalCode(home.countryCode, countries) ? home.zipCode.trim() : undefined,
});

/** Undefined without a number, or before the form has told the kind of the ID. */
export const toNationalIds = (id: NationalIdFields, type: IDType | undefined): NationalId[] | undefined =>
  id.nationalPassportIdNumber && type
    ? [
        {
          id_type: type,
          id_number: id.nationalPassportIdNumber,
          expiration_date: parseFormDate(id.nationalPassportExpirationDate),
          issuing_country: id.nationalPassportCountryOfOrigin,
        },
      ]
    : undefined;

/** The form of a driver whom the server doesn't know. */
export interface NewDriverForm extends NationalIdFields {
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

/** Which fields the countries ask for. A value that stayed behind in a hidden field is not sent. */
export interface NewDriverFields {
  /** The one authority of the licence's country. */
  fixedAuthority?: string;
  showIssuingAuthorityDropdown: boolean;
  shouldShowExpirationDate: boolean;
  shouldShowIssueDate: boolean;
  /** Those of the country of residence. */
  showStates: boolean;
  countries: readonly Country[];
  idType?: IDType;
}

export function toNewDriverLookup(form: NewDriverForm, fields: NewDriverFields): DriverLicenseLookupPayload {
  return toDriverLookup({
    number: form.driverLicenseNumber,
    country: form.issuingCountry,
    authority: authorityOf(form, fields),
  });
}

export function toNewDriverDetails(
  form: NewDriverForm,
  fields: NewDriverFields,
): CheckInDriverDetailsPayload {
  return {
    address: toAddress(
      {
        ...form,
        countryCode: form.countryOfResidence,
        state: fields.showStates ? form.state : undefined,
      },
      fields.countries,
    ),
    drivers_license: {
      country_code: form.issuingCountry,
      issuing_authority: authorityOf(form, fields),
      date_of_birth: parseFormDate(form.dateOfBirth),
      license_expiration_date: fields.shouldShowExpirationDate
        ? parseFormDate(form.expirationDate)
        : undefined,
      license_number: form.driverLicenseNumber.trim(),
      license_issue_date: fields.shouldShowIssueDate ? parseFormDate(form.issueDate) : undefined,
    },
    email: form.emailAddress.trim(),
    phones: [{ phone_number: form.phoneNumber.trim() }],
    national_ids: toNationalIds(form, fields.idType),
  };
}

const authorityOf = (form: NewDriverForm, fields: NewDriverFields): string | undefined =>
  fields.fixedAuthority || (fields.showIssuingAuthorityDropdown ? form.issuingAuthority : undefined);
