import type { ModalId } from '@/foundation/constants';

export interface UnderagedDriverModalProps {
  /** What the server says; empty when absent. */
  message?: string;
  /** "underagedDriver" when absent. */
  id?: ModalId;
}

/** Tells a driver who is too young. */
export function UnderagedDriverModal(_props: UnderagedDriverModalProps) {
  return null;
}
