// Filled next.
import type { ModalId } from '@/foundation/constants';

/**
 * `as const` makes the ids readonly and keeps each one's literal type, so code that compares or
 * passes them is checked against the exact string.
 */
export const ReturnConfirmedModalTestIds = {
  container: 'returnConfirmedModalContainer',
  closeCta: 'returnConfirmedModalCloseCta',
  title: 'returnConfirmedModalTitle',
  description: 'returnConfirmedModalDescription',
  gotItCta: 'returnConfirmedModalGotItCta',
} as const;

export interface ReturnConfirmedModalProps {
  /** "dashboardReturnConfirmedModal" when absent. */
  modalId?: ModalId;
}

export function ReturnConfirmedModal(_props: ReturnConfirmedModalProps) {
  return null;
}
