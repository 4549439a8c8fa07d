import type { Address, CheckInLicense } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import type { RouteDestination } from '@/foundation/destinations';

interface KnownDriver {
  licence?: CheckInLicense;
  address?: Partial<Address>;
  /** The branch also wants to see an ID or a passport. */
  isIdMissing: boolean;
  /** What the server says of the licence. Whether it has to be renewed, the licence itself tells. */
  isLicenceReportedExpired: boolean;
}

/** Where a check-in begins, by what is known of its driver. */
export function firstStep({
  licence,
  address,
  isIdMissing,
  isLicenceReportedExpired,
}: KnownDriver): RouteDestination {
  if (!licence || !address) return { pathname: RouteConstants.searchForProfile };
  if (!licence.expired && !isIdMissing) return { pathname: RouteConstants.headStart };
  return {
    pathname: RouteConstants.confirmDriverDetails,
    params: {
      isMissingSecondaryLegalId: String(isIdMissing),
      fromDlExpiryModal: String(isLicenceReportedExpired),
    },
  };
}
