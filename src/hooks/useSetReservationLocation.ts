import type { ExchangeType, RentalLocation } from '@/client-library/records';
import { clearReservationDateAndTime, setReservationInitiateLocation } from '@/services/booking/reservation';
import { TripTypesList } from '@/state/constants/action-keys';
import { selectReservationTripType } from '@/state/selectors/app-ui';
import { selectInitiatePickupLocationId, selectInitiateReturnLocationId } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';

/** Writes a chosen branch into the booking. In a round trip the return follows, unless it was chosen apart. */
export function useSetReservationLocation() {
  const pickupId = useAppSelector(selectInitiatePickupLocationId);
  const returnId = useAppSelector(selectInitiateReturnLocationId);
  const tripType = useAppSelector(selectReservationTripType);

  function findMovingSides(id: string, side: ExchangeType): ExchangeType[] {
    if (side === 'return') return returnId === id ? [] : ['return'];
    const doesReturnFollow = tripType === TripTypesList.ROUND_TRIP && (!returnId || returnId === pickupId);
    return [
      ...(pickupId === id ? [] : ['pickup' as const]),
      ...(doesReturnFollow ? ['return' as const] : []),
    ];
  }

  /** Completes when the branch is written, which may be after a call. Wait for it before leading on. */
  async function setReservationLocation(
    branch: RentalLocation,
    side: ExchangeType,
    clearDates = true,
  ): Promise<void> {
    const sides = findMovingSides(branch.id, side);
    if (clearDates) sides.forEach(moving => clearReservationDateAndTime(moving));
    // Both at once, so that the trip doesn't count as one-way in between.
    if (sides.length === 2) await setReservationInitiateLocation(branch);
    else if (sides[0]) await setReservationInitiateLocation(branch, sides[0]);
  }

  return { setReservationLocation };
}
