import { useNavigation } from 'expo-router';

import { AnalyticsAction, setUserInteractedWithOneTrustBanner, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import {
  dismissToDashboard,
  dismissToScreen,
  navigateTo,
  resetRoutesToDashboard,
  useLocalRouteParams,
} from '@/navigation';

/** Both answers confirm the choice that the user has made before, or that holds until they make one. */
export function useDataCollectionNotice() {
  const navigation = useNavigation();
  const { nextPath, from } = useLocalRouteParams<'nextPath' | 'from'>();
  const isJoining = nextPath === RouteConstants.enrollmentStep1;
  // The dashboard leads on from there, so that there is a way back to it.
  const join = () => dismissToScreen({ pathname: RouteConstants.dashboard, params: { joinNow: 'true' } });

  const answer = useOneAtATime(async (action: string, goOn: () => void) => {
    await setUserInteractedWithOneTrustBanner();
    trackActionForAdobe({ action });
    goOn();
  });

  return {
    handleContinue: () =>
      answer(AnalyticsAction.dataCollectionConsentContinue, () => {
        if (from === RouteConstants.onboarding) {
          resetRoutesToDashboard({ navigation, params: { isSignInStatusChange: 'true' } });
        } else if (isJoining) {
          join();
        } else {
          dismissToDashboard();
        }
      }),

    handleChangePrivacySettings: () =>
      answer(AnalyticsAction.dataCollectionConsentChangeSettings, () => {
        if (isJoining) return join();
        navigateTo({ pathname: RouteConstants.privacyOptions, params: { backAction: nextPath } });
      }),
  };
}
