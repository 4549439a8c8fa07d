// Filled next.
import type { ModalId } from '@/foundation/constants';

export const ServiceModalTestIDs = { gotItCta: 'gotItCta' } as const;

export interface ServiceModalProps {
  id: ModalId;
  serviceMessage: string;
  onModalDismissed: () => void;
  /** Lets the modal fill nine tenths of the height. */
  headerAdjustment?: boolean;
}

/** Tells what the server said. */
export function ServiceModal(_props: ServiceModalProps) {
  return null;
}
