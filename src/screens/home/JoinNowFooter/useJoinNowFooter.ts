/*
 * Tells the invitation whether a member is there, and sends a guest to the first step of
 * enrolment.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { IsFromOptions, RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { selectHasMember } from '@/state/session-gate';
import { setJoinedKPlusFrom } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

export function useJoinNowFooter() {
  return {
    isUserLoggedIn: useAppSelector(selectHasMember),
    joinNowClicked: () => {
      // Set before the navigation, so that the origin is already stored when the enrolment opens.
      setJoinedKPlusFrom(IsFromOptions.dashboard);
      trackActionForAdobe({ action: AnalyticsAction.homeJoinKPlus });
      navigateTo({ pathname: RouteConstants.enrollmentStep1 });
    },
  };
}
