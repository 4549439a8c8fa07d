import type { Branch } from './branch';
import type { CheckIn } from './check-in';
import type { Money } from './money';
import type { Rental } from './rental';
import type { CommunicationPreferences, Profile } from './profile';
import type { ReplacementSession } from './replacement';
import type { InitiateRequest, PreSelected, Reservation } from './reservation';

/** The state of the conversation with the server. */
export interface TovoSession {
  logged_in: boolean;
  /** Signed out, but the phone is remembered and can sign in by itself. */
  remember_me_eligible: boolean;
  keep_me_logged_in_enabled: boolean;
  /** Seconds until an idle session ends. */
  timeout: number;
  modify: boolean;
  check_in?: { flags: { checked_in: boolean }; declined_protections: { code: string; name: string }[] };
  reservation: {
    /** A change of a booked reservation is open. */
    modify: boolean;
    initiate_request?: InitiateRequest;
    pickup_location_with_detail?: Branch;
    return_location_with_detail?: Branch;
    pre_selected?: PreSelected;
    upgrade_selected: boolean;
    upgrade_vehicle_price_differences?: { difference_amount_payment: Money };
  };
  // Other channels of the same server put their requests and choices here:
  initiate_request?: InitiateRequest;
  deep_link_reservation?: { reservation?: InitiateRequest };
  pre_selected?: { reservation?: Partial<Reservation> };
  communication_preferences?: CommunicationPreferences;
  oneclick?: unknown;
  online_check_in_profile?: Partial<Profile>;
}

/** The member and the booking. */
export interface PraxSession {
  profile?: Profile;
  reservation?: Reservation;
}

/** Every answer that carries a session carries the whole of it; the app replaces its copy. */
export interface Session {
  tovo: TovoSession;
  /** `{}` for a guest who has no booking. */
  prax: PraxSession;
  check_in?: CheckIn;
  rental?: Rental;
}

/**
 * The session in the state tree. It starts with four empty records; from the first answer on it holds what the
 * server sent, and nothing else.
 */
export interface NuviSession extends Partial<Omit<Session, 'tovo'>> {
  tovo?: Partial<TovoSession>;
  replacement?: ReplacementSession;
  analytics?: unknown;
  ticket?: unknown;
}
