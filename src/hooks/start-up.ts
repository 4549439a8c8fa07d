import {
  followConsent,
  initializeAdobeAnalytics,
  initializeFirebaseAnalytics,
  initSessionReplayManager,
  initSurveyManager,
  startOneTrustManager,
} from '@/analytics';
import { afterAnimations } from '@/foundation/after-animations';
import { initializeFeatureFlagClientSession } from '@/foundation/feature-flags';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { i18n } from '@/localization';
import { bootstrap, getGeofenceLocationManager } from '@/notifications';
import { cleanUpStoredTruckLocations } from '@/services/booking/resets';
import { initReCaptcha } from '@/services/bot-protection';
import { loadDeals } from '@/services/calls/deals';
import { defaultCatcher } from '@/services/errors';
import { LONGEST_WAIT_MS } from '@/services/in-time';
import { initializeLocalizedText, installOwnTexts } from '@/services/load-texts';
import { evaluatePromotionModalStatus } from '@/services/promotion-modal';
import { autoLogin } from '@/services/session';
import { loadSupportContacts, takeKeptSupportContacts } from '@/services/support-numbers';
// The first calls find it made.
import '@/state/store';
import { setPrivacyDefaults } from './privacy-defaults';
import { loadCountries } from './useCountries';

const PREFIX = 'Error Initializing';

let started: Promise<void> | undefined;

/** Starts the app when it is called first. Completes each time when screens can show. */
export function startApp(): Promise<void> {
  if (!started) {
    setPrivacyDefaults();
    started = loadManager();
  }
  return started;
}

/** Brings up what the app works with, in its order. It never fails: what doesn't start is told in the log. */
export async function loadManager(): Promise<void> {
  // Whoever opens the app wants to use it, also when a service keeps silent.
  const patience = startPatience(LONGEST_WAIT_MS);
  takeKeptSupportContacts();
  // These ask the server for nothing that the others bring.
  const texts = start('initializeLocalizedText', initializeLocalizedText);
  // No first page shows them. Those that do wait for them.
  void start('deals', loadDeals);
  try {
    await patience.waitFor(loadingStep1());
    await patience.waitFor(start('initSessionReplayManager', initSessionReplayManager));
    await patience.waitFor(loadingStep2());
    await patience.waitFor(texts);
    getGeofenceLocationManager().initialize();
    await patience.waitFor(initializeFeatureFlagClientSession());
    evaluatePromotionModalStatus();
    cleanUpStoredTruckLocations();
    collectGarbage();
  } catch (error) {
    kmLogError(LogType.General, PREFIX, reasonOf(error));
  } finally {
    patience.end();
  }
  // Nobody can use a screen without texts.
  if (i18n.tag() === undefined) await start('installOwnTexts', installOwnTexts);
  // No first page shows them, and storing the list takes as long as drawing a page.
  afterAnimations(() => void start('fetch countries', loadCountries));
}

/** Without a network the start gets little. What is still missing, and no page asks for, comes as soon as it can. */
export function loadMissing(): void {
  void start('fetch support contact', () => loadSupportContacts({ skipShowNetworkErrorModal: true }));
  void start('deals', loadDeals);
  void start('fetch countries', loadCountries);
}

async function loadingStep1(): Promise<void> {
  followConsent();
  const needed = [
    start('asyncAutoLogin', () => autoLogin(false)),
    start('startOneTrustManager', startOneTrustManager),
    start('initSurveyManager', initSurveyManager),
    start('initReCaptcha', () => initReCaptcha()),
  ];
  void start('fetch support contact', () => loadSupportContacts());
  await Promise.all(needed);
}

async function loadingStep2(): Promise<void> {
  await Promise.all([
    start('initializeAdobeAnalytics', initializeAdobeAnalytics),
    start('initializeFirebaseAnalytics', initializeFirebaseAnalytics),
    start('bootstrap', bootstrap),
  ]);
}

/** Starts a task whose failure must not end the sequence. */
async function start(label: string, task: () => Promise<unknown>): Promise<void> {
  try {
    await task();
  } catch (error) {
    defaultCatcher(label, PREFIX)(error);
  }
}

/**
 * What only the start needed goes before the user scrolls, but after the first page has come: it takes long. Not every
 * engine can be asked.
 */
function collectGarbage(): void {
  const { gc } = globalThis as { gc?: () => void };
  if (gc) afterAnimations(() => gc());
}

/** Waits for one task after the other, until all waits together have lasted too long. From then on it waits no more. */
function startPatience(limitMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<void>(resolve => {
    timer = setTimeout(() => {
      kmLogError(LogType.General, PREFIX, 'timeout');
      resolve();
    }, limitMs);
  });
  return {
    waitFor: (task: Promise<unknown>) => Promise.race([task, end]),
    end: () => clearTimeout(timer),
  };
}
