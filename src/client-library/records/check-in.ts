import type { Branch } from './branch';
import type { Address, ClockText, ImageTemplate, Phone, ServiceMessage } from './common';
import type { CardType } from './profile';
import type { Money } from './money';
import type { MileageInfo, TicketPriceSummary, VehicleRate } from './vehicle';

export interface NationalId {
  id_type: 'PASSPORT' | 'ID_CARD';
  id_number: string;
  expiration_date: string;
  issuing_country: string;
}

export interface CheckInLicense {
  license_number: string;
  country_code: string;
  country_subdivision_code?: string;
  date_of_birth?: string;
  license_issue_date?: string;
  license_expiration_date?: string;
  expired: boolean;
  expires_during_reservation?: boolean;
  do_not_rent_indicator?: boolean;
}

export interface CheckInDriver {
  first_name: string;
  last_name: string;
  profile: { basic_profile: { first_name: string; last_name: string } };
  license_profile?: CheckInLicense;
  address_profile?: Address;
  contact_profile?: { email?: string; phones: Phone[] };
  national_ids: NationalId[];
}

export interface PaymentDetail {
  payment_type: 'CREDIT_CARD' | 'DEBIT_CARD';
  payment_reference_id: string;
  payment_session_id: string;
  card_type: CardType;
  /** The last four digits. */
  masked_number: string;
  expiration_date: string;
}

export type CheckInPolicyCode = 'CIPT' | 'WSCI' | 'REQ3' | 'REQ4' | 'REQ5' | 'CISA';

/** The vehicle of a check-in or rental ticket. Only its first rate is read. */
export interface TicketVehicle {
  code: string;
  name: string;
  make_model_or_similar_text?: string;
  image?: ImageTemplate;
  features?: { code: string; description: string }[];
  mileage_info: MileageInfo;
  redemption_day_count?: number;
  loyalty_points_used?: number;
  vehicle_rates: VehicleRate<TicketPriceSummary>[];
}

export interface TicketUpgrade {
  car_class_code: string;
  name: string;
  make_model_or_similar_text: string;
  image: ImageTemplate;
  /** Only when the upgrade has been taken. */
  undo_upgrade_car_class_code?: string;
  estimated_daily_rate_out_of_pocket_difference: Money;
  rental_total_including_upgraded_car_class: Money;
}

export interface CheckInTicket {
  confirmation_number: string;
  ticket_number?: string;
  /** Conditions of a successful answer, such as a missing ID; never refusals. */
  messages?: ServiceMessage[];
  line_of_business: 'CORPORATE' | 'OTHER';
  loyalty_redemption_customer: boolean;
  contract_details?: { contract_name: string };
  driver_info?: {
    first_name: string;
    last_name: string;
    license_profile?: CheckInLicense;
    address?: Address;
    national_ids?: NationalId[];
  };
  pickup_time: ClockText;
  return_time: ClockText;
  pickup_time_utc: ClockText;
  pickup_location: Branch;
  return_location: Branch;
  method_of_pickup?: { type: 'PICK_UP' | 'DELIVER'; address?: Address };
  debit_card_allowed: boolean;
  no_additional_debit_card_policy_requirements: boolean;
  incomplete_rental_allow_cancel: boolean;
  incomplete_rental_allow_modify: boolean;
  next_upgrade_car_class?: TicketUpgrade;
  car_class_details: TicketVehicle;
}

/** The online check-in in the session. */
export interface CheckIn {
  /** "Digital signature": the rental terms are signed electronically. */
  analytics_process_scenario?: string;
  national_id_required: boolean;
  young_renter_fee_modal: 'SHOW_MODAL' | '';
  european_country: boolean;
  local_addendum: { rental_local_addenda: string };
  policies: { code: CheckInPolicyCode; policy_text: string }[];
  available_payment_method?: { payment_detail: PaymentDetail; payment_method_from_profile: boolean };
  driver_info?: CheckInDriver;
  ticket: CheckInTicket;
}

/** What the server finds a driver by. */
export interface DriverLicenseLookupPayload {
  driver_license_number: string;
  /** In three letters. */
  country: string;
  /** A state, or the one authority of the country. Null where a form shows the field and it is empty. */
  issuing_authority?: string | null;
}

/** Who will drive. What is left out stays as it is on file, and masked values go back as they came. */
export interface CheckInDriverDetailsPayload {
  address?: Partial<Address>;
  /** As on file, or as it was typed: then `issuing_authority` stands for the state. */
  drivers_license?: Partial<CheckInLicense> & { issuing_authority?: string };
  email?: string;
  phones?: Partial<Phone>[];
  national_ids?: NationalId[];
}
