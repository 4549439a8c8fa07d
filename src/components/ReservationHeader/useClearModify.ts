import { use } from 'react';

import { ModalIds, RouteConstants } from '@/foundation/constants';
import { NavigationHistoryContext } from '@/hooks/navigation-history';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToScreen, navigateBack } from '@/navigation';
import { modifyAbort } from '@/services/booking/reservation';
import { clearPreviousSelectedLocation } from '@/state/slices/booking';

/** Gives up the change of a booking on its first screen, and goes back to the booking. After a failure the screen stays. */
export function useClearModify(): () => Promise<void> {
  const { history } = use(NavigationHistoryContext);
  const underLoader = useCallUnderLoader({ loader: ModalIds.headerLoader });
  return () =>
    underLoader(async () => {
      clearPreviousSelectedLocation();
      await modifyAbort();
      return () => {
        const pathname = RouteConstants.reservationConfirmation;
        // After a reload the booking no longer lies below.
        if (history.includes(pathname)) navigateBack();
        else dismissToScreen({ pathname });
      };
    });
}
