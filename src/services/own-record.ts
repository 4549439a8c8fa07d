import { hasRequestError, isRefusal } from '@/foundation/api-errors';
import { areChangesStray, isBookingUnread, noteStrayChange, noteUnreadChange } from '@/state/session-gate';
import { isCancelFunctionError } from './errors';
import { matters, meet } from './effect';
import type { CallOptions, Step } from './request';
import { isEmpty } from './send';
import { inTurn, partOf } from './turns';

/**
 * The server holds one booking and one check-in open at a time, and a call acts on the open one, whatever its page shows.
 * So a call that is about a record with a number says which.
 */
export interface OwnRecord {
  /** Whether the last answer said that it is open, as its page knows it. */
  isOpen: () => boolean;
  /** Opens it, with these options. */
  open: (options: CallOptions) => Promise<unknown>;
}

let checkInsOpened = 0;

/**
 * How often a check-in was opened or ended. What was half done in the one before is lost then, also when it was the same.
 */
export const countCheckIns = (): number => checkInsOpened;

/** Opens the record that the call is about, unless it is open. On a good line that costs no other call. */
export const openOwnRecord: Step = async (call, next) => {
  const { of } = call.options;
  if (of && (call.hasEnded || !isKnownOpen(of))) await of.open(partOf(call.options));
  return next(call);
};

const isKnownOpen = (record: OwnRecord): boolean =>
  record.isOpen() && !isBookingUnread() && !areChangesStray();

/** For pages that only read what is open. */
export const ensureOpen = (record: OwnRecord): Promise<unknown> =>
  inTurn('booking', async part => {
    if (!isKnownOpen(record)) await record.open(part);
  });

/** Notes what an answered call has opened. Without an answer the server may have done it, or not. */
export const noteOutcome: Step = async (call, next) => {
  const { effect, options } = call;
  let failure: unknown;
  let answer: unknown;
  try {
    answer = await next(call);
    if (hasRequestError(answer)) [failure] = answer.messages;
    return answer;
  } catch (reason) {
    failure = reason;
    throw reason;
  } finally {
    // What was open stays so.
    const isRefused = isRefusal(failure);
    const isAnswered = isRefused || (failure === undefined && !isEmpty(answer));
    // What was broken off counts as unread already, and a newer call may have been answered since.
    const isLeft = options.turn?.signal.aborted || options.opts?.isOver?.();
    if (!isAnswered && !isLeft && meet(matters[effect], 'booking')) {
      if (isCancelFunctionError(failure)) noteStrayChange();
      else noteUnreadChange();
    }
    if (effect === 'opens check-in' && !isRefused) checkInsOpened += 1;
  }
};
