import type { ServiceArgs } from '@/client-library';
import type { CarClassSelection, CommitRecord, ExtraSelection } from '@/client-library/records';
import { services } from '@/client-library/services';
import { day } from '@/client-library/utils/day';
import { CancelServicesKey } from '@/foundation/cancel-registry';
import { kmLogError, LogType } from '@/foundation/log';
import { globalState } from '@/state/global-store';
import { selectIsReservationCheckedIn } from '@/state/selectors/commit-state';
import { setCarClass, updateReservation } from '../booking/reservation';
import { resetVehicleFilters } from '../booking/resets';
import { ReCaptchaActions } from '../bot-protection';
import { performAppRequest } from '../request';

const { solr, tovo } = services;

// Branches

export const searchLocation = (query: string) =>
  performAppRequest(
    {
      service: solr.text,
      data: { endpoint: { query }, params: { includeCountries: true, includeExotics: true, dto: true } },
    },
    { cancelServiceKey: CancelServicesKey.searchLocation },
  );

export interface SearchNearby {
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
export const searchLocationByCoordinates = (search: SearchNearby) =>
  performAppRequest({
    service: (args: ServiceArgs) => ({
      ...solr.spatial(args),
      endpoint: `spatial/${search.latitude}/${search.longitude}`,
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
  });

export const searchLocationsByCountry = (country: string) =>
  performAppRequest({ service: solr.country, data: { endpoint: { country }, params: { dto: true } } });

export const fetchLocationDetails = (id: string) =>
  performAppRequest({
    service: tovo.location.byId,
    data: { endpoint: { id }, params: { policiesFormattedText: true } },
  });

/** The opening hours of a year from today. */
export const fetchLocationHours = (peopleSoftId: string) =>
  performAppRequest({
    service: solr.hours,
    data: {
      endpoint: { peopleSoftId },
      params: { from: day().format('YYYY-MM-DD'), to: day().add(1, 'year').format('YYYY-MM-DD') },
    },
  });

export const fetchAgeRange = (country: string) =>
  performAppRequest({ service: solr.renterAge, data: { endpoint: { country } } });

export const fetchBranchAgeRange = (branchId: string) =>
  performAppRequest({ service: solr.renterAgeBranch, data: { endpoint: { branchId } } });

// Vehicles, rates and terms

export const fetchVehiclesList = (cor: string) =>
  performAppRequest({ service: tovo.vehicles.categoriesByCountryCode, data: { params: { cor } } });

export interface AvailabilitySearch {
  car_classes?: string[];
  location_pairs: { pickup_location_id: string; return_location_id: string }[];
  pickup_time: string;
  return_time: string;
  check_if_no_vehicles_available?: boolean;
}

export const getVehicleClassAvailability = (search: AvailabilitySearch) =>
  performAppRequest(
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
    { cancelServiceKey: CancelServicesKey.vehiclesAvailability },
  );

export const fetchCarClassDetails = (
  carClassCode: string,
  redemptionDayCount?: number,
  allowWarnPriorityErrors = false,
) =>
  performAppRequest(
    { service: tovo.reservations.carClassDetails, data: { params: { carClassCode, redemptionDayCount } } },
    { opts: { allowWarnPriorityErrors } },
  );

export const fetchUpgradeRates = () => performAppRequest({ service: tovo.reservations.upgradeRates });
export const prepayFlop = () => performAppRequest({ service: tovo.reservations.prepayFlop });
export const fetchTaxAndFees = () => performAppRequest({ service: tovo.content.taxes });
export const fetchRentalTermsAndConditions = () =>
  performAppRequest({ service: tovo.reservations.rentalTermsAndConditions });
export const fetchPrepayPolicies = () => performAppRequest({ service: tovo.content.termsPrepay });

/** Chooses a class, and sends the extras that were chosen so far. When the server refuses them, the class stands. */
export async function selectVehicleAndUpdateRes(
  carClass: CarClassSelection,
  shouldUpdateExtras = true,
): Promise<void> {
  const { session } = await setCarClass(carClass);
  if (session?.prax?.reservation?.upgrade_vehicle_possible === true) await fetchUpgradeRates();
  if (shouldUpdateExtras) {
    try {
      await updateReservation();
    } catch (error) {
      kmLogError(LogType.Action, 'Extras update error: ', error);
    }
  }
  resetVehicleFilters();
}

// Bookings

export const fetchContractDetails = (code: string) =>
  performAppRequest({ service: tovo.contract.details, data: { endpoint: { code } } });

/** Loads a booking into the session, with its ticket when it is checked in. */
export async function retrieveReservation(params: {
  confirmationNumber: string;
  firstName: string;
  lastName: string;
}): Promise<void> {
  const { session } = await performAppRequest({ service: tovo.reservations.retrieve, data: { params } });
  if (!selectIsReservationCheckedIn(globalState())) return;
  const { confirmation_number = '', driver_info } = session?.prax?.reservation ?? {};
  await fetchCheckin({
    confirmation_number,
    first_name: driver_info?.first_name ?? '',
    last_name: driver_info?.last_name ?? '',
  });
}

export const addVehicleExtra = (extras: readonly Pick<ExtraSelection, 'code' | 'quantity'>[]) =>
  performAppRequest(
    { service: tovo.reservations.extrasUpdate, data: { payload: { extras } } },
    { cancelServiceKey: CancelServicesKey.updateExtras },
  );

/** The record may hold more than the client library keeps, such as a delivery. */
export const commitReservation = (payload: CommitRecord & object, params?: { profileUpdate?: boolean }) =>
  performAppRequest({ service: tovo.reservations.commit, data: { payload, params } });

export const cancelReservation = (payload: { confirmation_number: string }) =>
  performAppRequest({ service: tovo.reservations.cancel, data: { payload } });

export const fetchAnotherReservationFields = () =>
  performAppRequest({ service: tovo.reservations.fetchAnotherReservationFields });

export const startAnotherReservation = (payload: object) =>
  performAppRequest({ service: tovo.reservations.startAnotherReservation, data: { payload } });

// Finding a rental, and returning its car

// A type, not an interface: it is also sent as a query.
export type RenterName = { first_name: string; last_name: string };

export const searchByRentalAgreementNumber = <Silent extends boolean = false>(
  data: RenterName & { trip_identifier: string },
  silent?: Silent,
) =>
  performAppRequest(
    { service: tovo.rentalTicket.searchByConfNumber, data },
    {
      silent,
      recaptchaProcess: ReCaptchaActions.SearchTrips,
      cancelServiceKey: CancelServicesKey.searchByRentalAgreementNumber,
    },
  );

export const searchByEmail = <Silent extends boolean = false>(
  data: RenterName & { email_address: string },
  silent?: Silent,
) =>
  performAppRequest(
    { service: tovo.rentalTicket.searchByEmail, data },
    { silent, recaptchaProcess: ReCaptchaActions.SendDeepLink },
  );

export const searchByPhone = <Silent extends boolean = false>(
  data: RenterName & { phone: { country_code: string; phone_number: string } },
  silent?: Silent,
) =>
  performAppRequest(
    { service: tovo.rentalTicket.searchByPhone, data },
    { silent, recaptchaProcess: ReCaptchaActions.SendDeepLink },
  );

export const verifyByRentalAgreementNumber = <Silent extends boolean = false>(
  data: RenterName & { deeplink_delivery_option: string; trip_identifier: string },
  silent?: Silent,
) =>
  performAppRequest(
    { service: tovo.rentalTicket.verifyByConfNumber, data },
    { silent, recaptchaProcess: ReCaptchaActions.SendDeepLink },
  );

export const loyaltyRetrieveAndCheckEligibility = (ticketNumber: string, silent = true) =>
  performAppRequest(
    { service: tovo.rentalTicket.loyaltyRetrieveAndCheckEligibility, data: { ticketNumber } },
    { silent },
  );

export const lookUpRentalRetrieveAndCheckEligibility = (ticketNumber: string, silent = true) =>
  performAppRequest(
    { service: tovo.rentalTicket.lookUpRentalRetrieveAndCheckEligibility, data: { ticketNumber } },
    { silent },
  );

/** The ticket of a member's own rental, or of one that was looked up. */
export const getCurrentTripTicket = (ticketNumber: string, isMembersRental: boolean, silent = true) =>
  isMembersRental
    ? loyaltyRetrieveAndCheckEligibility(ticketNumber, silent)
    : lookUpRentalRetrieveAndCheckEligibility(ticketNumber, silent);

export const confirmRentalWithTicket = (silent = true) =>
  performAppRequest({ service: tovo.rentalTicket.confirm }, { silent });

export const loyaltyRetrieveAndConfirm = (ticketNumber: string, silent = true) =>
  performAppRequest(
    { service: tovo.rentalTicket.loyaltyRetrieveAndConfirm, data: { endpoint: { ticketNumber } } },
    { silent },
  );

export const lookUpRentalRetrieveAndConfirm = (ticketNumber: string, silent = true) =>
  performAppRequest(
    { service: tovo.rentalTicket.lookUpRentalRetrieveAndConfirm, data: { endpoint: { ticketNumber } } },
    { silent },
  );

/** The ticket in the session wins, whatever number is given. */
export function confirmReturn(
  ticketNumber: string,
  isMembersRental: boolean,
  hasTicket: boolean,
  silent = true,
) {
  if (hasTicket) return confirmRentalWithTicket();
  return isMembersRental
    ? loyaltyRetrieveAndConfirm(ticketNumber, silent)
    : lookUpRentalRetrieveAndConfirm(ticketNumber, silent);
}

export const commitTicket = (silent = true) =>
  performAppRequest({ service: tovo.rentalTicket.commit }, { silent });

export const modifyReturnDiscard = (silent = true) =>
  performAppRequest({ service: tovo.rentalTicket.clearSession }, { silent });

// The ticket of a check-in

export const fetchCheckin = (params: RenterName & { confirmation_number: string }) =>
  performAppRequest({ service: tovo.ticket.retrieveReservation, data: { params } });

export const postCheckInModifyStart = () => performAppRequest({ service: tovo.ticket.modifyStart });
export const postCheckInModifyAbort = () => performAppRequest({ service: tovo.ticket.modifyAbort });
export const cancelPostCheckInRes = () => performAppRequest({ service: tovo.ticket.cancel });
