import type { Branch } from './branch';
import type { PaymentDetail } from './check-in';
import type { ClockText, GoTo, ServiceMessage } from './common';
import type { Country, CountryRegion } from './content';
import type { ContractDetails } from './contract';
import type { FoundProfile, PaymentMethod } from './profile';
import type { Session } from './session';
import type { CurrentTrip, Invoice, PastTrip } from './trips';
import type { ClassAvailability, VehicleCategory, VehicleClassDetails } from './vehicle';

/** What any answer may carry. */
export interface AnswerBase {
  /** Never empty in a refusal. */
  messages?: ServiceMessage[];
  go_to?: GoTo;
}

export interface SessionAnswer extends AnswerBase {
  session: Session;
}

/** Three calls answer with the session itself instead of a record that holds it. */
export type WholeSessionAnswer = AnswerBase & Session;

export interface DictionaryAnswer {
  version?: string | number;
  /** Absent when only the version was asked for. */
  display_detail_map?: Record<string, string>;
}

export interface CountriesAnswer {
  countries: Country[];
}

export interface CountryRegionsAnswer {
  region_lists: CountryRegion[];
}

export interface LoyaltyTermsAnswer {
  /** HTML */
  terms_and_conditions: string;
  terms_and_conditions_version: string;
}

export interface PrepayTermsAnswer {
  /** HTML */
  prepay_terms_and_conditions: string;
}

export interface TaxesAnswer {
  /** HTML */
  taxes_fees_and_surcharges: string;
}

export interface ContractDetailsAnswer {
  contract_details: ContractDetails;
}

export interface CouponDetails {
  code: string;
  [member: string]: unknown;
}

export interface CouponDetailsAnswer {
  coupon_details: CouponDetails[];
}

export interface BranchAnswer {
  location: Branch;
}

export interface SpatialSearchAnswer {
  result: Branch[];
}

export interface VehicleCategoriesAnswer {
  vehicles: VehicleCategory[];
}

export interface AvailabilityAnswer {
  /** No asked pair of branches has cars. */
  sold_out_area: boolean;
  car_class_availability: ClassAvailability[];
}

/** Opens a hosted page where a card is entered. */
export interface CardSession {
  card_submission_url: string;
  session_id: string;
}

export interface CardSessionAnswer {
  submission_context_data: CardSession;
}

export interface PaymentMethodsAnswer extends SessionAnswer {
  payment_profile: { payment_methods: PaymentMethod[] };
}

export interface ClassDetailsAnswer {
  car_class_details: VehicleClassDetails;
  additional_data: { redemption_day_count: number };
}

/** The rental terms in each language they exist in. */
export interface RentalTermsAnswer {
  rental_terms_and_conditions: {
    locale: string;
    locale_label: string;
    /** HTML */
    rental_terms_and_conditions_text: string;
  }[];
}

export interface TicketTermsAnswer {
  /** HTML */
  rental_terms_and_conditions: string;
}

/** A part of an earlier booking that a new one can take over. */
export interface AnotherReservationField {
  id: string;
  items?: { id: string }[];
}

export interface CurrentTripsAnswer {
  trip_summaries: CurrentTrip[];
}

export interface PastTripsAnswer {
  trip_summaries: PastTrip[];
}

export interface InvoiceAnswer {
  past_trip_detail: Invoice;
}

/** The card that was entered for a check-in. */
export interface CardDetailsAnswer {
  payment_detail: PaymentDetail;
  /** The card can't be used for this rental. */
  vri_failed: boolean;
}

/** A person found by licence or membership. During an online check-in the record stands one level deeper. */
export interface FoundProfileAnswer extends Partial<FoundProfile> {
  tovo?: { online_check_in_profile?: FoundProfile };
}

/** The ticket of an extended rental or a club checkout. */
export interface RentalChangeTicket {
  ticket_number?: string;
  ticket_session_id?: string;
  return_time?: ClockText;
  [member: string]: unknown;
}

export interface RentalChangeAnswer {
  ticket?: RentalChangeTicket;
}

/** One page of what a member earned and spent. */
export interface RewardsHistoryAnswer {
  total_page_count?: number;
  account_histories?: unknown[];
}

export interface BrandSite {
  url: string;
  is_default?: boolean;
}

/** A brand's web sites by country and locale; the older form is a list. */
export type BrandSitesAnswer =
  | Record<string, Record<string, BrandSite>>
  | { countryCode: string; locale?: string; url: string }[];
