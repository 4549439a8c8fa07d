export interface ImportantPaymentInformationProps {
  /** Adds what holds for debit cards. */
  isDebitCardAllowed: boolean;
  /** Shows the policy of payment. */
  onPaymentInfoPress: () => void;
  testID?: string;
}

/** Which cards to bring to the branch. */
export function ImportantPaymentInformation(_props: ImportantPaymentInformationProps) {
  return null;
}
