/*
 * Opens the pages linked from a confirmation, or dials the branch. Where an action is tracked,
 * that happens before the navigation or call. The functions keep no state, so they can be used as
 * plain press handlers.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { navigateTo } from '@/navigation';

// Pages that tell more about the booking, and whom to call.

export function openKeyFacts(): void {
  trackActionForAdobe({ action: AnalyticsAction.resConfirmKeyRentalFacts });
  navigateTo({ pathname: RouteConstants.keyFactsAboutRental });
}

/**
 * This and the next one navigate without tracking an action.
 */
export const openRentalTerms = (): void => navigateTo({ pathname: RouteConstants.vehicleClassRentalTerms });
export const openPrepayTerms = (): void => navigateTo({ pathname: RouteConstants.prepayPolicies });

export function openRentalPolicies(locationId: string): void {
  trackActionForAdobe({ action: AnalyticsAction.resConfirmRentalPolicies });
  // Parameters travel as text, so the flag is the word 'true' rather than a boolean.
  navigateTo({
    pathname: RouteConstants.reservationLocationPolicy,
    params: { locationId, useReservationPolicies: 'true' },
  });
}

export function openBranch(locationId: string): void {
  trackActionForAdobe({ action: AnalyticsAction.resConfirmRentalLocation });
  navigateTo({ pathname: RouteConstants.locationDetails, params: { locationId } });
}

export function openTaxesAndFees(): void {
  trackActionForAdobe({ action: AnalyticsAction.resConfirmTaxesAndFees });
  navigateTo({
    pathname: RouteConstants.taxesAndFees,
    params: { previousScreen: RouteConstants.reservationConfirmation },
  });
}

export function callBranch(phoneNumber: string): void {
  trackActionForAdobe({ action: AnalyticsAction.resConfirmCallUs });
  // dialNumber returns a function, hence the second pair of brackets; its result is not awaited.
  void dialNumber(phoneNumber)();
}
