import { analytics, analyticsErrorTracker, setSignInType, trackErrorForAdobe } from '@/analytics';
import { fillPorts } from '@/foundation/ports';
import { leaveOnlyDashboard, navigateTo, navigateToWebView } from '@/navigation';
import { KNotification, requestPermission } from '@/notifications';

/** Gives the foundation and the state what they need from the floors above them. */
export function fillAppPorts(): void {
  fillPorts({
    navigateTo,
    leaveOnlyDashboard,
    navigateToWebView,
    requestNotificationPermission: requestPermission,
    cancelAllTriggerNotification: () => KNotification.cancelAllTriggerNotification(),
    requestErrorMiddleware: analytics,
    analyticsErrorTracker,
    trackErrorForAdobe,
    setSignInType,
  });
}
