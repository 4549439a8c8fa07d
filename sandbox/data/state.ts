import type {
  CardType,
  FoundProfile,
  InitiateRequest,
  LogisticsStop,
  PreSelected,
} from '../../src/client-library/records';
import type { Member } from './people';
import { createMembers } from './people';
import type { Receipt, RentalAgreement } from './rentals';
import { createReceipts, createRentals } from './rentals';
import type { BookedReservation, Booking, CheckInProgress } from './reservations';
import { createReservations } from './reservations';
import { dayOf } from './time';

/**
 * All that calls can change in a world: plain data, because every call works on a copy that replaces the
 * original only when the call succeeds.
 */
export interface WorldState {
  session: SessionState;
  /** By member number. */
  members: Record<string, Member>;
  /** By confirmation number. */
  reservations: Record<string, BookedReservation>;
  /** By rental agreement number. */
  rentals: Record<string, RentalAgreement>;
  /** By invoice number. */
  receipts: Record<string, Receipt>;
  /** Card pages that were opened, by session id. */
  cardSessions: Record<string, CardSession>;
  /** People found by driver's licence, by individual id: only they can be taken over into a membership. */
  foundPeople: Record<string, FoundProfile>;
  /** A link for a new password was opened. */
  passwordResetAllowed: boolean;
  /** The sign-in name that is refused every other time was refused last. */
  deniedLastTime: boolean;
  linksSent: number;
  /** What the next new record of a kind is numbered after. */
  lastNumbers: { reservation: number; member: number; paymentMethod: number };
}

/** What is open in the conversation with the app. */
export interface SessionState {
  memberNumber?: string;
  keepLoggedIn: boolean;
  reservation?: OpenReservation;
  /** What the last booking was started with. */
  initiateRequest?: InitiateRequest;
  /** What a link or an earlier booking brought along. */
  preSelected?: PreSelected;
  checkIn?: OpenCheckIn;
  rental?: OpenRental;
}

/** The reservation on the user's screen: a new one, a booked one, or a booked one under change. */
export interface OpenReservation {
  /** A copy while a booked reservation is being modified. */
  booking: Booking;
  confirmationNumber?: string;
  modifying: boolean;
  /** The app asked for upgrades. */
  upgradesShown: boolean;
  /** The class that an upgrade was taken from. */
  upgradedFrom?: string;
  /** Taken over from an earlier booking, until this one is booked itself. */
  delivery?: LogisticsStop;
  collection?: LogisticsStop;
}

/** An online check-in that is not committed yet, or one that is looked at again. */
export interface OpenCheckIn {
  confirmationNumber: string;
  /** Of a committed check-in a copy, so that changes hold only after the next commit. */
  progress: CheckInProgress;
  /** A committed check-in is being changed. */
  modifying?: boolean;
}

export interface OpenRental {
  verified: boolean;
  /** Agreement numbers of the rentals that were looked up. */
  found: string[];
  searchedFor?: { firstName: string; lastName: string; email?: string; phone?: string };
  /** The agreement number whose ticket is loaded. */
  ticket?: string;
  /** A new return that is priced but not committed. */
  newReturn?: { branch: string; time: string };
  shortened?: boolean;
}

/** A card page: where it leads to, and the card that was accepted on it. */
export interface CardSession {
  successUrl: string;
  failureUrl: string;
  renterName: string;
  /** A stored card whose security code is asked for again. */
  instrumentId?: string;
  accepted?: AcceptedCard;
}

export interface AcceptedCard {
  cardType: CardType;
  lastFour: string;
  paymentType: 'CREDIT_CARD' | 'DEBIT_CARD';
  /** "2030-05" */
  expirationDate?: string;
  /** The check of a debit card failed. */
  vriFailed?: boolean;
  /** The code that refuses the next booking paid with this card, once. */
  refuseCommitWith?: string;
}

/** The start world, relative to the given day. */
export function createState(start: Date): WorldState {
  const today = dayOf(start);
  const members = createMembers(today);
  return unshared({
    session: { keepLoggedIn: false },
    members,
    reservations: createReservations(today, members),
    rentals: createRentals(today, members),
    receipts: createReceipts(today),
    cardSessions: {},
    foundPeople: {},
    passwordResetAllowed: false,
    deniedLastTime: false,
    linksSent: 0,
    lastNumbers: { reservation: 80000, member: 100, paymentMethod: 0 },
  });
}

/** The sample data use some records in several places; a change of one must not change the others. */
function unshared(state: WorldState): WorldState {
  return JSON.parse(JSON.stringify(state)) as WorldState;
}
