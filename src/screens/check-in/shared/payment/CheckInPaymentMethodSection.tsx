import type { PaymentDetail } from '@/client-library/records';

export interface CheckInPaymentMethodSectionProps {
  /** False where a later step asks for the card. */
  isCollectingPaymentMethod: boolean;
  isModify: boolean;
  shouldShowImportantPaymentInfo: boolean;
  /** Else the renter needs a credit card. */
  isDebitCardAllowed: boolean;
  isCorporateFullPay: boolean;
  /** The card that will be charged; absent while there is none. */
  savedCard: PaymentDetail | undefined;
  /** A card was entered for this rental. */
  hasSelectedCard: boolean;
  /** What follows the press on the button, in words. */
  showPayInfoDisclaimer: boolean;
  /** The rental is paid, but a card is needed all the same. */
  showEUPaymentRequired: boolean;
  /** "£115.00" */
  estimatedTotal: string;
  onPaymentInfoPress: () => void;
  /** To the card page. */
  onAddPaymentMethodPress: () => void;
}

/** What the renter must know and do about payment. */
export function CheckInPaymentMethodSection(_props: CheckInPaymentMethodSectionProps) {
  return null;
}
