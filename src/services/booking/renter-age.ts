import type { ExtraSelection } from '@/client-library/records';
import { getBookedExtras } from '@/client-library/actions/reservations/extras';
import type { Selector } from '@/state/selecting';
import { canPrepay } from '@/state/formatters/vehicle-class';
import { globalState } from '@/state/global-store';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectMembersAgeEntry } from '@/state/selectors/initiate';
import {
  selectExtras,
  selectInitiateRequestRenterAge,
  selectSessionRenterAge,
} from '@/state/selectors/reservation-session';
import { selectReservationSession, type ReservationSession } from '@/state/selectors/reservation-view';
import { selectVehicleAndUpdateRes } from '../calls/booking';
import { priceChosenExtras } from './car-changes';
import { initiateReservation } from './reservation';

/**
 * Whether the booking in the session was begun with another age than that of the member who is signed in by now. The
 * server would book with the old one, so nothing may be booked until `bookAtMembersAge` has settled it.
 */
export const selectIsAgeOpen: Selector<boolean> = state => {
  const age = selectMembersAgeEntry(state);
  const begunWith = selectSessionRenterAge(state);
  const { confirmationNumber } = selectReservationSession(state);
  if (age === undefined || begunWith === undefined || confirmationNumber) return false;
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
  const chosen = selectExtras(state);
  const extras = bookedExtras(before).filter(({ code }) => chosen[code]);

  const { session } = await initiateReservation({
    payload: {
      // The form has handed these on since.
      travel_purpose: before.travelPurpose,
      additional_information: selectCommitState(state)?.additional_information,
    },
    resetOpts: { cleanDriverProfile: false },
  });

  const car = before.carClassDetails;
  if (!car) return { lost: [] };
  const code = car.selected_car_class_code ?? car.code;
  const offered = session?.prax?.reservation?.car_classes?.find(vehicle => vehicle.code === code);
  const isPaidNow = before.prepaySelected ?? false;
  if (!offered || (isPaidNow && !canPrepay(offered))) return { lost: [car.name] };
  let failure: unknown;
  try {
    const onSameTerms = {
      ...offered,
      prepay_selected: isPaidNow,
      redemption_day_count: before.carClassRedemptionDayCount,
    };
    await selectVehicleAndUpdateRes(onSameTerms, false);
    if (extras.length > 0) await priceChosenExtras();
  } catch (reason) {
    failure = reason;
  }

  const after = selectReservationSession(globalState());
  if (!after.carClassDetails) return { lost: [car.name], failure };
  const standing = new Map(bookedExtras(after).map(extra => [extra.code, extra.quantity]));
  const total = after.reservationTotalAmount;
  return {
    newTotal: total === before.reservationTotalAmount ? undefined : total,
    lost: extras
      .filter(({ code: extra, quantity }) => (standing.get(extra) ?? 0) < quantity)
      .map(({ name = '' }) => name),
    failure,
  };
}

const bookedExtras = ({ carClassDetails }: ReservationSession): ExtraSelection[] =>
  getBookedExtras({ car_class_details: carClassDetails });
