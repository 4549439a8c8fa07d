import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useClearModify } from '@/components/ReservationHeader/useClearModify';
import { RouteConstants } from '@/foundation/constants';
import { setRouteParams, useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { takeOverLogistics } from '@/services/booking/logistics';
import { resumeModification } from '@/services/booking/reservation';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { clearDeliveryCollection } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** On this screen the change of a booking begins, and ends when somebody goes back from it. */
export function useChangeOfBooking(): void {
  const params = useLocalRouteParams<'reviewAndReserve'>();
  const isModifying = useAppSelector(selectModifyReservation);
  const [first] = useState({
    params,
    isStart: isModifying && params.lastPage === RouteConstants.reservationConfirmation,
  });
  const clearModify = useClearModify();
  useNativeBackHandler(first.isStart, () => {
    if (first.isStart) void clearModify();
    return first.isStart;
  });

  // Whoever returns from the payment has dropped them, and the header would leave the change open at the server.
  const restoreParams = useEffectEvent(() => {
    if (first.isStart && !params.lastPage) setRouteParams(RouteConstants.reviewAndReserve, first.params);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) restoreParams();
  }, [isFocused]);

  useEffect(resumeModification, []);

  const { vehicleLogistics } = useAppSelector(selectReservationSession);
  const isSeeded = useRef(false);
  useEffect(() => {
    takeOverLogistics(vehicleLogistics, first.isStart && !isSeeded.current);
    isSeeded.current = true;
  }, [first, vehicleLogistics]);
  useEffect(() => (first.isStart ? () => void clearDeliveryCollection() : undefined), [first]);
}
