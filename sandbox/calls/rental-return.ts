/*
 * Moves or confirms the return of the one rental whose ticket is open in the session. The retrieve
 * calls check who is asking and open the ticket with `loadTicket`; the later steps find the rental
 * through `loadedRental`, which answers 409 if none is open. A new return takes two calls:
 * `initiate` checks it and keeps it in the session, and `commit` writes it to the booking. Opening
 * another ticket drops a return that was not committed.
 */
import { read, record, text, time } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { branchValidity, knownBranch } from '../data/branches';
import type { RentalAgreement } from '../data/rentals';
import { instantOf } from '../data/time';
import { canConfirmReturn } from '../session/rental';
import { isForbidden } from './availability';
import { openRental } from './rental-look-up';

/** The ticket of a car that is out: its return can be confirmed, or moved to another time. */
export const rentalReturnCalls: CallTable = {
  'GET rentalTicket/currentRental/retrieveAndCheckEligibility/{number}': {
    session: 'member',
    memberOnly: true,
    // `ownRental` throws before anything is loaded, so asking for somebody else's rental leaves
    // the open ticket in place.
    answer: context => checkAndLoad(ownRental(context), context),
  },
  'GET rentalTicket/lookUpRental/retrieveAndCheckEligibility/{number}': {
    session: 'member',
    answer: context => {
      const number = verifiedRental(context);
      if (!number) throw refusal('TOVO_RENTAL_AUTH_MISMATCH_ERROR', 'Please confirm who you are first.');
      return checkAndLoad(number, context);
    },
  },

  'POST rentalTicket/currentRental/retrieveAndConfirm/{number}': {
    session: 'member',
    memberOnly: true,
    answer: context => {
      // `confirm` takes no number and works on the ticket in the session, so the ticket has to be
      // loaded first.
      loadTicket(ownRental(context), context);
      return confirm(context);
    },
  },
  'POST rentalTicket/lookUpRental/retrieveAndConfirm/{number}': {
    session: 'member',
    answer: context => {
      const number = verifiedRental(context);
      // Without proof the number is undefined, which closes a ticket that was open before.
      loadTicket(number, context);
      // The app takes the missing ticket as the question who is asking.
      return number ? confirm(context) : {};
    },
  },
  'POST rentalTicket/confirm': { session: 'member', answer: confirm },

  'POST rentalTicket/initiate': { session: 'member', answer: priceNewReturn },
  'POST rentalTicket/commit': { session: 'member', answer: commitNewReturn },
  'POST rentalTicket/session/clear': {
    session: 'member',
    answer: context => {
      // The check keeps a clearing call from starting a rental session, which `openRental` would
      // do. Found rentals and `verified` outlive the clearing.
      if (context.state.session.rental) loadTicket(undefined, context);
      return {};
    },
  },
};

function ownRental({ state, params: { number = '' } }: CallContext): string {
  const { memberNumber } = state.session;
  // The first test is needed because guest rentals have no member number: two undefined values
  // would be equal, and the rental would pass as one's own.
  if (!memberNumber || state.rentals[number]?.memberNumber !== memberNumber) {
    throw refusal('SANDBOX_REFUSED', `This member has no rental "${number}".`);
  }
  return number;
}

/** The asked rental, if a link has shown that the user is its renter. */
function verifiedRental({ state, params: { number = '' } }: CallContext): string | undefined {
  const { verified, found = [], ticket } = state.session.rental ?? {};
  // The open ticket counts besides the search results. If there is none, the undefined in the list
  // matches no number, since `number` is a string.
  return verified && [...found, ticket].includes(number) ? number : undefined;
}

function checkAndLoad(number: string, context: CallContext) {
  // Loading comes before the check, so the ticket stays open even when its return turns out to be
  // fixed.
  loadTicket(number, context);
  refuseFixedReturn(loadedRental(context));
  return {};
}

/** Opens a ticket. What was under way with the one before is forgotten. */
export function loadTicket(number: string | undefined, context: CallContext): void {
  Object.assign(openRental(context), { ticket: number, newReturn: undefined, shortened: undefined });
}

function loadedRental({ state }: CallContext): RentalAgreement {
  const rental = state.rentals[state.session.rental?.ticket ?? ''];
  if (!rental) throw refusal('409', 'Open a rental first.');
  return rental;
}

