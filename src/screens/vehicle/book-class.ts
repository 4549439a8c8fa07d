import type { VehicleClass } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { onKeptTerms } from '@/services/booking/choose-class';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { setSelectedCarCode } from '@/state/slices/booking';

interface WayToBook {
  /** The renter has to accept it first. */
  policyCode?: string;
  /** The renter chooses whether to pay now or later. */
  isPaymentAsked: boolean;
}

/** Leads to what the renter has to say first, or books the class at the server and leads on to the extras. */
export function bookClass(
  vehicle: VehicleClass,
  { policyCode, isPaymentAsked }: WayToBook,
  underLoader: CallUnderLoader,
): void {
  if (policyCode) {
    setSelectedCarCode(vehicle.code);
    return navigateTo({ pathname: RouteConstants.sippPolicyRequirement, params: { policyCode } });
  }
  if (isPaymentAsked) {
    setSelectedCarCode(vehicle.code);
    return navigateTo({ pathname: RouteConstants.selectPaymentOption });
  }
  void underLoader(async whileHere => {
    await whileHere(selectVehicleAndUpdateRes(onKeptTerms(vehicle)));
    setSelectedCarCode(vehicle.code);
    return () => navigateTo({ pathname: RouteConstants.vehicleExtras });
  });
}
