/*
 * Describes the calls for a member's rentals and for past rentals without signing in. Where the
 * place for the answer depends on the arguments, the entry is a function that first works out the
 * path, then has `get` or `post` make the call and hands it the same arguments. `past`, `unauth`
 * and `upcoming` take that path from `ofRange`.
 */
import { STATE } from '../constants';
import type {
  CurrentTripsAnswer,
  InvoiceAnswer,
  PastTripsAnswer,
  RetrievedTrips,
  UpcomingTrips,
} from '../records';
import type { ServiceArgs } from '../request/types';
import { below, type KeyPath } from '../store/key-path';
import { get, post } from './entry';

/** By membership, or by name and licence. */
interface PastTripsSearch {
  membership_number?: string;
  last_name?: string | null;
  driver_license?: string | null;
  from_date?: string;
  to_date?: string;
}

type PastTripsArgs = ServiceArgs & { payload?: PastTripsSearch };

/** Rentals of a member, and bookings looked up by number and name. */
export const tovoTripsServices = {
  current: get<CurrentTripsAnswer>('trips/current', { statePath: STATE.TOVO.TRIPS.CURRENT }),
  // The number is read before the call is made, so `params` must be there. Each invoice gets its
  // own place and does not replace another.
  invoice: (args: ServiceArgs & { params: { invoiceNumber: string } }) =>
    get<InvoiceAnswer>('trips/invoice', {
      statePath: below(STATE.TOVO.TRIPS.INVOICE, args.params.invoiceNumber),
    })(args),
  past: (args: PastTripsArgs = {}) =>
    post<PastTripsAnswer>('trips/past', {
      statePath: ofRange(STATE.TOVO.TRIPS.PAST, args.payload?.from_date, args.payload?.to_date),
    })(args),
  pastRetain: post<PastTripsAnswer>('trips/past/retain'),
  retrieve: post<RetrievedTrips>('trips/retrieve', { statePath: STATE.TOVO.TRIPS.RETRIEVE }),
  upcoming: (args: ServiceArgs & { params?: { startRecordNumber?: number; recordCount?: number } } = {}) =>
    get<UpcomingTrips>('trips/upcoming', {
      statePath: ofRange(STATE.TOVO.TRIPS.UPCOMING, args.params?.startRecordNumber, args.params?.recordCount),
    })(args),
};

/** Past rentals without signing in. */
export const tovoPastServices = {
  unauth: (args: PastTripsArgs = {}) =>
    post<PastTripsAnswer>('trips/past/unauth', {
      statePath: ofRange(STATE.TOVO.TRIPS.PAST_UNAUTH, args.payload?.from_date, args.payload?.to_date),
    })(args),
};

/** Answers for a range are kept below the others, each under its own "from|to". */
function ofRange(path: KeyPath, from?: string | number, to?: string | number): KeyPath {
  // Only null and undefined count as absent: a start of 0 with a count of 10 gives the key "0|10",
  // and a start of 20 alone gives "20|".
  return from == null && to == null ? path : below(path, `${from ?? ''}|${to ?? ''}`);
}
