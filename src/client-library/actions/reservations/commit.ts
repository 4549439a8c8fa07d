/*
 * Collects what a renter fills in before booking, and books with it. `commitState` takes members
 * under flat names and writes them to nested places, with driver and flight in records of their
 * own. A whole record is flattened if need be and then merged, so both ways of writing end at the
 * same paths. `commit` reads the record when it is dispatched, adds the options of the call to a
 * copy and sends that, leaving the stored record as it was.
 */
import { STATE } from '../../constants';
import type { CommitDriver, CommitRecord, ContractAnswer, SessionAnswer } from '../../records';
import { request } from '../../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { tovoReservationsServices } from '../../services/reservations';
import type { SetStateAction } from '../../store/actions';
import { batchActions } from '../../store/batch-actions';
import { below } from '../../store/key-path';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { types } from '../../utils/types';
import { deleteNuviState, setNuviState } from '../nuvi-state';
import type { Nullable, SliceClearer } from '../slice';
import { makeSlice, members, write } from '../slice';
import { contractAnswers } from './contract-answers';

const { COMMIT } = STATE.UI.RESERVATIONS;
const DRIVER = below(COMMIT, 'driver_info');
const AIRLINE = below(COMMIT, 'airline_information');

/**
 * Every place that is written one by one. The driver and flight groups are spread into
 * `PLAIN_MEMBERS`, so a name added to either becomes a settable member and part of the merge as
 * well.
 */
export const commitPaths = {
  auto_comms_consent_opt_in: below(COMMIT, 'auto_comms_consent_opt_in'),
  driverInfo: {
    email_address: below(DRIVER, 'email_address'),
    first_name: below(DRIVER, 'first_name'),
    last_name: below(DRIVER, 'last_name'),
    phone: below(DRIVER, 'phone'),
    request_email_promotions: below(DRIVER, 'request_email_promotions'),
  },
  airlineInfo: {
    code: below(AIRLINE, 'code'),
    flight_number: below(AIRLINE, 'flight_number'),
  },
  billing_account: below(COMMIT, 'billing_account'),
  billing_account_type: below(COMMIT, 'billing_account_type'),
  payment_ids: below(COMMIT, 'payment_ids'),
  payment_id: below(COMMIT, 'payment_id'),
  payment_method: below(COMMIT, 'payment_method'),
  additionalInfo: below(COMMIT, 'additional_information'),
  partner_reward_program_code: below(COMMIT, 'partner_reward_program_code'),
  partner_reward_program_member_id: below(COMMIT, 'partner_reward_program_member_id'),
};

/** The record without its inner records: driver and flight stand beside the rest. */
export type FlatCommitRecord = Nullable<
  Omit<CommitRecord, 'airline_information' | 'driver_info'> &
    Omit<CommitDriver, 'source_code'> & { code?: string; flight_number?: string }
>;

/**
 * Wraps each value under its own name, so `first_name` is set with `{ first_name: 'Alice' }`.
 */
type SameNamed<Member extends keyof FlatCommitRecord> = { [M in Member]: Pick<FlatCommitRecord, M> };

/**
 * `payment_method` is left out because it is derived from the chosen payment. The two others left
 * out here take a different shape when set alone, and are declared below.
 */
interface CommitValues
  extends SameNamed<
    Exclude<keyof FlatCommitRecord, 'additional_information' | 'payment_ids' | 'payment_method'>
  > {
  /** One answer; it replaces the one with its id. */
  additional_information: { additional_information: ContractAnswer };
  /**
   * A single id is stored as a list of one.
   */
  payment_ids: { payment_ids: string | string[] };
}

interface CommitState {
  set: {
    /** Merges: empty members stay as they are. */
    (type?: null, value?: CommitRecord, options?: { format?: true }): Thunk<unknown>;
    /**
     * The record is taken as flat already. This is the way to bring in `payment_id` and the
     * partner members, which the nested form loses on its way through `flatten`.
     */
    (type: null | undefined, value: FlatCommitRecord, options: { format: false }): Thunk<unknown>;
    <Type extends keyof CommitValues>(type: Type, value: CommitValues[Type]): Thunk;
  };
  /** Answers are cleared by id, all of them without one. */
  unset: SliceClearer<CommitUnsetArgs>;
}

type CommitUnsetArgs = Record<keyof CommitValues, { id?: string }>;

/** Where a flat record's members stand, without those that have rules of their own. */
const PLAIN_MEMBERS = {
  ...commitPaths.airlineInfo,
  ...commitPaths.driverInfo,
  auto_comms_consent_opt_in: commitPaths.auto_comms_consent_opt_in,
  billing_account: commitPaths.billing_account,
  billing_account_type: commitPaths.billing_account_type,
  partner_reward_program_code: commitPaths.partner_reward_program_code,
  partner_reward_program_member_id: commitPaths.partner_reward_program_member_id,
};

/** Who drives, with which flight, and how it is paid. */
export const commitState = makeSlice<
  CommitRecord | FlatCommitRecord,
  CommitValues,
  CommitUnsetArgs,
  { format?: boolean }
>({
  // Nested is the default, so a flat record passed without `format: false` would lose its driver
  // and flight members, which `flatten` looks for in the inner records.
  setWhole: (record = {}, { format = true } = {}) => merge(format ? flatten(record as CommitRecord) : record),
  // Leaves an empty record in place instead of removing the key.
  clearWhole: () => write(setNuviState(COMMIT, {})),
  members: {
    ...members(PLAIN_MEMBERS),
    additional_information: contractAnswers(commitPaths.additionalInfo),
    payment_ids: {
      set: ({ payment_ids }) => write(...setPaymentIds(payment_ids)),
      // The method is derived from the ids, so it goes with them; otherwise a payment that is no
      // longer chosen would still be sent.
      unset: () =>
        write(deleteNuviState(commitPaths.payment_ids), deleteNuviState(commitPaths.payment_method)),
    },
    payment_id: {
      set: ({ payment_id }) => write(...setPaymentId(payment_id)),
      // Clears the derived method too, for the same reason as with `payment_ids`.
      unset: () =>
        write(deleteNuviState(commitPaths.payment_id), deleteNuviState(commitPaths.payment_method)),
    },
  },
}) as CommitState;

