import type { ServiceArgs } from '@/client-library';
import type { CarClassSelection, ClockText, CommitRecord, ExtraSelection } from '@/client-library/records';
import { chosenExtras } from '@/client-library/actions/reservations/extras';
import { services } from '@/client-library/services';
import { CancelServicesKey } from '@/foundation/cancel-registry';
import { addToDate, getPhoneClock } from '@/foundation/dates';
import { kmLogError, LogType } from '@/foundation/log';
import { globalState } from '@/state/global-store';
import { selectIsReservationCheckedIn } from '@/state/selectors/commit-state';
import { selectUpgradeCarClassDetails } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { chooseClass } from '../booking/choose-class';
import { tellLostExtras } from '../booking/lost-extras';
import { updateReservation } from '../booking/reservation';
import { resetVehicleFilters } from '../booking/resets';
import { ReCaptchaActions } from '../bot-protection';
import { defaultCatcher, isSilentFailure } from '../errors';
import { briefly } from '../in-time';
import { performAppRequest, quietly, type CallOptions } from '../request';
import { inTurn } from '../turns';

const { solr, tovo } = services;

// Branches

export const searchLocation = (query: string, options?: CallOptions) =>
  performAppRequest(
    'reads',
    {
      service: solr.text,
      data: { endpoint: { query }, params: { includeCountries: true, includeExotics: true, dto: true } },
    },
    { ...options, cancelServiceKey: CancelServicesKey.searchLocation },
  );

interface SearchNearby {
  latitude: number;
  longitude: number;
  /** 24 when absent. */
  radiusKm?: number;
  pickupDate?: string;
  pickupTime?: string;
  dropoffDate?: string;
  dropoffTime?: string;
  /** A developer's switch: finds branches of every kind. */
  fakeTruckLocation?: boolean;
}

/** Kilometres around a place. */
export const searchLocationByCoordinates = (search: SearchNearby, options?: CallOptions) =>
  performAppRequest(
    'reads',
    {
      service: (args: ServiceArgs) => ({
        ...solr.spatial(args),
        endpoint: `spatial/${search.latitude}/${search.longitude}`,
        // The map keeps the branches itself. To keep hundreds of them here too would hold up its drawing.
        statePath: undefined,
      }),
      data: {
        params: {
          dto: true,
          radius: search.radiusKm ?? 24,
          ...(search.fakeTruckLocation && { locationTypes: 'truck,city,airport,exotics,port_of_call,rail' }),
          ...(search.pickupDate && { pickupDate: search.pickupDate }),
          ...(search.pickupTime && { pickupTime: search.pickupTime }),
          ...(search.dropoffDate && { dropoffDate: search.dropoffDate }),
          ...(search.dropoffTime && { dropoffTime: search.dropoffTime }),
        },
      },
    },
    options,
  );

export const searchLocationsByCountry = (country: string, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: solr.country, data: { endpoint: { country }, params: { dto: true } } },
    options,
  );

export const fetchLocationDetails = (id: string, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.location.byId, data: { endpoint: { id }, params: { policiesFormattedText: true } } },
    options,
  );

/** The opening hours of a year from today. */
export function fetchLocationHours(peopleSoftId: string, options?: CallOptions) {
  const today = getPhoneClock();
  const [from, to] = [today, addToDate(today, { amount: 1, unit: 'year' })].map(day =>
    day.format('YYYY-MM-DD'),
  );
  return performAppRequest(
    'reads',
    { service: solr.hours, data: { endpoint: { peopleSoftId }, params: { from, to } } },
    options,
  );
}

export const fetchAgeRange = (country: string, options?: CallOptions) =>
  performAppRequest('reads', { service: solr.renterAge, data: { endpoint: { country } } }, options);

export const fetchBranchAgeRange = (branchId: string, options?: CallOptions) =>
  performAppRequest('reads', { service: solr.renterAgeBranch, data: { endpoint: { branchId } } }, options);

// Vehicles, rates and terms

export const fetchVehiclesList = (cor: string, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.vehicles.categoriesByCountryCode, data: { params: { cor } } },
    options,
  );

export interface AvailabilitySearch {
  car_classes?: string[];
  location_pairs: { pickup_location_id: string; return_location_id: string }[];
  pickup_time: ClockText;
  return_time: ClockText;
  check_if_no_vehicles_available?: boolean;
}

export const getVehicleClassAvailability = (search: AvailabilitySearch, options?: CallOptions) =>
  performAppRequest(
    'reads',
    {
      service: tovo.vehicles.availability,
      data: {
        payload: {
          car_classes: search.car_classes ?? [],
          location_pairs: search.location_pairs,
          pickup_time: search.pickup_time,
          return_time: search.return_time,
          check_if_no_vehicles_available: search.check_if_no_vehicles_available ?? false,
        },
      },
    },
    { ...options, cancelServiceKey: CancelServicesKey.vehiclesAvailability },
  );

