import type { State } from '@/client-library';
import type { CommitRecord } from '@/client-library/records';
import {
  clearPaymentIds,
  setBillingAccount,
  setBillingAccountType,
  setPaymentIds,
  unsetBillingAccount,
} from '@/services/booking/reservation';
import { BillingTypeValue } from '@/state/constants/payment';
import { selectShouldIncludeBillingNumber } from '@/state/selectors/app-ui';
import { selectConfirmationBillingAccountNumber } from '@/state/selectors/commit-state';
import { selectModifyReservation } from '@/state/selectors/initiate';
import type { PaymentMethodGroups } from '@/state/selectors/profile-session';
import { selectPreSelectedBillingAccount } from '@/state/selectors/reservation-session';

/** Who pays for a rental on business. Each side keeps its own choice while the other one counts. */
export interface PaymentChoice {
  isBilled: boolean;
  /** Among the saved billing numbers. Behind them stands the number that is typed. */
  billingIndex: number;
  typedNumber: string;
  /** Among the saved cards. Behind them stands a card that is not saved. */
  cardIndex: number;
}

/** What there is to choose from. */
interface PaymentOffer extends Pick<PaymentMethodGroups, 'billingNumbers' | 'creditCards'> {
  /** The account by which the contract itself is billed. Then there is no other. */
  contractBillingAccount?: string;
  /** A billing number that came along with the booking. */
  carriedNumber?: string;
}

/**
 * Of the booking that is changed, or of the earlier one from which it is chosen to be taken over. Then it can be empty.
 * What else the server remembers belongs to a booking that was given up.
 */
export function selectCarriedNumber(state: State): string | undefined {
  const ofBooking = selectConfirmationBillingAccountNumber(state);
  if (selectModifyReservation(state)) return ofBooking || undefined;
  if (!selectShouldIncludeBillingNumber(state)) return undefined;
  return ofBooking || selectPreSelectedBillingAccount(state).billing_account_number || '';
}

const { NONE, EXISTING, CUSTOM } = BillingTypeValue;

/**
 * What the booking says. Where it says nothing, the last choice counts, and before there was one the number that came
 * along or the preferred card, which is the first.
 */
export function findChoice(
  { payment_ids, billing_account, billing_account_type: type }: CommitRecord,
  { billingNumbers, creditCards, carriedNumber }: PaymentOffer,
  last?: PaymentChoice,
): PaymentChoice {
  const saved = billingNumbers.findIndex(({ billing_number }) => payment_ids?.includes(billing_number));
  const card = creditCards.findIndex(({ payment_reference_id: id }) => payment_ids?.includes(id));
  const isBilled = saved >= 0 || (type ? type !== NONE : carriedNumber !== undefined);
  const otherNumber = isBilled ? billingNumbers.length : (last?.billingIndex ?? 0);
  const otherCard = type && !isBilled ? creditCards.length : (last?.cardIndex ?? 0);
  return {
    isBilled,
    billingIndex: saved >= 0 ? saved : otherNumber,
    typedNumber: (type === CUSTOM ? billing_account : (last?.typedNumber ?? carriedNumber)) ?? '',
    cardIndex: card >= 0 ? card : otherCard,
  };
}

/** What the booking is sent with: a saved number or card, or the company's account. */
function paymentOf(choice: PaymentChoice, { billingNumbers, creditCards, ...offer }: PaymentOffer) {
  if (!choice.isBilled) return { paidWith: creditCards[choice.cardIndex]?.payment_reference_id, type: NONE };
  if (offer.contractBillingAccount) return { type: EXISTING };
  const paidWith = billingNumbers[choice.billingIndex]?.billing_number;
  return paidWith ? { paidWith, type: NONE } : { number: choice.typedNumber, type: CUSTOM };
}

/** Books what the user chose, and nothing of what was chosen before. */
export function bookChoice(choice: PaymentChoice, offer: PaymentOffer): void {
  const { paidWith, number, type } = paymentOf(choice, offer);
  if (paidWith) setPaymentIds([paidWith]);
  else clearPaymentIds();
  if (number === undefined) unsetBillingAccount();
  else setBillingAccount(number);
  setBillingAccountType(type);
}

/** Books what the section begins with. What a changed booking was paid with stays. */
export function bookFirstChoice(choice: PaymentChoice, offer: PaymentOffer): void {
  const { paidWith, number, type } = paymentOf(choice, offer);
  if (paidWith) setPaymentIds([paidWith]);
  if (number !== undefined) setBillingAccount(number);
  if (type !== NONE) setBillingAccountType(type);
}
