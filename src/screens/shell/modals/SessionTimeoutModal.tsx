// Filled next.
import type { ModalId } from '@/foundation/constants';

/** The booking, check-in or change of a return ran out of time. */
export function SessionTimeoutModal(_props: { id: ModalId }) {
  return null;
}
