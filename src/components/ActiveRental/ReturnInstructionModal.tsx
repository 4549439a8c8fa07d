// Filled next.
export interface ReturnInstructionModalProps {
  /** The same as on the card that opens it. */
  rentalAgreement: string;
  isFromDeeplink?: boolean;
  /** After it was closed. */
  onDismiss?: () => void;
}

/** What to do when the branch is closed at the return. Belongs beside the content of its screen. */
export function ReturnInstructionModal(_props: ReturnInstructionModalProps) {
  return null;
}
