import { parseFormDate, type SplitDate } from '@/foundation/dates';
import type { DriverLicenseUpdate } from '@/services/calls/profile';
import { checkIfIsOptionalOrMandatory } from '@/state/formatters/reservation';

export interface LicenseFormValues {
  licenseNumber: string;
  licenseIssueDate: SplitDate;
  licenseExpirationDate: SplitDate;
}

export interface LicenseUpdateOptions {
  /** Whether the country's licences have an issue date, one of `licenseDateSupport`. */
  renderIssueDate?: string;
  /** In two or three letters: it goes out as it is. */
  countryCode?: string;
  countryName?: string;
  /** The code of a region, or the name of the one authority of the country. */
  issuingAuthorityCode?: string;
  /** Whether one authority issues all licences of the country. */
  hasIssuingAgency: boolean;
}

/** What goes to the server when a member changes the driver's licence. Dates that were not edited stay masked. */
export function formatDriverLicenseInfo(
  { licenseNumber, licenseIssueDate, licenseExpirationDate }: LicenseFormValues,
  options: LicenseUpdateOptions,
): DriverLicenseUpdate {
  const { renderIssueDate, countryCode, countryName, issuingAuthorityCode, hasIssuingAgency } = options;
  return {
    countryCode,
    countryName,
    licenseExpiryDate: parseFormDate(licenseExpirationDate),
    licenseNumber: licenseNumber.trim(),
    licenseIssueDate: checkIfIsOptionalOrMandatory(renderIssueDate) ? parseFormDate(licenseIssueDate) : '',
    ...(hasIssuingAgency
      ? { issuingAuthority: issuingAuthorityCode }
      : { countrySubdivisionCode: issuingAuthorityCode }),
  };
}
