// Filled next.
import type { ModalId } from '@/foundation/constants';

export interface RoadsideAssistanceModalProps {
  modalId?: ModalId;
  contactUs: string;
  roadsideAssistance: string;
  roadsideTitle?: string;
  contactUsTitle?: string;
  modalTitle?: string;
  /** Keeps the modal lower than the screen's header. */
  headerAdjustment?: boolean;
}

/** Whom does a member want to call? */
export function RoadsideAssistanceModal(_props: RoadsideAssistanceModalProps) {
  return null;
}
