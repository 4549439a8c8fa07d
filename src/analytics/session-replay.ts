import { MonitoringAccounts } from '@/foundation/build-settings';
import { kmLog, LogType } from '@/foundation/log';
import {
  onReplaySession,
  pauseReplay,
  resetReplaySession,
  resumeReplay,
  sendReplayEvent,
  sendReplayPage,
  startReplay,
  type ReplaySession,
} from '@/platform/replay';
import { hasAllowedDataCollection } from './consent';
import { updateQualtricsParameter } from './surveys';

const SUBSCRIPTION = 'kovara';
const SESSION_WAIT_MS = 3000;
const ENVIRONMENT_EVENT = { id: 69, value: 'production' } as const;

/** Whether the service runs, be it paused. It can't be stopped again. */
let isInitialized = false;
/** Whether the first wait for a session is over. */
let isStarted = false;
let replayUrl = '';

/** Starts recording, if the user allows it, and waits a short while for the session. */
export async function initSessionReplayManager(): Promise<void> {
  if (!hasAllowedDataCollection()) return;
  await startReplay({ name: SUBSCRIPTION, uid: MonitoringAccounts.replaySubscription });
  isInitialized = true;
  await waitForSession();
}

/** Starts, resumes or pauses recording after the user's choice. */
export async function updateDataTrackingStatusForReplayManager(isAllowed: boolean): Promise<void> {
  if (!isAllowed) {
    if (isInitialized) await pause();
  } else if (isStarted) {
    await resumeReplay();
    await waitForSession();
  } else {
    await initSessionReplayManager();
  }
}

export function sendNewPageName(name: string): void {
  if (!shouldPreventTracking()) sendReplayPage(name);
}

export function sendEnvironmentEvent(): void {
  if (!shouldPreventTracking()) sendReplayEvent(ENVIRONMENT_EVENT.id, ENVIRONMENT_EVENT.value);
}

/** Where the company can watch the session; empty while nothing is recorded. */
export function getReplayURL(): string {
  if (shouldPreventTracking()) return '';
  log('Quantum Metric Replay URL: ', replayUrl);
  return replayUrl;
}

const shouldPreventTracking = (): boolean => !isStarted || !hasAllowedDataCollection();

const log = (text: string, data?: string): void => kmLog(LogType.QuantumMetric, text, data);

/** Begins a new session. The service may never tell of it, so this ends after a while in any case. */
function waitForSession(): Promise<void> {
  return new Promise(resolve => {
    const end = () => {
      clearTimeout(timer);
      isStarted = true;
      resolve();
    };
    const timer = setTimeout(end, SESSION_WAIT_MS);
    resetReplaySession();
    onReplaySession(session => {
      takeSession(session);
      end();
    });
  });
}

/** Also for sessions that the service begins by itself later. */
function takeSession({ cookie, user, url }: ReplaySession): void {
  log('QM Replay URL: ', url);
  replayUrl = url;
  tellSurveys(cookie, user);
  log('Initialize QuantumMetric');
}

async function pause(): Promise<void> {
  replayUrl = '';
  tellSurveys('', '');
  await pauseReplay();
}

function tellSurveys(cookie: string, user: string): void {
  updateQualtricsParameter('__js_QMSESSIONINT', cookie);
  updateQualtricsParameter('__js_QMUSERINT', user);
}