export const fetchCarClassDetails = (
  carClassCode: string,
  redemptionDayCount?: number,
  allowWarnPriorityErrors = false,
  options?: CallOptions,
) =>
  performAppRequest(
    'reads',
    { service: tovo.reservations.carClassDetails, data: { params: { carClassCode, redemptionDayCount } } },
    { ...options, opts: { allowWarnPriorityErrors } },
  );

export const fetchUpgradeRates = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: tovo.reservations.upgradeRates }, options);
export const prepayFlop = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: tovo.reservations.prepayFlop }, options);
export const fetchTaxAndFees = (options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.content.taxes }, options);
export const fetchRentalTermsAndConditions = (options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.reservations.rentalTermsAndConditions }, options);
export const fetchPrepayPolicies = (options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.content.termsPrepay }, options);

/**
 * Chooses a class, and sends the extras that were chosen so far. When the server refuses them, the class stands, and people
 * hear what is gone.
 */
export async function selectVehicleAndUpdateRes(
  carClass: CarClassSelection,
  shouldUpdateExtras = true,
  options?: CallOptions,
): Promise<void> {
  const booked = await chooseClass(carClass, options);
  if (booked?.upgrade_vehicle_possible === true) {
    await findUpgrade(options).catch(defaultCatcher('the offer of an upgrade'));
  }
  if (shouldUpdateExtras) {
    const extras = chosenExtras(globalState());
    try {
      // People hear of it by what they have lost.
      await updateReservation({ ...options, ...quietly });
    } catch (error) {
      kmLogError(LogType.Action, 'Extras update error: ', error);
      if (!isSilentFailure(error)) tellLostExtras(extras);
    }
  }
  resetVehicleFilters();
}

/** A better class is only an offer: people soon go on without it, and it shows when it comes. */
async function findUpgrade(options?: CallOptions): Promise<void> {
  let isLate = false;
  const find = async (part: CallOptions) => {
    const { session } = await fetchUpgradeRates(part);
    // What was answered since is newer than this answer. The session has the offer for the car that is chosen by now.
    const isOffered = !!session.prax?.reservation?.upgrade_car_class_details?.length;
    const isMissed = isOffered && selectUpgradeCarClassDetails(globalState()).length === 0;
    if (isLate || isMissed) await performAppRequest('reads session', { service: tovo.session.current }, part);
  };
  // Other changes don't wait for it any longer either.
  await inTurn('booking', part => briefly(find(part)), { ...options, ...quietly });
  isLate = true;
}

// Bookings

export const fetchContractDetails = (code: string, options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.contract.details, data: { endpoint: { code } } }, options);

/** Loads a booking into the session, with its ticket when it is checked in. */
export async function retrieveReservation(
  params: { confirmationNumber: string; firstName: string; lastName: string },
  options?: CallOptions,
): Promise<void> {
  const open = async (part: CallOptions) => {
    await performAppRequest('opens booking', { service: tovo.reservations.retrieve, data: { params } }, part);
    const state = globalState();
    if (!selectIsReservationCheckedIn(state)) return;
    const { confirmationNumber: confirmation_number = '', driverInfo } = selectReservationSession(state);
    const { first_name = '', last_name = '' } = driverInfo;
    await fetchCheckin({ confirmation_number, first_name, last_name }, part);
  };
  await inTurn('booking', open, options);
}

export const addVehicleExtra = (
  extras: readonly Pick<ExtraSelection, 'code' | 'quantity'>[],
  options?: CallOptions,
) =>
  performAppRequest(
    'changes booking',
    { service: tovo.reservations.extrasUpdate, data: { payload: { extras } } },
    { ...options, cancelServiceKey: CancelServicesKey.updateExtras },
  );

/** The record may hold more than the client library keeps, such as a delivery. */
export const commitReservation = (
  payload: CommitRecord & object,
  params?: { profileUpdate?: boolean },
  options?: CallOptions,
) =>
  performAppRequest(
    'saves booking',
    { service: tovo.reservations.commit, data: { payload, params } },
    options,
  );

/** Gives up the change of a booking. What is filled in stays: it can belong to another one. */
export const dropChange = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: tovo.reservations.modifyAbort }, options);

export const cancelReservation = (payload: { confirmation_number: string }, options?: CallOptions) =>
  performAppRequest('saves booking', { service: tovo.reservations.cancel, data: { payload } }, options);

export const fetchAnotherReservationFields = (options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.reservations.fetchAnotherReservationFields }, options);

export const startAnotherReservation = (payload: object, options?: CallOptions) =>
  performAppRequest(
    'opens booking',
    { service: tovo.reservations.startAnotherReservation, data: { payload } },
    options,
  );

// Finding a rental, and returning its car

// A type, not an interface: it is also sent as a query.
type RenterName = { first_name: string; last_name: string };

export const searchByRentalAgreementNumber = <Silent extends boolean = false>(
  data: RenterName & { trip_identifier: string },
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'looks up',
    { service: tovo.rentalTicket.searchByConfNumber, data },
    {
      ...options,
      silent,
      recaptchaProcess: ReCaptchaActions.SearchTrips,
      cancelServiceKey: CancelServicesKey.searchByRentalAgreementNumber,
    },
  );

