import { useEffect, useState } from 'react';

import { ModalIds } from '@/foundation/constants';
import { dismissToDashboard, navigateReplace } from '@/navigation';
import { defaultErrorHandler, isApiError } from '@/services/errors';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectNotificationTripId, selectNotificationType } from '@/state/selectors/app-ui';
import { clearNotificationData } from '@/state/slices/account';
import { findPage } from './find-page';

/** Leads to the page of the notification that was pressed last, or home. */
export function useLocalNotification() {
  const [errorMessage, setErrorMessage] = useState('');

  useEffect(() => {
    let hasLeft = false;
    const open = async () => {
      const state = globalState();
      try {
        const page = await findPage(selectNotificationType(state), selectNotificationTripId(state));
        if (hasLeft) return;
        // Nobody should come back to a page that only leads on.
        if (page) navigateReplace(page);
        else dismissToDashboard();
      } catch (error) {
        if (hasLeft) return;
        if (!isApiError(error)) return dismissToDashboard();
        defaultErrorHandler(error, setErrorMessage);
        showModal(ModalIds.defaultError);
      }
    };
    // The screen before this one cancels its calls when it is left. That comes later, and would take those from here too.
    const start = setTimeout(() => void open());
    return () => {
      hasLeft = true;
      clearTimeout(start);
      clearNotificationData();
    };
  }, []);

  return {
    errorMessage,
    closeModal: () => {
      hideModal(ModalIds.defaultError);
      dismissToDashboard();
    },
  };
}
