/**
 * The simulated phone of the browser build: what each facility answers, what the app may ask of it and what
 * it can report by itself. The sandbox keeps one such record for each world.
 */

export type PermissionName =
  | 'notifications'
  | 'foregroundLocation'
  | 'backgroundLocation'
  | 'camera'
  | 'photoLibrary'
  | 'calendar';

export interface SimulatedPermission {
  status: 'undetermined' | 'granted' | 'denied';
  canAskAgain: boolean;
  /** The status that asking leads to. */
  answer: 'granted' | 'denied';
}

export interface SimulatedNotification {
  id: string;
  /** An instant; absent for one that is shown at once. */
  at?: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
  buttons: { title: string; action: string }[];
}

export interface SimulatedGeofence {
  id: string;
  title: string;
  description: string;
  lat: number;
  lon: number;
  radius: number;
  actionName: string;
}

export interface SimulatedCalendar {
  id: string;
  title: string;
  isPrimary: boolean;
  isSynced: boolean;
  isVisible: boolean;
  allowsModifications: boolean;
}

export interface SimulatedCalendarEvent {
  id: string;
  calendarId: string;
  title: string;
  startDate: string;
  endDate: string;
  location?: string;
  notes?: string;
  alarms?: unknown[];
}

export interface ReplaySession {
  cookie: string;
  user: string;
  url: string;
}

/** -1 unknown, 0 refused, 1 allowed. */
export type ConsentStatus = -1 | 0 | 1;

/** What the facilities answer. */
export interface PhoneRecord {
  /** An instant that the clocks of server and app start at; null for the real time. */
  now: string | null;
  app: {
    version: string;
    build: string;
    osRelease: string;
    fontScale: number;
    colorScheme: 'light' | 'dark';
  };
  /** null = as the browser has it. */
  locale: {
    languageCode: string | null;
    regionCode: string | null;
    currencyCode: string | null;
    uses24hourClock: boolean | null;
    /** Where people have flown to while the app was open. */
    timeZone: string | null;
  };
  network: { isConnected: boolean; isInternetReachable: boolean; type: string };
  permissions: Record<PermissionName, SimulatedPermission>;
  position: { latitude: number; longitude: number; fails: boolean; delayMs: number };
  notifications: {
    /** The notification whose press started the app. */
    launch: { id: string; action?: string; data: Record<string, unknown> } | null;
    pending: SimulatedNotification[];
    shown: SimulatedNotification[];
  };
  geofences: { areas: SimulatedGeofence[] };
  biometrics: {
    hardware: boolean;
    enrolled: boolean;
    kinds: ('fingerprint' | 'face')[];
    prompt: 'success' | 'not_available' | 'not_enrolled' | 'user_cancel';
  };
  calendar: { calendars: SimulatedCalendar[]; events: SimulatedCalendarEvent[] };
  /** Beginnings of addresses that the phone has no app for, such as "tel:". */
  links: { cannotOpen: string[] };
  screenshot: { fails: boolean };
  consent: {
    startFails: boolean;
    saveFails: boolean;
    shouldShowBanner: boolean;
    profileId: string;
    responseString: string | null;
    statuses: Record<string, ConsentStatus>;
    changeDelayMs: number;
  };
  webAnalytics: { visitorId: string };
  appAnalytics: { instanceId: string };
  surveys: { startFails: boolean; passed: string[] };
  /** `session` null = the service never answers. */
  replay: { startFails: boolean; session: ReplaySession | null };
  botProtection: { startFails: boolean; tokenFails: boolean };
}

export type PhoneFacility = Exclude<keyof PhoneRecord, 'now'>;

/** Everything that the app reports to the sandbox's log: facility, call, arguments. */
export interface PhoneCalls {
  permissions: { request: { permission: PermissionName } };
  position: { read: {} };
  notifications: {
    schedule: SimulatedNotification;
    show: SimulatedNotification;
    cancel: { id: string };
    cancelPending: {};
    cancelAll: {};
  };
  geofences: { add: SimulatedGeofence; remove: { ids: readonly string[] }; removeAll: {} };
  biometrics: { prompt: { title: string; cancel: string } };
  camera: { start: {}; stop: {}; release: {}; light: { on: boolean } };
  calendar: { createCalendar: { title: string }; create: Omit<SimulatedCalendarEvent, 'id'> };
  links: { open: { url: string } };
  /** With all that is written on the picture. */
  screenshot: { take: { text: string } };
  dialogs: { show: { title: string; message: string; buttons: string[] } };
  clipboard: { copy: { text: string } };
  consent: {
    start: {};
    update: { category: string; allowed: boolean };
    save: { interaction: string };
  };
  webAnalytics: {
    state: { name: string; context: Record<string, unknown> };
    action: { name: string; context: Record<string, unknown> };
    assurance: { url: string };
  };
  appAnalytics: {
    event: { name: string; params: Record<string, unknown> };
    userProperties: Record<string, unknown>;
    collection: { on: boolean };
  };
  crashReports: {
    log: { text: string };
    attributes: Record<string, unknown>;
    userId: { id: string };
    collection: { on: boolean };
  };
  surveys: {
    start: {};
    parameter: { name: string; value: string | number };
    evaluate: {};
    display: { id: string };
  };
  replay: {
    start: {};
    reset: {};
    pause: {};
    resume: {};
    page: { name: string };
    event: { id: number; value: unknown };
  };
  botProtection: { start: { key: string }; execute: { action: string } };
  featureFlags: { identify: { context: Record<string, unknown> } };
}

/** What the phone reports by itself: facility, event, data. */
export interface PhoneEvents {
  app: {
    state: { value: 'active' | 'inactive' | 'background' };
    back: {};
    link: { url: string };
  };
  notifications: { press: { id: string; action?: string } };
  geofences: { tap: { id: string } };
  camera: { scan: { codes: { type: string; data: string }[] } };
  consent: { change: { category: string; status: ConsentStatus } };
  replay: { session: ReplaySession };
}

/** Remote feature flags by key. */
export type FlagRecord = Record<string, unknown>;

/** What the page's first script leaves on the global scope, for values that are read while modules load. */
export interface SandboxGlobal {
  phone: PhoneRecord;
  flags: FlagRecord;
  /** The world's present instant. */
  time: string;
}
