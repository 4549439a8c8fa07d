import { LogBox } from 'react-native';
import { isRecord } from './json';
import { storageInstances } from './storage-instances';

const ESCAPE = '\u001B';
const font = { black: '30', red: '31', yellow: '33', cyan: '36', white: '37' } as const;
const background = { blue: '44', cyan: '46', gray: '100', orange: '38;5;214' } as const;

/** What a line of the log is about. The tags are coloured for a terminal. */
export const LogType = {
  General: tag('GENERAL', font.black, background.gray),
  Service: tag('SERVICE', font.red, background.gray),
  Action: tag('ACTION', font.yellow, background.gray),
  PhoneCall: tag('PHONE_CALL', font.black, background.gray),
  Link: tag('LINK', font.black, background.gray),
  Analytics: tag('ANALYTICS', font.black, background.blue),
  FirebaseAnalytics: tag('FIREBASE ANALYTICS', font.black, background.blue),
  Qualtrics: tag('QUALTRICS', font.black, background.cyan),
  OneTrust: tag('ONE_TRUST', font.black, background.gray),
  ReCaptcha: tag('RECAPTCHA', font.black, background.gray),
  QuantumMetric: tag('QUANTUM_METRIC', font.black, background.cyan),
  Accessibility: tag('ACCESSIBILITY', font.cyan, background.gray),
  Permission: tag('PERMISSION', font.white, background.orange),
  Notifications: tag('NOTIFICATIONS', font.white, background.orange),
  Camera: tag('CAMERA', font.white, background.orange),
  StoreReview: tag('STORE_REVIEW', font.white, background.orange),
  Geofence: tag('GEOFENCE', font.white, background.orange),
  Screenshot: tag('SCREENSHOT', font.white, background.orange),
};

/** Names by which types can be silenced. */
export const LogTypeName = {
  General: 'GENERAL',
  Service: 'SERVICE',
  Action: 'ACTION',
  PhoneCall: 'PHONE_CALL',
  Link: 'LINK',
  Analytics: 'ANALYTICS',
  Qualtrics: 'QUALTRICS',
  OneTrust: 'ONE_TRUST',
  ReCaptcha: 'RECAPTCHA',
  QuantumMetric: 'QUANTUM_METRIC',
  Accessibility: 'ACCESSIBILITY',
} as const;

/** The types that write nothing, by name. A developer changes them under this key. */
const SILENCED_KEY = 'logEnabledList';
let silenced: readonly unknown[] = [];

type Log = (type: string, message: unknown, data?: unknown) => void;

export const kmLog: Log = (...line) => write('log', ...line);
export const kmLogWarn: Log = (...line) => write('warn', ...line);
export const kmLogError: Log = (...line) => write('error', ...line);

/** What a failure says, for a line of the log. Calls to the server fail with records. */
export function reasonOf(error: unknown): string {
  if (!isRecord(error)) return String(error);
  const { message, alternativeError, messages } = error;
  // A refused call can have several.
  if (Array.isArray(messages)) return messages.map(reasonOf).join(' ');
  return String(message ?? alternativeError ?? 'unknown');
}

/** Obeys each change of the silenced types at once. Returns the function that ends it. */
export function registerLogStorage(): () => void {
  return storageInstances.kapp.onChange(key => {
    if (key === SILENCED_KEY) silenced = storageInstances.kapp.getArray(SILENCED_KEY) ?? silenced;
  });
}

/** For development builds: silences what was silenced last time, also in the overlay of warnings. */
export function initializeLogs(): void {
  const stored = storageInstances.kapp.getArray(SILENCED_KEY);
  if (stored && stored.length > 0) silenced = stored;
  const areWarningsHidden = storageInstances.kapp.getBoolean('isWarningEnabled');
  if (areWarningsHidden !== null) LogBox.ignoreAllLogs(areWarningsHidden);
}

/** A developer's switch for a toast with each failure. */
export function getGlobalToastStatus(): boolean {
  return storageInstances.kapp.getBoolean('isDebugGlobalToastEnabled') ?? false;
}

let lastError = 'No Service/API error stored';

export const LastDebugError = {
  getLastDebugError: () => lastError,
  setLastDebugError: (text: string) => {
    lastError = text;
  },
};

function write(level: 'log' | 'warn' | 'error', type: string, message: unknown, data?: unknown): void {
  if (silenced.length > 0 && silenced.includes(nameOf(type))) return;
  console[level](`[${new Date().toTimeString()}]`, type, message, data ? textOf(data) : '');
}

function tag(name: string, fontColor: string, backgroundColor: string): string {
  return `${ESCAPE}[${backgroundColor}m${ESCAPE}[${fontColor}m${name}${ESCAPE}[0m`;
}

/** The tag without its colours. Orange has another form and stays, so the types on orange are never silenced. */
function nameOf(type: string): string {
  return type.replaceAll(new RegExp(`${ESCAPE}\\[\\d+m`, 'g'), '');
}

function textOf(data: unknown): string {
  // The JSON of an error is empty, or tells the whole call that failed, passwords included.
  if (data instanceof Error) return String(data);
  try {
    return JSON.stringify(data, withoutQuery, 2) ?? String(data);
  } catch {
    return String(data);
  }
}

/** The query of a call can hold names, booking numbers and the tokens of links. */
function withoutQuery(name: string, value: unknown): unknown {
  return name === 'fetchingKey' && typeof value === 'string' ? value.split('?')[0] : value;
}
