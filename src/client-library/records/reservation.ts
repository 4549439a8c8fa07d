/*
 * Describes a booking at its separate stages: the request that starts it, the record the session
 * then holds, and what a link or an earlier booking supplies beforehand. The request can name a
 * branch by its id alone, while the held record carries both branches in full. Driver, billing
 * account and contract answers have the same types in the held record and the pre-selected data,
 * so they can pass from one to the other unconverted. These are types only, so nothing here checks
 * at run time that an answer really has this form.
 */
import type { Branch } from './branch';
import type { ClockText, Policy, ServiceMessage } from './common';
import type { ContractAnswer, ContractDetails } from './contract';
import type { Money } from './money';
import type { ChargeType, VehicleClass, VehicleClassDetails, VehicleFilter } from './vehicle';

export type RentalState = 'UPCOMING' | 'PENDING_CONFIRMATION';
export type TravelPurpose = 'BUSINESS' | 'LEISURE';

export interface Coupon {
  code: string;
  type?: string;
}

/** What a booking was started with. */
export interface InitiateRequest {
  /**
   * A bare `{ id }` is enough here; other branch fields may come along but cannot be relied on,
   * unlike in `Reservation`.
   */
  pickup_location: Pick<Branch, 'id'> & Partial<Branch>;
  return_location: Pick<Branch, 'id'> & Partial<Branch>;
  pickup_time: ClockText;
  return_time: ClockText;
  /**
   * Convert before comparing: as a string, `'25' === 25` is false.
   */
  renter_age: number | string;
  one_way_rental: boolean;
  contract_number?: string;
  coupons?: Coupon[];
  auth_pin?: string;
  travel_purpose?: TravelPurpose;
  additional_information?: ContractAnswer[];
  preferred_car_class_codes?: string[];
  preferred_car_category_code?: string;
  renter_age_label?: string;
  product_code?: string;
  booking_agent?: string;
  bundle_profile?: unknown;
}

/**
 * Both names are required, but contact data is not: the e-mail address may be there masked, in
 * full, both ways or not at all.
 */
export interface ReservationDriver {
  first_name: string;
  last_name: string;
  mask_email_address?: string;
  email_address?: string;
  phone?: { phone_number: string; country_code?: string; phone_type?: string };
  request_email_promotions?: boolean;
}

/**
 * The number is a required string even for type `NONE`, so decide by the type and not by whether a
 * number is present.
 */
export interface BillingAccount {
  billing_account_number: string;
  billing_account_type: 'CUSTOM' | 'EXISTING' | 'NONE';
}

export interface RestrictedSite {
  restricted_site_id: string;
  restricted_site_description: string;
  restricted_site_addresses: string[];
  restricted_site_city: string;
  restricted_site_state: string;
  restricted_site_postal_code: string;
  restricted_site_country: string;
}

/**
 * The list of sites is required for `STANDARD` too, and the compiler does not narrow it by `type`.
 */
export interface SiteRule {
  type: 'STANDARD' | 'RESTRICTED';
  restricted_site_details: RestrictedSite[];
}

/** Where a car is brought to or fetched from. */
export interface LogisticsStop {
  address: {
    street_addresses?: string[];
    city?: string;
    postal?: string;
    country_subdivision_code?: string;
    country_code?: string;
  };
  phone?: { phone_number: string };
  comments?: string;
  type?: SiteRule['type'];
}

export interface KeyFactsPolicy {
  code: string;
  description: string;
  policy_text: string;
  key_facts_section: 'PROTECTIONS' | 'MINIMUM_REQUIREMENTS' | 'ADDITIONAL';
  key_facts_included: boolean;
  policy_exclusions: { policy_text: string }[];
}

/** The booking in the session, from its start until it is dropped or paid. */
export interface Reservation {
  pickup_location: Branch;
  return_location: Branch;
  pickup_time: ClockText;
  return_time: ClockText;
  /** The pick-up in UTC, written like `pickup_time`. */
  pickup_time_utc: ClockText;
  one_way_rental: boolean;
  renter_age: number | string;
  car_classes: VehicleClass[];
  /**
   * Each `filter_code` here is also a key of the `filters` record on a car class, which is how the
   * two are matched.
   */
  car_classes_filters: VehicleFilter[];
  /**
   * Adds the full rates that the entries of `car_classes` lack. It is optional, so readers must
   * cope with a booking that has none.
   */
  car_class_details?: VehicleClassDetails;
  upgrade_vehicle_possible: boolean;
  upgrade_car_class_details: VehicleClassDetails[];
  /**
   * Can be `REDEMPTION`, which no entry of `vehicle_rates` has as its `charge_type`; looking up a
   * rate by this value then finds nothing.
   */
  charge_type: ChargeType;
  prepay_selected: boolean;
  redemption_day_count: number;
  coupons: Coupon[];
  /** Some channels send it beside the details. */
  contract_number?: string;
  contract_details?: ContractDetails;
  contract_has_additional_benefits: boolean;
  travel_purpose?: TravelPurpose;
  additional_information: ContractAnswer[];
  billing_account?: BillingAccount;
  delivery_allowed: boolean;
  collection_allowed: boolean;
  delivery_collection?: { delivery: SiteRule; collection: SiteRule };
  policies: Policy[];
  key_facts_policies: KeyFactsPolicy[];
  highly_recommended_protections: string[];
  protections_disclosure_acknowledgement_required: boolean;
  volatile_currency_indicator: boolean;
  limited_advance_notice_indicator: boolean;
  /**
   * Amounts are strings and must be converted before adding: `'10' + '5'` gives `'105'`.
   */
  analytic_data: { reservation_sub_total: { currencies: { code: string; amount: string }[] } };
  // From the commit on:
  confirmation_number?: string;
  ticket_number?: string;
  rental_state?: RentalState;
  driver_info?: ReservationDriver;
  airline_info?: { code: string; description: string; flight_number?: string };
  /**
   * Either stop can be absent without the other, so test each one separately.
   */
  vehicle_logistics?: { delivery_info?: LogisticsStop; collection_info?: LogisticsStop };
  res_eligibility?: { modify: { allowed: boolean }; cancel: { allowed: boolean } };
  frictionless_data?: { universal_check_in_eligible: boolean; universal_check_in_complete: boolean };
  selected_payment_method?: { payment_session_id?: string; billing_number?: string };
  payments?: { amount: Money; card_details: { card_type: string; number: string } }[];
  cancellation_details?: {
    cancel_fee_details: {
      fee_apply: boolean;
      original_amount_view: Money;
      fee_amount_view: Money;
      refund_amount_view: Money;
    }[];
  };
  profile_details?: { loyalty_data: { loyalty_number: string } };
  collect_new_payment_card_in_modify?: boolean;
}

/** What a link or an earlier booking brings along. */
export interface PreSelected {
  /**
   * Messages occur at two levels, here and inside `reservation`; reading one list misses the
   * other.
   */
  messages: ServiceMessage[];
  reservation?: {
    messages: ServiceMessage[];
    driver_info?: ReservationDriver;
    billing_account?: BillingAccount;
    additional_information?: ContractAnswer[];
  };
}
