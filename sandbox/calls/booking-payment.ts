import { list, oneOf, optional, text } from '../core/body';
import { Refusal, refusal } from '../core/call';
import type { Contract } from '../data/contracts';
import type { Member } from '../data/people';
import type { BookedReservation, Booking } from '../data/reservations';
import type { WorldState } from '../data/state';
import { mask } from '../session/masks';
import { acceptedCard } from './cards';
import { keepMasked } from './profile';

/** How a booking says who pays, and with what. */
export const paymentMembers = {
  billing_account: optional(text),
  billing_account_type: optional(oneOf('EXISTING', 'CUSTOM', 'NONE')),
  payment_ids: optional(list(text)),
};

interface GivenPayment {
  billing_account?: string;
  billing_account_type?: 'EXISTING' | 'CUSTOM' | 'NONE';
  payment_ids?: string[];
}

interface Payer {
  booking: Booking;
  contract?: Contract;
  member?: Member;
  /** The reservation under change. */
  booked?: BookedReservation;
}

/** The card that pays now. Some cards were accepted only to let the booking fail, each of them once. */
export function cardThatPays(
  { payment_ids: [sessionId] = [] }: GivenPayment,
  state: WorldState,
): NonNullable<BookedReservation['paidWith']> {
  if (!sessionId) throw refusal('SANDBOX_REFUSED', 'payment_ids is missing');
  const { cardType, lastFour, refuseCommitWith: code } = acceptedCard(sessionId, state);
  if (code) {
    const { messages } = refusal(code, reasons[code] ?? 'The payment failed.');
    throw new Refusal(messages, kept => delete kept.cardSessions[sessionId]?.accepted?.refuseCommitWith);
  }
  return { sessionId, cardType, lastFour };
}

const reasons: Record<string, string> = {
  TARQ_PREPAY_TRANSACTION_FAILED: 'Your card could not be charged.',
  TARQ_PREPAY_RESERVATION_FAILED: 'The reservation failed. Your card was not charged.',
  TARQ_DNR_USER_PREPAY_INELIGIBLE: 'You cannot pay now. Please pay at the pick-up.',
};

/** The saved card that a renter has named to pay with later. */
export const cardAtPickup = ({ payment_ids: ids = [] }: GivenPayment, member?: Member): string | undefined =>
  member?.paymentMethods.find(({ kind, id }) => kind === 'card' && ids.includes(id))?.id;

/** The number that a company is billed by; nothing when the renter pays at the branch. */
export function billingNumber(given: GivenPayment, payer: Payer, state: WorldState): string | undefined {
  const { booking, contract, member } = payer;
  const ofContract = contract?.details.contract_billing_account;
  const ofMember = member?.paymentMethods.flatMap(method => (method.kind === 'billing' ? method.number : []));
  const onFile = [booking.billingNumber, ofContract, ...(ofMember ?? [])].filter(
    number => number !== undefined,
  );

  // A saved number is chosen like a card, and then has the type "NONE".
  let number = given.payment_ids?.find(id => ofMember?.includes(id));
  if (given.billing_account) {
    number = keepMasked(given.billing_account, 'billing_account', onFile, mask);
  } else if (given.billing_account_type === 'EXISTING') {
    number ??= ofContract ?? booking.billingNumber;
  }
  if (!number && (given.billing_account_type ?? 'NONE') !== 'NONE') {
    throw refusal('SANDBOX_REFUSED', 'billing_account is missing');
  }
  if (number && !contract?.details.contract_accepts_billing) {
    throw refusal('SANDBOX_REFUSED', 'This contract cannot be billed.');
  }
  for (const id of given.payment_ids ?? []) checkPaymentId(id, payer, state);
  return number;
}

function checkPaymentId(id: string, { member, booked }: Payer, state: WorldState): void {
  const isOnFile =
    id === booked?.paidWith?.sessionId ||
    member?.paymentMethods.some(
      method => method.id === id || (method.kind === 'billing' && method.number === id),
    );
  if (!isOnFile && !state.cardSessions[id]?.accepted) {
    throw refusal('SANDBOX_REFUSED', `payment_ids: ${id} has no accepted card and is not on file`);
  }
}
