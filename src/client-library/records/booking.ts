import type { AgeOption, Branch } from './branch';
import type { Address, ClockText, Phone } from './common';
import type { ContractAnswer } from './contract';
import type { LicenseProfile } from './profile';
import type { TravelPurpose } from './reservation';

/** The two ends of a rental. */
export type ExchangeType = 'pickup' | 'return';

/** A branch or city as a search found it. */
export interface RentalLocation extends Partial<Omit<Branch, 'id' | 'additional_data'>> {
  id: string;
  /** "CITY" marks a city, which has renter ages by country and no hours. */
  type?: string;
  is_branch?: boolean;
  additional_data?: Partial<Omit<Branch['additional_data'], 'age_options'>> & { age_options?: AgeOption[] };
}

/** What a booking starts from, as the user fills it in. It is sent whole. */
export interface ResInitiateRecord {
  additional_information?: ContractAnswer[];
  booking_agent?: string;
  bundle_profile?: unknown;
  car_class_code?: string;
  car_class_codes?: string[];
  contract_number?: string;
  coupons?: string[];
  iata_number?: string;
  one_way_rental?: boolean;
  partner_reward_program_code?: string;
  partner_reward_program_member_id?: string;
  partner_reward_program_name?: string;
  pickup_location?: RentalLocation;
  pickup_location_id?: string;
  /** "YYYY-MM-DDTHH:mm"; while only one half is chosen, "YYYY-MM-DDT" or "THH:mm". */
  pickup_time?: ClockText;
  preferred_car_class_codes?: string[];
  preferred_car_category_code?: string;
  product_code?: string;
  renter_age?: number | string;
  renter_age_label?: string;
  return_location?: RentalLocation;
  return_location_id?: string;
  return_time?: ClockText;
  travel_purpose?: TravelPurpose;
  update_profile_with_partner_rewards?: boolean;
}

export interface CommitDriver {
  first_name?: string;
  last_name?: string;
  email_address?: string;
  phone?: { phone_number: string; country_code?: string; phone_type?: string };
  request_email_promotions?: boolean;
  source_code?: string;
}

/** What the last step of a booking sends. */
export interface CommitRecord {
  additional_information?: ContractAnswer[];
  airline_information?: { code?: string; flight_number?: string | null };
  driver_info?: CommitDriver;
  billing_account?: string;
  billing_account_type?: string;
  payment_ids?: string[];
  payment_id?: string | null;
  /** Follows `payment_ids` and `payment_id`. */
  payment_method?: { payment_session_id: string } | null;
  partner_reward_program_code?: string;
  partner_reward_program_member_id?: string;
  auto_comms_consent_opt_in?: boolean;
}

/** The chosen vehicle class. */
export interface CarClassSelection {
  code?: string;
  name?: string;
  bundle_code?: string;
  prepay_selected?: boolean;
  /** Days paid with points; false before a class is chosen. */
  redemption_day_count?: number | false;
}

/** A chosen extra. One with quantity 0 stays in the list. */
export interface ExtraSelection {
  code: string;
  name?: string;
  quantity: number;
}

/** Who will drive. */
export interface ResDriverProfile {
  first_name?: string;
  last_name?: string;
  date_of_birth?: string;
  contact?: { email?: string; phones?: Phone[] };
  address?: Partial<Address>;
  drivers_license?: Partial<
    Pick<
      LicenseProfile,
      | 'country_code'
      | 'country_name'
      | 'country_subdivision_code'
      | 'country_subdivision_name'
      | 'license_expiration_date'
      | 'license_issue_date'
      | 'license_number'
    >
  >;
}
