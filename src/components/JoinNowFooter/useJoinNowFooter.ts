/*
 * Gives a footer the login state and a handler that starts enrolment.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { IsFromOptions, RouteConstants } from '@/foundation/constants';
import { useAppSelector } from '@/foundation/use-app-selector';
import { navigateTo } from '@/navigation';
import { setJoinedKPlusFrom, tovoLoginStatus } from '@/state';

export function useJoinNowFooter() {
  return {
    isUserLoggedIn: useAppSelector(tovoLoginStatus),
    // The origin is stored before navigating, so it is already in place when the first enrolment
    // step opens.
    joinNowClicked: () => {
      setJoinedKPlusFrom(IsFromOptions.dashboard);
      trackActionForAdobe({ action: AnalyticsAction.homeJoinKPlus });
      navigateTo({ pathname: RouteConstants.enrollmentStep1 });
    },
  };
}
