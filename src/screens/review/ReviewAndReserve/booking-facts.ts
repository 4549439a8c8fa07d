import { DifferenceTypeConst, LocationTypesForMapPin } from '@/state/constants/booking';
import { LocationTypes } from '@/state/constants/location-types';
import { selectLocationDetails } from '@/state/selectors/content';
import { selectInitiatePickupLocationId } from '@/state/selectors/initiate';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** As the branch's own record has it, and the reservation: a change of a booking has only that. */
function usePickupTypes(): (string | undefined)[] {
  const pickupId = useAppSelector(selectInitiatePickupLocationId) ?? '';
  const branch = useAppSelector(selectLocationDetails(pickupId));
  const { locationDetails } = useAppSelector(selectReservationSession);
  return [branch?.location_type, locationDetails?.location_type];
}

/** There nothing can be paid with points. */
export const useIsTruckLocation = (): boolean => usePickupTypes().includes(LocationTypesForMapPin.TRUCK);

/** There renters can arrive with a flight. */
export const useIsLocationAirport = (): boolean =>
  usePickupTypes().some(type => type?.toLowerCase() === LocationTypes.airport);

/** The member's points don't pay for a day. */
export function useShouldShowNotEnoughPoints(): boolean {
  const points = useAppSelector(getMemberLoyaltyPoints);
  const { redemptionPoints } = useAppSelector(selectReservationSession);
  return Number(redemptionPoints ?? 0) > points;
}

/** The class can be paid now as well as later. Who pays days with points would lose them by that. */
export function useShouldDisplayPrepaySwitch(): boolean {
  const { carClassDetails, carClassRedemptionDayCount } = useAppSelector(selectReservationSession);
  if (carClassRedemptionDayCount > 0) return false;
  return carClassDetails?.price_differences?.[0]?.difference_type === DifferenceTypeConst.PREPAY;
}
