// Filled next.
import type { State } from '@/client-library';
import type { Branch, Profile, ResInitiateRecord } from '@/client-library/records';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectInitiateReservation } from '@/state/selectors/initiate';
import { selectSessionProfile } from '@/state/selectors/profile-session';
import { selectReservationSession, type ReservationSession } from '@/state/selectors/reservation-view';
import { getGlobalState } from './helpers';
import type { AnalyticsContext, AnalyticsParams } from './types';

/** A trip that tells its times and branches where neither a booking nor a ticket does. */
export interface TripInfo {
  pickup_time?: string;
  return_time?: string;
  pickup_location?: Partial<Branch>;
  return_location?: Partial<Branch>;
  one_way_rental?: boolean;
}

export interface ReservationAnalyticsInfo {
  context: AnalyticsContext;
  reservation: ReservationSession;
  initiate: ResInitiateRecord;
  profile: Profile | undefined;
  commitState: ReturnType<typeof selectCommitState>;
}

interface Source {
  /** The present state when absent. */
  globalState?: State;
  params?: AnalyticsParams;
}

/** What all hits about a booking tell, with the records that it was read from. */
export function getReservationInfo({
  globalState: state = getGlobalState(),
}: Source & {
  /** Reads times and branches from the booking on the server, not from the one that is being filled in. */
  shouldGetFromReservation?: boolean;
  reservationInfo?: TripInfo;
} = {}): ReservationAnalyticsInfo {
  return {
    context: {},
    reservation: selectReservationSession(state),
    initiate: selectInitiateReservation(state),
    profile: selectSessionProfile(state),
    commitState: selectCommitState(state),
  };
}

export function getReservationContext(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getReservationContextForModifyReturn(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getReservationContextByTrip(_trip: TripInfo): AnalyticsContext {
  return {};
}

export function getDealsContext(_source: Source = {}): AnalyticsContext {
  return {};
}

/** Adds to the given context and returns it. */
export function getReservationContextForModify({
  context = {},
}: Source & { context?: AnalyticsContext } = {}): AnalyticsContext {
  return context;
}

export function getReservationContextForConfirmation(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getReservationContextForCancel(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getReservationContextForReview(_source: Source = {}): AnalyticsContext {
  return {};
}

export function getReservationContextForVehicleClass(_source: Source = {}): AnalyticsContext {
  return {};
}

/** For the rental agreement with this number. */
export function getContextForRentalDetails(_tripIdentifier: string, _globalState?: State): AnalyticsContext {
  return {};
}

/** The confirmation number of the next trip. */
export function getRentalAgreementFromRental(_source: Source = {}): string | undefined {
  return undefined;
}
