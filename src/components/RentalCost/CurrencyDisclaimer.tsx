import type { Money } from '@/client-library/records';

export interface CurrencyDisclaimerProps {
  testID?: string;
  isRedeemingPoints?: boolean;
  payLaterTotalView: Money | undefined;
  payLaterTotalPayment: Money | undefined;
}

/** Explains the marks on the amounts above it. */
export function CurrencyDisclaimer(_props: CurrencyDisclaimerProps) {
  return null;
}
