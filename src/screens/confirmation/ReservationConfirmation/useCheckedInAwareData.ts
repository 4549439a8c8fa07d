import type { ImageTemplate, VehicleClassDetails } from '@/client-library/records';
import type { PricedClass } from '@/components/RentalCost/useRentalCost';
import type { FormattedExtras } from '@/state/formatters/reservation';
import { selectCheckedInAwarePickReturnTimes, type RentalTimes } from '@/state/selectors/checked-in-aware';
import { selectIsPromotionApplicable } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** Bookings have pictures by view, check-in tickets a single one. */
export type RentedClass = PricedClass &
  Partial<Pick<VehicleClassDetails, 'code' | 'name' | 'make_model_or_similar_text' | 'images'>> & {
    image?: ImageTemplate;
  };

export interface CheckedInAwareData extends RentalTimes {
  formattedExtras: FormattedExtras;
  chargeType: string;
  carClassDetails?: RentedClass;
  isPromotionApplicable: boolean;
}

/** What is rented: as booked or, once the renter is checked in, as the check-in ticket has it. */
export function useCheckedInAwareData(): CheckedInAwareData {
  const { formattedExtras, chargeType, carClassDetails } = useAppSelector(selectReservationSession);
  const { pickUpTime, returnTime, pickUpTimeUtc } = useAppSelector(selectCheckedInAwarePickReturnTimes);
  const isPromotionApplicable = useAppSelector(selectIsPromotionApplicable);
  return {
    pickUpTime,
    returnTime,
    pickUpTimeUtc,
    formattedExtras,
    chargeType,
    carClassDetails,
    isPromotionApplicable,
  };
}
