import type { ModalId } from '@/foundation/constants';

export interface YoungRenterFeeModalProps {
  /** "checkInYoungRenterFee" when absent. */
  id?: ModalId;
  /** Hides the modal and tells the server that the fee was seen. */
  handleCloseModal: () => void;
  /** Opens the drawer with the estimated total. `handleCloseModal` follows. */
  onEstimatedTotalPress: () => void;
  /** "£15.00"; empty without one. */
  fee: string;
}

/** Tells young drivers of their fee. */
export function YoungRenterFeeModal(_props: YoungRenterFeeModalProps) {
  return null;
}
