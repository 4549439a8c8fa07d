import { RouteConstants } from '@/foundation/constants';
import { globalState } from '@/state/global-store';
import type { Selector } from '@/state/selecting';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectVehicleClasses } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';

const nothing: Selector<boolean> = () => true;
const hasCar: Selector<boolean> = state => selectReservationSession(state).carClassDetails !== undefined;
const hasCars: Selector<boolean> = state => selectVehicleClasses(state).length > 0 || hasCar(state);
const isBooked: Selector<boolean> = state => Boolean(selectReservationSession(state).confirmationNumber);
/** Another booking can take the place of the one that is made: a link opens it, or it is looked up. */
const isReplaced: Selector<boolean> = state => isBooked(state) && !selectModifyReservation(state);

const needed: Partial<Record<string, Selector<boolean>>> = {
  [RouteConstants.vehicleClass]: hasCars,
  [RouteConstants.vehicleFilters]: hasCars,
  [RouteConstants.vehicleClassDetails]: hasCars,
  [RouteConstants.selectPaymentOption]: hasCars,
  [RouteConstants.redeemPointsScreen]: hasCars,
  [RouteConstants.vehicleExtras]: hasCar,
  [RouteConstants.regionMandatedCoverage]: hasCar,
  [RouteConstants.reviewAndReserve]: hasCar,
  [RouteConstants.driverDetails]: hasCar,
  [RouteConstants.flightDetailScreen]: hasCar,
  [RouteConstants.deliveryAndCollection]: hasCar,
  [RouteConstants.reservationPaymentMethod]: hasCar,
  [RouteConstants.reservationPaymentMethodWebview]: hasCar,
  [RouteConstants.reservationConfirmation]: isBooked,
};

/** What a page of the booking can't do without. Most pages explain something, or can be the first. */
export const neededFor = (route: string): Selector<boolean> => needed[route] ?? nothing;

/**
 * What takes a page away from who comes back to it: it would offer as new what is booked already. Asked as the page opens:
 * all pages of a change end with that, whatever has ended it, and a new booking may begin on some.
 */
export function endOf(route: string): Selector<boolean> | undefined {
  if (needed[route] === isBooked) return undefined;
  if (selectModifyReservation(globalState())) return state => !selectModifyReservation(state);
  return route in needed ? isReplaced : undefined;
}
