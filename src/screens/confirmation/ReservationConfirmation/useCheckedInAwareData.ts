/*
 * Gives the confirmation page one shape for the rental, whichever source it comes from. Both the
 * booking and the check-in ticket are read from the store, and the checked-in flag decides which
 * of them fills extras, charge type and car class. The times come from a selector of their own and
 * are passed on unchanged in both cases.
 */
import type { ImageTemplate, VehicleClassDetails } from '@/client-library/records';
import type { PricedClass } from '@/components/RentalCost/useRentalCost';
import { getFormattedReservationExtras, type FormattedExtras } from '@/state/formatters/reservation';
import { checkVehicleEligibleForPromotion } from '@/state/formatters/vehicle-categories';
import { selectCheckInCarClass, selectCheckInExtras } from '@/state/selectors/check-in-session';
import {
  selectCheckedInAwarePickReturnTimes,
  selectCheckInVehicleChargeType,
  type RentalTimes,
} from '@/state/selectors/checked-in-aware';
import { selectIsReservationCheckedIn } from '@/state/selectors/commit-state';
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
  // The selectors are all read before the branch, since hooks have to run in the same order on
  // each render, also when check-in happens while the page is open.
  const times = useAppSelector(selectCheckedInAwarePickReturnTimes);
  const isCheckedIn = useAppSelector(selectIsReservationCheckedIn);
  const ticketExtras = useAppSelector(selectCheckInExtras);
  const ticketChargeType = useAppSelector(selectCheckInVehicleChargeType);
  const ticketClass = useAppSelector(selectCheckInCarClass);
  const booked = useAppSelector(selectReservationSession);
  if (isCheckedIn) {
    // Ticket extras are still raw and get formatted here, while those of the booking session come
    // formatted already. A checked-in rental is never marked for the promotion, whatever its
    // class.
    return {
      ...times,
      formattedExtras: getFormattedReservationExtras(ticketExtras),
      chargeType: ticketChargeType,
      carClassDetails: ticketClass,
      isPromotionApplicable: false,
    };
  }
  const { formattedExtras, chargeType, carClassDetails } = booked;
  // A booking without a class is checked as an empty object, while carClassDetails itself stays
  // undefined in the result.
  return {
    ...times,
    formattedExtras,
    chargeType,
    carClassDetails,
    isPromotionApplicable: checkVehicleEligibleForPromotion(carClassDetails ?? {}),
  };
}
