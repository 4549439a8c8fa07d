import { ContractAdditionalInfoStepRouteParams, ModalIds, RouteConstants } from '@/foundation/constants';
import { dismissToScreen, navigateTo } from '@/navigation';
import { clearCommittedAdditionalInfo } from '@/services/booking/commit-state-setters';
import { showModal } from '@/state/app-slices';

// What an account can want to know before it shows prices

export function askQuestionsOfAccount(): void {
  clearCommittedAdditionalInfo();
  navigateTo({
    pathname: RouteConstants.contractAdditionalInformation,
    params: { step: ContractAdditionalInfoStepRouteParams.PRE_RATE },
  });
}

/** From a later screen: the booking's first one asks, and goes on from there. */
export function returnToAskForTravelPurpose(): void {
  showModal(ModalIds.ldtTravelPurposeModal);
  dismissToScreen({ pathname: RouteConstants.ldtScreen });
}
