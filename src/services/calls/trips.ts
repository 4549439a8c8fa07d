import type { TripReference } from '@/client-library/records';
import { services } from '@/client-library/services';
import { CancelServicesKey } from '@/foundation/cancel-registry';
import type { CallOptions } from '../request';
import { performAppRequest } from '../request';

const { tovo } = services;

export const getCurrentTrips = (silent = true, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.trips.current, data: { params: { checkReturnConfirmed: true } } },
    { ...options, silent, cancelServiceKey: CancelServicesKey.currentTrip },
  );

export const fetchAuthUpcomingReservations = (params?: { tripsLimit?: number }, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.trips.upcoming, ...(params && { data: { params } }) },
    { ...options, cancelServiceKey: CancelServicesKey.upcomingTrip },
  );

export const retrieveTrips = (trips: readonly TripReference[], options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.trips.retrieve, data: { payload: { trips }, params: { allowPartialSuccess: true } } },
    { ...options, cancelServiceKey: CancelServicesKey.retrieveTrips },
  );

export const fetchAuthPastTrips = (membership_number: string, options?: CallOptions) =>
  performAppRequest(
    'reads',
    { service: tovo.trips.past, data: { payload: { membership_number } } },
    { ...options, cancelServiceKey: CancelServicesKey.pastTrip },
  );

export const fetchUnauthPastTrips = (
  renter: { lastName: string; driversLicense: string },
  options?: CallOptions,
) =>
  performAppRequest(
    'reads',
    {
      service: tovo.trips.past,
      data: { payload: { last_name: renter.lastName, driver_license: renter.driversLicense } },
    },
    options,
  );

export const fetchInvoice = (params: { invoiceNumber: string; lastName: string }, options?: CallOptions) =>
  performAppRequest('reads', { service: tovo.trips.invoice, data: { params } }, options);
