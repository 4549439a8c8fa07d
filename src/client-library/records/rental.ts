import type { Branch } from './branch';
import type { Address, ClockText } from './common';
import type { ContractDetails } from './contract';
import type { CardType } from './profile';
import type { TicketVehicle } from './check-in';
import type { ChargeType } from './vehicle';

/** A rental found by number, phone or e-mail. */
export interface LookupRental {
  rental_agreement_identifier: string;
  renter: {
    first_name: string;
    last_name: string;
    email_address?: string;
    phone?: { phone_number: string };
  };
  length_of_rental: {
    pick_up_date_time: ClockText;
    estimated_return_date_time: ClockText;
    /** `branch` is the branch's id. */
    receiving_location: { branch: string; branch_name: string };
  };
  vehicle: { latest_fleet_vehicle: { vehicle_asset: { registration_plate: { number: string } } } };
  after_hours_return: boolean;
  allowed_to_confirm_rental: boolean;
  confirm_modify: boolean;
}

export interface RentalTicket {
  ticket_number: string;
  pickup_time: ClockText;
  return_time: ClockText;
  pickup_location: Branch;
  return_location: Branch;
  one_way_rental: boolean;
  assign_vehicle: { make: string; model: string; color: string; license_plate: string };
  allowed_to_confirm_rental: boolean;
  return_confirmed: boolean;
  after_hours_return_selected: boolean;
  /** With the offset of the branch: "2025-06-12T18:00:00+01:00". */
  farthest_allowed_return_time: string;
  max_rental_duration_in_days: number;
  loyalty_redemption_customer: boolean;
  driver_info: {
    first_name: string;
    last_name: string;
    /** `country_code` has three letters here. */
    address: Pick<Address, 'country_subdivision_code' | 'country_code'>;
  };
  contract_details?: { contract_name: string; hide_contract_name: boolean } & Partial<
    Pick<ContractDetails, 'contract_number' | 'contract_type'>
  >;
  /** Not every server sends it. */
  charge_type?: ChargeType;
  payments: {
    card_details: {
      payment_type: 'CREDIT_CARD' | 'DEBIT_CARD';
      card_type: CardType;
      last_four_digits: string;
      expiration_month: string;
      expiration_year: string;
    };
  }[];
  car_class_details: TicketVehicle;
}

/** The rental side of the session: what was looked up, and the one that is open. */
export interface Rental {
  is_verified_rental: boolean;
  lookup_rentals: LookupRental[];
  rental_search_criteria?: {
    first_name: string;
    last_name: string;
    email_address?: string;
    phone?: { phone_number: string };
  };
  /** The server spells the member so. */
  rental_agreement?: { rental_agreement_identifer: string };
  rental_duration_shortened?: boolean;
  /** What a changed return costs more or, below zero, less. Not every server sends it. */
  revenue_change?: number | string;
  ticket?: RentalTicket;
}
