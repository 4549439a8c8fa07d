import type { Country, CountryRegion, Phone } from '@/client-library/records';
import { isPhoneValid } from '@/design-system/components/phone-input';
import { isValidEmailAddress } from '@/design-system/forms/validators';
import { formatDateStringToForm } from '@/foundation/dates';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { corpCountries } from '@/foundation/locale';
import type { DriverLicenseUpdate, DriverUpdate } from '@/services/calls/profile';
import { findCountry, getShouldShowPostalCode } from '@/state/formatters/addresses';
import type { ProfileContactInformation } from '@/state/selectors/profile-session';
import { formatDriverLicenseInfo } from '../license-update';

/** What the page of the member details knows of its form: what it starts with, asks for, refuses and sends. */

export interface MemberDetailsFormValues {
  email: string;
  /** What the server has refused stays wrong until it is changed. */
  refusedEmail?: { email: string; reason: EmailFault };
  receivePromotionalEmails: boolean;
  preferredPhone: Phone;
  alternatePhone: Phone;
  countryCode: string;
  /** Whether the address on file is given up for one in another country. */
  hasMoved: boolean;
  streetAddress1: string;
  streetAddress2: string;
  city: string;
  /** Open after a change of country: then the first of the list counts, as soon as there is one. */
  region?: Region;
  zipCode: string;
  /** Those on file that the page doesn't show. They are sent along, since the server keeps no others. */
  morePhones: Phone[];
}

/** What the server may hold. Whether people want offers can be unknown, while the page shows a box for it. */
export type DetailsOnFile = Omit<MemberDetailsFormValues, 'receivePromotionalEmails'> &
  Partial<Pick<MemberDetailsFormValues, 'receivePromotionalEmails'>>;

export interface Region {
  code: string;
  /** A licence tells only the code. */
  name?: string;
}

export type EmailFault = 'invalid_email_inline_error' | 'duplicate_email_inline_error';

/** What is wrong, by field. Only the e-mail address has words for it. */
type Faults = { [Field in keyof MemberDetailsFormValues]?: EmailFault | '' };

export function startValues(contact: ProfileContactInformation, userRegion: string): MemberDetailsFormValues {
  const [preferredPhone, alternatePhone, ...morePhones] = contact.phones;
  const newPhone = { phone_number: '', mask_phone_number: '', country_code: userRegion, country_name: '' };
  return {
    email: contact.shouldUpdateEmail ? '' : (contact.maskedEmail ?? ''),
    refusedEmail: contact.shouldUpdateEmail
      ? { email: '', reason: 'duplicate_email_inline_error' }
      : undefined,
    receivePromotionalEmails: contact.specialOffers ?? userRegion === 'US',
    preferredPhone: preferredPhone ?? { ...newPhone, phone_type: 'HOME', priority: 1 },
    alternatePhone: alternatePhone ?? { ...newPhone, phone_type: 'MOBILE', priority: 2 },
    countryCode: contact.countryCode ?? '',
    hasMoved: false,
    streetAddress1: contact.streetAddress[0] ?? '',
    streetAddress2: contact.streetAddress[1] ?? '',
    city: contact.city ?? '',
    region: { code: contact.stateCode ?? '', name: contact.stateName },
    zipCode: contact.zipCode ?? '',
    morePhones,
  };
}

/** Of offers that nobody was asked about yet the server hears with any save, once the page has a box for them. */
export const detailsOnFile = (
  { shouldUpdateEmail, specialOffers }: ProfileContactInformation,
  start: MemberDetailsFormValues,
): DetailsOnFile => (shouldUpdateEmail ? start : { ...start, receivePromotionalEmails: specialOffers });

/** The form after a change of country. Region and postal code belong to the old one. */
export const moveTo = (countryCode: string, form: MemberDetailsFormValues): MemberDetailsFormValues =>
  countryCode === form.countryCode
    ? form
    : { ...form, countryCode, hasMoved: true, region: undefined, zipCode: '' };

/** The form after the scan of a licence. What the licence lacks, or has an empty line for, stays. */
export function fillFrom(
  licence: ParsedBarCode,
  form: MemberDetailsFormValues,
  countries: readonly Country[],
): MemberDetailsFormValues {
  const { issuingCountry, addressState } = licence;
  const isKnown = countries.some(({ country_code }) => country_code === issuingCountry);
  const there = isKnown ? moveTo(issuingCountry, form) : form;
  const hasRegion = addressState && there.countryCode === issuingCountry;
  return {
    ...there,
    region: hasRegion ? { code: addressState } : there.region,
    city: licence.addressCity || there.city,
    streetAddress1: licence.addressStreet || there.streetAddress1,
    streetAddress2: licence.addressStreet2 || there.streetAddress2,
    zipCode: licence.addressZip || there.zipCode,
  };
}

type Place = Pick<MemberDetailsFormValues, 'countryCode' | 'hasMoved'>;

/**
 * Elsewhere region and postal code go back as they are on file. Whoever moves there has none on file yet, and no address
 * is complete without them.
 */
export const asksForRegion = ({ countryCode, hasMoved }: Place): boolean =>
  hasMoved || corpCountries.includes(countryCode);

export const asksForPostalCode = (place: Place, countries: readonly Country[]): boolean =>
  asksForRegion(place) && getShouldShowPostalCode(place.countryCode, countries);

/** The region that shows, and that is sent. The list of the country may still be on its way, or never come. */
export function regionOf(
  { region }: Pick<MemberDetailsFormValues, 'region'>,
  list: readonly CountryRegion[],
): Region | undefined {
  if (!region) return list[0] && toRegion(list[0]);
  if (region.name || list.length === 0) return region;
  const found = list.find(({ country_subdivision_code }) => country_subdivision_code === region.code);
  return found && toRegion(found);
}

