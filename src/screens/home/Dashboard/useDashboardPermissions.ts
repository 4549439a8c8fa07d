import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import {
  getBackgroundLocationPermission,
  Permissions,
  requestBackgroundLocationPermission,
  requestForegroundLocationPermission,
  requestNotificationPermission,
} from '@/foundation/device';
import {
  isArrivalAssistanceEnabled,
  isNotificationAllowed,
  setArrivalAssistanceEnabled,
  setNotificationPermissionStatus,
  setShouldShowNotificationPrompt,
  shouldShowNotificationPrompt,
} from '@/foundation/preferences';
import { isPermissionGranted, KNotification } from '@/notifications';
import { defaultCatcher } from '@/services/errors';
import { asyncHideModal, showModal } from '@/state/app-slices';

/** Asks for notifications and for the position, once on this phone, and once more when it has taken them back. */
export function useDashboardPermissions() {
  const scrollRef = useRef<ScrollView>(null);
  const [showNotificationPrompt, setShowNotificationPrompt] = useState(shouldShowNotificationPrompt);

  // The settings can bring the request back.
  const start = useCallback(() => {
    setShowNotificationPrompt(shouldShowNotificationPrompt());
    scrollRef.current?.scrollTo({ y: 0 });
  }, []);
  useFocusEffect(start);
  useEffect(() => {
    takeLosses()
      .then(hasLost => hasLost && setShowNotificationPrompt(true))
      .catch(defaultCatcher('the lost permissions'));
  }, []);

  return {
    scrollRef,
    showNotificationPrompt,
    requestNotificationAndLocationPermissions: async () => {
      await requestNotificationAndLocation();
      setShouldShowNotificationPrompt(false);
      start();
    },
    onRequestBackgroundPermission: requestBackgroundLocation,
  };
}

/**
 * After some months without the app, Android takes its permissions back. What needed them is off from then on, and the
 * request shows again. True when something was lost.
 */
async function takeLosses(): Promise<boolean> {
  const hasLostNotices = isNotificationAllowed() && !(await isPermissionGranted());
  const hasLostPosition =
    isArrivalAssistanceEnabled() && (await getBackgroundLocationPermission()).status !== 'granted';
  if (hasLostNotices) setNotificationPermissionStatus(Permissions.unknown);
  if (hasLostPosition) {
    setArrivalAssistanceEnabled(false);
    KNotification.stopWatching();
  }
  if (hasLostNotices || hasLostPosition) setShouldShowNotificationPrompt(true);
  return hasLostNotices || hasLostPosition;
}

/** Each is asked for only when the one before was granted. */
async function requestNotificationAndLocation(): Promise<void> {
  const isAllowed = (await requestNotificationPermission()) === 'granted';
  setNotificationPermissionStatus(isAllowed ? Permissions.granted : Permissions.denied);
  if (!isAllowed) return;
  const { status } = await requestForegroundLocationPermission();
  // Before the phone asks for the position at all times, the app has to say why.
  if (status === 'granted') showModal(ModalIds.dashboardLocationPermission);
  else refuseLocation();
}

async function requestBackgroundLocation(): Promise<void> {
  await asyncHideModal(ModalIds.dashboardLocationPermission);
  const { status } = await requestBackgroundLocationPermission();
  if (status !== 'granted') return refuseLocation();
  setArrivalAssistanceEnabled(true);
  trackActionForAdobe({ action: AnalyticsAction.homeRequestNotifciationsOn });
}

function refuseLocation(): void {
  trackActionForAdobe({ action: AnalyticsAction.homeRequestNotifciationsOff });
  showModal(ModalIds.locationBGPermissionUnavailable);
}
