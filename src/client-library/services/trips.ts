// Filled next.
import { STATE } from '../constants';
import type {
  CurrentTripsAnswer,
  InvoiceAnswer,
  PastTripsAnswer,
  RetrievedTrips,
  UpcomingTrips,
} from '../records';
import type { ServiceArgs } from '../request/types';
import { get, post } from './entry';
import { pending, pendingWith } from './pending';

/** Rentals of a member, and bookings looked up by number and name. */
export const tovoTripsServices = {
  current: get<CurrentTripsAnswer>('trips/current', { statePath: STATE.TOVO.TRIPS.CURRENT }),
  invoice: pendingWith<ServiceArgs & { params: { invoiceNumber: string } }, InvoiceAnswer>(),
  past: pending<ServiceArgs, PastTripsAnswer>(),
  pastRetain: post<PastTripsAnswer>('trips/past/retain'),
  retrieve: post<RetrievedTrips>('trips/retrieve', { statePath: STATE.TOVO.TRIPS.RETRIEVE }),
  upcoming: pending<ServiceArgs, UpcomingTrips>(),
};

/** Past rentals without signing in. */
export const tovoPastServices = {
  unauth: pending<ServiceArgs, PastTripsAnswer>(),
};
