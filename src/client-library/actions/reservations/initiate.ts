// Filled next.
import { STATE } from '../../constants';
import type {
  ContractAnswer,
  ExchangeType,
  RentalLocation,
  ResInitiateRecord,
  SessionAnswer,
} from '../../records';
import type { QueryParams, RequestOpts, RequestResult } from '../../request/types';
import type { CleanFlags } from '../../store/actions';
import { below } from '../../store/key-path';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Nullable, SliceClearer } from '../slice';

const at = <Member extends keyof ResInitiateRecord>(member: Member) =>
  below(STATE.UI.RESERVATIONS.INITIATE, member);

export const initiatePaths = {
  additional_information: at('additional_information'),
  booking_agent: at('booking_agent'),
  bundle_profile: at('bundle_profile'),
  car_class: at('car_class_code'),
  car_classes: at('car_class_codes'),
  contract: at('contract_number'),
  coupons: at('coupons'),
  iata_number: at('iata_number'),
  one_way_rental: at('one_way_rental'),
  partner_reward_program_code: at('partner_reward_program_code'),
  partner_reward_program_member_id: at('partner_reward_program_member_id'),
  partner_reward_program_name: at('partner_reward_program_name'),
  pickup_location: at('pickup_location'),
  pickup_location_id: at('pickup_location_id'),
  pickup_time: at('pickup_time'),
  preferred_car_class_codes: at('preferred_car_class_codes'),
  preferred_car_category_code: at('preferred_car_category_code'),
  product_code: at('product_code'),
  renter_age: at('renter_age'),
  renter_age_label: at('renter_age_label'),
  return_location: at('return_location'),
  return_location_id: at('return_location_id'),
  return_time: at('return_time'),
  travel_purpose: at('travel_purpose'),
  update_profile_with_partner_rewards: at('update_profile_with_partner_rewards'),
};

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

type SameNamed<Member extends keyof ResInitiateRecord> = { [M in Member]: Pick<ResInitiateRecord, M> };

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
    (
      type: 'location',
      value: { location: RentalLocation; exchangeType?: ExchangeType },
    ): Thunk<Promise<unknown>>;
    <Type extends keyof InitiateValues>(type: Type, value: InitiateValues[Type]): Thunk;
  };
  unset: SliceClearer<InitiateUnsetArgs>;
}

/** What a booking starts from. */
export const initiateState: InitiateState = pendingSlice;

/**
 * Starts or prices a booking with what is filled in. After a success the rest of the booking is put back, except where
 * a flag says otherwise.
 */
export function initiate(
  flags?: CleanFlags,
  data?: { params?: QueryParams; payload?: object },
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>>;
export function initiate() {
  return pendingThunk;
}
