import { carClassState } from '@/client-library/actions/reservations/car-class';
import type {
  CarClassSelection,
  Reservation,
  VehicleClass,
  WholeSessionAnswer,
} from '@/client-library/records';
import { formatDays } from '@/foundation/dates';
import { canPrepay } from '@/state/formatters/vehicle-class';
import { globalDispatch, globalState } from '@/state/global-store';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { areChangesStray } from '@/state/session-gate';
import { getCurrentSession } from '../calls/session';
import { sendOnce } from '../lost-answer';
import type { CallOptions } from '../request';
import { offerChanged } from './offer';
import { setCarClass } from './reservation';
import { presentTrip } from './terms';

/** Chooses a class on its terms: paid now or later, with so many days paid with points. */
export async function chooseClass(carClass: CarClassSelection, options?: CallOptions): Promise<Booked> {
  const { code, prepay_selected: prepay = false, redemption_day_count: days } = carClass;
  const trip = presentTrip();
  let found: Booked;
  const answer = await sendOnce({
    name: `class ${code} ${prepay} ${days || 0}`,
    matter: 'booking',
    send: quietly => setCarClass(carClass, false, { ...options, ...quietly }),
    ask: quietly => getCurrentSession(true, quietly),
    isDone: session => {
      found = bookedIn(session);
      const { redemption_day_count: redeemed = 0 } = found?.car_class_details ?? {};
      return (
        classCodeOf(found) === code && Boolean(found?.prepay_selected) === prepay && redeemed === (days || 0)
      );
    },
  });
  // A search that was given up can have come late. Nobody books its days without a word.
  if (areChangesStray() && presentTrip() !== trip) throw offerChanged(totalAndDays());
  if (answer) return answer.session?.prax?.reservation;
  // Else the call itself has kept the class.
  globalDispatch(carClassState.set(null, carClass));
  return found;
}

/** "£100.00, 6 Jul – 9 Jul" */
function totalAndDays(): string {
  const {
    reservationTotalAmount,
    pickUpTime = '',
    returnTime = '',
  } = selectReservationSession(globalState());
  return `${reservationTotalAmount}, ${formatDays(pickUpTime, returnTime)}`;
}

/**
 * A class of the list as it is chosen without a question how to pay. Whoever keeps the car of the booking also keeps
 * how it is paid: the days paid with points, or paying now.
 */
export function onKeptTerms(vehicle: VehicleClass): CarClassSelection {
  const { carClassDetails, carClassRedemptionDayCount, prepaySelected } =
    selectReservationSession(globalState());
  if (!isBookedClass(vehicle, carClassDetails)) return vehicle;
  return {
    ...vehicle,
    redemption_day_count: carClassRedemptionDayCount,
    prepay_selected: prepaySelected && canPrepay(vehicle),
  };
}

export const isBookedClass = ({ code }: VehicleClass, booked: Reservation['car_class_details']): boolean =>
  classCodeOf({ car_class_details: booked }) === code;

/** The reservation of a session, if it has one. */
export type Booked = Partial<Reservation> | undefined;

export const bookedIn = ({ prax }: Partial<WholeSessionAnswer>): Booked => prax?.reservation;
export const classCodeOf = (booked: Booked): string | undefined =>
  booked?.car_class_details?.selected_car_class_code ?? booked?.car_class_details?.code;
