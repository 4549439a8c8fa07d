// Filled next.
import type { ModalId } from '@/foundation/constants';

export interface ReCaptchaErrorModalProps {
  id: ModalId;
  description: string;
  /** The number to call. */
  contactUs: string;
  onModalDismissed: () => void;
}

/** The app could not prove that a person asks: they can call instead. */
export function ReCaptchaErrorModal(_props: ReCaptchaErrorModalProps) {
  return null;
}
