import { ChargeTypeConsts, TravelPurposeConstants } from '@/state/constants/booking';
import { selectContractInfoForPaymentSection } from '@/state/selectors/contract';
import { selectChargeType, selectSessionTravelPurpose } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** Whether the account of this booking may be billed. What is paid now is paid by card. */
export function useShouldDisplayPaymentSection(): boolean {
  const { hasAdditionalBenefits, acceptsBilling } = useAppSelector(selectContractInfoForPaymentSection);
  const purpose = useAppSelector(selectSessionTravelPurpose);
  const isOnBusiness = !purpose || purpose === TravelPurposeConstants.BUSINESS;
  const isPaidNow = useAppSelector(selectChargeType) === ChargeTypeConsts.PREPAY;
  return !isPaidNow && isOnBusiness && hasAdditionalBenefits && acceptsBilling;
}
