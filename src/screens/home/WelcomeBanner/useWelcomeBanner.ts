import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { selectLoyaltyPointsText } from '@/state/selectors/loyalty';
import { getMemberFirstName } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useWelcomeBanner() {
  return {
    isUserLoggedIn: useAppSelector(tovoLoginStatus),
    memberFirstName: useAppSelector(getMemberFirstName),
    memberLoyaltyPoints: useAppSelector(selectLoyaltyPointsText),
    signInClicked: () => navigateTo({ pathname: RouteConstants.authSignIn }),
    onPressAuthBanner: () => navigateTo({ pathname: RouteConstants.profileScreen }),
  };
}
