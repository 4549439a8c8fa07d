import type { RequestFailure } from '@/client-library';
import type { ServiceMessage } from '@/client-library/records';
import type { NetworkFailure } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { isRecord } from '@/foundation/json';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { forSomebodyElse } from '@/state/person';
import {
  askFirst,
  heedLateAnswer,
  holdBack,
  isHeldBack,
  lose,
  release,
  SESSION_MS,
  type OpenTry,
  type Outcome,
} from './ask-first';
import { hasRequestError, isMultipleApiErrors, isTovoNetworkError } from './errors';
import { inTime } from './in-time';
import { quietly, type CallOptions } from './request';

/** A change at the server that must not happen twice, and the question whether it has happened. */
export interface Change<Answer, Found> {
  /** What changes, with the number of its booking when it has one: "cancel 70001". */
  name: string;
  /** Makes the call, with these options. */
  send: (options: CallOptions) => Promise<Answer>;
  /** Asks the server, with these options. */
  ask: (options: CallOptions) => Promise<Found | RequestFailure>;
  /** Whether what the server says shows the change. It never gets a failure: that leaves the outcome unknown. */
  isDone: (found: Found) => boolean;
  /** Whether it shows that nobody can tell any more. For what `holds`: people are told so, and the try is over. */
  isLost?: (found: Found) => boolean;
  /** A refusal of the question that shows the change. */
  refusalWhenDone?: string;
  /**
   * The question makes the server forget what was to be sent. So nothing is sent after it: also a later try that learns
   * "not done" fails, and the screen leads back to where the change begins.
   */
  dropsDraft?: boolean;
  /**
   * For what nobody may be left in doubt about: from the call on until the outcome is known, all other changes of the
   * matter ask first.
   */
  holds?: Pick<OpenTry, 'matter' | 'news' | 'showsDone' | 'onEnd'>;
}

/** How a change fails whose answer was lost: like a missing network, because nobody can tell the user more. */
interface LostAnswer extends NetworkFailure {
  outcome: Exclude<Outcome, 'done'>;
  /** When the call was to fail with all its messages. */
  messages?: ServiceMessage[];
}

/**
 * The question after a lost answer. Sends a change, and completes when it is done: with the answer, or without one when
 * only the question could tell. What the question found is then in the store.
 *
 * While a change may still take effect, each further try of its name first asks, and sends only what is not done. It
 * asks about itself, so a change that was given up stands in nobody's way.
 */
export function sendOnce<Answer extends Loud, Found>(
  change: Change<Answer, Found>,
): Promise<Answer | undefined> {
  const { name, dropsDraft } = change;
  const own: Promise<Answer | undefined> = attempt(change, latest.get(name), () => {
    if (latest.get(name) === own) latest.delete(name);
  });
  latest.set(name, own);
  const settle = (failure?: unknown) => {
    // What a slow server has not done yet, it may still do.
    const isOpen = isLostAnswer(failure) && !(dropsDraft && failure.outcome === 'not done');
    if (!isOpen && latest.get(name) === own) latest.delete(name);
  };
  own.then(() => settle(), settle);
  return own;
}

export const isLostAnswer = (failure: unknown): failure is LostAnswer =>
  isRecord(failure) && 'alternativeError' in failure && 'outcome' in failure;

/** Whether an earlier try of this name runs, or may still take effect. */
export const mayStillHappen = (name: string): boolean => latest.has(name);

/** Not the answer of a silent call, whose refusal would count as done. */
type Loud = { cancelled?: undefined };

/** By name, the latest try that runs or may still take effect. */
const latest = new Map<string, Promise<unknown>>();

/** For what begins anew: of earlier tries it no longer matters what became of them. */
export const forgetTries = (name: string): void => void latest.delete(name);

/** Only the caller knows whether there is something to tell. */
const quietlyAsking: CallOptions = { ...quietly, isSettled: true };

async function attempt<Answer, Found>(
  change: Change<Answer, Found>,
  earlier: Promise<unknown> | undefined,
  forget: () => void,
): Promise<Answer | undefined> {
  const { name, holds } = change;
  if (!holds) return tryOnce(change, earlier);

  await askFirst(holds.matter, name);
  let question: Promise<Outcome> | undefined;
  const running = tryOnce(change, earlier, latest => (question = latest));
  const open: OpenTry = {
    ...holds,
    name,
    ask: async () => {
      // While its own call runs, that tells more than the question.
      const told = await running.then(
        () => (holds.showsDone ? 'done' : 'not done'),
        failure => (isUnclear(failure) ? undefined : 'not done'),
      );
      return told ?? askAbout(change);
    },
    isRunning: true,
    endsAt: Date.now() + SESSION_MS,
    onEnd: outcome => {
      if (outcome === 'over') forget();
      holds.onEnd?.(outcome);
    },
  };
  holdBack(open);
  try {
    const answer = await running;
    release(open);
    return answer;
  } catch (failure) {
    open.isRunning = false;
    if (isLostAnswer(failure) && failure.outcome === 'lost') throw lose(open);
    if (!isUnclear(failure)) release(open);
    else if (question) void heedLateAnswer(open, question);
    throw failure;
  }
}

const isUnclear = (failure: unknown): boolean => isLostAnswer(failure) && failure.outcome === 'unknown';

async function tryOnce<Answer, Found>(
  change: Change<Answer, Found>,
  earlier?: Promise<unknown>,
  heed: (question: Promise<Outcome>) => void = () => {},
): Promise<Answer | undefined> {
  const findOutcome = (): Promise<Outcome> => {
    const question = askAbout(change);
    heed(question);
    return inTime(question, 'unknown');
  };
  // A second press waits for the first.
  let failure = await earlier?.then(
    () => undefined,
    (reason: unknown) => reason,
  );
  let outcome = earlier ? await findOutcome() : 'not done';
  if (outcome === 'not done' && !(earlier && change.dropsDraft)) {
    try {
      return await change.send(change.holds ? quietlyAsking : quietly);
    } catch (reason) {
      if (isHeldBack(reason) || !isAnswerMissing(reason)) throw reason;
      failure = reason;
    }
    outcome = await findOutcome();
  }
  if (outcome === 'done') return undefined;
  const messages = isMultipleApiErrors(failure) ? failure.messages : undefined;
  throw { alternativeError: TOVOErrorCode.ERR_NETWORK, outcome, messages } satisfies LostAnswer;
}

async function askAbout<Found>(change: Change<unknown, Found>): Promise<Outcome> {
  const { ask, isDone, isLost, refusalWhenDone } = change;
  try {
    const found = await ask(quietlyAsking);
    if (hasRequestError(found)) throw found;
    if (isLost?.(found)) return 'lost';
    return isDone(found) ? 'done' : 'not done';
  } catch (reason) {
    if (reason === forSomebodyElse) throw reason;
    if (refusalWhenDone !== undefined && codeOf(reason) === refusalWhenDone) return 'done';
    kmLogWarn(LogType.Service, 'The question after a lost answer has none either', reasonOf(reason));
    return 'unknown';
  }
}

const missing: readonly unknown[] = [TOVOErrorCode.ECONNABORTED, TOVOErrorCode.ERR_BAD_RESPONSE];

function isAnswerMissing(failure: unknown): boolean {
  const code = codeOf(failure);
  return isTovoNetworkError(code) || missing.includes(code);
}

/** Failures come as one message, as all of them, or as a missing network. */
function codeOf(failure: unknown): unknown {
  const first: unknown = isMultipleApiErrors(failure) ? failure.messages[0] : failure;
  return isRecord(first) ? (first.code ?? first.alternativeError) : undefined;
}
