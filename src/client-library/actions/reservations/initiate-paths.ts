/*
 * Maps the keys used by the initiate actions to store paths below the initiate state, so that
 * setters and clearers share one path for a member. Some keys are shorter than the member they
 * lead to: `contract` leads to `contract_number`.
 */
import { STATE } from '../../constants';
import type { ResInitiateRecord } from '../../records';
import { below } from '../../store/key-path';

/**
 * The name is checked against the record type, so a misspelt member fails to compile instead of
 * opening a new place in the state.
 */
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
