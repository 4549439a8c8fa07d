import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { getMemberFirstName, getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useWelcomeBanner() {
  return {
    isUserLoggedIn: useAppSelector(tovoLoginStatus),
    memberFirstName: useAppSelector(getMemberFirstName),
    memberLoyaltyPoints: useAppSelector(getMemberLoyaltyPoints),
    signInClicked: () => navigateTo({ pathname: RouteConstants.authSignIn }),
    onPressAuthBanner: () => navigateTo({ pathname: RouteConstants.profileScreen }),
  };
}
