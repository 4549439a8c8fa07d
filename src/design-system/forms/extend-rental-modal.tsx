// Filled next.
import type { ModalId } from '@/foundation/constants';

export interface ExtendRentalModalProps {
  /** The number to call. */
  contactUs: string;
  ticketNumber: string;
  /** "extendRentalModal" when absent. */
  id?: ModalId;
  /** Lets the modal fill nine tenths of the height. */
  headerAdjustment?: boolean;
}

/** Tells whom to call for a longer rental. */
export function ExtendRentalModal(_props: ExtendRentalModalProps) {
  return null;
}
