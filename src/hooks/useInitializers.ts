import { useEffect, useState } from 'react';

import { registerLogStorage } from '@/foundation/log';
import { clearStoredCredentials, ENROLLMENT_ENTRY_KEY } from '@/foundation/storage';
import { whenNavigationReady } from '@/navigation';
import { initNotificationHandler } from '@/notifications';
import { followUpTrip, followUpWaitingTrip } from '@/services/booking/trip-in-doubt';
import { evaluatePromotionModalStatus } from '@/services/promotion-modal';
import { autoLogin, catchUpWithSession } from '@/services/session';
import { selectMemberId } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { onReturnOfNetwork, onReturnToApp } from './return-to-app';
import { loadMissing, startApp } from './start-up';
import { useAnalyticsTrackScreen } from './useAnalyticsTrackScreen';
import { useAskForConsent } from './useAskForConsent';

/** Starts the app, and tells when screens can show. */
export function useInitializers(): boolean {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    // An enrolment that was left half-way leaves the chosen password behind.
    clearStoredCredentials(ENROLLMENT_ENTRY_KEY);
    void startApp().then(() => setIsReady(true));
    initNotificationHandler();
    const stopWatching = onReturnToApp(catchUp);
    const stopWaiting = onReturnOfNetwork(() => {
      catchUpWithSession();
      loadMissing();
    });
    const stopObeying = registerLogStorage();
    return () => {
      stopWatching();
      stopWaiting();
      stopObeying();
    };
  }, []);

  // What became of a booking shows last: the page that the app opens with may lead on first.
  useEffect(() => {
    if (isReady) whenNavigationReady(() => void followUpTrip());
  }, [isReady]);

  const memberId = useAppSelector(selectMemberId);
  useEffect(() => {
    if (isReady && memberId) whenNavigationReady(() => void followUpWaitingTrip());
  }, [isReady, memberId]);

  useAnalyticsTrackScreen(isReady);
  useAskForConsent(isReady);
  return isReady;
}

/** Whoever comes back to the app may be signed out by now, or have a promotion to see. */
function catchUp(): void {
  void autoLogin(true);
  loadMissing();
  evaluatePromotionModalStatus();
}
