import type { ModalId } from '@/foundation/constants';

export interface PrepayIsInvalidModalProps {
  id?: ModalId;
  onSetError: (message: string) => void;
}

/** Says that the card was refused, and offers to pay later. */
export function PrepayIsInvalidModal(_props: PrepayIsInvalidModalProps) {
  return null;
}
