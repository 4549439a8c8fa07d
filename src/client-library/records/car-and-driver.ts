import type { ClockText } from './common';

/** A place as the car-and-driver service has it. Only these members are read. */
export interface CdaLocation {
  latitude?: number | string | null;
  as_directed?: boolean;
  [member: string]: unknown;
}

export type CdaBookingType = 'POINT_TO_POINT' | 'BY_THE_HOUR';

/** A trip with a driver. */
export interface CdaInitiateRecord {
  pickup?: { pickup_date_time?: ClockText; location?: CdaLocation };
  /** The last one is the destination. */
  extra_stops?: CdaLocation[];
  number_of_passengers?: number;
  /** In hours. */
  requested_duration?: number;
  booking_type?: CdaBookingType;
  /** Only in what is sent and answered. */
  dropoff?: { as_directed?: boolean; location?: CdaLocation };
}

export interface CdaPassenger {
  first_name?: string;
  last_name?: string;
  day_phone?: string;
  cell_phone?: string;
  evening_phone?: string;
  email_address?: string;
}

export interface CdaBooking extends CdaInitiateRecord {
  passenger?: CdaPassenger;
}

export interface CdaSession {
  analytics?: unknown;
  cda?: { profile?: unknown };
  vessa?: { booking?: CdaBooking };
}
