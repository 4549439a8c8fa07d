import type { Address, Phone, ServiceMessage } from './common';
import type { ContractDetails } from './contract';

export type LoyaltyTier = 'Plus' | 'Silver' | 'Gold' | 'Platinum';

export interface LoyaltyData {
  loyalty_number: string;
  loyalty_program: string;
  /** "KP" for members, "NL" for known customers without a membership. */
  loyalty_code: string;
  loyalty_tier: LoyaltyTier;
  loyalty_tier_expiration_date?: string;
  points_to_date: number;
  points_balance_status_type: 'Active' | 'Pending' | 'Suspended' | 'Inactive';
  points_expire_soon: boolean;
  points_expiration_date?: string;
  activity_to_next_tier?: {
    loyalty_tier: LoyaltyTier;
    next_tier_rental_days: number;
    next_tier_rental_count: number;
    remaining_rental_days: number;
    remaining_rental_count: number;
  };
  year_to_date_rental_counts: { number_of_rentals: number; number_of_rental_days: number };
}

export interface BasicProfile {
  first_name: string;
  last_name: string;
  date_of_birth?: string;
  age?: number;
  individual_id: string;
  redemption_days_limit?: number;
  loyalty_data: LoyaltyData;
}

export type CardType = 'VISA' | 'MASTERCARD' | 'AMERICAN_EXPRESS' | 'DISCOVER';

export interface CardPaymentMethod {
  payment_type: 'CREDIT_CARD';
  payment_reference_id: string;
  payment_instrument_id: string;
  alias?: string;
  preferred: boolean;
  card_type: CardType;
  /** They name a card whose type is missing. */
  payment_subtype?: string;
  description?: string;
  masked_number: string;
  last_four: string;
  /** "2030-05" */
  expiration_date: string;
  credit_card_expired: boolean;
  sequence: number;
}

export interface BillingPaymentMethod {
  payment_type: 'BUSINESS_ACCOUNT_APPLICANT';
  payment_reference_id: string;
  alias?: string;
  preferred: boolean;
  billing_number: string;
  mask_billing_number: string;
  account_identifier: string;
  sequence: number;
}

export type PaymentMethod = CardPaymentMethod | BillingPaymentMethod;

export interface LicenseProfile {
  country_code: string;
  country_name?: string;
  issuing_authority?: string;
  country_subdivision_code?: string;
  country_subdivision_name?: string;
  /** Masked on a stored profile. */
  license_number: string;
  license_issue_date?: string;
  license_expiration_date?: string;
  birth_date: string;
  expired: boolean;
  do_not_rent_indicator: boolean;
}

export interface ContactProfile {
  /** Masked on a stored profile. */
  email?: string;
  mask_email?: string;
  phones: Phone[];
}

/** A signed-in member. */
export interface Profile {
  /** Says among other things that the member may not rent. */
  messages: ServiceMessage[];
  profile: {
    basic_profile: BasicProfile;
    /** Empty without a company account. */
    customer_details: { contract_name?: string; contract_number?: string };
    default_contract?: ContractDetails;
  };
  contact_profile: ContactProfile;
  address_profile: Address;
  license_profile: LicenseProfile;
  additional_data: { email_update_required: boolean };
  preference: { email_preference: { special_offers: boolean } };
  payment_profile: { payment_methods: PaymentMethod[] };
}

/** A person found by driver's licence. Nothing is masked here. */
export interface FoundProfile {
  profile: {
    individual_id: string;
    basic_profile: {
      first_name: string;
      last_name: string;
      loyalty_data?: { loyalty_code?: string; loyalty_number?: string };
    };
  };
  address_profile?: Address;
  contact_profile?: ContactProfile;
  license_profile?: LicenseProfile;
}

/** What a member changes on the profile. Absent parts stay as they are. */
export interface ProfileModification {
  loyalty_number?: string;
  address?: Partial<Address>;
  contact?: Partial<ContactProfile>;
  date_of_birth?: string;
  drivers_license?: Partial<LicenseProfile>;
  payment?: unknown;
}

/** Which mail a member wants. The server's own form of the parts goes back to it unread. */
export interface CommunicationPreferences {
  profile?: unknown;
  individual?: { subscriptions?: unknown; consents?: unknown };
}
