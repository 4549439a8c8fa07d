// Filled next.
import type { ContractAnswer } from '@/client-library/records';
import { unfilled } from '@/foundation/unfilled';

/** Forgets everything that a booking leaves behind. */
export const reservationClean: () => void = unfilled();
/** Forgets how to reach the driver. */
export const driverDataClean: () => void = unfilled();
export const resetVehicleFilters: () => void = unfilled();

/** After a booking has started: the answers to the contract's questions move on to what books it. */
export const clearAfterInitiate: (answers?: readonly ContractAnswer[]) => void = unfilled();

/** Gives up the change of a booking. When the server refuses, nothing is forgotten. */
export const modifyReservationDiscard: () => Promise<void> = unfilled();

/** Where nobody can book a van, branches for vans leave the lists that are kept on the phone. */
export const cleanUpStoredTruckLocations: () => void = unfilled();
