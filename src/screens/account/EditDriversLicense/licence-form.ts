import type { Country, DateRule } from '@/client-library/records';
import { validateSplitDate } from '@/design-system/forms/validators';
import { formatDateStringToForm, parseFormDate, type SplitDate } from '@/foundation/dates';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { isStringMasked } from '@/foundation/texts';
import type { DriverLicenseUpdate, DriverUpdate } from '@/services/calls/profile';
import { checkIfIsOptionalOrMandatory } from '@/state/formatters/reservation';
import type { ProfileContactInformation } from '@/state/selectors/profile-session';
import { formatDriverLicenseInfo, type LicenseFormValues } from '../license-update';
import {
  issuerOnFile,
  readIssuer,
  takeScannedIssuer,
  type Issuer,
  type IssuerChoice,
  type KnownStates,
} from './licence-issuer';

/** What the page of the driver's licence knows of its form: what it starts with, takes from a scan, refuses and sends. */

export interface DriversLicenseFormValues extends LicenseFormValues {
  issuer: IssuerChoice;
  /** Dates that somebody has begun to type. Those that were given go back as they came. */
  typedDates: DateName[];
  /** The licence that was scanned last. Its address goes out too. */
  scanned?: ParsedBarCode;
}

export type DateName = 'licenseIssueDate' | 'licenseExpirationDate';

export const startValues = ({ license }: ProfileContactInformation): DriversLicenseFormValues => ({
  issuer: issuerOnFile(license),
  licenseNumber: license.license_number ?? '',
  licenseIssueDate: splitDate(license.license_issue_date),
  licenseExpirationDate: splitDate(license.license_expiration_date),
  typedDates: [],
});

const splitDate = (date?: string): SplitDate => (date ? formatDateStringToForm(date) : {});

/** What the licence lacks stays as it was. */
export function fillFrom(
  scanned: ParsedBarCode,
  form: DriversLicenseFormValues,
): Partial<DriversLicenseFormValues> {
  const { licenseNumber, issueDate, expirationDate } = scanned;
  return {
    scanned,
    issuer: takeScannedIssuer(form.issuer, scanned),
    ...(licenseNumber && { licenseNumber }),
    ...(issueDate && { licenseIssueDate: splitDate(issueDate) }),
    ...(expirationDate && { licenseExpirationDate: splitDate(expirationDate) }),
  };
}

export const asksForIssueDate = ({ issueDateRule }: Issuer): boolean =>
  checkIfIsOptionalOrMandatory(issueDateRule);

type Fault = keyof LicenseFormValues | 'issuer';

/** Works out what keeps the form from being sent. */
export function findFaults(form: DriversLicenseFormValues, issuer: Issuer, numberOnFile: string): Set<Fault> {
  const faults = new Set<Fault>();
  const { licenseNumber } = form;
  if (!issuer.countryName || (issuer.asksForAuthority && !issuer.authority)) faults.add('issuer');
  // The server knows the number that it has masked itself, and no other one with hidden characters.
  if (!licenseNumber.trim() || (isStringMasked(licenseNumber) && licenseNumber !== numberOnFile)) {
    faults.add('licenseNumber');
  }
  if (asksForIssueDate(issuer) && !isDateRight(form, 'licenseIssueDate', issuer.issueDateRule)) {
    faults.add('licenseIssueDate');
  }
  if (!isDateRight(form, 'licenseExpirationDate', issuer.expiryDateRule)) faults.add('licenseExpirationDate');
  return faults;
}

function isDateRight(form: DriversLicenseFormValues, name: DateName, rule?: DateRule): boolean {
  const date = form[name];
  return form.typedDates.includes(name)
    ? validateSplitDate(date, false, name === 'licenseExpirationDate').isValid
    : rule !== 'MANDATORY' || isComplete(date);
}

export const isComplete = (date: SplitDate): boolean => parseFormDate(date) !== '';

export const toLicenseUpdate = (form: DriversLicenseFormValues, issuer: Issuer): DriverLicenseUpdate =>
  formatDriverLicenseInfo(form, {
    renderIssueDate: issuer.issueDateRule,
    countryCode: issuer.countryCode,
    countryName: issuer.countryName,
    issuingAuthorityCode: issuer.authority?.value,
    hasIssuingAgency: issuer.hasAgency,
  });

/**
 * The address on the scanned licence, in the country and state of that licence, whatever was chosen since. Nothing without
 * a city.
 */
export function toAddressUpdate(
  { scanned, issuer }: DriversLicenseFormValues,
  countries: readonly Country[],
  knownStates: KnownStates,
): DriverUpdate | undefined {
  if (!scanned?.addressCity) return undefined;
  const { addressState, addressStreet = '', addressStreet2 = '', addressZip = '' } = scanned;
  const place = readIssuer(takeScannedIssuer(issuer, scanned), countries, knownStates);
  return {
    city: scanned.addressCity,
    zipCode: addressZip,
    addresses: [addressStreet, addressStreet2],
    countrySubCode: place.authority?.value ?? addressState,
    countryCode: place.countryCode,
    country: place.countryName,
  };
}
