// Filled next.
import type {
  CdaBooking,
  CdaBookingType,
  CdaInitiateRecord,
  CdaLocation,
  CdaPassenger,
  CdaSession,
} from '../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../request/types';
import type { Thunk } from '../store/types';
import { pendingSlice, pendingThunk } from './pending';
import type { SliceClearer, SliceSetter } from './slice';

interface CdaInitiateValues {
  /** By uid, or by place: 0 is the pick-up, 1 the first stop. */
  location: { location?: CdaLocation } & ({ uid: unknown; uidKey?: string } | { index: number });
  extra_stops: { stops?: CdaLocation[] };
  pickup_date_time: { timestamp?: string };
  requested_duration: { duration?: number };
  number_of_passengers: { passengers?: number };
  booking_type: { bookingType?: CdaBookingType };
}

/** The trip. It can't be cleared whole. */
const initiateState: {
  set: SliceSetter<CdaInitiateRecord, CdaInitiateValues>;
  /** `index` counts the stops: 0 is the first one. */
  unset: SliceClearer<{ location: { index: number }; clear_locations: unknown }>;
} = pendingSlice;

/** Who travels. It can't be cleared whole. */
const travelerInfoState: {
  set: SliceSetter<CdaBooking, Record<keyof CdaPassenger, { value?: string }>>;
  unset: SliceClearer<Record<keyof CdaPassenger, unknown>>;
} = pendingSlice;

export function getCdaSession(
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<CdaSession>>>;
export function getCdaSession() {
  return pendingThunk;
}

/** Fills trip and traveller from a session. */
export function hydrateCdaState(answer: CdaSession): Thunk;
export function hydrateCdaState() {
  return pendingThunk;
}

/** What is sent of a trip: its last stop becomes the destination. */
export function prepareInitiatePayload(record: CdaInitiateRecord): CdaInitiateRecord;
export function prepareInitiatePayload() {
  return {};
}

export function prepareTravelerInfoPayload(passenger: CdaPassenger): {
  booker: CdaPassenger;
  passenger: CdaPassenger;
};
export function prepareTravelerInfoPayload() {
  return { booker: {}, passenger: {} };
}

function initiate(data?: ServiceArgs, opts?: RequestOpts): Thunk<Promise<RequestResult<unknown>>>;
function initiate() {
  return pendingThunk;
}

function travelerInformation(data?: ServiceArgs, opts?: RequestOpts): Thunk<Promise<RequestResult<unknown>>>;
function travelerInformation() {
  return pendingThunk;
}

/** A car with a driver. */
export const nuviCarAndDriverActions = {
  getCdaSession,
  initiate,
  travelerInformation,
  hydrateCdaState,
  initiateState,
  travelerInfoState,
};
