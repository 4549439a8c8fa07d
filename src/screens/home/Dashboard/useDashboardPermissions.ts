// Filled next.
import { shouldShowNotificationPrompt } from '@/foundation/preferences';

/** Asks once for notifications and for the position. */
export function useDashboardPermissions() {
  return {
    showNotificationPrompt: shouldShowNotificationPrompt(),
    requestNotificationAndLocationPermissions: () => {},
  };
}
