/*
 * Reads the member's data for the welcome banners from the store and gives them their navigation.
 * WelcomeBanner and both of its forms call it on their own, so nothing is passed down between
 * them.
 */
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { selectLoyaltyPointsText } from '@/state/selectors/loyalty';
import { getMemberFirstName } from '@/state/selectors/profile-session';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';

export function useWelcomeBanner() {
  return {
    isUserLoggedIn: useAppSelector(selectHasMember),
    memberFirstName: useAppSelector(getMemberFirstName),
    memberLoyaltyPoints: useAppSelector(selectLoyaltyPointsText),
    signInClicked: () => navigateTo({ pathname: RouteConstants.authSignIn }),
    onPressAuthBanner: () => navigateTo({ pathname: RouteConstants.profileScreen }),
  };
}
