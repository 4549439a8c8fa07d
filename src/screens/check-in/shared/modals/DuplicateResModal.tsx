import type { ModalId } from '@/foundation/constants';

export interface DuplicateResModalProps {
  /** "checkinDuplicateRes" when absent. */
  id?: ModalId;
  /** What the server says. */
  message?: string;
}

/** Tells that the renter has another reservation at that time. */
export function DuplicateResModal(_props: DuplicateResModalProps) {
  return null;
}
