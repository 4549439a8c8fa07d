/*
 * Combines two flags of the contract with the purpose of the trip, all read from the store; the
 * section shows only if all three allow it.
 */
import { TravelPurposeConstants } from '@/state/constants/booking';
import { selectContractInfoForPaymentSection } from '@/state/selectors/contract';
import { selectSessionTravelPurpose } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** Whether the account of this booking may be billed. */
export function useShouldDisplayPaymentSection(): boolean {
  const { hasAdditionalBenefits, acceptsBilling } = useAppSelector(selectContractInfoForPaymentSection);
  const purpose = useAppSelector(selectSessionTravelPurpose);
  // A purpose that is not set counts as business.
  const isOnBusiness = !purpose || purpose === TravelPurposeConstants.BUSINESS;
  return isOnBusiness && hasAdditionalBenefits && acceptsBilling;
}
