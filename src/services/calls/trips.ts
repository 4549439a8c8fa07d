import type { TripReference } from '@/client-library/records';
import { services } from '@/client-library/services';
import { CancelServicesKey } from '@/foundation/cancel-registry';
import { performAppRequest } from '../request';

const { tovo } = services;

export const getCurrentTrips = (silent = true) =>
  performAppRequest(
    { service: tovo.trips.current, data: { params: { checkReturnConfirmed: true } } },
    { silent, cancelServiceKey: CancelServicesKey.currentTrip },
  );

export const fetchAuthUpcomingReservations = (params?: { tripsLimit?: number }) =>
  performAppRequest(
    { service: tovo.trips.upcoming, ...(params && { data: { params } }) },
    { cancelServiceKey: CancelServicesKey.upcomingTrip },
  );

export const retrieveTrips = (trips: readonly TripReference[]) =>
  performAppRequest(
    { service: tovo.trips.retrieve, data: { payload: { trips }, params: { allowPartialSuccess: true } } },
    { cancelServiceKey: CancelServicesKey.retrieveTrips },
  );

export const fetchAuthPastTrips = (membership_number: string) =>
  performAppRequest(
    { service: tovo.trips.past, data: { payload: { membership_number } } },
    { cancelServiceKey: CancelServicesKey.pastTrip },
  );

export const fetchUnauthPastTrips = (renter: { lastName: string; driversLicense: string }) =>
  performAppRequest({
    service: tovo.trips.past,
    data: { payload: { last_name: renter.lastName, driver_license: renter.driversLicense } },
  });

export const fetchInvoice = (params: { invoiceNumber: string; lastName: string }) =>
  performAppRequest({ service: tovo.trips.invoice, data: { params } });
