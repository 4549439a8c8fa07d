import { analytics, analyticsErrorTracker, setSignInType, trackErrorForAdobe } from '@/analytics';
import { fillPorts } from '@/foundation/ports';
import {
  closeBookingBelow,
  closeMemberPages,
  leaveOnlyDashboard,
  navigateTo,
  navigateToWebView,
} from '@/navigation';
import { KNotification, requestPermission } from '@/notifications';
import { autoLogin, forgetLastMember, loseMember, recheckSession } from '@/services/session';
import { findSupportNumber } from '@/services/support-numbers';
import { tellLateNews } from '../late-news/tell-late-news';

/** Gives the foundation and the state what they need from the floors above them. */
export function fillAppPorts(): void {
  fillPorts({
    navigateTo,
    leaveOnlyDashboard,
    closeMemberPages,
    closeBookingBelow,
    navigateToWebView,
    tellLateNews,
    findSupportNumber,
    requestNotificationPermission: requestPermission,
    cancelAllTriggerNotification: () => KNotification.cancelAllTriggerNotification(),
    takeBackOfMembers: () => void KNotification.keepOnly([]),
    recheckSession,
    autoLogin,
    loseMember,
    forgetLastMember,
    requestErrorMiddleware: analytics,
    analyticsErrorTracker,
    trackErrorForAdobe,
    setSignInType,
  });
}
