import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { clearDynamicParameters, evaluateAllSurveysStatus } from '@/analytics/surveys';
import { sendNewPageName } from '@/analytics/session-replay';
import { trackScreenForAdobe } from '@/analytics/view-tracking';
import { getStorageBoolean } from '@/foundation/storage';
import { removeObjectKeys } from '@/foundation/values';
import { useGlobalRouteParams } from '@/navigation/params';

const CLEAR_AFTER_MS = 100;

/** Reports each change of route, once the app has started. */
export function useAnalyticsTrackScreen(isReady: boolean): void {
  const address = usePathname();
  const params: Record<string, string | undefined> = useGlobalRouteParams();

  // New parameters alone are no new page.
  const trackScreen = useEffectEvent((screenName: string) =>
    trackScreenForAdobe(screenName, removeObjectKeys(params, ['screen', 'params'])),
  );

  useEffect(() => {
    if (!isReady) return;
    const screenName = address.replace('/', '');
    // Asked for each page: the first use begins before it is true.
    if (getStorageBoolean('hasOnboarded') && screenName !== '') {
      evaluateAllSurveysStatus();
      trackScreen(screenName);
    } else {
      clearDynamicParameters(CLEAR_AFTER_MS);
    }
    sendNewPageName(screenName);
  }, [address, isReady]);
}
