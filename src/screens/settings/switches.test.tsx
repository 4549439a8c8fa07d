/*
 * Presses the privacy switches at random while the consent service fails, answers late or changes
 * by itself, then checks that screen, storage, gates and services agree. The mocks write what they
 * are told into mockOutside, which expectAgreement compares with the switches and the analytics
 * gates. Start-up runs once in beforeAll, and neither the store nor mockOutside is reset between
 * seeds, so each run begins where the last one ended. Time is faked throughout and moves only
 * through the timer calls.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  followConsent,
  hasAllowedDataCollection,
  hasAllowTargetedAdvertising,
  initializeFirebaseAnalytics,
  initSessionReplayManager,
  startOneTrustManager,
} from '@/analytics';
import { Toggle } from '@/design-system';
import type { ToggleProps } from '@/design-system/components/toggle/Toggle';
import { getStorageBoolean, setStorageBoolean } from '@/foundation/storage';
import { installOwnTexts } from '@/services/load-texts';
import { store } from '@/state/store';
import { PrivacyOptions } from './PrivacyOptions/PrivacyOptions';

jest.mock('expo-router', () => ({
  ...jest.requireActual<object>('expo-router'),
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true, addListener: () => () => undefined }),
  useLocalSearchParams: () => ({}),
}));

/**
 * 1 is allowed and 0 is refused; -1 is the answer for a category that has no entry.
 */
type Status = -1 | 0 | 1;
type Listener = (category: string, status: Status) => void;

/** What the services outside hold, and how the one for consent behaves at the moment. */
const mockOutside = {
  consent: {} as Record<string, Status>,
  saving: 'works' as 'works' | 'fails' | 'loses its answer',
  noticeMs: 0,
  crashReports: undefined as boolean | undefined,
  appAnalytics: undefined as boolean | undefined,
  replay: false,
};
/**
 * Jest lifts the mock factories above these declarations and lets them use outer variables only if
 * their names begin with 'mock'. One listener is kept per category, so a later one replaces the
 * earlier.
 */
const mockListeners = new Map<string, Listener>();
const mockTell = (category: string, status: Status) => mockListeners.get(category)?.(category, status);

jest.mock('@/platform/consent', () => {
  const unsaved = new Map<string, boolean>();
  return {
    startConsent: async () => ({}),
    getConsentProfileId: async () => '',
    getConsentStatus: async (category: string) => mockOutside.consent[category] ?? -1,
    onConsentChange: (category: string, listener: Listener) => mockListeners.set(category, listener),
    updateConsent: (category: string, isAllowed: boolean) => unsaved.set(category, isAllowed),
    saveConsent: async () => {
      // The changes are taken out before the wait, so a press during the 200 ms belongs to the
      // next save.
      const changes = Array.from(unsaved, ([category, isOn]) => [category, isOn ? 1 : 0] as const);
      unsaved.clear();
      // Read before the wait as well: a disturbance that comes during a save affects only later
      // ones.
      const { saving, noticeMs } = mockOutside;
      await new Promise(resolve => setTimeout(resolve, 200));
      // Nothing is stored and no listener is told; the changes are gone, since unsaved was cleared
      // above.
      if (saving === 'fails') throw new Error('Not saved');
      for (const [category, status] of changes) {
        mockOutside.consent[category] = status;
        // Notices can overtake each other: one delayed by 7000 ms arrives after that of a later
        // save with no delay, and then reports the older status.
        setTimeout(() => mockTell(category, status), noticeMs);
      }
      // By now the consent is stored and its notice is on the way, yet the caller sees a
      // rejection.
      if (saving === 'loses its answer') throw new Error('No answer');
    },
  };
});
jest.mock('@/platform/crash-reports', () => ({
  ...jest.requireActual<object>('@/platform/crash-reports'),
  setCrashCollection: async (isOn: boolean) => void (mockOutside.crashReports = isOn),
}));
jest.mock('@/platform/app-analytics', () => ({
  ...jest.requireActual<object>('@/platform/app-analytics'),
  setAnalyticsCollection: async (isOn: boolean) => void (mockOutside.appAnalytics = isOn),
}));
jest.mock('@/platform/replay', () => ({
  ...jest.requireActual<object>('@/platform/replay'),
  startReplay: async () => void (mockOutside.replay = true),
  resumeReplay: async () => void (mockOutside.replay = true),
  pauseReplay: async () => void (mockOutside.replay = false),
}));

