/*
 * Supplies the preferences screen with session facts and button handlers, and decides when two
 * modals show. The e-mail question is tried through `useOnceInFocus`, keyed by the contact's flag.
 * The DNR notice waits on a timer that needs focus, the sign-in parameter and the DNR error
 * together. Showing it clears the parameter, which ends its own condition.
 */
import { useIsFocused } from 'expo-router';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { IsFromOptions, ModalIds, RouteConstants } from '@/foundation/constants';
import { isEmailDue } from '@/hooks/profile-lock';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useTimeout } from '@/hooks/useTimeout';
import { navigateTo, setRouteParams, useLocalRouteParams } from '@/navigation';
import { hideModal, showModal } from '@/state/app-slices';
import { selectContactInformation, selectDNRError } from '@/state/selectors/profile-session';
import { selectDNR } from '@/state/selectors/support';
import { selectHasMember } from '@/state/session-gate';
import { setJoinedKPlusFrom } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/** The question for an e-mail address may show first, then this takes its place. */
const DNR_NOTICE_MS = 200;

export function useAppPreferences() {
  const { isSignInStatusChange } = useLocalRouteParams<'appPreferences'>();
  const { shouldUpdateEmail } = useAppSelector(selectContactInformation);
  const mayNotRent = useAppSelector(selectDNRError);

  useOnceInFocus(String(shouldUpdateEmail), () => {
    if (isEmailDue()) showModal(ModalIds.dupeEmailAppSettings);
  });
  // `useIsFocused()` has to stay first: behind an `&&` that can stop early, the hook would be
  // skipped in some renders.
  const isNoticeDue = useIsFocused() && !!isSignInStatusChange && mayNotRent;
  useTimeout(
    () => {
      showModal(ModalIds.appPreferenceDnrError);
      // While the parameter stayed, coming back to the screen would make the notice due again.
      setRouteParams(RouteConstants.appPreferences, { isSignInStatusChange: undefined });
    },
    isNoticeDue ? DNR_NOTICE_MS : null,
  );

  return {
    isLoggedIn: useAppSelector(selectHasMember),
    contactDNR: useAppSelector(selectDNR),
    handleJoinNowClicked: () => {
      setJoinedKPlusFrom(IsFromOptions.appSettings);
      trackActionForAdobe({ action: AnalyticsAction.appSettingsJoinKPlus });
      navigateTo({ pathname: RouteConstants.enrollmentStep1 });
    },
    handleSignInClicked: () =>
      navigateTo({
        pathname: RouteConstants.authSignIn,
        params: { lastPage: RouteConstants.appPreferences },
      }),
    onDNRContinuePressed: () => hideModal(ModalIds.appPreferenceDnrError),
  };
}
