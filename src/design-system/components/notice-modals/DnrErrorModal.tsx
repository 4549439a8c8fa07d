// Filled next.
import type { ModalId } from '@/foundation/constants';

export const DNRTestIds = {
  dnrErrorTestId: 'dnrErrorTestId',
  contactUsButton: 'contactUsButton',
  continueButton: 'continueButton',
} as const;

export interface DnrErrorModalProps {
  /** "dnrError" when absent. */
  id?: ModalId;
  /** The number to call. */
  contactUs: string;
  /** It also has to hide the modal. */
  onPressDnrContinueCta: () => void;
  /** Lets the modal fill nine tenths of the height; true when absent. */
  headerAdjustment?: boolean;
}

/** Tells members that they may not rent. */
export function DnrErrorModal(_props: DnrErrorModalProps) {
  return null;
}
