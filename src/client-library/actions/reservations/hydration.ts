/*
 * Copies a booking from the server's session into the UI state of the booking steps. Every part is
 * first derived from the session, then written through the state slice of its step, with the
 * initiate step first. Two reservations can serve as sources, the booking itself and the one the
 * server pre-selected, and a remembered request adds what only it knows. Which source wins differs
 * from part to part, so a change to one part's order of preference does not carry over to the
 * others.
 */
import { inSession } from '../../constants/state-paths';
import type {
  ContractAnswer,
  InitiateRequest,
  NuviSession,
  Profile,
  Reservation,
  ResInitiateRecord,
} from '../../records';
import type { KeyPath } from '../../store/key-path';
import type { State, StoredRecord } from '../../store/state';
import { readPlain, readStored } from '../../store/state';
import type { Thunk } from '../../store/types';
import { isArrayNotEmpty } from '../../utils/records';
import type { HydrationSource } from '../hydration-source';
import { sessionFor } from '../hydration-source';
import type { Nullable } from '../slice';
import { carClassState } from './car-class';
import type { FlatCommitRecord } from './commit';
import { commitPaths, commitState } from './commit';
import { driverProfileState } from './driver-profile';
import { extrasState, getBookedExtras } from './extras';
import { initiateState } from './initiate';

interface HydrationOptions extends HydrationSource {
  /** Take locations and times from the request that the server remembers, not from the booking. */
  initiateFromTovo?: boolean;
  /** Keep answers that were given already. */
  mergeCommitAdditionalInformation?: boolean;
}

type Session = StoredRecord<NuviSession>;

/** Fills the booking from the session, so that it can be changed and sent again. */
export function hydrateUiReservationsState({
  initiateFromTovo = false,
  mergeCommitAdditionalInformation = false,
  ...source
}: HydrationOptions = {}): Thunk<Promise<unknown>> {
  return async (dispatch, getState) => {
    // The remaining options decide which session is meant. Called without any, it is the one in
    // the store.
    const session = sessionFor(getState(), source);
    const reservations = reservationsOf(session);
    const { booked, preSelected } = reservations;
    const initiate = getInitiateState(session, reservations, initiateFromTovo);
    const carClass = booked?.car_class_details ?? preSelected?.car_class_details;
    // A missing reservation gives an empty list, so a booking without extras falls through to the
    // pre-selected one. When both are empty the result is undefined, and the list in the state is
    // left alone.
    const extras = [booked, preSelected].map(getBookedExtras).find(isArrayNotEmpty);
    // Runs before the first write, so a merge sees the answers as they stood when hydration began.
    const commit = getCommitState(session, getState(), mergeCommitAdditionalInformation);
    const profile = getProfileForLoyaltyReservation(session, booked);

    // Written even when empty, unlike the parts below, which are skipped when there is nothing for
    // them. They wait until this has settled, and its result is what the caller gets. If it
    // rejects, none of them is written.
    const result = await dispatch(initiateState.set(null, initiate));
    if (carClass) dispatch(carClassState.set(null, carClass));
    if (extras) dispatch(extrasState.set(null, extras));
    if (commit) dispatch(commitState.set(null, commit, { format: false }));
    if (profile) dispatch(driverProfileState.set(null, profile));
    return result;
  };
}

/**
 * The booking is spread last, so its members win, even undefined ones. Null means that there is no
 * reservation at all, and the caller then leaves the commit state untouched.
 */
export function getCommitState(session: Session, state: State, merge = false): FlatCommitRecord | null {
  // Without the flag, or with no answers stored, this is an empty list and each reservation keeps
  // its own answers.
  const given = (merge && readPlain(state, commitPaths.additionalInfo)) || [];
  const { booked, preSelected } = reservationsOf(session);
  if (!booked && !preSelected) return null;
  return {
    ...(preSelected && commitRecordOf(preSelected, given)),
    ...(booked && commitRecordOf(booked, given)),
  };
}

/** The booking, and what the server chose for one. */
interface Reservations {
  booked?: Partial<Reservation>;
  preSelected?: Partial<Reservation>;
}

function reservationsOf(session: Session): Reservations {
  // The classes to choose from are most of a session, and nothing here needs them.
  const open = (path: KeyPath<Partial<Reservation>>) =>
    readStored(session, path)?.delete('car_classes').toJS();
  return {
    booked: open(inSession('prax.reservation')),
    preSelected: open(inSession('tovo.pre_selected.reservation')),
  };
}

