// Filled next.
import type { CdaSession } from '../records';
import type { ServiceArgs } from '../request/types';
import { pending } from './pending';

/** A car with a driver. */
export const cdaReservationsServices = {
  citySelect: pending<ServiceArgs, unknown>(),
  getAirlineList: pending<ServiceArgs, unknown>(),
  saveBookingType: pending<ServiceArgs, unknown>(),
  initiate: pending<ServiceArgs, unknown>(),
  carSelect: pending<ServiceArgs, unknown>(),
  travelerInformation: pending<ServiceArgs, unknown>(),
  getPaymentUrl: pending<ServiceArgs, unknown>(),
  savePaymentData: pending<ServiceArgs, unknown>(),
  create: pending<ServiceArgs, unknown>(),
  cancel: pending<ServiceArgs, unknown>(),
  retrieve: pending<ServiceArgs, unknown>(),
  restart: pending<ServiceArgs, unknown>(),
};

export const cdaSessionServices = {
  current: pending<ServiceArgs, CdaSession>(),
};

export const cdaServices = { reservations: cdaReservationsServices, session: cdaSessionServices };
