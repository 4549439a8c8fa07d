import type { ModalId } from '@/foundation/constants';

export interface PrepayModalProps {
  onPressTerms: () => void;
  id?: ModalId;
}

/** Explains paying now and paying later. */
export function PrepayModal(_props: PrepayModalProps) {
  return null;
}
