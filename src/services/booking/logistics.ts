import type { Reservation } from '@/client-library/records';
import { isCollectionEqualToDelivery } from '@/state/formatters/delivery';
import { globalState } from '@/state/global-store';
import {
  selectDeliveryCollectionInfo,
  selectIsFromAnotherRes,
  selectShouldIncludeCollection,
  selectShouldIncludeDelivery,
} from '@/state/selectors/app-ui';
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

/** Who repeats a booking has chosen what of it to take along. */
function wantedSides() {
  const state = globalState();
  const isAll = !selectIsFromAnotherRes(state);
  return {
    delivery: isAll || selectShouldIncludeDelivery(state),
    collection: isAll || selectShouldIncludeCollection(state),
  };
}

const isSame = (a: Logistics, b: Logistics): boolean => JSON.stringify(a) === JSON.stringify(b);
