import type { ExtraSelection } from '@/client-library/records';
import { getBookedExtras } from '@/client-library/actions/reservations/extras';
import type { Selector } from '@/state/selecting';
import { canPrepay } from '@/state/formatters/vehicle-class';
import { globalState } from '@/state/global-store';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { getMemberAge } from '@/state/selectors/profile-session';
import {
  selectExtras,
  selectInitiateRequestRenterAge,
  selectSessionRenterAge,
  tovoLoginStatus,
} from '@/state/selectors/reservation-session';
import { selectReservationSession, type ReservationSession } from '@/state/selectors/reservation-view';
import { priceChosenExtras } from './car-changes';
import { chooseClass } from './choose-class';
import { initiateReservation, setRenterAge } from './reservation';

/**
 * Guests choose an age, members are not asked. The server takes it by the value of the entry that covers it. Undefined
 * for guests, and for members without one.
 */
export const selectMembersAgeEntry: Selector<number | undefined> = state => {
  const age = tovoLoginStatus(state) ? getMemberAge(state) : undefined;
  if (age === undefined) return undefined;
  return age < 25 ? age : age < 30 ? 25 : 30;
};

/**
 * Whether the booking in the session was begun with another age than that of the member who is signed in by now. The
 * server would book with the old one, so nothing may be booked until `bookAtMembersAge` has settled it. What was agreed
 * for a booking that stands does not change with who signs in.
 */
export const selectIsAgeOpen: Selector<boolean> = state => {
  const age = selectMembersAgeEntry(state);
  const begunWith = selectSessionRenterAge(state);
  const { confirmationNumber } = selectReservationSession(state);
  if (age === undefined || begunWith === undefined || confirmationNumber) return false;
  // The server may name an age otherwise than it was sent.
  const isSent = Number(selectInitiateRequestRenterAge(state)) === age;
  return !selectModifyReservation(state) && Number(begunWith) !== age && !isSent;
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
  const renter_age = selectMembersAgeEntry(state);
  const before = selectReservationSession(state);
  const chosen = selectExtras(state);
  const extras = bookedExtras(before).filter(({ code }) => chosen[code]);

  const { session } = await initiateReservation({
    payload: {
      renter_age,
      show_redemption_rate_to_client: true,
      // The form has handed these on since.
      travel_purpose: before.travelPurpose,
      additional_information: selectCommitState(state)?.additional_information,
    },
    resetOpts: { cleanDriverProfile: false },
  });
  if (renter_age !== undefined) setRenterAge(renter_age);

  const car = before.carClassDetails;
  if (!car) return { lost: [] };
  const code = car.selected_car_class_code ?? car.code;
  const offered = session?.prax?.reservation?.car_classes?.find(vehicle => vehicle.code === code);
  const isPaidNow = before.prepaySelected ?? false;
  if (!offered || (isPaidNow && !canPrepay(offered))) return { lost: [car.name] };
  let failure: unknown;
  try {
    await chooseClass({
      ...offered,
      prepay_selected: isPaidNow,
      redemption_day_count: before.carClassRedemptionDayCount,
    });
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
