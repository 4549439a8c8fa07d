/*
 * Supplies the license section with its number, formatted dates and edit handler.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { formatMaskedDate } from '@/foundation/dates';
import { navigateTo } from '@/navigation';
import { createSelector } from '@/state/selecting';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { forUser, givenLanguageTag, givenRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * The selector takes region and language as inputs although its result function uses only the
 * contact information. Without them a memoized result would keep its old date format after a
 * change of locale. Missing dates are passed to the formatter as empty strings.
 */
export const useDriversLicenseSection = () => ({
  ...useAppSelector(selectLicense),
  onPressEditDriversLicense: () => {
    trackActionForAdobe({ action: AnalyticsAction.profileEditDriverLicense });
    navigateTo({ pathname: RouteConstants.editDriversLicense });
  },
});

/** With the dates as the user's region writes them. */
const selectLicense = forUser(
  createSelector([selectContactInformation, givenRegion, givenLanguageTag], ({ license }) => ({
    driversLicenseNumber: license.license_number,
    driversLicenseIssue: formatMaskedDate(license.license_issue_date ?? ''),
    driversLicenseExpiration: formatMaskedDate(license.license_expiration_date ?? ''),
  })),
);
