/*
 * Makes the press handlers for the three policy links of the checklist. They all pass through
 * whenOpen, which sees to it that the booking in sight is the one open on the server before the
 * policy page is shown.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { useWhenOpen } from '../useBookingInSight';

/** Ways to what the branch asks for. They show the policies that hold for the booking. */
export function useRentalChecklist(locationId: string) {
  const whenOpen = useWhenOpen();
  const openPolicy = (policyCode: string, action: string) =>
    whenOpen(() => {
      // Sits inside the callback, so a press is not tracked before the booking is open.
      trackActionForAdobe({ action });
      navigateTo({
        pathname: RouteConstants.reservationLocationPolicyDetail,
        params: { policyCode, locationId, useReservationPolicies: 'true' },
      });
    });
  return {
    goToDriverLicensePolicy: openPolicy('LRQ', AnalyticsAction.resConfirmDriverLicense),
    goToPaymentMethodsPolicy: openPolicy('PYMT', AnalyticsAction.resConfirmLocationForm),
    goToPolicies: whenOpen(() => {
      trackActionForAdobe({ action: AnalyticsAction.resConfirmRentalPolicy });
      navigateTo({
        pathname: RouteConstants.reservationLocationPolicy,
        params: { locationId, useReservationPolicies: 'true' },
      });
    }),
  };
}
