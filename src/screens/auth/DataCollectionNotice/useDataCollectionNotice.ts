import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { AnalyticsAction, setUserInteractedWithOneTrustBanner, trackActionForAdobe } from '@/analytics';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { RouteConstants } from '@/foundation/constants';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import {
  dismissToDashboard,
  dismissToScreen,
  navigateTo,
  resetRoutesToDashboard,
  useLocalRouteParams,
} from '@/navigation';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** Both answers confirm the choice that the user has made before, or that holds until they make one. */
export function useDataCollectionNotice() {
  const navigation = useNavigation();
  const { nextPath, from } = useLocalRouteParams<'dataCollectionNotice'>();
  const isJoining = nextPath === RouteConstants.enrollmentStep1;
  // The dashboard leads on from there, so that there is a way back to it.
  const join = () => dismissToScreen({ pathname: RouteConstants.dashboard, params: { joinNow: 'true' } });

  const goOn = () => {
    if (from === RouteConstants.onboarding) {
      resetRoutesToDashboard({ navigation, params: { isSignInStatusChange: 'true' } });
    } else if (isJoining) {
      join();
    } else {
      dismissToDashboard();
    }
  };

  // What lies below in this stack is for guests, such as the form of whoever has just signed in. Going on without an
  // answer confirms nothing: the notice comes back with the next start.
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const isDoneWithBelow = isSignedIn && (navigation.getState()?.index ?? 0) > 0;
  useNativeBackHandler(isDoneWithBelow, () => {
    if (isDoneWithBelow) goOn();
    return isDoneWithBelow;
  });

  const isMounted = useIsMounted();
  const [isSaving, setIsSaving] = useState(false);
  const answer = useOneAtATime(async (action: string, then: () => void) => {
    setIsSaving(true);
    // Takes seconds when the recording of sessions, which follows the choice, gives no answer.
    await setUserInteractedWithOneTrustBanner();
    setIsSaving(false);
    trackActionForAdobe({ action });
    // The back key may have led them on already.
    if (isMounted.current) then();
  });

  return {
    isSaving,
    handleContinue: () => answer(AnalyticsAction.dataCollectionConsentContinue, goOn),

    handleChangePrivacySettings: () =>
      answer(AnalyticsAction.dataCollectionConsentChangeSettings, () => {
        if (isJoining) return join();
        navigateTo({ pathname: RouteConstants.privacyOptions, params: { backAction: nextPath } });
      }),
  };
}
