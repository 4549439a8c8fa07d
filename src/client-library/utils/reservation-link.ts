// Filled next.
import type { ContractAnswer, Extra, ReservationDriver } from '../records';

/** In the order in which they stand in the link. */
export type DeepLinkParams = Record<string, string | number | boolean>;

interface LinkedPlace {
  id?: string;
  peopleSoftId?: string;
}

/** What a link can carry of a booking. */
export interface LinkedReservation {
  iata_number?: string;
  cash_in_club_number?: string;
  renter_age?: number | string;
  redemption_day_count?: number;
  partner_reward_program_code?: string;
  partner_reward_program_member_id?: string;
  ignore_contract_from_profile?: boolean;
  show_cash_in_club_number?: boolean;
  show_product_code?: boolean;
  product_code?: string;
  car_class_code?: string;
  pickup_location?: LinkedPlace;
  return_location?: LinkedPlace;
  pickup_time?: string;
  return_time?: string;
  contract_number?: string;
  contract_details?: { contract_number?: string; default_loyalty_contract?: boolean };
  coupons?: string[] | { code: string; quantity?: number }[];
  booking_agent?: string;
  last_name?: string;
  membership_id?: string;
  loyalty_brand?: string;
  car_class_details?: {
    code?: string;
    vehicle_rates?: { extras?: Record<string, Pick<Extra, 'code' | 'status' | 'selected_quantity'>[]> }[];
  };
  one_way_rental?: boolean;
  prepay_selected?: boolean;
  driver_info?: Partial<ReservationDriver>;
  /** A number, or the session's record, of which the number counts. */
  billing_account?: string | { billing_account_number: string };
  additional_information?: Partial<ContractAnswer>[];
}

/** The query of a link that opens a booking like this one. `stop` names the step on which it opens. */
export function getReservationDeepLinkParams(reservation: LinkedReservation, stop?: string): DeepLinkParams;
export function getReservationDeepLinkParams() {
  return {};
}

/** The same as text. */
export function getReservationDeepLinkQs(reservation: LinkedReservation, stop?: string): string;
export function getReservationDeepLinkQs() {
  return '';
}
