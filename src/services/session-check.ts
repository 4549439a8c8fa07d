import { hasRequestError, isRefusal } from '@/foundation/api-errors';
import { ErrorPriority } from '@/foundation/constants/error-codes';
import { ports } from '@/foundation/ports';
import { globalState } from '@/state/global-store';
import { forSomebodyElse } from '@/state/person';
import {
  areSignInsStray,
  countSignIns,
  getLastMember,
  hasMemberInSight,
  isMemberLapsed,
  isStartOpen,
  selectMemberId,
} from '@/state/session-gate';
import { isAccessDenied, isSessionTimeoutError } from './errors';
import { isForGood } from './effect';
import { heldBack } from './in-doubt';
import { inTime } from './in-time';
import type { Step } from './request';

let check: Promise<unknown> | undefined;

/** Calls wait for this check, though not for ever: it may sign the member in again. */
export function trackCheck(task: Promise<void>): Promise<void> {
  const own = inTime(task, undefined).finally(() => {
    if (check === own) check = undefined;
  });
  check = own;
  return task;
}

/**
 * For what depends on who is there, before it goes out. After a start without an answer it asks for that first, and fails
 * as without a network while nobody can tell.
 */
export async function learnWhoIsThere(): Promise<void> {
  if (!isStartOpen()) return;
  await inTime(ports.autoLogin(true), undefined);
  if (isStartOpen()) throw heldBack();
}

/** Somebody has left their sign-in, and it may have reached the server since. Nothing is saved for them then. */
async function confirmMember(): Promise<void> {
  const member = selectMemberId(globalState());
  await inTime(ports.autoLogin(true), undefined);
  if (selectMemberId(globalState()) !== member) throw forSomebodyElse;
}

/** What to wait for before a call, if anything. Guests wait for nothing. */
export const runningCheck = (): Promise<unknown> | undefined => (hasMemberInSight() ? check : undefined);

/**
 * Makes a call for whoever is there. When its answer tells that the session of the member in sight has ended, a check
 * starts, which signs them in again. Only a call that was refused goes out a second time, and never a third: one that
 * worked could book or charge twice.
 */
export const keepSession: Step = async (call, next) => {
  // What decides who is there waits for no check of that.
  if (!call.isOfSession || call.decidesWhoIsThere) return next(call);
  if (call.effect !== 'reads' && isStartOpen()) await learnWhoIsThere();
  if (isForGood(call.effect) && areSignInsStray()) await confirmMember();
  const running = runningCheck();
  // Callers see at once that their call runs.
  if (running) await running;
  const signIns = countSignIns();
  const member = getLastMember();

  let refusal: unknown;
  let end: () => unknown;
  try {
    const answer = await next(call);
    refusal = refusalIn(answer);
    end = () => answer;
  } catch (failure) {
    refusal = refusalIn(failure) ?? refusalOf(failure);
    end = () => {
      throw failure;
    };
  }

  const isMemberLost = isMemberLapsed() || (hasMemberInSight() && isAccessDenied(refusal));
  // Who was signed in again meanwhile needs no check.
  const latest = isMemberLost && countSignIns() === signIns ? ports.recheckSession() : runningCheck();
  if (refusal === undefined) return end();
  await latest;
  const isBack = hasMemberInSight() && countSignIns() !== signIns && getLastMember() === member;
  // The session had ended while nobody looked. So the server has done nothing, and the record can be opened in a new one.
  const hasEnded = call.options.of !== undefined && isSessionTimeoutError(refusal);
  return isBack || hasEnded ? next({ ...call, hasEnded }) : end();
};

/** A warning stands beside an answer: then the call has worked. */
const refusalOf = (failure: unknown): unknown =>
  isSessionTimeoutError(failure) || (isRefusal(failure) && failure.priority !== ErrorPriority.WARNING)
    ? failure
    : undefined;

/** Silent calls complete with their refusal, others can fail with all its messages. */
const refusalIn = (answer: unknown): unknown =>
  hasRequestError(answer) ? answer.messages.map(refusalOf).find(Boolean) : undefined;
