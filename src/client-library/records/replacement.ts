/*
 * Holds both sides of a replacement rental: the state at the server, and what the renter enters on
 * the way. `ReplacementSession` gathers the driver, the ticket and the payment answer, while the
 * search, confirmation and delivery records carry the input. Persons and licences are derived from
 * the profile types with their members made optional, so a change to those types reaches this flow
 * as well.
 */
import type { Branch } from './branch';
import type { Address, ClockText, Phone } from './common';
import type { LicenseProfile, Profile } from './profile';

/** The driver's licence as the replacement calls hold it. */
export interface ReplacementLicense extends Partial<Omit<LicenseProfile, 'birth_date'>> {
  /**
   * The birth date has two spellings here and both are optional, so finding one empty does not
   * mean that the date is unknown. `ReplacementDriverConfirmation` uses only this one.
   */
  date_of_birth?: string;
  birth_date?: string;
}

/** A person in the replacement flow: the renter found by licence, or the signed-in member. */
export type ReplacementDriver = Partial<Pick<Profile, 'contact_profile' | 'address_profile'>> & {
  profile?: { basic_profile?: { loyalty_data?: { loyalty_code?: string } } };
  license_profile?: ReplacementLicense;
};

export interface ReplacementPaymentMethod {
  card_holder_name?: string | null;
  card_type?: string | null;
  credit_card_expired?: boolean | null;
  credit_card_near_expiration?: boolean | null;
  description?: string | null;
  expiration_date?: string | null;
  last_four?: string | null;
  masked_number?: string | null;
  payment_reference_id?: string | null;
  preferred?: boolean | null;
  sequence?: number | null;
  payment_type?: string | null;
}

export interface ReplacementExtra {
  code: string;
  selected_quantity?: number;
  max_quantity?: number;
  /** What the renter decided. */
  action?: string;
  /**
   * Lets further members through as `unknown`, which must be narrowed before use. It also means
   * that a misspelt name is typed as `unknown` instead of being reported as missing.
   */
  [member: string]: unknown;
}

export interface ReplacementExtras {
  equipment?: ReplacementExtra[];
  insurance?: ReplacementExtra[];
  [member: string]: unknown;
}

/** The state of a replacement rental at the server. */
export interface ReplacementSession {
  driver_info?: ReplacementDriver;
  expiration_date_update_required?: boolean;
  follow_up_type?: string;
  follow_up_date?: string;
  ticket?: {
    /**
     * A second place for the loyalty code, next to the one inside `driver_info`; either path can
     * break off at any step.
     */
    profile_details?: { loyalty_data?: { loyalty_code?: string } };
    pickup_delivery_address?: Partial<Address>;
    driver_info?: { payment_profile?: { payment_methods?: ReplacementPaymentMethod[] } };
    pickup_time?: ClockText;
    pickup_location?: Partial<Branch>;
    /**
     * Extras hang on a rate, not on the vehicle, so two rates of one class can carry different
     * extras.
     */
    car_class_details?: { code?: string; vehicle_rates?: { extras?: ReplacementExtras }[] };
  };
  payment_response?: { payment_detail?: ReplacementPaymentMethod };
}

/** What the renter entered in the replacement flow. Cleared fields hold null. */
export interface ReplacementDriverSearch {
  country?: string | null;
  country_subdivision?: string | null;
  issuing_authority?: string | null;
  driver_license_number?: string | null;
}

export interface ReplacementDriverConfirmation {
  email?: string | null;
  /**
   * Single entries can be null as well, so [null, phone] is valid and a reader must check each
   * entry, not just the list.
   */
  phones?: (Phone | null)[];
  address?: {
    postal?: string | null;
    city?: string | null;
    country_subdivision_code?: string | null;
    country_code?: string | null;
    street_addresses?: (string | null)[];
  };
  drivers_license?: {
    country_code?: string | null;
    country_subdivision_code?: string | null;
    license_number?: string | null;
    date_of_birth?: string | null;
    license_expiration_date?: string | null;
    license_issue_date?: string | null;
  };
  sdk_hard_fail?: unknown;
}

export interface ReplacementDeliveryAddress {
  country_code?: string | null;
  country_subdivision_code?: string | null;
  city?: string | null;
  postal?: string | null;
  street_addresses?: (string | null)[];
}
