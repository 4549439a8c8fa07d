import type { Reservation } from '@/client-library/records';
import { isCollectionEqualToDelivery } from '@/state/formatters/delivery';
import { globalState } from '@/state/global-store';
import {
  selectDeliveryCollectionInfo,
  selectIsFromAnotherRes,
  selectShouldIncludeCollection,
  selectShouldIncludeDelivery,
} from '@/state/selectors/app-ui';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import * as slices from '@/state/slices/booking';

type Logistics = Reservation['vehicle_logistics'];

/**
 * Fills in where the car goes as the reservation in the session has it. Each answer of the server repeats that, so it
 * counts only when it is new: else it would undo what the renter has changed. At the start of a change it counts alone.
 */
export function takeOverLogistics(ofSession: Logistics, isStartOfChange = false): void {
  if (isStartOfChange) slices.clearDeliveryCollection();
  const { takenOver } = selectDeliveryCollectionInfo(globalState());
  if (!ofSession || isSame(ofSession, takenOver)) return;

  const { delivery_info: delivery, collection_info: collection } = ofSession;
  const isWanted = wantedSides();
  if (isWanted.delivery) slices.setDelivery(delivery);
  if (isWanted.collection) slices.setCollection(collection);
  if (isWanted.delivery && isWanted.collection) {
    slices.setIsCollectionSameAsDelivery(isCollectionEqualToDelivery(delivery, collection));
  }
  slices.setTakenOverLogistics(ofSession);
}

/**
 * Who changes a booking keeps all of it, and who repeats one has chosen what to take along. For any other new booking
 * the server may still remember the stops of one that was given up: they are nobody's choice.
 */
function wantedSides() {
  const state = globalState();
  const isAll = selectModifyReservation(state);
  const isRepeated = selectIsFromAnotherRes(state);
  return {
    delivery: isAll || (isRepeated && selectShouldIncludeDelivery(state)),
    collection: isAll || (isRepeated && selectShouldIncludeCollection(state)),
  };
}

/** Where the booking in the session begins and ends. */
export function bookedBranchIds(): { pickup?: string; return?: string } {
  const { locationDetails, returnLocationDetails } = selectReservationSession(globalState());
  return { pickup: locationDetails?.id, return: returnLocationDetails?.id };
}

/** Once a booking has moved: another branch does not bring the car to the old address, nor fetch it there. */
export function leaveStopsOfOtherBranches(before: ReturnType<typeof bookedBranchIds>): void {
  takeOverLogistics(selectReservationSession(globalState()).vehicleLogistics);
  const now = bookedBranchIds();
  const isOther = (side: keyof typeof now) => before[side] !== undefined && before[side] !== now[side];
  const { delivery, collection } = selectDeliveryCollectionInfo(globalState());
  if (delivery && isOther('pickup')) {
    slices.setDelivery(null);
    slices.setIsDeliveryLost(true);
    slices.setIsCollectionSameAsDelivery(false);
  }
  if (collection && isOther('return')) {
    slices.setCollection(null);
    slices.setIsCollectionLost(true);
  }
}

const isSame = (a: Logistics, b: Logistics): boolean => JSON.stringify(a) === JSON.stringify(b);
