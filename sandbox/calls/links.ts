/*
 * Turns the path and token of a deep link into an opened rental, an opened check-in or the
 * permission to set a new password. openLink answers expired tokens itself and hands the id behind
 * any other token to the opener that the links table names for the path. Openers work by changing
 * the session or state, and only those for check-ins also return a go_to step. An id without a
 * record throws TOVO_LINK_INVALID, while a rental of somebody else leaves a message in
 * preSelected.
 */
import type { GoTo } from '../../src/client-library/records';
import { oneOf, optional, read, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { isNamed, knownReservation, same } from './look-up';
import { loadCheckIn } from './open-check-in';
import { openRental } from './rental-look-up';
import { loadTicket } from './rental-return';

/** What the links in e-mails and messages open. The token tells whose link it is, so nobody is asked for names. */
export const linkCalls: CallTable = {
  'GET deeplink/v3': { session: 'member', answer: openLink },
};

/**
 * The id arrives without the prefix of the token, as RA5 or 70005.
 */
type Opener = (id: string, context: CallContext) => { go_to?: GoTo };

/** What a link opens by its path, and which record the token "T1" stands for in it. */
const links: Record<string, [open: Opener, sample: string]> = {
  'modify-rental': [openTicket, 'RA1'],
  'return-reminder': [openTicket, 'RA1'],
  'rental-details': [openTicket, 'RA1'],
  'unauth-lookup': [findRentals, 'RA1'],
  checkin: [openCheckIn, '70001'],
  'ticket-check-in-flow': [openCheckIn, '70001'],
  'modify-check-in-flow': [changeCheckIn, '70001'],
  ResetPassword: [allowNewPassword, 'K2'],
};

/**
 * Tokens that never reach an opener, with the code reported for each.
 */
const expired = new Map([
  ['bad', 'TOVO_LINK_EXPIRED'],
  ['extend', 'ZOMQPV00150'],
]);

function openLink(context: CallContext): { go_to?: GoTo } {
  const given = read(context.query, { path: optional(text), stop: optional(text), token: optional(text) });
  // The path wins over stop when both are sent.
  const [open, sample] = links[oneOf(...Object.keys(links))(given.path ?? given.stop, 'path')] ?? [];
  const { token = '' } = given;

  const code = expired.get(token);
  // Written for every link, so that a message from an earlier one does not linger.
  context.state.session.preSelected = code
    ? { messages: [{ code, message: 'This link has expired.' }] }
    : undefined;
  if (code || !open || !sample) return {};
  // With the path rental-details, T1 gives RA1 and T-RA5 gives RA5. A token without the prefix is
  // taken as it stands.
  return open(token === 'T1' ? sample : token.replace(/^T-/, ''), context);
}

function openTicket(number: string, context: CallContext) {
  // Asked first, so that no ticket is loaded when the rental is not the signed-in member's.
  if (!linkedRental(number, context)) return {};
  loadTicket(number, context);
  openRental(context).verified = true;
  return {};
}

/** All that the renter has without a membership. */
function findRentals(number: string, context: CallContext) {
  const driver = linkedRental(number, context)?.driver;
  if (!driver) return {};
  // Rentals with a member number are left out even when the driver's name fits.
  const found = Object.entries(context.state.rentals)
    .filter(
      ([, rental]) =>
        !rental.memberNumber && isNamed(rental.driver, { first: driver.firstName, last: driver.lastName }),
    )
    .map(([agreementNumber]) => agreementNumber);
  Object.assign(openRental(context), { found, verified: true });
  return {};
}

/** Nothing but a message when somebody else is signed in. */
function linkedRental(number: string, { state }: CallContext) {
  const rental = state.rentals[number];
  if (!rental) throw invalidLink();
  const member = state.members[state.session.memberNumber ?? ''];
  // Passes when nobody is signed in, or when the member has the driver's last name.
  if (!member || same(member.lastName, rental.driver.lastName)) return rental;
  const message = { code: 'TOVO_RENTAL_AUTH_MISMATCH_ERROR', message: 'This rental is not yours.' };
  state.session.preSelected = { messages: [], reservation: { messages: [message] } };
  return undefined;
}

/** Also when somebody else is signed in: the app sees the driver's name. */
function openCheckIn(number: string, context: CallContext) {
  // Answers an unknown number as a bad link, where knownReservation would say RENTAL60040. A
  // reservation with refuseWith gets past this line and is refused by knownReservation with its
  // own code.
  if (!context.state.reservations[number]) throw invalidLink();
  const step = loadCheckIn(number, knownReservation(number, context), context);
  return { go_to: { parent: 'ticket-check-in-flow', children: [step] } };
}

function changeCheckIn(number: string, context: CallContext) {
  // Called for the check-in that it loads and for its refusals; its go_to is dropped in favour of
  // the one below.
  openCheckIn(number, context);
  return { go_to: { parent: 'modify-check-in-flow', children: ['CONFIRMATION'] } };
}

function allowNewPassword(number: string, { state }: CallContext) {
  if (!state.members[number]) throw invalidLink();
  state.passwordResetAllowed = true;
  return {};
}

const invalidLink = () => refusal('TOVO_LINK_INVALID', 'Link expired');
