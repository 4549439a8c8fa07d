import type { ImageTemplate } from './common';
import type { Money } from './money';

export type ChargeType = 'PAYLATER' | 'PREPAY' | 'REDEMPTION';

export type VehicleStatus =
  | 'AVAILABLE_AT_RETAIL_RATE'
  | 'AVAILABLE_AT_CONTRACT_RATE'
  | 'AVAILABLE_AT_PROMOTIONAL_RATE'
  | 'ON_REQUEST'
  | 'ON_REQUEST_AT_CONTRACT_RATE'
  | 'ON_REQUEST_AT_PROMOTIONAL_RATE'
  | 'RESTRICTED_AT_RETAIL_RATE'
  | 'RESTRICTED_AT_PROMOTIONAL_RATE'
  | 'RESTRICTED_AT_CONTRACT_RATE'
  | 'MODIFY_UNAVAILABLE'
  | 'SOLD_OUT';

export type RateType = 'DAILY' | 'WEEKLY' | 'HOURLY' | 'MONTHLY' | 'RENTAL';

export interface Extra {
  code: string;
  name: string;
  status: 'OPTIONAL' | 'MANDATORY' | 'INCLUDED' | 'WAIVED' | 'CHARGED';
  allocation: 'FREE_SELL' | 'ON_REQUEST' | 'STOP_SELL';
  adaptive_equipment: boolean;
  selected_quantity: number;
  max_quantity?: number;
  rate_type: RateType;
  unit_type?: string;
  rate_amount_view: Money;
  total_amount_view: Money;
  /** Not every server sends it. */
  total_amount_payment?: Money;
  max_amount_view: Money;
  description: string;
  /** HTML */
  detailed_description: string;
  lrd_policy_code?: string;
  price_acknowledgement_required: boolean;
  product_acknowledgement_required: boolean;
}

export type LineCategory =
  | 'VEHICLE_RATE'
  | 'SAVINGS'
  | 'KPLUS_REDEMPTION_SAVINGS'
  | 'COVERAGE'
  | 'EQUIPMENT'
  | 'MISCELLANEOUS'
  | 'FUEL'
  | 'FEE'
  | 'TAX';

/** One line of a price. Amounts ending in `view` are in the reader's currency, in `payment` in the branch's. */
export interface PaymentLine {
  category: LineCategory;
  code: string;
  description: string;
  status: 'CHARGED' | 'INCLUDED' | 'WAIVED' | 'HIDDEN';
  payer: 'RENTER' | 'BILLTO';
  rate_type: RateType;
  rate_quantity: number;
  rate_amount_view: Money;
  rate_amount_payment: Money;
  total_amount_view: Money;
  total_amount_payment: Money;
}

export type PaymentLines = Record<LineCategory, PaymentLine[]>;

export interface PriceSummary {
  estimated_total_vehicle_view: Money;
  estimated_total_vehicle_payment: Money;
  estimated_total_savings_view: Money;
  estimated_total_savings_payment: Money;
  estimated_total_extras_and_coverages_view: Money;
  estimated_total_extras_and_coverages_payment: Money;
  estimated_total_taxes_and_fees_view: Money;
  estimated_total_taxes_and_fees_payment: Money;
  estimated_total_view: Money;
  estimated_total_payment: Money;
  /** What a tour operator's customer pays on top. */
  total_exclusive_charge_view?: Money;
  payment_line_items: PaymentLines;
}

/** The price of a check-in or rental ticket, which also says who pays what. */
export interface TicketPriceSummary extends PriceSummary {
  renter_subtotal_view: Money;
  rental_total_view: Money;
  estimated_combined_subtotal: Money;
  bill_to_subtotals: {
    contract_name: string;
    total: string;
    total_currency: Money;
    masked_billing_account_number: string;
  }[];
  prepaid_summary?: { prepaid_line_items: PaymentLines; prepaid_total_view: Money };
  total_rental_cost_before_changes: Money;
  difference_in_rental_cost_from_retrieve_ticket_with_negative: Money;
  difference_in_renter_cost_from_retrieve_ticket: Money;
}

export interface VehicleExtras {
  insurance: Extra[];
  equipment: Extra[];
  fuel: Extra[];
}

export interface VehicleRate<Summary extends PriceSummary = PriceSummary> {
  charge_type: 'PAYLATER' | 'PREPAY';
  price_summary: Summary;
  extras: VehicleExtras;
}

export interface MileageInfo {
  unlimited_mileage: boolean;
  total_free_miles?: number;
  distance_unit: string;
  distance_unit_measurement?: string;
  excess_mileage_rate_view?: Money;
}

export interface ClassCharge {
  total_price_view: Money;
  total_price_payment: Money;
}

export interface PriceDifference {
  difference_type: 'PREPAY' | 'PREVIOUS_RESERVATION';
  difference_amount_view: Money;
}

export type VehicleFilterCode = 'TRANSMISSION' | 'PASSENGERS' | 'CLASS' | 'FUEL' | 'DRIVE';

export interface VehicleClass {
  code: string;
  name: string;
  make_model_or_similar_text: string;
  status: VehicleStatus;
  vehicle_attribute?: 'top';
  sub_category: { name: string };
  images: { SideProfile: ImageTemplate };
  people_capacity: number;
  luggage_capacity: number;
  /** 170 electric, 25 automatic, 26 manual. */
  features: { code: string; description: string }[];
  filters: Record<VehicleFilterCode, { filter_code: string; filter_description: string }>;
  mileage_info: MileageInfo;
  /** Absent for a net rate, whose price is not shown. */
  charges?: Partial<Record<ChargeType, ClassCharge>>;
  /** The PREPAY one comes first. */
  price_differences: PriceDifference[];
  redemption_points: number;
  kplus_max_redemption_days: number;
  kplus_max_redemption_days_reason?: string;
  exotic_policy_required?: boolean;
  exotic_policy_code?: string;
  passenger_van_policy_required?: boolean;
  passenger_van_policy_code?: string;
  miscellaneous_policy_required?: boolean;
  miscellaneous_policy_code?: string;
  call_for_availability_phone_number?: string;
  truck_url?: string;
}

/** A class with its prices in full: the chosen one, an upgrade, or one asked for by itself. */
export interface VehicleClassDetails extends VehicleClass {
  /** The PAYLATER rate always, the PREPAY rate when the class can be prepaid. */
  vehicle_rates: VehicleRate[];
  redemption_day_count: number;
  /** In days. Not every server sends it. */
  rental_duration?: number;
  /** 0 when no points are used. */
  kplus_points_used: number;
  /** Only with redeemed days. */
  no_redemption_original_total_view?: Money;
  selected_car_class_code: string;
  /** What the class is sold together with. Not every server sends it. */
  bundle_code?: string;
}

export interface VehicleFilter {
  filter_code: VehicleFilterCode;
  filter_description: string;
  filter_values: { code: string; description: string }[];
}

/** The kinds of vehicle that a country offers, before dates are known. */
export interface VehicleCategory {
  code: string;
  categories: {
    category_name: string;
    category_code: string;
    category_weight?: number;
    subcategories: {
      subcategory_name: string;
      subcategory_code?: string;
      subcategory_weight?: number;
      /** The name in English, whatever the reader's language. */
      name_en?: string;
    }[];
  };
}

export interface ClassAvailability {
  pickup_location_id: string;
  return_location_id: string;
  no_vehicles_available: boolean;
  car_classes: { code: string; status: 'AVAILABLE' | 'ON_REQUEST' | 'UNAVAILABLE' | 'NOT_OFFERED' }[];
}
