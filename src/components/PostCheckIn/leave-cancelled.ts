import { trackStateForToast } from '@/analytics';
import type { State } from '@/client-library';
import type { ToastId } from '@/foundation/constants';
import { dismissToDashboard } from '@/navigation';
import { showToast } from '@/state/app-slices';

/** Leads home from a booking that is no more, and says so there. `before` is a state that still held it. */
export function leaveCancelled(toast: ToastId, before?: State): void {
  dismissToDashboard();
  // The dashboard has to be in front.
  setTimeout(() => {
    trackStateForToast(toast, before);
    showToast(toast);
  });
}
