import type { CardDetailsAnswer } from '@/client-library/records';
import type { ModalId } from '@/foundation/constants';
import type { PaymentArrangement } from './payment-arrangement';
import type { PolicyReqType } from './payment-policy';

export interface PaymentInfoModalProps {
  /** "paymentInfoModal" when absent. */
  id?: ModalId;
  /** The text of the policy: HTML. */
  description: string;
  reqType: PolicyReqType;
  /** The renter asked for it, so a policy on debit cards puts no choice. */
  isReq4Alternative: boolean;
  arrangement: PaymentArrangement;
  /** The card that was entered for this rental. */
  selectedCard: Partial<CardDetailsAnswer> | undefined;
  /** The check-in has a step of its own for the payment method. */
  isPaymentLanguageOptimizations?: boolean;
  /** To the card page. */
  navigateToPaymentScreen: () => void;
  /** Goes on without a card, which the renter shows at pick-up. */
  navigateToTermsScreen?: () => void;
}

/** The policy of payment, and what follows from it for the card. */
export function PaymentInfoModal(_props: PaymentInfoModalProps) {
  return null;
}
