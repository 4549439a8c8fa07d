import type { ContractAnswer } from '@/client-library/records';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import type { NextStep, WhileHere } from '@/hooks/useCallUnderLoader';
import { dismissToScreen, navigateTo } from '@/navigation';
import { initiateReservation } from '@/services/booking/reservation';
import { clearAfterInitiate } from '@/services/booking/resets';
import { showModal } from '@/state/app-slices';
import { setReservationFlowStart } from '@/state/slices/booking';

/** What a contract wants to know before it shows prices. */
interface ContractPayload {
  auth_pin?: string;
  additional_information?: ContractAnswer[];
}

/** Starts the booking again, now with what its contract wants to know. The cars come next. */
export async function startWithContract(
  whileHere: WhileHere,
  payload: ContractPayload,
  answers?: readonly ContractAnswer[],
): Promise<NextStep> {
  await whileHere(initiateReservation({ payload, fullyReset: true }));
  clearAfterInitiate(answers);
  setReservationFlowStart(true);
  return () => navigateTo({ pathname: RouteConstants.vehicleClass });
}

/** The start of the booking asks, and goes on from there. */
export function askForTravelPurpose(): void {
  showModal(ModalIds.ldtTravelPurposeModal);
  dismissToScreen({ pathname: RouteConstants.ldtScreen });
}
