/*
 * Gathers what the welcome banner needs: login state, first name and points from the store, and
 * two ways to navigate.
 */
import { RouteConstants } from '@/foundation/constants';
import { useAppSelector } from '@/foundation/use-app-selector';
import { navigateTo } from '@/navigation';
import { getMemberFirstName, getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';

export function useWelcomeBanner() {
  // All three selectors run for guests too, since hooks must not depend on a condition. Check
  // isUserLoggedIn before using name or points.
  return {
    isUserLoggedIn: useAppSelector(tovoLoginStatus),
    memberFirstName: useAppSelector(getMemberFirstName),
    memberLoyaltyPoints: useAppSelector(getMemberLoyaltyPoints),
    signInClicked: () => navigateTo({ pathname: RouteConstants.authSignIn }),
    onPressAuthBanner: () => navigateTo({ pathname: RouteConstants.profileScreen }),
  };
}
