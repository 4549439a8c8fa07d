import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import {
  Permissions,
  requestBackgroundLocationPermission,
  requestForegroundLocationPermission,
  requestNotificationPermission,
} from '@/foundation/device';
import {
  setArrivalAssistanceEnabled,
  setNotificationPermissionStatus,
  setShouldShowNotificationPrompt,
  shouldShowNotificationPrompt,
} from '@/foundation/preferences';
import { asyncHideModal, showModal } from '@/state/app-slices';

/** Asks for notifications and for the position, once on this phone. */
export function useDashboardPermissions() {
  const scrollRef = useRef<ScrollView>(null);
  const [showNotificationPrompt, setShowNotificationPrompt] = useState(shouldShowNotificationPrompt);

  // The settings can bring the request back.
  const start = useCallback(() => {
    setShowNotificationPrompt(shouldShowNotificationPrompt());
    scrollRef.current?.scrollTo({ y: 0 });
  }, []);
  useFocusEffect(start);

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