/** Where servers keep what a booking was started with. */
const REQUESTS = [
  inSession('tovo.reservation.initiate_request'),
  inSession('tovo.initiate_request'),
  inSession('tovo.deep_link_reservation.reservation'),
];

function getInitiateState(
  session: Session,
  { booked, preSelected }: Reservations,
  isFromRequest: boolean,
): Nullable<ResInitiateRecord> {
  // The first place that holds a request wins. It is looked up even when the booking is the
  // source, because product code, preferred classes and age label are taken from the request in
  // either case.
  const request = REQUESTS.map(path => readPlain(session, path)).find(Boolean);
  // With the flag set there is no fallback: without a request, the step gets an empty record even
  // if a booking exists. Otherwise the booking comes first, then the request, then the
  // pre-selection.
  const source: (Partial<InitiateRequest> & Pick<Partial<Reservation>, 'car_class_details'>) | undefined =
    isFromRequest ? request : (booked ?? request ?? preSelected);
  if (!source) return {};
  return {
    booking_agent: source.booking_agent,
    car_class_code: source.car_class_details?.code,
    contract_number: source.contract_number,
    coupons: couponCodes(source.coupons),
    product_code: request?.product_code,
    one_way_rental: source.one_way_rental,
    pickup_location: source.pickup_location,
    pickup_time: source.pickup_time,
    preferred_car_class_codes: request?.preferred_car_class_codes,
    preferred_car_category_code: request?.preferred_car_category_code,
    renter_age: source.renter_age,
    renter_age_label: request?.renter_age_label,
    return_location: source.return_location,
    return_time: source.return_time,
    additional_information: source.additional_information,
    bundle_profile: source.bundle_profile,
  };
}

/** They come as records, or as the codes that were sent. */
function couponCodes(coupons?: readonly (string | { code?: string } | null)[] | null): string[] | null {
  // An empty array adds nothing in flatMap, so null entries, records without a code and blank
  // codes vanish: ["A", { code: "B" }, null] becomes ["A", "B"].
  const codes = (coupons ?? []).flatMap(coupon => (typeof coupon === 'string' ? coupon : coupon?.code) || []);
  return codes.length > 0 ? codes : null;
}

/** All members but the payment method are there, even when absent: a booking hides what was chosen for it. */
function commitRecordOf(
  reservation: Partial<Reservation>,
  given: readonly ContractAnswer[],
): FlatCommitRecord {
  // Each of these may be missing, so every read below is optional and gives undefined instead of
  // throwing.
  const { billing_account, airline_info, driver_info, selected_payment_method } = reservation;
  const payment_session_id = selected_payment_method?.payment_session_id;
  // The reservation decides which questions there are. A given answer replaces one with the same
  // id, provided that its value is not blank; given answers to other questions are ignored. The
  // payment method is added only together with a session id, so that its absence does not hide a
  // pre-selected one.
  return {
    additional_information: reservation.additional_information?.map(
      answer => given.find(({ id, value }) => id === answer.id && value) ?? answer,
    ),
    billing_account: billing_account?.billing_account_number,
    billing_account_type: billing_account?.billing_account_type,
    code: airline_info?.code,
    email_address: driver_info?.email_address,
    first_name: driver_info?.first_name,
    flight_number: airline_info?.flight_number,
    last_name: driver_info?.last_name,
    payment_ids: payment_session_id ? [payment_session_id] : null,
    phone: driver_info?.phone,
    request_email_promotions: driver_info?.request_email_promotions,
    ...(payment_session_id && { payment_method: { payment_session_id } }),
  };
}

/** The signed-in member, when the booking is theirs. */
function getProfileForLoyaltyReservation(
  session: Session,
  booked: Partial<Reservation> | undefined,
): Profile | undefined {
  const profile = readPlain(session, inSession('prax.profile'));
  const number = booked?.profile_details?.loyalty_data?.loyalty_number;
  // The number has to exist before the two are compared. Otherwise a booking and a profile that
  // both lack one would count as a match, since undefined equals undefined.
  const isTheirs = number && number === profile?.profile?.basic_profile?.loyalty_data?.loyalty_number;
  return isTheirs ? profile : undefined;
}