/** The same numbers for the same seed, from 0 up to 1. */
function randomFrom(seed: number): () => number {
  let state = seed;
  return () => {
    // The product stays below 2 to the power of 53, so it is exact. Seed 7919 gives 382,258,049
    // first, which is returned as about 0.178.
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const switches = () => screen.UNSAFE_getAllByType(Toggle).map(({ props }) => props as ToggleProps);
const switchOf = (label: string) => switches().find(each => each.accessibilityLabel === label);
/**
 * Undefined when no switch with this label is on the screen, which expectAgreement relies on for a
 * hidden one.
 */
const isOn = (label: string) => switchOf(label)?.value;

/** What can go wrong between two presses. */
const disturbances: ((random: () => number) => unknown)[] = [
  () => (mockOutside.saving = 'works'),
  () => (mockOutside.saving = 'fails'),
  () => (mockOutside.saving = 'loses its answer'),
  random => (mockOutside.noticeMs = Math.floor(random() * 8000)),
  random => {
    // Consent withdrawn from outside, with no press and no save: the status drops to 0 and the
    // listener hears of it at once.
    const category = random() < 0.5 ? 'C0003' : 'C0004';
    mockOutside.consent[category] = 0;
    act(() => void mockTell(category, 0));
  },
  random => pass(random() * 5000),
];

const storedSwitches = {
  'Save Search History': 'saveSearchHistory',
  'Save Contact Information': 'shouldSaveRenterDetails',
  'Save Reservations in the App': 'hasOptedInSaveReservation',
  'Fingerprint or Face Sign In': 'hasOptedInBiometricSignIn',
};

/** Every switch, with all that has to say the same. */
function expectAgreement(): void {
  const isDataAllowed = mockOutside.consent.C0003 === 1;
  const isAdvertisingAllowed = mockOutside.consent.C0004 === 1;
  // Advertising counts only while data collection is allowed. With C0003 at 0 and C0004 at 1 both
  // gates are false and the advertising switch is absent. Spreading mockOutside into both sides
  // adds nothing to the check, but prints the whole situation when it fails.
  expect({
    ...mockOutside,
    gates: [hasAllowedDataCollection(), hasAllowTargetedAdvertising()],
    switches: [isOn('Allow Data Analytics'), isOn('Allow Targeted Advertising')],
  }).toEqual({
    ...mockOutside,
    crashReports: isDataAllowed,
    replay: isDataAllowed,
    appAnalytics: isDataAllowed && isAdvertisingAllowed,
    gates: [isDataAllowed, isDataAllowed && isAdvertisingAllowed],
    switches: [isDataAllowed, isDataAllowed ? isAdvertisingAllowed : undefined],
  });
  // The label is compared along with the value so that a failure names the switch.
  for (const [label, key] of Object.entries(storedSwitches)) {
    expect([label, isOn(label)]).toEqual([label, getStorageBoolean(key)]);
  }
}

beforeAll(async () => {
  // Comes before the start-up below, so that its timers are faked too.
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  mockOutside.consent = { C0003: 1, C0004: 1 };
  for (const key of Object.values(storedSwitches)) setStorageBoolean(key, false);
  await installOwnTexts();
  followConsent();
  await startOneTrustManager();
  void initSessionReplayManager();
  await initializeFirebaseAnalytics();
  // Session replay was started without waiting for it; this gives it time to settle before the
  // first test.
  await jest.advanceTimersByTimeAsync(5000);
});
afterAll(() => jest.useRealTimers());

test.each([1, 2, 3, 4])(
  'switches, stored choices and services agree after whatever happened (%i)',
  async seed => {
    const random = randomFrom(seed * 7919);
    const pick = <Item,>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
    render(
      <Provider store={store}>
        <PrivacyOptions />
      </Provider>,
    );
    await pass(0);
    for (let round = 0; round < 30; round += 1) {
      // Nobody presses all switches at once, but some the same one again and again.
      const pressed = [pick(switches()), pick(switches())].map(each => each.accessibilityLabel);
      // One to five presses: 0.178 gives 1, 0.9 gives 5.
      for (let presses = Math.ceil(random() * 5); presses > 0; presses -= 1) {
        await pick(disturbances)(random);
        // Looked up anew for each press, because the value may have changed or the switch may have
        // gone. In the latter case the press does nothing.
        const found = switchOf(pick(pressed));
        act(() => void found?.onValueChange(!found.value));
        await pass(random() * 1000);
      }
      // Until the last notice has come.
      await pass(10_000);
      // A notice comes at most 200 + 7999 ms after its save began, which the 10,000 ms just passed
      // cover.
      expectAgreement();
    }
    screen.unmount();
  },
  60_000,
);
