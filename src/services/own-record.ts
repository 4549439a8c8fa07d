import { isRefusal } from '@/foundation/api-errors';
import { isSessionTimeoutError } from './errors';
import { awaitedTask } from './in-time';
import type { CallOptions } from './request';
import { callInSession } from './session-check';

/**
 * The server holds one booking and one check-in open at a time, and a call acts on the open one, whatever its page shows.
 * So a call that is about a record with a number says which.
 */
export interface OwnRecord {
  kind: RecordKind;
  /** Whether the last answer said that it is open, as its page knows it. */
  isOpen: () => boolean;
  /** Opens it, with these options. */
  open: (options: CallOptions) => Promise<unknown>;
}

export type RecordKind = 'booking' | 'check-in';

const openings = new Set<Promise<unknown>>();
/** Of these nobody knows what the server has open, since the answer to a call was lost. */
const inDoubt = new Set<RecordKind>();
let checkInsOpened = 0;

/**
 * How often a check-in was opened or ended. What was half done in the one before is lost then, also when it was the same.
 */
export const countCheckIns = (): number => checkInsOpened;

/** Runs a call that puts another record in the place of the open one, or ends it. */
export function trackOpening<Answer>(kind: RecordKind, call: () => Promise<Answer>): Promise<Answer> {
  const opening = call();
  openings.add(opening);
  const end = (failure?: unknown) => {
    openings.delete(opening);
    // What was open stays so.
    if (isRefusal(failure)) return;
    if (kind === 'check-in') checkInsOpened += 1;
    if (failure === undefined) inDoubt.delete(kind);
    else inDoubt.add(kind);
  };
  opening.then(
    () => end(),
    (failure: unknown) => end(failure ?? null),
  );
  return opening;
}

/** Completes when the record is open at the server. Tells whether it had to be opened. */
export async function ensureOpen(
  { kind, isOpen, open }: OwnRecord,
  options: CallOptions = {},
): Promise<boolean> {
  for (let tries = 0; ; tries += 1) {
    // A link can be opening another one, also while this one is opened.
    while (openings.size > 0) await Promise.allSettled(openings);
    if (tries === 2 || (isOpen() && !inDoubt.has(kind))) return tries > 0;
    await open(options);
  }
}

const goingOut = awaitedTask();

/**
 * Calls that set out together would take their records from each other. So the next one is opened only once the call
 * before has gone out, or after ten seconds.
 */
function inTurn<Answer>(open: () => Promise<Answer>): Promise<Answer> {
  const before = goingOut.getRunning();
  return goingOut.track(
    (async () => {
      await before;
      return open();
    })(),
  );
}

/** Makes a call while its own record is open. On a good line with nothing else in between it costs no other call. */
export async function onOwnRecord<Answer>(
  record: OwnRecord,
  call: () => Promise<Answer>,
  options: CallOptions = {},
): Promise<Answer> {
  const isFresh = await inTurn(() => ensureOpen(record, options));
  return callInSession(call, async (refusal, isBack) => {
    const isEnded = isSessionTimeoutError(refusal);
    if (!isBack && (isFresh || !isEnded)) return false;
    // The session had ended while nobody looked. So the server has done nothing, and a new one has begun.
    await inTurn<unknown>(() => (isEnded ? record.open(options) : ensureOpen(record, options)));
    return true;
  });
}
