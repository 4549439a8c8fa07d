import { randomUUID } from 'node:crypto';
import type { Reader } from '../core/body';
import { optional, read, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import type { StoredCard } from '../data/people';
import type { AcceptedCard, WorldState } from '../data/state';
import { yearsFrom } from '../data/time';

/** Card numbers are typed on a hosted page. A call opens it and later uses the card that was accepted there. */
export const cardCalls: CallTable = {
  'POST profile/cardSubmissionSession': { answer: openCardPage },
  'POST reservations/cardSubmissionSession': { answer: openCardPage },
};

export function openCardPage({ state, body, origin }: CallContext) {
  const page = read(body, {
    success_url: webAddress,
    failure_url: webAddress,
    renter_first_name: text,
    renter_last_name: text,
    payment_instrument_id: optional(text),
  });
  const member = state.members[state.session.memberNumber ?? ''];
  const instrumentId = page.payment_instrument_id;
  const isOwn = member?.paymentMethods.some(
    method => method.kind === 'card' && method.instrumentId === instrumentId,
  );
  if (instrumentId && !isOwn) {
    throw refusal('SANDBOX_REFUSED', 'payment_instrument_id is not a card of this member');
  }
  // The page finds its world by this id, which is why no other world may have the same.
  const sessionId = randomUUID();
  state.cardSessions[sessionId] = {
    successUrl: page.success_url,
    failureUrl: page.failure_url,
    renterName: `${page.renter_first_name} ${page.renter_last_name}`,
    instrumentId,
  };
  return {
    submission_context_data: {
      card_submission_url: `${origin}/web/card/${sessionId}`,
      session_id: sessionId,
    },
  };
}

export function acceptedCard(sessionId: string, { cardSessions }: WorldState): AcceptedCard {
  const card = cardSessions[sessionId]?.accepted;
  if (!card) throw refusal('SANDBOX_REFUSED', 'payment_session_id has no accepted card');
  return card;
}

/** The accepted card in the form in which it is kept on file. */
export function cardData(
  { cardType, lastFour, expirationDate }: AcceptedCard,
  today: string,
): Pick<StoredCard, 'type' | 'lastFour' | 'expirationDate'> {
  return { type: cardType, lastFour, expirationDate: expirationDate ?? yearsFrom(today, 3).slice(0, 7) };
}

const webAddress: Reader<string> = (value, name) => {
  const address = text(value, name);
  if (!/^https?:\/\//.test(address)) throw refusal('SANDBOX_REFUSED', `${name} is not a web address`);
  return address;
};
