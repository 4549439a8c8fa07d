import { useDriverDetailsForm } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { FormFieldNames } from '@/foundation/error-fields';
import { useEmptyWhenHidden } from './useEmptyWhenHidden';
import type { EnrollmentForm } from './useEnrollmentForm';

export interface EnrollmentFormStep1Settings {
  form: EnrollmentForm;
  /** In two or three letters; the user's region when absent. */
  driversCountry?: string;
  /** The authority that issued the licence, when it is known; else the first one is chosen. */
  issuingAuthority?: string;
}

/** What the country of the licence asks for. */
export function useEnrollmentFormStep1({
  form: { resetField },
  driversCountry,
  issuingAuthority,
}: EnrollmentFormStep1Settings) {
  const licence = useDriverDetailsForm({ driversCountry });
  const { issuingAuthorityOptions } = licence;
  useEmptyWhenHidden(resetField, FormFieldNames.issuingAuthority, licence.showIssuingAuthorityDropdown);
  useEmptyWhenHidden(resetField, FormFieldNames.issueDate, licence.shouldShowIssueDate);
  useEmptyWhenHidden(resetField, FormFieldNames.expirationDate, licence.shouldShowExpirationDate);

  return {
    ...licence,
    defaultIssuingAuthority:
      issuingAuthorityOptions.find(({ value }) => value === issuingAuthority) ?? issuingAuthorityOptions[0],
  };
}
