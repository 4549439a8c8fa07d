import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { hasAllowedDataCollection } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { useLocalRouteParams } from '@/navigation';
import { startAssurance } from '@/platform/web-analytics';
import { globalState } from '@/state/global-store';
import { selectDeeplinkURL } from '@/state/selectors/app-ui';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { LinkTarget } from './LinkTarget';
import { useDeeplink } from './useDeeplink';

/** Links to pages of the web site that the app has too. All others lead to the dashboard. */
export function DeeplinkHandler() {
  const { filename, mcid, mmc } = useLocalRouteParams<'(deeplink)/en/'>();
  const { isRouterReady, href } = useDeeplink({ unformattedMcid: mcid, mmc });
  const isSignedIn = useAppSelector(selectHasMember);

  useFocusEffect(
    useCallback(() => {
      // The test tool of web analytics hears all that is measured, so it needs the same consent.
      if (filename === 'assurance.html' && hasAllowedDataCollection()) {
        startAssurance(selectDeeplinkURL(globalState()));
      }
    }, [filename]),
  );

  if (!isRouterReady) return null;
  if (filename !== 'account.html') return <LinkTarget {...href} />;
  return <LinkTarget pathname={isSignedIn ? RouteConstants.profileScreen : RouteConstants.authSignIn} />;
}