interface CommitOptions {
  source_code?: string;
  online_check_in?: boolean;
  auto_check_in?: boolean;
  accept_branch_local_addenda?: boolean;
}

type CommitArgs = ServiceArgs<{ online_check_in?: boolean; skip_the_counter?: boolean }>;

/** Books. Rejects when `buildData` makes something that can't be sent. */
export function commit(
  options: CommitOptions = {},
  data: CommitArgs = {},
  opts?: RequestOpts,
  buildData?: (payload: CommitRecord, data: CommitArgs) => CommitArgs,
): Thunk<Promise<RequestResult<SessionAnswer>>> {
  return async (dispatch, getState) => {
    // An empty store still gives a record, so options alone can be sent.
    const payload = withOptions(readPlain(getState(), COMMIT) ?? {}, options);
    // The default above covers just undefined; other values that aren't objects count as no data
    // here.
    const given = types(data).isObject ? data : {};
    // Without a builder the stored record takes the place of any payload in `data`. With one, its
    // return value is used as it is, so it must put the payload in itself.
    const args = buildData ? buildData(payload, given) : { ...given, payload };
    // One of the two is enough to pass. As the function is async, the caller gets a rejected
    // promise and not a synchronous throw, and the request is not made.
    if (!args.params && !args.payload) throw new Error('actions.reservations.commit invalid data format.');
    return dispatch(request({ service: tovoReservationsServices.commit, data: args, opts }));
  };
}

/**
 * Builds a new record, since the one passed in may be the store's own. Options that are false or
 * missing add no key, so `auto_check_in: false` is not sent, and doesn't undo a value in the
 * record either. A `source_code` needs an existing `driver_info`, though an empty one will do.
 */
function withOptions(record: CommitRecord, options: CommitOptions): CommitRecord {
  const { source_code, online_check_in, auto_check_in, accept_branch_local_addenda } = options;
  const { driver_info } = record;
  return {
    ...record,
    ...(driver_info && source_code && { driver_info: { ...driver_info, source_code } }),
    ...(online_check_in && { online_check_in }),
    ...(auto_check_in && { auto_check_in }),
    ...(accept_branch_local_addenda && { accept_branch_local_addenda }),
  };
}

/**
 * Both actions belong together: 'a' gives `payment_ids: ['a']` and a method with session id 'a',
 * while `['b', 'c']` gives a method with 'b'.
 */
const setPaymentIds = (ids: string | string[]) => [
  setNuviState(commitPaths.payment_ids, Array.isArray(ids) ? ids : [ids]),
  setPaymentMethod(ids),
];

/**
 * Null is written too, to the id and to the method, which differs from deleting them.
 */
const setPaymentId = (id: string | null | undefined) => [
  setNuviState(commitPaths.payment_id, id),
  setPaymentMethod(id),
];

/** The first payment is the one that is used. */
function setPaymentMethod(chosen: string | string[] | null | undefined): SetStateAction {
  const payment_session_id = Array.isArray(chosen) ? chosen[0] : chosen;
  // A choice of null or undefined is stored as such, so that the method doesn't become an object
  // without an id.
  return setNuviState<unknown>(commitPaths.payment_method, chosen ? { payment_session_id } : chosen);
}

/**
 * Lifts the members of the two inner records to the top. Inner records that are missing add
 * nothing, and members not listed here, `payment_id` among them, are dropped.
 */
function flatten({ airline_information, driver_info, ...record }: CommitRecord): FlatCommitRecord {
  return {
    additional_information: record.additional_information,
    billing_account: record.billing_account,
    billing_account_type: record.billing_account_type,
    auto_comms_consent_opt_in: record.auto_comms_consent_opt_in,
    payment_ids: record.payment_ids,
    ...airline_information,
    ...driver_info,
  };
}

/** Leaves alone what the record lacks. "No" is an answer too. */
function merge(record: FlatCommitRecord): Thunk<unknown> {
  const { additional_information: answers, payment_ids, payment_id } = record;
  const names = Object.keys(PLAIN_MEMBERS) as (keyof typeof PLAIN_MEMBERS)[];
  // Empty strings, null, 0 and undefined count as lacking, but `false` is kept. Names outside
  // `PLAIN_MEMBERS`, such as a driver's `source_code`, are passed over.
  const given = names.filter(name => record[name] || record[name] === false);
  // The order decides the payment: both payment entries write `payment_method`, and the later one,
  // from `payment_id`, wins. Answers are replaced as a whole list, even by an empty one, unlike
  // the single answer set by name.
  const actions: SetStateAction[] = [
    ...(Array.isArray(answers) ? [setNuviState(commitPaths.additionalInfo, answers)] : []),
    ...given.map(name => setNuviState<unknown>(PLAIN_MEMBERS[name], record[name])),
    ...(payment_ids ? setPaymentIds(payment_ids) : []),
    ...(payment_id ? setPaymentId(payment_id) : []),
  ];
  // All changes go out as one batch. With nothing to write there is no dispatch at all, and the
  // caller gets null.
  return dispatch => (actions.length > 0 ? dispatch(batchActions(...actions)) : null);
}