export const searchByEmail = <Silent extends boolean = false>(
  data: RenterName & { email_address: string },
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'looks up',
    { service: tovo.rentalTicket.searchByEmail, data },
    { ...options, silent, recaptchaProcess: ReCaptchaActions.SendDeepLink },
  );

export const searchByPhone = <Silent extends boolean = false>(
  data: RenterName & { phone: { country_code: string; phone_number: string } },
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'looks up',
    { service: tovo.rentalTicket.searchByPhone, data },
    { ...options, silent, recaptchaProcess: ReCaptchaActions.SendDeepLink },
  );

export const verifyByRentalAgreementNumber = <Silent extends boolean = false>(
  data: RenterName & { deeplink_delivery_option: 'EMAIL' | 'PHONE'; trip_identifier: string },
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'looks up',
    { service: tovo.rentalTicket.verifyByConfNumber, data },
    { ...options, silent, recaptchaProcess: ReCaptchaActions.SendDeepLink },
  );

export const loyaltyRetrieveAndCheckEligibility = (
  ticketNumber: string,
  silent = true,
  options?: CallOptions,
) =>
  performAppRequest(
    'opens rental',
    { service: tovo.rentalTicket.loyaltyRetrieveAndCheckEligibility, data: { ticketNumber } },
    { ...options, silent },
  );

export const lookUpRentalRetrieveAndCheckEligibility = (
  ticketNumber: string,
  silent = true,
  options?: CallOptions,
) =>
  performAppRequest(
    'opens rental',
    { service: tovo.rentalTicket.lookUpRentalRetrieveAndCheckEligibility, data: { ticketNumber } },
    { ...options, silent },
  );

/** The ticket of a member's own rental, or of one that was looked up. */
export const getCurrentTripTicket = (
  ticketNumber: string,
  isMembersRental: boolean,
  silent = true,
  options?: CallOptions,
) =>
  isMembersRental
    ? loyaltyRetrieveAndCheckEligibility(ticketNumber, silent, options)
    : lookUpRentalRetrieveAndCheckEligibility(ticketNumber, silent, options);

export const confirmRentalWithTicket = (silent = true, options?: CallOptions) =>
  performAppRequest('saves rental', { service: tovo.rentalTicket.confirm }, { ...options, silent });

export const loyaltyRetrieveAndConfirm = (ticketNumber: string, silent = true, options?: CallOptions) =>
  performAppRequest(
    'saves rental',
    { service: tovo.rentalTicket.loyaltyRetrieveAndConfirm, data: { endpoint: { ticketNumber } } },
    { ...options, silent },
  );

export const lookUpRentalRetrieveAndConfirm = (ticketNumber: string, silent = true, options?: CallOptions) =>
  performAppRequest(
    'saves rental',
    { service: tovo.rentalTicket.lookUpRentalRetrieveAndConfirm, data: { endpoint: { ticketNumber } } },
    { ...options, silent },
  );

/** The ticket in the session wins, whatever number is given. */
export function confirmReturn(
  ticketNumber: string,
  isMembersRental: boolean,
  hasTicket: boolean,
  silent = true,
  options?: CallOptions,
) {
  if (hasTicket) return confirmRentalWithTicket(true, options);
  return isMembersRental
    ? loyaltyRetrieveAndConfirm(ticketNumber, silent, options)
    : lookUpRentalRetrieveAndConfirm(ticketNumber, silent, options);
}

/** Prices a new return. The session then holds the ticket with the new price, which nobody has agreed to yet. */
export const modifyReturnInitiate = (
  payload: { return_location: { id: string; date_time: ClockText } },
  options?: CallOptions,
) =>
  performAppRequest(
    'changes rental',
    { service: tovo.rentalTicket.modifyInitiate, data: { payload, params: { isConfirmModifyFlow: true } } },
    options,
  );

export const modifyReturnCommit = (options?: CallOptions) =>
  performAppRequest('saves rental', { service: tovo.rentalTicket.commit }, options);

export const modifyReturnDiscard = (silent = true, options?: CallOptions) =>
  performAppRequest('opens rental', { service: tovo.rentalTicket.clearSession }, { ...options, silent });

// The ticket of a check-in

type TicketToFind = RenterName & { confirmation_number: string };

/** What the ticket says. A change of it that is under way is given up, but no other check-in takes its place. */
export const readTicket = (params: TicketToFind, options?: CallOptions) =>
  performAppRequest(
    'changes booking',
    { service: tovo.ticket.retrieveReservation, data: { params } },
    options,
  );

/** Opens a check-in, in place of the one that is open. */
export const fetchCheckin = (params: TicketToFind, options?: CallOptions) =>
  performAppRequest(
    'opens check-in',
    { service: tovo.ticket.retrieveReservation, data: { params } },
    options,
  );

export const postCheckInModifyStart = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: tovo.ticket.modifyStart }, options);
export const postCheckInModifyAbort = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: tovo.ticket.modifyAbort }, options);
export const cancelPostCheckInRes = (options?: CallOptions) =>
  performAppRequest('saves booking', { service: tovo.ticket.cancel }, options);
