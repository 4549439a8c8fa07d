import type { Branch } from './branch';
import type { CheckIn } from './check-in';
import type { Money } from './money';
import type { Profile } from './profile';
import type { Rental } from './rental';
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
