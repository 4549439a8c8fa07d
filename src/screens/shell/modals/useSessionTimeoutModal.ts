// Filled next.
import type { ModalId } from '@/foundation/constants';

/** Gives up what was under way and returns to the dashboard. */
export function useSessionTimeoutModal(_id: ModalId) {
  return { isLoading: false, onModalDismiss: async () => {} };
}
