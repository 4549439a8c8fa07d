/**
 * The phone of the browser build. The adapters' `index.web.ts` files read its answers here, report what the app
 * asks of it, and write back what that changes.
 */
import { setClock } from './clock';
import { retryNow, send, sendLast, undelivered } from './outbox';
import type {
  FlagRecord,
  PhoneCalls,
  PhoneEvents,
  PhoneFacility,
  PhoneRecord,
  SandboxGlobal,
} from './record';

export type Unsubscribe = () => void;

const LOG = '/sandbox/log';
const PHONE = '/sandbox/phone';
const EVENTS = '/sandbox/events';
const RECONNECT_MS = 1000;

const listeners = new Map<string, Set<(data: unknown) => void>>();

/** The present answers of a facility, also while modules load. */
export function readPhone<F extends PhoneFacility>(facility: F): PhoneRecord[F] {
  return sandbox().phone[facility];
}

/** The present feature flags. */
export function readFlags(): FlagRecord {
  return sandbox().flags;
}

/** Notes in the sandbox's log what the app asked of the phone or of an outside service. */
export function reportCall<F extends keyof PhoneCalls, C extends keyof PhoneCalls[F] & string>(
  facility: F,
  call: C,
  args: PhoneCalls[F][C],
): void {
  send('POST', LOG, [{ facility, call, args }]);
}

/**
 * Changes a facility's answers, here at once and in the sandbox, so that they outlive a reload. Lists are given
 * whole.
 */
export function updatePhone<F extends PhoneFacility>(facility: F, changes: Partial<PhoneRecord[F]>): void {
  const change = { [facility]: changes };
  send('PUT', PHONE, change);
  takePhone(merge(sandbox().phone, change) as PhoneRecord);
}

/** Tells when a facility's answers change, whoever changed them. */
export function onPhoneChange<F extends PhoneFacility>(
  facility: F,
  listener: (answers: PhoneRecord[F]) => void,
): Unsubscribe {
  return subscribe(facility, () => listener(readPhone(facility)));
}

/** Hears what the phone reports by itself, such as a press on a notification. */
export function onPhoneEvent<F extends keyof PhoneEvents, E extends keyof PhoneEvents[F] & string>(
  facility: F,
  event: E,
  listener: (data: PhoneEvents[F][E]) => void,
): Unsubscribe {
  return subscribe(`${facility}.${event}`, data => listener(data as PhoneEvents[F][E]));
}

/** Hears which feature flags changed. */
export function onFlagChange(listener: (changedKeys: string[]) => void): Unsubscribe {
  return subscribe('flags', changed => listener(changed as string[]));
}

function sandbox(): SandboxGlobal {
  const { __SANDBOX__: found } = globalThis as { __SANDBOX__?: SandboxGlobal };
  if (found === undefined)
    throw new Error('The page has no phone: its first script, /sandbox/page.js, did not run.');
  return found;
}

function subscribe(topic: string, listener: (data: unknown) => void): Unsubscribe {
  const others = listeners.get(topic) ?? new Set();
  listeners.set(topic, others);
  // One function may listen twice; each time ends by itself.
  const entry = (data: unknown) => listener(data);
  others.add(entry);
  return () => void others.delete(entry);
}

function tell(topic: string, data?: unknown): void {
  // A copy: listeners that come or go meanwhile don't count.
  const present = Array.from(listeners.get(topic) ?? []);
  for (const listener of present) listener(data);
}

function takePhone(phone: PhoneRecord): void {
  const before = sandbox().phone;
  sandbox().phone = phone;
  for (const facility of Object.keys(phone) as PhoneFacility[]) {
    if (JSON.stringify(phone[facility]) !== JSON.stringify(before[facility])) tell(facility);
  }
}

/** As the sandbox merges: records member by member, everything else as a whole. */
function merge(old: unknown, change: unknown): unknown {
  if (!isRecord(old) || !isRecord(change)) return change;
  const merged = { ...old };
  for (const [name, value] of Object.entries(change)) merged[name] = merge(old[name], value);
  return merged;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function listen(): void {
  const events = new EventSource(EVENTS);
  const on = <T>(name: string, take: (data: T) => void) =>
    events.addEventListener(name, (event: MessageEvent<string>) => take(JSON.parse(event.data) as T));

  on<{ phone: PhoneRecord; time: string }>('phone', ({ phone, time }) => {
    setClock(time);
    // The sandbox may not know yet what the app changed a moment ago.
    takePhone(undelivered(PHONE).reduce(merge, phone) as PhoneRecord);
  });
  on<{ flags: FlagRecord; changed?: string[] }>('flags', ({ flags, changed = [] }) => {
    sandbox().flags = flags;
    if (changed.length > 0) tell('flags', changed);
  });
  on<{ facility: string; event: string; data?: unknown }>('event', ({ facility, event, data = {} }) =>
    tell(`${facility}.${event}`, data),
  );
  events.addEventListener('open', retryNow);
  events.addEventListener('error', () => {
    // The browser reconnects by itself, unless it got another answer than events.
    if (events.readyState === EventSource.CLOSED) setTimeout(listen, RECONNECT_MS);
  });
}

listen();
window.addEventListener('pagehide', sendLast);
