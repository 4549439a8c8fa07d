/*
 * Keeps what a booking starts from in the initiate part of the state, and sends it to start or
 * price one. The slice is built from a table: plain members write one path, dates and times change
 * half of a stamp, and locations may load something first. A later change to a leg overrules an
 * earlier load through the claims in `legs`. The record is read when `initiate` is dispatched, so
 * the promise of a location has to be awaited before, or the location may be missing from the
 * request.
 */
import { STATE } from '../../constants';
import type {
  ContractAnswer,
  ExchangeType,
  RentalLocation,
  ResInitiateRecord,
  SessionAnswer,
} from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { QueryParams, RequestOpts, RequestResult } from '../../request/types';
import { tovoReservationsServices } from '../../services/reservations';
import type { CleanFlags } from '../../store/actions';
import { below } from '../../store/key-path';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { cleanNonSessionReservationState } from '../clean';
import { clearHalf, setHalf } from '../half-of-stamp';
import { deleteNuviState, setNuviState } from '../nuvi-state';
import type { Nullable, SliceClearer } from '../slice';
import { makeSlice, member, members, write } from '../slice';
import { setSolrHoursInitialDate } from '../solr';
import { contractAnswers } from './contract-answers';
import { clearLocations, setLocation } from './initiate-location';
import { initiatePaths } from './initiate-paths';
import { claimLegs, legsOf } from './legs';

const { INITIATE } = STATE.UI.RESERVATIONS;

/**
 * For `date` and `time`, `timestamp` holds that half alone, such as `2030-05-03` or `10:00`; for
 * the type `timestamp` it is the whole `2030-05-03T10:00`.
 */
interface HalfOfStamp {
  timestamp?: string;
  exchangeType: ExchangeType;
}

/** What the value of each type holds. */
interface InitiateValues
  extends SameNamed<
    | 'booking_agent'
    | 'product_code'
    | 'renter_age'
    | 'renter_age_label'
    | 'bundle_profile'
    | 'partner_reward_program_code'
    | 'partner_reward_program_member_id'
    | 'partner_reward_program_name'
    | 'update_profile_with_partner_rewards'
    | 'iata_number'
    | 'travel_purpose'
  > {
  /** One answer; it replaces the one with its id. */
  additional_information: { additional_information: ContractAnswer };
  car_class: { code?: string };
  car_classes: { codes?: string[] };
  contract: { contract_number?: string };
  /** The list becomes this one code. */
  coupon: { code: string; index?: number };
  solr_hours_initial_date: { solr_hours_initial_date: string };
  timestamp: HalfOfStamp;
  date: HalfOfStamp;
  time: HalfOfStamp;
  preferred_car_class_codes: { code_classes?: string[] };
  preferred_car_category_code: { code_category?: string };
}

interface LocationValue {
  location: { location: RentalLocation; exchangeType?: ExchangeType };
}

/**
 * Types whose value has its one member under the type's own name, so `renter_age` takes `{
 * renter_age: 25 }`.
 */
type SameNamed<Member extends keyof ResInitiateRecord> = { [M in Member]: Pick<ResInitiateRecord, M> };

/**
 * The hours date is left out because it has no `unset` below. The other types start with an
 * `unknown` argument, which the members here narrow.
 */
interface InitiateUnsetArgs
  extends Record<Exclude<keyof InitiateValues, 'solr_hours_initial_date'>, unknown> {
  /** The whole list without an id. */
  additional_information: { id?: string };
  coupon: { index?: number };
  // Both legs without an exchange type:
  location: { exchangeType?: ExchangeType };
  timestamp: { exchangeType?: ExchangeType };
  date: { exchangeType?: ExchangeType };
  time: { exchangeType?: ExchangeType };
}

interface InitiateState {
  set: {
    /** Merges: empty members stay as they are. Completes when the locations are set. */
    (type?: null, value?: Nullable<ResInitiateRecord>): Thunk<Promise<unknown>>;
    /** Loads what the booking needs of the location first. Both legs without an exchange type. */
    (type: 'location', value: LocationValue['location']): Thunk<Promise<unknown>>;
    <Type extends keyof InitiateValues>(type: Type, value: InitiateValues[Type]): Thunk;
  };
  unset: SliceClearer<InitiateUnsetArgs>;
}

/** What a booking starts from. */
export const initiateState = makeSlice<
  Nullable<ResInitiateRecord>,
  InitiateValues & LocationValue,
  InitiateUnsetArgs
