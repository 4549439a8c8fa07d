import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { CardPaymentMethod, PaymentMethod, PraxSession } from '@/client-library/records';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectAllPaymentMethods } from '@/state/selectors/profile-session';
import { addPaymentToProfile, removePayment, updatePayment } from './calls/payment';
import { getProfile } from './calls/profile';
import { sendOnce } from './lost-answer';

/** What can change in a saved payment method. */
interface PaymentMethodChange {
  /** The member's own name for it; empty for none. */
  alias?: string;
  preferred?: true;
  /** The session of the card page on which the card was entered anew. */
  payment_session_id?: string;
}

/** Replaces the cards and billing numbers on the profile. */
export function setUpdatedPaymentMethods(methods: PaymentMethod[]): void {
  globalDispatch(setNuviState(key('nuvi.session.prax.profile.payment_profile.payment_methods'), methods));
}

/** Changes a saved payment method. The server wants the whole record, as the change before has left it. */
export async function changePaymentMethod(id: string, change: PaymentMethodChange): Promise<void> {
  let before = find(id, storedMethods());
  await sendOnce({
    name: `change payment method ${id}`,
    matter: 'cards',
    send: async options => {
      before = find(id, storedMethods());
      // An empty name is refused.
      const alias = 'alias' in change && { alias: change.alias || undefined };
      const { prax } = await updatePayment({ ...before, ...change, ...alias }, options);
      setUpdatedPaymentMethods(methodsOf(prax));
    },
    ask: getProfile,
    isDone: ({ session }) => holds(change, find(id, methodsOf(session.prax)), before),
  });
}

export async function deletePaymentMethod(id: string): Promise<void> {
  await sendOnce({
    name: `delete payment method ${id}`,
    matter: 'cards',
    send: async options => {
      const { payment_profile } = await removePayment(id, options);
      setUpdatedPaymentMethods(payment_profile.payment_methods);
    },
    ask: getProfile,
    isDone: ({ session }) => !find(id, methodsOf(session.prax)),
  });
}

/** Adds the card that was entered on the card page, and gives its record. Added twice, it would stand there twice. */
export async function addCardToProfile(sessionId: string): Promise<CardPaymentMethod | undefined> {
  let before = storedMethods();
  const findNew = (methods: PaymentMethod[]) =>
    methods.find(
      (method): method is CardPaymentMethod =>
        'payment_instrument_id' in method && !find(method.payment_reference_id, before),
    );
  await sendOnce({
    name: `add card ${sessionId}`,
    matter: 'cards',
    send: async options => {
      before = storedMethods();
      const card = { payment_session_id: sessionId, preferred: false };
      const { payment_profile } = await addPaymentToProfile(card, options);
      setUpdatedPaymentMethods(payment_profile.payment_methods);
    },
    ask: getProfile,
    isDone: ({ session }) => findNew(methodsOf(session.prax)) !== undefined,
    holds: { news: { kind: 'card' } },
  });
  return findNew(storedMethods());
}

const storedMethods = (): PaymentMethod[] => selectAllPaymentMethods(globalState());

const methodsOf = ({ profile }: PraxSession): PaymentMethod[] =>
  profile?.payment_profile.payment_methods ?? [];

const find = (id: string, methods: PaymentMethod[]) =>
  methods.find(method => method.payment_reference_id === id);

function holds(change: PaymentMethodChange, found?: PaymentMethod, before?: PaymentMethod): boolean {
  if (!found) return false;
  if ('alias' in change && (found.alias ?? '') !== (change.alias ?? '')) return false;
  if (change.preferred && !found.preferred) return false;
  return !change.payment_session_id || cardData(found) !== cardData(before);
}

/** What a newly entered card differs in. The number alone can be the old one. */
const cardData = (method?: PaymentMethod): string =>
  method && 'masked_number' in method
    ? [method.card_type, method.masked_number, method.last_four, method.expiration_date].join()
    : '';
