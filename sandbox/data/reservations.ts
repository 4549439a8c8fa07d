import type {
  BillingAccount,
  ChargeType,
  ContractAnswer,
  LogisticsStop,
  TravelPurpose,
} from '../../src/client-library/records';

/** What a renter chose. Prices and all records of a reservation are made from this when an answer is sent. */
export interface Booking {
  pickupBranch: string;
  returnBranch: string;
  /** The branch's wall clock, "2025-06-12T10:00". */
  pickupTime: string;
  returnTime: string;
  renterAge: number;
  /** Absent until a class is chosen. */
  vehicleClass?: string;
  chargeType: ChargeType;
  redeemedDays: number;
  /** Quantities of the chosen extras by code. */
  extras: Record<string, number>;
  contractNumber?: string;
  coupons: string[];
  travelPurpose?: TravelPurpose;
  contractAnswers: ContractAnswer[];
  billingAccount?: BillingAccount;
  /** A price in the branch's currency, in minor units, that holds in place of the daily price. */
  agreedTotal?: number;
}

export interface BookedReservation {
  booking: Booking;
  memberNumber?: string;
  firstName: string;
  lastName: string;
  delivery?: LogisticsStop;
  collection?: LogisticsStop;
}

export interface CheckInProgress {
  booking: Booking;
}