>({
  setWhole: merge,
  clearWhole: () => dispatch => {
    // Comes before the record is emptied, so that a location still loading finds its leg overruled
    // and is not written into the empty record.
    claimLegs(legsOf());
    dispatch(setNuviState(INITIATE, {}));
  },
  members: {
    ...members({
      booking_agent: initiatePaths.booking_agent,
      bundle_profile: initiatePaths.bundle_profile,
      iata_number: initiatePaths.iata_number,
      partner_reward_program_code: initiatePaths.partner_reward_program_code,
      partner_reward_program_member_id: initiatePaths.partner_reward_program_member_id,
      partner_reward_program_name: initiatePaths.partner_reward_program_name,
      product_code: initiatePaths.product_code,
      renter_age: initiatePaths.renter_age,
      renter_age_label: initiatePaths.renter_age_label,
      travel_purpose: initiatePaths.travel_purpose,
      update_profile_with_partner_rewards: initiatePaths.update_profile_with_partner_rewards,
    }),
    additional_information: contractAnswers(initiatePaths.additional_information),
    car_class: member(initiatePaths.car_class, 'code'),
    car_classes: member(initiatePaths.car_classes, 'codes'),
    contract: member(initiatePaths.contract, 'contract_number'),
    coupon: {
      set: ({ code }) => write(setNuviState(initiatePaths.coupons, [code])),
      // Index 0 unless given: `set` leaves a list of one code, so a bare `unset` takes that one
      // out.
      unset: ({ index = 0 }) => write(deleteNuviState(below(initiatePaths.coupons, index))),
    },
    date: halfOfStamp('date'),
    location: {
      set: ({ location, exchangeType }) => setLocation(location, exchangeType),
      unset: ({ exchangeType }) => clearLocations(exchangeType),
    },
    preferred_car_category_code: member(initiatePaths.preferred_car_category_code, 'code_category'),
    preferred_car_class_codes: member(initiatePaths.preferred_car_class_codes, 'code_classes'),
    solr_hours_initial_date: {
      set: ({ solr_hours_initial_date }) => write(setSolrHoursInitialDate(solr_hours_initial_date)),
    },
    time: halfOfStamp('time'),
    timestamp: {
      set: ({ timestamp, exchangeType }) => write(setNuviState(timeOf(exchangeType), timestamp)),
      unset: ({ exchangeType }) => write(...legsOf(exchangeType).map(leg => deleteNuviState(timeOf(leg)))),
    },
  },
}) as InitiateState;

/**
 * Starts or prices a booking with what is filled in. After a success the rest of the booking is put back, except where
 * a flag says otherwise.
 */
export function initiate(
  flags?: CleanFlags,
  data?: { params?: QueryParams; payload?: object },
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return async (dispatch, getState) => {
    // The caller's payload comes last and wins: a stored age of 25 with a payload age of 30 sends
    // 30. The merge is a copy, so the stored 25 stays.
    const payload = { ...readPlain(getState(), INITIATE), ...data?.payload };
    const result = await dispatch(
      request({ service: tovoReservationsServices.initiate, data: { params: data?.params, payload }, opts }),
    );
    if (isSuccess(result)) {
      // The record itself is spared by default, but the flags are spread last, so a caller who
      // passes `cleanInitiateState: true` has it emptied as well.
      dispatch(cleanNonSessionReservationState({ cleanInitiateState: false, ...flags }));
    }
    return result;
  };
}

/**
 * Declared below the slice that uses it, which works because the setters read it when they are
 * called, not while the table is built.
 */
const timeOf = (leg: ExchangeType) => initiatePaths[`${leg}_time`];

/** The date or the time of a leg. */
function halfOfStamp(part: 'date' | 'time') {
  return {
    set:
      ({ timestamp, exchangeType }: HalfOfStamp): Thunk =>
      (dispatch, getState) => {
        dispatch(setHalf(getState(), { path: timeOf(exchangeType), part }, timestamp));
      },
    unset:
      ({ exchangeType }: { exchangeType?: ExchangeType }): Thunk =>
      (dispatch, getState) => {
        const halves = legsOf(exchangeType).map(leg => ({ path: timeOf(leg), part }));
        dispatch(write(...halves.flatMap(half => clearHalf(getState(), half))));
      },
  };
}

/** What a whole record brings along besides its locations. */
const MERGED = [
  'additional_information',
  'booking_agent',
  'pickup_time',
  'return_time',
  'renter_age',
  'renter_age_label',
  'contract_number',
  'coupons',
  'product_code',
  'car_class_code',
  'car_class_codes',
  'bundle_profile',
  'partner_reward_program_code',
  'partner_reward_program_member_id',
  'partner_reward_program_name',
  'preferred_car_class_codes',
  'preferred_car_category_code',
  'update_profile_with_partner_rewards',
  'iata_number',
] as const;

function merge(record: Nullable<ResInitiateRecord> = {}): Thunk<Promise<unknown>> {
  return async dispatch => {
    const given = MERGED.filter(name => isGiven(name, record[name]));
    // Written before the locations: a pickup location keeps an age that is on its list, so a
    // record's `renter_age` of 25 has to be in the state by then, or the location's usual age
    // would take its place.
    dispatch(write(...given.map(name => setNuviState(below(INITIATE, name), record[name]))));

    const { one_way_rental, pickup_location, return_location } = record;
    // Without the flag the pickup location serves both legs, and without a pickup location there
    // is nothing to wait for.
    if (!one_way_rental) return pickup_location ? dispatch(setLocation(pickup_location)) : record;
    dispatch(setNuviState(initiatePaths.one_way_rental, one_way_rental));
    // The legs load side by side; a missing location leaves an empty entry in the list, which
    // `Promise.all` accepts.
    return Promise.all([
      pickup_location && dispatch(setLocation(pickup_location, 'pickup')),
      return_location && dispatch(setLocation(return_location, 'return')),
    ]);
  };
}

/**
 * Decides which members overwrite the state. Apart from two, a member needs a truthy value, so an
 * empty text and 0 are passed over, while an empty `coupons` array is truthy and is written. The
 * answers need an array, which may be empty and then replaces those in the state. For the profile
 * flag `false` counts as given, and just null and undefined are passed over.
 */
function isGiven(name: (typeof MERGED)[number], value: unknown): boolean {
  if (name === 'additional_information') return Array.isArray(value);
  return name === 'update_profile_with_partner_rewards' ? value != null : Boolean(value);
}
