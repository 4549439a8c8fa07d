import type { RequestFailure } from '@/client-library';
import type { ServiceMessage } from '@/client-library/records';
import type { NetworkFailure } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { isRecord } from '@/foundation/json';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { forSomebodyElse } from '@/state/person';
import { hasRequestError, isMultipleApiErrors, isTovoNetworkError } from './errors';
import {
  conclude,
  forgetTries,
  hear,
  isHeldBack,
  press,
  refuse,
  run,
  withdraw,
  type Outcome,
  type Try,
} from './in-doubt';
import { inTime } from './in-time';
import { quietly, type CallOptions } from './request';
import { inTurn } from './turns';

/** A change at the server that must not happen twice, and the question whether it has happened. */
export interface Change<Answer, Found> extends Pick<Try, 'matter' | 'holds'> {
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
}

/** How a change fails whose answer was lost: like a missing network, because nobody can tell the user more. */
interface LostAnswer extends NetworkFailure {
  outcome: Exclude<Outcome, 'done'>;
  /** When the call was to fail with all its messages. */
  messages?: ServiceMessage[];
}

/**
 * The question after a lost answer. Sends a change, and completes when it is done: with the answer, or without one when
 * only the question could tell. What the question found is then in the store. Call and question are one turn.
 *
 * While a change may still take effect, each further try of its name first asks, and sends only what is not done.
 */
export async function sendOnce<Answer extends Loud, Found>(
  change: Change<Answer, Found>,
): Promise<Answer | undefined> {
  const { name, matter, holds } = change;
  const { own, isAgain } = press({ name, matter, holds, ask: options => askAbout(change, options) });
  try {
    return await inTurn(matter, part => attempt(change, own, isAgain, part), quietly, { name });
  } finally {
    // Its turn never came. Another try may still be in doubt, so nothing else ends with it.
    if (own.state === 'waits') forgetTries(name);
  }
}

export const isLostAnswer = (failure: unknown): failure is LostAnswer =>
  isRecord(failure) && 'alternativeError' in failure && 'outcome' in failure;

/** Not the answer of a silent call, whose refusal would count as done. */
type Loud = { cancelled?: undefined } | void;

async function attempt<Answer, Found>(
  { send, dropsDraft }: Change<Answer, Found>,
  own: Try,
  isAgain: boolean,
  options: CallOptions,
): Promise<Answer | undefined> {
  const findOutcome = async () => {
    const question = own.ask(options);
    const outcome = await inTime<Outcome, Outcome>(question, 'unknown');
    if (outcome === 'unknown') question.then(late => hear(own, late)).catch(() => undefined);
    return outcome;
  };

  run(own);
  let answer: Answer | undefined;
  let outcome: Outcome = isAgain ? await findOutcome() : 'not done';
  if (outcome === 'not done' && !(isAgain && dropsDraft)) {
    try {
      answer = await send(options);
      outcome = 'done';
    } catch (failure) {
      // It was broken off before anything went out that saves: its record was still being opened.
      const isUnsent = own.holds && options.turn?.signal.aborted;
      if (isUnsent || isHeldBack(failure)) {
        withdraw(own, isAgain);
        throw failure;
      }
      if (!isAnswerMissing(failure)) {
        refuse(own);
        throw failure;
      }
      own.messages = isMultipleApiErrors(failure) ? failure.messages : undefined;
      outcome = await findOutcome();
    }
  }

  conclude(own, outcome, dropsDraft);
  if (outcome === 'done') return answer;
  throw { alternativeError: TOVOErrorCode.ERR_NETWORK, outcome, messages: own.messages } satisfies LostAnswer;
}

async function askAbout<Found>(change: Change<unknown, Found>, options: CallOptions): Promise<Outcome> {
  const { ask, isDone, isLost, refusalWhenDone } = change;
  try {
    const found = await ask(options);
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