function confirm(context: CallContext) {
  const rental = loadedRental(context);
  // A return that is already confirmed skips the check, so confirming twice succeeds.
  if (!rental.returnConfirmed && !canConfirmReturn(rental, context)) {
    throw refusal('SANDBOX_REFUSED', 'This return cannot be confirmed now.');
  }
  rental.returnConfirmed = true;
  return {};
}

/**
 * Changes nothing on the rental itself: an accepted return is only noted in the session for
 * `commitNewReturn`.
 */
function priceNewReturn(context: CallContext) {
  const rental = loadedRental(context);
  const { return_location: asked } = read(context.body, {
    return_location: record({ id: text, date_time: time }),
  });
  refuseFixedReturn(rental);

  const { id: branch, date_time: newTime } = asked;
  const route = { from: knownBranch(rental.booking.pickupBranch), to: knownBranch(branch) };
  if (isForbidden(route)) {
    throw refusal('PRICING_16002', 'Cars of other branches cannot be returned here.');
  }
  // The time has no zone of its own and is read in that of the return branch. At 09:00 UTC, 09:30
  // at a branch one hour ahead is 08:30 UTC and so is over. The present moment counts as over too.
  if (instantOf(newTime, route.to.place.timeZone) <= context.now) {
    throw refusal('SANDBOX_REFUSED', 'return_location.date_time is over');
  }
  // Compared as text, which for times like `2025-06-24T18:01` is also their order in time. The
  // latest return itself is still allowed.
  if (newTime > rental.latestReturn) throw refused('ZOMQPV00150');
  // The prefix also lets `VALID_AFTER_HOURS` through.
  if (!branchValidity(branch, 'return', newTime, context).startsWith('VALID')) {
    throw refusal('SANDBOX_REFUSED', 'The branch takes no returns at return_location.date_time.');
  }
  if (rental.refusals.newReturn) throw refused(rental.refusals.newReturn);

  // Clears `shortened` as well, so the result of an earlier commit does not stand beside a new
  // offer.
  Object.assign(openRental(context), { newReturn: { branch, time: newTime }, shortened: undefined });
  return {};
}

function commitNewReturn(context: CallContext) {
  const rental = loadedRental(context);
  const open = openRental(context);
  if (!open.newReturn) throw refusal('409', 'Choose a new return first.');
  if (rental.refusals.commit) throw refused(rental.refusals.commit);

  const { branch, time: newTime } = open.newReturn;
  // Has to be worked out before the booking is overwritten below. Moving a return from
  // `2025-06-12T23:00` to `2025-06-11T10:00` gives true. If `alwaysShortened` is set, even to
  // false, it decides instead.
  open.shortened = rental.alwaysShortened ?? newTime < rental.booking.returnTime;
  // An offer can be committed once; a second commit needs a new `initiate`.
  open.newReturn = undefined;
  rental.booking = { ...rental.booking, returnBranch: branch, returnTime: newTime };
  rental.afterHoursReturn = branchValidity(branch, 'return', newTime, context) === 'VALID_AFTER_HOURS';
  // The renter confirmed another time.
  rental.returnConfirmed = false;
  return {};
}

function refuseFixedReturn({ refusals, changeOnline }: RentalAgreement): void {
  // A refusal stored with the rental goes before the general one, even if the rental can be
  // changed online.
  const code = refusals.change ?? (changeOnline ? undefined : 'TOVO_RENTAL_NOT_ELIGIBLE_TO_MODIFY');
  if (code) throw refused(code);
}

/**
 * Builds the refusal but leaves throwing to the caller. A code without an entry in `reasons` gets
 * the general sentence.
 */
function refused(code: string) {
  return refusal(code, reasons[code] ?? 'This return cannot be changed.');
}

const reasons: Record<string, string> = {
  ZOMQPV00150: 'The rental cannot last that long. Please call us.',
  TOVO_RENTAL_NOT_ELIGIBLE_TO_MODIFY: 'This return can only be changed by phone.',
  ZOMQPV00122: 'The card of this rental expires before the new return.',
  PYMT68552: 'Your card was declined.',
};
