import { useSegments } from 'expo-router';
import { useEffect, useState } from 'react';

import { crashlyticsLogState, shouldShowOneTrustBanner } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { getStorageBoolean } from '@/foundation/storage';
import { navigateTo } from '@/navigation';
import { defaultCatcher } from '@/services/errors';
import { selectIsLoadingDeeplink } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

/** Asks whoever knows the app already for their consent, once after the start, when it is due. */
export function useAskForConsent(isReady: boolean): void {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    if (!isReady || !getStorageBoolean('hasOnboarded')) return;
    shouldShowOneTrustBanner().then(setIsDue, defaultCatcher('shouldShowOneTrustBanner'));
  }, [isReady]);

  // The first route and those of links only lead on. Below the notice they could not.
  const [group] = useSegments() as string[];
  const isLinkOpening = useAppSelector(selectIsLoadingDeeplink) || group === '(deeplink)';
  const canOpen = isDue && !isLinkOpening && group !== undefined;
  useEffect(() => {
    if (!canOpen) return undefined;
    // The browser takes two steps at once for one, and would forget the page that was just opened.
    const timer = setTimeout(() => {
      setIsDue(false);
      openNotice();
    });
    return () => clearTimeout(timer);
  }, [canOpen]);
}

function openNotice(): void {
  try {
    navigateTo({
      pathname: RouteConstants.dataCollectionNotice,
      params: { nextPath: RouteConstants.dashboard },
    });
  } catch (error) {
    crashlyticsLogState(`catch on navigation to dataCollectionNotice - ERROR: ${String(error)}`);
  }
}
