import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { CardPaymentMethod, PaymentMethod, PraxSession } from '@/client-library/records';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectAllPaymentMethods } from '@/state/selectors/profile-session';
import { forSomebodyElse, watchPerson } from '@/state/person';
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
export const changePaymentMethod = (id: string, change: PaymentMethodChange): Promise<void> =>
  inTurn(() => changeRecord(id, change));

export const deletePaymentMethod = (id: string): Promise<void> => inTurn(() => deleteRecord(id));

/** Adds the card that was entered on the card page, and gives its record. Added twice, it would stand there twice. */
export const addCardToProfile = (sessionId: string): Promise<CardPaymentMethod | undefined> =>
  inTurn(() => addRecord(sessionId));

let last: Promise<unknown> = Promise.resolve();

/**
 * One change after the other: each answer brings all payment methods, and a late one would take back what came after.
 */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const isSomebodyElse = watchPerson();
  const own = last.then(() => {
    // Their cards are others.
    if (isSomebodyElse()) throw forSomebodyElse;
    return change();
  });
  last = own.catch(() => undefined);
  return own;
}

async function changeRecord(id: string, change: PaymentMethodChange): Promise<void> {
  const before = find(id, storedMethods());
  const answer = await sendOnce({
    name: `change payment method ${id}`,
    send: options =>
      updatePayment(
        {
          ...find(id, storedMethods()),
          ...change,
          // An empty name is refused.
          ...('alias' in change && { alias: change.alias || undefined }),
        },
        options,
      ),
    ask: getProfile,
    isDone: ({ session }) => holds(change, find(id, methodsOf(session.prax)), before),
  });
  if (answer) setUpdatedPaymentMethods(methodsOf(answer.prax));
}

async function deleteRecord(id: string): Promise<void> {
  const answer = await sendOnce({
    name: `delete payment method ${id}`,
    send: options => removePayment(id, options),
    ask: getProfile,
    isDone: ({ session }) => !find(id, methodsOf(session.prax)),
  });
  if (answer) setUpdatedPaymentMethods(answer.payment_profile.payment_methods);
}

async function addRecord(sessionId: string): Promise<CardPaymentMethod | undefined> {
  const before = storedMethods();
  const findNew = (methods: PaymentMethod[]) =>
    methods.find(
      (method): method is CardPaymentMethod =>
        'payment_instrument_id' in method && !find(method.payment_reference_id, before),
    );
  const answer = await sendOnce({
    name: `add card ${sessionId}`,
    send: options => addPaymentToProfile({ payment_session_id: sessionId, preferred: false }, options),
    ask: getProfile,
    isDone: ({ session }) => findNew(methodsOf(session.prax)) !== undefined,
    holds: { matter: 'cards', news: { kind: 'card' } },
  });
  if (answer) setUpdatedPaymentMethods(answer.payment_profile.payment_methods);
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
