/**
 * What the foundation and the state need from the floors above them, which they never import. Each owner fills in its
 * part when the app starts; until then the defaults do nothing. Read a port when you use it, never while a module
 * loads.
 */
import type { Middleware } from '@/client-library';
import type { SupportPhoneType } from '@/client-library/records';
import type { Permission } from '@/platform/permissions';
import { requestPermission } from '@/platform/permissions';
import type { ApiError } from './api-errors';
import { FALLBACK_SUPPORT_NUMBER } from './build-settings';
import type { WebViewOption } from './constants';
import type { RouteDestination } from './destinations';
import type { LateNews } from './late-news';

interface Ports {
  // Navigation
  navigateTo: (destination: RouteDestination) => void;
  leaveOnlyDashboard: () => void;
  closeMemberPages: () => void;
  closeBookingBelow: () => void;
  navigateToWebView: (
    uri: string,
    option: WebViewOption,
    title?: string,
    shouldNavigateToDashboard?: boolean,
    leftIconName?: string,
  ) => void;

  /** Shows a change that turned out to be done, in place of what somebody wanted to do meanwhile. */
  tellLateNews: (news: LateNews) => void;

  /** The number to dial when none is known yet. */
  findSupportNumber: (phoneType: SupportPhoneType) => Promise<string>;

  // Notifications
  /** Asks the user, after making sure that there is a channel to show them in. */
  requestNotificationPermission: () => Promise<Permission['status']>;
  /** Takes back all reminders, shown and scheduled. */
  cancelAllTriggerNotification: () => void;
  /** Takes back those that belong to a member. */
  takeBackOfMembers: () => void;

  // The session
  /** Finds out who is signed in, when the server has refused what members may do. Gives what to wait for, if anything. */
  recheckSession: () => Promise<unknown> | undefined;
  /** Asks the server who is signed in, and completes once it has said so or can't. */
  autoLogin: (isFromForeground: boolean) => Promise<void>;
  /** The session of the member in sight has ended, and nobody can be signed in to it again. */
  loseMember: () => void;
  /** Somebody else signs in: takes away what the app shows and keeps of the member before. */
  forgetLastMember: () => void;

  // Analytics
  /** Sees each action before the reducers do, and reports failed calls. */
  requestErrorMiddleware: Middleware;
  /** How that middleware and the request road avoid reporting a failure twice. */
  analyticsErrorTracker: {
    /** Whether the call that starts now reports all its messages, not only the first. */
    multipleErrorsAllowed: (allowed: boolean) => void;
    readonly wasErrorTracked: boolean;
    resetTracked: () => void;
  };
  trackErrorForAdobe: (error: ApiError) => Promise<void>;
  setSignInType: (type: 'manual' | 'rememberMe') => void;
}

export const ports: Ports = {
  navigateTo: () => {},
  leaveOnlyDashboard: () => {},
  closeMemberPages: () => {},
  closeBookingBelow: () => {},
  navigateToWebView: () => {},
  tellLateNews: () => {},
  findSupportNumber: async () => FALLBACK_SUPPORT_NUMBER,
  requestNotificationPermission: async () => (await requestPermission('notifications')).status,
  cancelAllTriggerNotification: () => {},
  takeBackOfMembers: () => {},
  recheckSession: () => undefined,
  autoLogin: async () => {},
  loseMember: () => {},
  forgetLastMember: () => {},
  requestErrorMiddleware: () => next => action => next(action),
  analyticsErrorTracker: { multipleErrorsAllowed: () => {}, wasErrorTracked: false, resetTracked: () => {} },
  trackErrorForAdobe: async () => {},
  setSignInType: () => {},
};

/** For the owners: `fillPorts({ navigateTo })`. */
export function fillPorts(owned: Partial<Ports>): void {
  Object.assign(ports, owned);
}
