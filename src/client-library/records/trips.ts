/*
 * Describes trips after booking, in the forms they take as they go on: booked, out with the
 * renter, finished, and billed. The forms are separate types with no shared base, and their
 * identifying numbers differ: a confirmation number first, then ticket and agreement numbers, then
 * an invoice number. Code that handles several kinds therefore has to pick the right key for each.
 */
import type { Branch } from './branch';
import type { Address, ClockText, ImageTemplate, ServiceMessage } from './common';
import type { Money } from './money';
import type { PaymentLine } from './vehicle';

/** What finds a booked trip: its number and who booked it. */
export interface TripReference {
  /**
   * The names are `first_name` and `last_name` here but `customer_first_name` and
   * `customer_last_name` on a trip, so a trip cannot be passed as a reference without mapping
   * them.
   */
  confirmation_number: string;
  first_name: string;
  last_name: string;
}

/** A booked trip. */
export interface UpcomingTrip {
  confirmation_number: string;
  customer_first_name: string;
  customer_last_name: string;
  pickup_time: ClockText;
  return_time: ClockText;
  pickup_location: Branch;
  return_location: Branch;
  vehicle_details: {
    make_model_or_similar_text: string;
    /**
     * A list whose entries carry their name, whereas `VehicleClass` keeps its images in an object
     * keyed by `SideProfile`.
     */
    images: ({ name: 'SideProfile' } & ImageTemplate)[];
  };
  method_of_pickup?: { type: string };
  frictionless_data: { universal_check_in_eligible: boolean; universal_check_in_complete: boolean };
}

/** A car that is out with the renter. */
export interface CurrentTrip {
  ticket_number: string;
  rental_agreement_number: string;
  customer_first_name: string;
  customer_last_name: string;
  pickup_time: ClockText;
  return_time: ClockText;
  pickup_location: Branch;
  return_location: Branch;
  vehicle_details: { make: string; model: string; color: string; license_plate: string };
  within24_hrs_of_return_time: boolean;
  confirm_modify: boolean;
  rental_return_confirmed: boolean;
  after_hours_return_selected: boolean;
  one_way_rental: boolean;
  frictionless_data: { universal_check_in_eligible: boolean };
}

/**
 * Has no first name, unlike the other trips.
 */
export interface PastTrip {
  customer_last_name: string;
  pickup_time: ClockText;
  return_time: ClockText;
  rental_agreement_number: string;
  invoice_number: string;
  vehicle_details: { make: string; model: string };
  pickup_location: Branch;
  return_location: Branch;
}

/** A receipt. */
export interface Invoice {
  customer_first_name: string;
  pickup_time: ClockText;
  membership_number?: string;
  contract_name?: string;
  customer_address: Pick<Address, 'street_addresses' | 'city' | 'postal'>;
  vehicle_details: {
    vehicle_class_driven: string;
    vehicle_class_charged: string;
    make: string;
    model: string;
    license_plate: string;
    /**
     * Odometer readings are strings; compared as such, `'950' < '1020'` is false.
     */
    starting_odometer: string;
    ending_odometer: string;
    distance_traveled: string;
    distance_unit: string;
  };
  payment_details: { payment_method: string; masked_credit_card_number?: string }[];
  price_summary: {
    estimated_total_view: Money;
    estimated_total_savings_view?: Money;
    estimated_driver_payment: Money;
    estimated_bill_to_payment?: Money;
    currency_code: string;
    /**
     * All four keys are required, so a category without charges needs an empty list. Taxes and
     * savings have no key here.
     */
    payment_line_items: Record<'VEHICLE_RATE' | 'EQUIPMENT' | 'COVERAGE' | 'FEE', PaymentLine[]>;
  };
}

export interface UpcomingTrips {
  upcoming_reservations: UpcomingTrip[];
  /** Trips that are checked in already. */
  pre_write_tickets: UpcomingTrip[];
}

/** A guest's bookings, looked up by number and name. */
export interface RetrievedTrips {
  upcoming: {
    trip: UpcomingTrip;
    check_in_data?: {
      pickup_time: ClockText;
      car_class_details: { image: ImageTemplate; make_model_or_similar_text: string };
    };
  }[];
  /**
   * A failed lookup keeps just the number and names, so no times or branches can be shown for it.
   */
  failed_retrieves: {
    trip: Pick<UpcomingTrip, 'confirmation_number' | 'customer_first_name' | 'customer_last_name'>;
    messages: ServiceMessage[];
  }[];
}
