/*
 * Ties the change of a booking to the life of the review screen. The first render settles whether
 * this visit starts the change, and that answer governs the back button, the first takeover of the
 * logistics and the clearing on leaving. Going back aborts the change under a loader and then
 * returns to the confirmation.
 */
import { use, useEffect, useRef, useState } from 'react';

import { useHeaderButtons } from '@/components/ReservationHeader/useHeaderButtons';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { NavigationHistoryContext } from '@/hooks/navigation-history';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToScreen, navigateBack, useLocalRouteParams } from '@/navigation';
import { takeOverLogistics } from '@/services/booking/logistics';
import { modifyAbort, resumeModification } from '@/services/booking/reservation';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { clearDeliveryCollection, clearPreviousSelectedLocation } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** On this screen the change of a booking begins, and ends when somebody goes back from it. */
export function useChangeOfBooking(): void {
  const { lastPage } = useLocalRouteParams<'reviewAndReserve'>();
  const isModifying = useAppSelector(selectModifyReservation);
  // State without a setter freezes the first answer. Otherwise aborting, which ends the change,
  // could turn it to false while the screen is still there.
  const [isStart] = useState(isModifying && lastPage === RouteConstants.reservationConfirmation);
  const clearModify = useClearModify();
  useHeaderButtons({ onBack: isStart ? clearModify : undefined });

  useEffect(resumeModification, []);

  const { vehicleLogistics } = useAppSelector(selectReservationSession);
  const isSeeded = useRef(false);
  useEffect(() => {
    // The second argument is true once at most, on the first run of a visit that starts the
    // change. When the logistics of the session change later, they are passed with false. A ref
    // keeps this mark without causing a render.
    takeOverLogistics(vehicleLogistics, isStart && !isSeeded.current);
    isSeeded.current = true;
  }, [isStart, vehicleLogistics]);
  // Does nothing on mounting; the returned function clears delivery and collection when the screen
  // goes away. Visits that do not start a change leave them alone.
  useEffect(() => (isStart ? () => void clearDeliveryCollection() : undefined), [isStart]);
}

/** Gives the change up, and goes back to the booking. After a failure the screen stays. */
function useClearModify(): () => Promise<void> {
  const { history } = use(NavigationHistoryContext);
  const underLoader = useCallUnderLoader({ loader: ModalIds.headerLoader });
  return () =>
    underLoader(async () => {
      clearPreviousSelectedLocation();
      await modifyAbort();
      // The way back is returned as a function for the loader to run. If modifyAbort throws, this
      // line is not reached, and so the screen stays.
      return () => {
        const pathname = RouteConstants.reservationConfirmation;
        // After a reload the booking no longer lies below.
        if (history.includes(pathname)) navigateBack();
        else dismissToScreen({ pathname });
      };
    });
}
