import type {
  Address,
  CheckInDriver,
  CheckInDriverDetailsPayload,
  Country,
  DriverLicenseLookupPayload,
  NationalId,
} from '@/client-library/records';
import { parseFormDate } from '@/foundation/dates';
import { getNumberToCall } from '@/services/booking/number-to-call';
import { getShouldShowPostalCode } from '@/state/formatters/addresses';
import { globalState } from '@/state/global-store';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import type { DriverForm } from './driver-form';
import type { IDType } from './NationalIdOrPassportForm/constants';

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

/** `state` is undefined where the form shows no states. `countries` tells who has postal codes. */
const toAddress = (home: DriverForm, state: string | undefined, countries: readonly Country[]): Address => ({
  street_addresses: [home.addressOne, ...(home.addressTwo ? [home.addressTwo] : [])].map(line => line.trim()),
  city: home.city.trim(),
  country_subdivision_code: state,
  country_code: home.countryOfResidence,
  postal: getShouldShowPostalCode(home.countryOfResidence, countries) ? home.zipCode.trim() : undefined,
});

/** The server has no place for the country of the number, and takes digits only. */
const toContact = ({ emailAddress, phoneNumber }: DriverForm) => {
  const number = getNumberToCall({
    phone_number: phoneNumber.trim(),
    country_code: selectSelectedRegionCode(globalState()),
  });
  return { email: emailAddress, phones: [{ phone_number: number.replace(/^\+(?=\d+$)/, '') }] };
};

/** Undefined without a number, or before the form has told the kind of the ID. */
export const toNationalIds = (id: DriverForm, type: IDType | undefined): NationalId[] | undefined =>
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

export function toNewDriverLookup(form: DriverForm, fields: NewDriverFields): DriverLicenseLookupPayload {
  return toDriverLookup({
    number: form.driverLicenseNumber,
    country: form.issuingCountry,
    authority: authorityOf(form, fields),
  });
}

export function toNewDriverDetails(form: DriverForm, fields: NewDriverFields): CheckInDriverDetailsPayload {
  return {
    ...toContact(form),
    address: toAddress(form, fields.showStates ? form.state : undefined, fields.countries),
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
    national_ids: toNationalIds(form, fields.idType),
  };
}

const authorityOf = (form: DriverForm, fields: NewDriverFields): string | undefined =>
  fields.fixedAuthority || (fields.showIssuingAuthorityDropdown ? form.issuingAuthority : undefined);

/** The driver on file, as far as the forms read it. A member stands in for one who is not on file. */
export type DriverOnFile = Pick<Partial<CheckInDriver>, 'license_profile' | 'contact_profile'> & {
  address_profile?: Partial<Address>;
};

/** What a driver on file has confirmed or changed. What is masked goes back as it came. */
export const toConfirmedDetails = (
  form: DriverForm,
  driver: DriverOnFile | undefined,
  { state, countries, idType }: { state?: string; countries: readonly Country[]; idType?: IDType },
): CheckInDriverDetailsPayload => ({
  ...toContact(form),
  drivers_license: {
    ...driver?.license_profile,
    license_expiration_date: parseFormDate(form.expirationDate),
    license_issue_date: form.issueDate.yyyy ? parseFormDate(form.issueDate) : undefined,
  },
  address: toAddress(form, state, countries),
  national_ids: toNationalIds(form, idType),
});

/** What can still change after the check-in. All else goes back as it is on file. */
export function toChangedContact(
  form: DriverForm,
  driver: DriverOnFile | undefined,
  countries: readonly Country[],
): CheckInDriverDetailsPayload {
  const home = driver?.address_profile;
  const country = home?.country_code ?? '';
  return {
    ...toContact(form),
    drivers_license: {
      ...driver?.license_profile,
      license_expiration_date: parseFormDate(form.expirationDate),
    },
    address: {
      country_code: country,
      street_addresses: home?.street_addresses?.slice(0, 2).filter(Boolean),
      city: home?.city,
      country_subdivision_code: home?.country_subdivision_code || undefined,
      postal: getShouldShowPostalCode(country, countries) ? home?.postal : undefined,
    },
  };
}
