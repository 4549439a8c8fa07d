import { RouteConstants } from '@/foundation/constants';
import type { Selector } from '@/state/selecting';
import { selectInitiatePickupLocationId } from '@/state/selectors/initiate';
import { selectVehicleClasses } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';

const nothing: Selector<boolean> = () => true;
const hasCar: Selector<boolean> = state => selectReservationSession(state).carClassDetails !== undefined;
const hasCars: Selector<boolean> = state => selectVehicleClasses(state).length > 0 || hasCar(state);
const isBooked: Selector<boolean> = state => Boolean(selectReservationSession(state).confirmationNumber);
/** Where the trip begins is chosen first. */
const isBegun: Selector<boolean> = state => selectInitiatePickupLocationId(state) !== '' || hasCars(state);

const needed: Partial<Record<string, Selector<boolean>>> = {
  [RouteConstants.ldtScreen]: nothing,
  [RouteConstants.locationSearch]: nothing,
  [RouteConstants.map]: nothing,
  [RouteConstants.locationDetails]: nothing,
  [RouteConstants.calendar]: nothing,
  [RouteConstants.timePickerScreen]: nothing,
  [RouteConstants.filterByVehicleClass]: nothing,
  [RouteConstants.startAnotherReservation]: nothing,
  [RouteConstants.reservationPrivacyWebViewModal]: nothing,
  [RouteConstants.reservationSMSWebviewModal]: nothing,
  [RouteConstants.cidPinAuthentication]: isBegun,
  [RouteConstants.contractAdditionalInformation]: isBegun,
  [RouteConstants.vehicleClass]: hasCars,
  [RouteConstants.vehicleFilters]: hasCars,
  [RouteConstants.vehicleClassDetails]: hasCars,
  [RouteConstants.vehicleClassRentalTerms]: hasCars,
  [RouteConstants.passengerVanTerms]: hasCars,
  [RouteConstants.sippPolicyRequirement]: hasCars,
  [RouteConstants.selectPaymentOption]: hasCars,
  [RouteConstants.redeemPointsScreen]: hasCars,
  [RouteConstants.prepayPolicies]: hasCars,
  [RouteConstants.taxesAndFees]: hasCars,
  [RouteConstants.accountTermsAndConditions]: hasCars,
  [RouteConstants.reservationConfirmation]: isBooked,
};

/** What a page of the booking can't do without: a chosen car, unless it comes before that. */
export const neededFor = (route: string): Selector<boolean> => needed[route] ?? hasCar;
