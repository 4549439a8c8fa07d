// Filled next.
import type { ModalId } from '@/foundation/constants';

export const ContactUsTestIDs = { callUsCta: 'callUsCta', closeCta: 'closeCta' } as const;

export interface ContactUsModalProps {
  /** "callSupport" when absent. */
  modalId?: ModalId;
  /** The number to call. */
  contactUs: string;
  modalTitle?: string;
  description?: string;
  callUsTitle?: string;
  closeTitle?: string;
  /** Lets the modal fill nine tenths of the height. */
  headerAdjustment?: boolean;
}

export function ContactUsModal(_props: ContactUsModalProps) {
  return null;
}
