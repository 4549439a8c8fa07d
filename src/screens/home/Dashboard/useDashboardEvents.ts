import { useEffect } from 'react';

import { IsFromOptions, RouteConstants } from '@/foundation/constants';
import { getStorageString, setStorageString } from '@/foundation/storage';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { openNotificationRoute } from '@/notifications';
import { onGeofenceTap } from '@/platform/geofences';
import { selectIsAppOpenFromNotification } from '@/state/selectors/app-ui';
import { setJoinedKPlusFrom } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/** Where the phone keeps the notice whose tap started the app. */
const GEOFENCE_KEY = 'GEOFENCE_NOTIFICATION_ID';

/** Goes on to what the user came for: a notification, a notice of arrival, or joining Kovara Plus. */
export function useDashboardEvents(): void {
  const isOpenFromNotification = useAppSelector(selectIsAppOpenFromNotification);
  useEffect(() => {
    if (isOpenFromNotification) navigateTo({ pathname: RouteConstants.localNotification });
  }, [isOpenFromNotification]);

  useEffect(() => {
    const waiting = getStorageString(GEOFENCE_KEY);
    if (waiting) openGeofenceNotice(waiting);
    return onGeofenceTap(openGeofenceNotice);
  }, []);

  const { joinNow } = useLocalRouteParams<'dashboard'>();
  useEffect(() => {
    if (joinNow !== 'true') return;
    setJoinedKPlusFrom(IsFromOptions.dashboard);
    navigateTo({ pathname: RouteConstants.enrollmentStep1 });
  }, [joinNow]);
}

function openGeofenceNotice(id: string): void {
  setStorageString(GEOFENCE_KEY, '');
  openNotificationRoute({ id, data: {} });
}
