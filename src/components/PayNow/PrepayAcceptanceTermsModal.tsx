import type { ModalId } from '@/foundation/constants';

export interface PrepayAcceptanceTermsModalProps {
  id?: ModalId;
  isTermsAccepted: boolean;
  onContinue: () => void;
  onPressTerms: () => void;
}

/** Asks for the terms of paying now before going on. */
export function PrepayAcceptanceTermsModal(_props: PrepayAcceptanceTermsModalProps) {
  return null;
}
