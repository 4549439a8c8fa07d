/*
 * Connects the notification switches on the screen to one `notificationChoices` object. That
 * object reports new values through `setChanged`, and the hook hands out its methods as handlers.
 * It is asked to check at each focus, and again on a return to the app while the screen has focus.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { useIsMounted } from '@/hooks/useIsMounted';
import { onReturnToApp } from '@/hooks/return-to-app';
import { showModal } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';
import { notificationChoices, type NotificationSwitches, type Reminder } from './notification-choices';

export function useAppPreferencesNotification() {
  const isMounted = useIsMounted();
  const [changed, setChanged] = useState<NotificationSwitches>();
  // Lazy state keeps the same object across renders; a new one each time would restart both
  // effects below.
  const [choices] = useState(() => notificationChoices(setChanged, () => isMounted.current));
  // Before the first report `changed` is undefined, and the values are read directly.
  const switches = changed ?? choices.read();

  useFocusEffect(
    useCallback(() => {
      void choices.check({ isReturn: false });
      return onReturnToApp(() => void choices.check({ isReturn: true }));
    }, [choices]),
  );

  const isDisclosing = useAppSelector(selectModalVisible) === ModalIds.appPreferenceLocationPermission;
  // `closeDisclosure` is the cleanup, so it runs once the disclosure stops being the visible
  // modal, or on unmount while it still is.
  useEffect(() => (isDisclosing ? choices.closeDisclosure : undefined), [isDisclosing, choices]);

  return {
    isLoggedIn: useAppSelector(selectHasMember),
    notificationSectionExpanded: switches.notifications,
    areNotificationsAllowed: switches.areNotificationsAllowed,
    arrivalAssistanceState: switches.arrivalAssistance,
    toggleState: switches,
    updateToggleState: (reminder: Reminder) => () => choices.toggleReminder(reminder),
    onNotificationToggle: () => void choices.toggleNotifications(),
    onArrivalAssistanceToggle: () => void choices.toggleArrivalAssistance(),
    onToolTipPressed: () => {
      trackActionForAdobe({ action: AnalyticsAction.appPreferenceArrivalAssistanceTooltip });
      showModal(ModalIds.appPreferenceArrivalAssistance);
    },
    requestBackgroundPermission: () => void choices.acceptDisclosure(),
  };
}
