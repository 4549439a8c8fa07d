import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { ApiError, NetworkFailure } from '@/foundation/api-errors';
import type { LateNews } from '@/foundation/late-news';
import { isRecord } from '@/foundation/json';
import { ports } from '@/foundation/ports';
import { inTime } from './in-time';

/** What can be in doubt after a lost answer. */
export type Matter = 'booking' | 'cards' | 'membership';

/** "Lost": nobody can tell any more. */
export type Outcome = 'done' | 'not done' | 'unknown' | 'lost';

/** A change that must not be left in doubt: while it is, it holds back all other changes of its matter. */
export interface OpenTry {
  matter: Matter;
  name: string;
  /** What to tell whoever wanted to do something else, when it is done after all. */
  news: LateNews;
  /** Asks the server what became of it. It never fails. */
  ask: () => Promise<Outcome>;
  /** Until when an answer can be hoped for. The server's session ends then; without a time there is no end. */
  endsAt?: number;
  /** Its call is under way, and will tell by itself. */
  isRunning?: boolean;
  /** Its own screen shows what was done, wherever people are by then. What has waited for it gives way to that. */
  showsDone?: boolean;
  /** Runs once it holds nothing back any longer. What is not done yet, a slow server may still do. */
  onEnd?: (outcome: 'not done' | 'over') => void;
}

/** After so long without a call the server forgets a session. */
export const SESSION_MS = 20 * 60_000;

const openTries = new Map<Matter, OpenTry>();
const questions = new Map<OpenTry, Promise<void>>();

/** From now on nothing else of its matter goes out before the server was asked about it. */
export const holdBack = (open: OpenTry): void => void openTries.set(open.matter, open);

/** It is settled. Another one of the same matter stays. */
export function release(open: OpenTry, outcome: 'not done' | 'over' = 'over'): void {
  if (openTries.get(open.matter) !== open) return;
  openTries.delete(open.matter);
  open.onEnd?.(outcome);
}

/** Of what somebody has left open the next member hears nothing. */
export function forgetOpenTries(): void {
  for (const open of openTries.values()) release(open);
}

/**
 * With the session of a member the way to ask has ended. A call under way still tells by itself, but not to whoever has
 * signed out meanwhile.
 */
export function loseOpenTries({ hasSignedOut }: { hasSignedOut: boolean }): void {
  for (const open of openTries.values()) if (hasSignedOut || !open.isRunning) lose(open);
}

/** Nobody can tell any more what became of it. People hear so, and whoever waits for it fails with what this gives. */
export function lose(open: OpenTry): ApiError {
  if (openTries.get(open.matter) === open) {
    release(open);
    ports.tellLateNews({ ...open.news, isLost: true });
  }
  return lostForGood;
}

/**
 * Every change of a matter passes here before it goes out. When an earlier one is in doubt, the server is asked first.
 * Done: the app shows what was done, and this fails as cancelled. Without an answer it fails as without a network. Else
 * it completes, and the change may go out. Undefined when there is nothing to wait for.
 */
export function askFirst(matter: Matter, name?: string): Promise<void> | undefined {
  const open = openTries.get(matter);
  if (!open || open.name === name) return undefined;
  // Presses that come together wait for one question.
  const question = questions.get(open) ?? settle(open).finally(() => questions.delete(open));
  questions.set(open, question);
  return question;
}

/** An answer that comes when nobody waits for it any longer tells of what is done, too. */
export async function heedLateAnswer(open: OpenTry, answer: Promise<Outcome>): Promise<void> {
  if ((await answer) !== 'done' || openTries.get(open.matter) !== open) return;
  release(open);
  ports.tellLateNews(open.news);
}

async function settle(open: OpenTry): Promise<void> {
  const answer = open.ask();
  const outcome = await inTime(answer, 'unknown');
  // Its own call has been answered meanwhile, or somebody has signed out.
  if (openTries.get(open.matter) !== open) {
    if (outcome === 'done') throw doneAlready;
    return;
  }
  const isLost = outcome === 'lost' || (outcome === 'unknown' && Date.now() > (open.endsAt ?? Infinity));
  if (outcome === 'unknown' && !isLost) {
    void heedLateAnswer(open, answer);
    throw { alternativeError: TOVOErrorCode.ERR_NETWORK, isHeldBack: true } satisfies HeldBack;
  }
  if (outcome === 'not done') return release(open, outcome);
  if (isLost) throw lose(open);
  release(open);
  ports.tellLateNews(open.news);
  throw doneAlready;
}

/** Whether a call never went out because another change is in doubt. So there is nothing to ask about it. */
export const isHeldBack = (failure: unknown): boolean => isRecord(failure) && failure.isHeldBack === true;

interface HeldBack extends NetworkFailure {
  isHeldBack: true;
}

const doneAlready: ApiError = {
  code: TOVOErrorCode.ERR_CANCELED,
  message: 'An earlier change was done already. The app shows it.',
};

const lostForGood: ApiError = {
  code: TOVOErrorCode.ERR_CANCELED,
  message: 'Nobody can tell what became of an earlier change. The app says so.',
};

/** Whether a call gave way to what an earlier change has done. The app has led to that: lead nowhere else. */
export const isDoneAlready = (failure: unknown): boolean => failure === doneAlready;
