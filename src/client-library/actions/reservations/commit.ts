// Filled next.
import { STATE } from '../../constants';
import type { CommitDriver, CommitRecord, ContractAnswer, SessionAnswer } from '../../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { below } from '../../store/key-path';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Nullable, SliceClearer } from '../slice';

const { COMMIT } = STATE.UI.RESERVATIONS;
const DRIVER = below(COMMIT, 'driver_info');
const AIRLINE = below(COMMIT, 'airline_information');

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

type SameNamed<Member extends keyof FlatCommitRecord> = { [M in Member]: Pick<FlatCommitRecord, M> };

interface CommitValues
  extends SameNamed<
    Exclude<keyof FlatCommitRecord, 'additional_information' | 'payment_ids' | 'payment_method'>
  > {
  /** One answer; it replaces the one with its id. */
  additional_information: { additional_information: ContractAnswer };
  payment_ids: { payment_ids: string | string[] };
}

interface CommitState {
  set: {
    /** Merges: empty members stay as they are. */
    (type?: null, value?: CommitRecord, options?: { format?: true }): Thunk<unknown>;
    (type: null | undefined, value: FlatCommitRecord, options: { format: false }): Thunk<unknown>;
    <Type extends keyof CommitValues>(type: Type, value: CommitValues[Type]): Thunk;
  };
  /** Answers are cleared by id, all of them without one. */
  unset: SliceClearer<Record<keyof CommitValues, { id?: string }>>;
}

/** Who drives, with which flight, and how it is paid. */
export const commitState: CommitState = pendingSlice;

interface CommitOptions {
  source_code?: string;
  online_check_in?: boolean;
  auto_check_in?: boolean;
  accept_branch_local_addenda?: boolean;
}

type CommitArgs = ServiceArgs<{ online_check_in?: boolean; skip_the_counter?: boolean }>;

/** Books. Rejects when `buildData` makes something that can't be sent. */
export function commit(
  options?: CommitOptions,
  data?: CommitArgs,
  opts?: RequestOpts,
  buildData?: (payload: CommitRecord, data: CommitArgs) => CommitArgs,
): Thunk<Promise<RequestResult<SessionAnswer>>>;
export function commit() {
  return pendingThunk;
}
