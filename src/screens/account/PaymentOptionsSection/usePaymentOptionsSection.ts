/*
 * Connects the payment section to the store, to analytics and to navigation. It reads the payment
 * methods and the user's region, sorts both lists by the same rule and returns them with the
 * handlers for editing and adding.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { isUserInCorporateRegion } from '@/foundation/locale';
import { navigateTo } from '@/navigation';
import { selectPaymentMethods } from '@/state/selectors/profile-session';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { sortByPreferredAndAlias } from '../payment-methods/sort';

export function usePaymentOptionsSection() {
  const { hasPaymentMethods, billingNumbers, creditCards } = useAppSelector(selectPaymentMethods);
  // Read through the store hook, so a change of region redraws the section and updates what it
  // offers.
  const region = useAppSelector(selectUserRegion);
  return {
    hasPaymentMethods,
    billingNumbers: sortByPreferredAndAlias(billingNumbers),
    creditCards: sortByPreferredAndAlias(creditCards),
    /** Elsewhere the profile only shows what it holds. */
    shouldAddPayment: isUserInCorporateRegion(region),
    // Both handlers report the action first and then leave for the other screen.
    onPressEditPaymentMethods: () => {
      trackActionForAdobe({ action: AnalyticsAction.profileEditPaymentMethod });
      navigateTo({ pathname: RouteConstants.editPaymentMethods });
    },
    onPressAddPaymentMethods: () => {
      trackActionForAdobe({ action: AnalyticsAction.profileAddPaymentMethod });
      navigateTo({ pathname: RouteConstants.addPaymentMethods });
    },
  };
}
