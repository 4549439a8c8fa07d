import { hasRequestError, isRefusal } from '@/foundation/api-errors';
import { ErrorPriority } from '@/foundation/constants/error-codes';
import { ports } from '@/foundation/ports';
import { countSignIns, getLastMember, hasMemberInSight, isMemberInDoubt } from '@/state/session-gate';
import { isAccessDenied, isSessionTimeoutError } from './errors';
import { awaitedTask } from './in-time';

const check = awaitedTask();

/** Calls wait for this check: it may sign the member in again. */
export const trackCheck = check.track;

/** What to wait for before a call, if anything. Guests wait for nothing. */
export const runningCheck = (): Promise<unknown> | undefined =>
  hasMemberInSight() ? check.getRunning() : undefined;

/**
 * Makes a call for whoever is there. When its answer tells that the session of the member in sight has ended, a check
 * starts, which signs them in again. Only a call that was refused goes out a second time, and never a third: one that
 * worked could book or charge twice. `prepare` decides whether it does, and does first what it needs.
 */
export async function callInSession<Answer>(
  call: () => Promise<Answer>,
  prepare = async (_refusal: unknown, isBack: boolean): Promise<boolean> => isBack,
): Promise<Answer> {
  const running = runningCheck();
  // Callers see at once that their call runs.
  if (running) await running;
  const signIns = countSignIns();
  const member = getLastMember();

  let refusal: unknown;
  let end: () => Answer;
  try {
    const answer = await call();
    refusal = refusalIn(answer);
    end = () => answer;
  } catch (failure) {
    refusal = refusalIn(failure) ?? refusalOf(failure);
    end = () => {
      throw failure;
    };
  }

  const isEnded = isMemberInDoubt() || (hasMemberInSight() && isAccessDenied(refusal));
  // Who was signed in again meanwhile needs no check.
  if (isEnded && countSignIns() === signIns) ports.followSession();
  if (refusal === undefined) return end();
  await runningCheck();
  const isBack = hasMemberInSight() && countSignIns() !== signIns && getLastMember() === member;
  return (await prepare(refusal, isBack)) ? call() : end();
}

/** A warning stands beside an answer: then the call has worked. */
const refusalOf = (failure: unknown): unknown =>
  isSessionTimeoutError(failure) || (isRefusal(failure) && failure.priority !== ErrorPriority.WARNING)
    ? failure
    : undefined;

/** Silent calls complete with their refusal, others can fail with all its messages. */
const refusalIn = (answer: unknown): unknown =>
  hasRequestError(answer) ? answer.messages.map(refusalOf).find(Boolean) : undefined;