/** What the field of the region offers: the list, and in any case the one that shows. */
export function regionsOf(shown: Region | undefined, list: readonly CountryRegion[]): Region[] {
  const regions = list.map(toRegion);
  return !shown?.code || regions.some(({ code }) => code === shown.code) ? regions : [shown, ...regions];
}

/** Whether a country has regions. `list` is absent until the server has told of them, or says that there are none. */
export const hasRegions = (
  countryCode: string,
  countries: readonly Country[],
  list?: readonly CountryRegion[],
): boolean =>
  list
    ? list.length > 0
    : Boolean(findCountry(countryCode, countries)?.country_content?.enable_country_sub_division);

const toRegion = ({ country_subdivision_code, country_subdivision_name }: CountryRegion): Region => ({
  code: country_subdivision_code,
  name: country_subdivision_name,
});

/** Works out what keeps the form from being sent. Fields that are not asked for count for nothing. */
export function findFaults(
  form: MemberDetailsFormValues,
  countries: readonly Country[],
  emailOnFile: string,
  /** Of the country; absent while they are unknown. */
  regions?: readonly CountryRegion[],
): Faults {
  const faults: Faults = {};
  const emailFault = judgeEmail(form, emailOnFile);
  if (emailFault) faults.email = emailFault;

  const { preferredPhone, alternatePhone } = form;
  if (!isPhoneRight(preferredPhone)) faults.preferredPhone = '';
  if (alternatePhone.phone_number && !isPhoneRight(alternatePhone)) faults.alternatePhone = '';

  if (!countries.some(({ country_code }) => country_code === form.countryCode)) faults.countryCode = '';
  for (const name of ['streetAddress1', 'city'] as const) if (!form[name].trim()) faults[name] = '';
  // An address that is on file without one may stay as it is.
  const isRegionOpen = form.region?.code !== '' && !regionOf(form, regions ?? [])?.code;
  if (isRegionOpen && asksForRegion(form) && hasRegions(form.countryCode, countries, regions)) {
    faults.region = '';
  }
  if (!form.zipCode.trim() && asksForPostalCode(form, countries)) faults.zipCode = '';
  return faults;
}

function judgeEmail(
  { email, refusedEmail }: MemberDetailsFormValues,
  onFile: string,
): EmailFault | undefined {
  if (email === refusedEmail?.email) return refusedEmail.reason;
  return isValidEmailAddress(email, onFile) ? undefined : 'invalid_email_inline_error';
}

const isPhoneRight = ({ phone_number, country_code }: Phone) => isPhoneValid(phone_number, country_code);

/**
 * What people have changed. The rest stays out: it can be different by now, on the website or by the link in an e-mail.
 * The server takes e-mail address and phones together, and an address as a whole. After a lost answer it may hold one
 * thing or the other: `onFile` has them all.
 */
export function toContactUpdate(
  form: MemberDetailsFormValues,
  onFile: readonly DetailsOnFile[],
  region: Region | undefined,
  countries: readonly Country[],
): DriverUpdate {
  const isChanged = (...names: (keyof MemberDetailsFormValues)[]) =>
    names.some(name => onFile.some(held => JSON.stringify(form[name]) !== JSON.stringify(held[name])));
  return {
    ...(isChanged('email', 'preferredPhone', 'alternatePhone') && {
      email: form.email,
      phones: phonesOf(form),
    }),
    ...(isChanged('receivePromotionalEmails') && { isSpecialOffers: form.receivePromotionalEmails }),
    ...(isChanged(...addressFields) && {
      addresses: [form.streetAddress1.trim(), form.streetAddress2.trim()],
      city: form.city.trim(),
      countrySubCode: region?.code ?? '',
      countryCode: form.countryCode,
      ...(getShouldShowPostalCode(form.countryCode, countries) && { zipCode: form.zipCode }),
    }),
  };
}

const addressFields = [
  'streetAddress1',
  'streetAddress2',
  'city',
  'region',
  'zipCode',
  'countryCode',
] as const;

const phonesOf = ({ preferredPhone, alternatePhone, morePhones }: MemberDetailsFormValues) =>
  [preferredPhone, ...(alternatePhone.phone_number ? [alternatePhone] : []), ...morePhones].map(phone => ({
    ...phone,
    phone_type: phone.phone_type ?? 'MOBILE',
  }));

/** A scanned licence keeps its own country and state, wherever the member lives by now. */
export function toLicenseUpdate(
  licence: ParsedBarCode,
  { countryCode }: MemberDetailsFormValues,
  region: Region | undefined,
  countries: readonly Country[],
): DriverLicenseUpdate {
  const { issuingCountry, licenseNumber = '', issueDate = '', expirationDate = '' } = licence;
  const country = countries.find(({ country_code }) => country_code === issuingCountry);
  // Some countries come without content.
  const content = country?.country_content;
  const livesThere = countryCode === issuingCountry;
  return formatDriverLicenseInfo(
    {
      licenseNumber,
      licenseIssueDate: formatDateStringToForm(issueDate),
      licenseExpirationDate: formatDateStringToForm(expirationDate),
    },
    {
      renderIssueDate: content?.license_issue_date,
      countryCode: issuingCountry,
      countryName: country?.country_name ?? '',
      issuingAuthorityCode: licence.addressState || (livesThere && region?.code) || '',
      hasIssuingAgency: Boolean(content?.issuing_authority_name),
    },
  );
}
