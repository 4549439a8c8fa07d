import { carClassState } from '@/client-library/actions/reservations/car-class';
import { chosenExtras } from '@/client-library/actions/reservations/extras';
import { canPrepay } from '@/state/formatters/vehicle-class';
import { globalDispatch, globalState } from '@/state/global-store';
import { key, recordAt, type Selector } from '@/state/selecting';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectMembersAgeEntry } from '@/state/selectors/initiate';
import {
  selectInitiateRequestRenterAge,
  selectSessionRenterAge,
} from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectVehicleAndUpdateRes } from '../calls/booking';
import { isSilentFailure } from '../errors';
import { priceChosenExtras } from './car-changes';
import { listLostExtras } from './lost-extras';
import { initiateReservation } from './reservation';
import { createVehicleFilter } from './vehicle-list-filter';

const selectChosenCar = recordAt(key('nuvi.ui.reservations.car_class'));

/**
 * Whether the booking in the session was begun with another age than that of the member who is signed in by now. The
 * server would book with the old one, so nothing may be booked until `bookAtMembersAge` has settled it. Whoever has left
 * the wait for that can have a booking without the car.
 */
export const selectIsAgeOpen: Selector<boolean> = state => {
  const age = selectMembersAgeEntry(state);
  const begunWith = selectSessionRenterAge(state);
  const { carClassDetails, confirmationNumber } = selectReservationSession(state);
  if (age === undefined || begunWith === undefined || confirmationNumber) return false;
  if (!carClassDetails && selectChosenCar(state).code) return true;
  // The server may name an age otherwise than it was sent.
  const isSent = Number(selectInitiateRequestRenterAge(state)) === age;
  return Number(begunWith) !== age && !isSent;
};

/** What a booking became with another age. */
export interface Repriced {
  /** "£180.00", when it is another one than before. */
  newTotal?: string;
  /** The names of what can't be had again. */
  lost: string[];
  /** Why. */
  failure?: unknown;
}

/**
 * Begins the booking again with the age of the member, and then chooses the same car, way to pay and extras, which the
 * server has dropped. Fails when the booking can't begin with it: then the server still has the old one.
 */
export async function bookAtMembersAge(): Promise<Repriced> {
  const state = globalState();
  const before = selectReservationSession(state);
  const { carClassDetails: booked } = before;
  // Whoever leaves in the middle finds it with the next try.
  if (booked) {
    const { prepaySelected: prepay_selected, carClassRedemptionDayCount: redemption_day_count } = before;
    const code = booked.selected_car_class_code ?? booked.code;
    globalDispatch(
      carClassState.set(null, { code, name: booked.name, prepay_selected, redemption_day_count }),
    );
  }

  const { session } = await initiateReservation({
    payload: {
      // The form has handed these on since.
      travel_purpose: before.travelPurpose,
      additional_information: selectCommitState(state)?.additional_information,
    },
    resetOpts: { cleanDriverProfile: false },
  });
  const offered = session?.prax?.reservation?.car_classes ?? [];
  // The list of cars may lie below, and shows those of before.
  createVehicleFilter(offered);

  const car = selectChosenCar(globalState());
  if (!car.code) return { lost: [] };
  const vehicle = offered.find(({ code }) => code === car.code);
  const extras = chosenExtras(globalState());
  let failure: unknown;
  try {
    if (vehicle && (!car.prepay_selected || canPrepay(vehicle))) {
      await selectVehicleAndUpdateRes({ ...vehicle, ...car }, false);
      if (listLostExtras(extras).length > 0) await priceChosenExtras();
    }
  } catch (reason) {
    if (isSilentFailure(reason)) throw reason;
    failure = reason;
  }

  const after = selectReservationSession(globalState());
  if (!after.carClassDetails) {
    globalDispatch(carClassState.unset());
    return { lost: [car.name ?? ''], failure };
  }
  const total = after.reservationTotalAmount;
  return {
    newTotal: total === before.reservationTotalAmount ? undefined : total,
    lost: listLostExtras(extras),
    failure,
  };
}
