import { useEffect } from 'react';

import { ModalIds } from '@/foundation/constants';
import { dismissToDashboard, navigateReplace } from '@/navigation';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { selectNotificationTripId, selectNotificationType } from '@/state/selectors/app-ui';
import { clearNotificationData } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { findPage } from './find-page';

/** Leads to the page of the notification that was pressed last, or home. */
export function useLocalNotification(): void {
  const type = useAppSelector(selectNotificationType);
  const tripId = useAppSelector(selectNotificationTripId);

  useEffect(() => () => void clearNotificationData(), []);
  useEffect(() => {
    let isOver = false;
    const open = async () => {
      try {
        const page = await findPage(type, tripId);
        if (isOver) return;
        // Nobody should come back to a page that only leads on.
        if (page) navigateReplace(page);
        else dismissToDashboard();
      } catch (error) {
        if (isOver) return;
        if (isApiError(error)) showModal(ModalIds.defaultError, error.message);
        else dismissToDashboard();
      }
    };
    // The screen before this one cancels its calls when it is left. That comes later, and would take those from here too.
    const start = setTimeout(() => void open());
    // People leave, or press another notification while the page of this one is being found.
    return () => {
      isOver = true;
      clearTimeout(start);
    };
  }, [type, tripId]);
}
