/*
 * Holds the values that the simulated phone and the flags start with. For `mergePhone` the phone's
 * record is also the pattern for changes: a name that is absent here is refused, and a new value
 * must be of the same kind as the one here.
 */
import type { FlagRecord, PhoneRecord, SimulatedPermission } from '../../src/platform/simulated-phone/record';

/**
 * One object stands behind all six permissions. That works because merging builds new records:
 * denying the camera leaves the other five as they are. Writing into it directly would change them
 * all.
 */
const permission: SimulatedPermission = { status: 'undetermined', canAskAgain: true, answer: 'granted' };

/**
 * A null here lets a change put in a value of any kind, though `now` must still be an instant. Of
 * a list only its being a list is checked, not its items. A change to null hands back the very
 * object from here, so it must not be modified in place.
 */
export const startPhone: PhoneRecord = {
  now: null,
  app: { version: '8.1.0', build: '1', osRelease: '14', fontScale: 1, colorScheme: 'light' },
  locale: { languageCode: null, regionCode: null, currencyCode: null, uses24hourClock: null, timeZone: null },
  network: { isConnected: true, isInternetReachable: true, type: 'WIFI' },
  permissions: {
    notifications: permission,
    foregroundLocation: permission,
    backgroundLocation: permission,
    camera: permission,
    photoLibrary: permission,
    calendar: permission,
  },
  position: { latitude: 51.5, longitude: -0.1, fails: false, delayMs: 0 },
  notifications: { launch: null, pending: [], shown: [] },
  geofences: { areas: [] },
  biometrics: { hardware: false, enrolled: false, kinds: [], prompt: 'success' },
  calendar: {
    calendars: [
      {
        id: '1',
        title: 'Personal',
        isPrimary: true,
        isSynced: true,
        isVisible: true,
        allowsModifications: true,
      },
    ],
    events: [],
  },
  links: { cannotOpen: [] },
  screenshot: { fails: false },
  consent: {
    startFails: false,
    saveFails: false,
    shouldShowBanner: false,
    profileId: 'sandbox',
    responseString: null,
    statuses: { C0001: 1, C0002: 1, C0003: 1, C0004: 1, C0005: 1 },
    changeDelayMs: 0,
  },
  webAnalytics: { visitorId: 'sandbox-visitor' },
  appAnalytics: { instanceId: 'sandbox-instance' },
  surveys: { startFails: false, passed: [] },
  replay: {
    startFails: false,
    session: { cookie: 'sandbox', user: 'sandbox', url: 'https://replay.example/' },
  },
  botProtection: { startFails: false, tokenFails: false },
};

/**
 * The values differ in kind from flag to flag: switches, records and a list. `mergePhone` doesn't
 * use them.
 */
export const startFlags: FlagRecord = {
  'kma-enable-new-unauth-rental-lookup': true,
  'kma-enable-truck-locations-map-filter': true,
  'kma-promotional-modal': {},
  'kma-terms-of-use-acknowledgement': {},
  'kma-messaging-banner': [],
};
