/*
 * Makes the press handlers that lead from the review page to its information pages. Most report
 * the press first and then navigate; the one for taxes and fees only navigates.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants, type RouteName } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { globalState } from '@/state/global-store';
import { selectInitiatePickupLocationId } from '@/state/selectors/initiate';

// Pages that only tell more about the booking.

const open = (pathname: RouteName, action: string) => (): void => {
  trackActionForAdobe({ action });
  navigateTo({ pathname });
};

export const openKeyFacts = open(RouteConstants.keyFactsAboutRental, AnalyticsAction.keyRentalFacts);
export const openRentalTerms = open(
  RouteConstants.vehicleClassRentalTerms,
  AnalyticsAction.rnrTermsAndConditions,
);
export const openPrepayTerms = open(
  RouteConstants.prepayPolicies,
  AnalyticsAction.prepayReviewPayNowTermsAndConditions,
);

export function openRentalPolicies(): void {
  trackActionForAdobe({ action: AnalyticsAction.rnrSpecificPolicies });
  // Read at the moment of the press, so the handler needs no hook and sees the current branch.
  const locationId = selectInitiatePickupLocationId(globalState()) ?? '';
  navigateTo({
    pathname: RouteConstants.reservationLocationPolicy,
    params: { locationId, useReservationPolicies: 'true' },
  });
}

/**
 * The taxes page compares previousScreen with the class details route. This value differs, so it
 * shows the fees of the booked class.
 */
export const openTaxesAndFees = (): void =>
  navigateTo({
    pathname: RouteConstants.taxesAndFees,
    params: { previousScreen: RouteConstants.reviewAndReserve },
  });
