import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { ApiError, NetworkFailure } from '@/foundation/api-errors';
import type { LateNews } from '@/foundation/late-news';
import { isRecord } from '@/foundation/json';
import { ports } from '@/foundation/ports';
import type { ServiceMessage } from '@/client-library/records';
import { meet, type Matter } from './effect';
import type { CallOptions } from './request';

/** "Lost": nobody can tell any more. */
export type Outcome = 'done' | 'not done' | 'unknown' | 'lost';

/**
 * A change that must not happen twice, from the first press until it is known for good what became of it. Only this file
 * moves it on:
 *
 * | State      | What is so                                    | What ends it                     | Who hears of that            |
 * | ---------- | --------------------------------------------- | -------------------------------- | ---------------------------- |
 * | `waits`    | pressed, and nothing was sent                 | its turn, or that none comes     | who has pressed              |
 * | `runs`     | the call is under way, or the question after  | an answer to either; a sign-out  | who has pressed              |
 * | `in doubt` | neither had an answer                         | the next press or other change,  | everybody, by late news,     |
 * |            |                                               | a late answer, the session's end | if it `holds`                |
 * | `not done` | said the server, but a slow one may still     | the next press, `forgetTries`    | who has pressed              |
 * | `over`     | it is known, or nobody can tell any more      |                                  |                              |
 */
export interface Try {
  name: string;
  matter: Matter;
  state: 'waits' | 'runs' | 'in doubt' | 'not done' | 'over';
  /** Asks the server what became of it. */
  ask: (options: CallOptions) => Promise<Outcome>;
  /** For what nobody may be left in doubt about: meanwhile it holds back all other changes of its matter. */
  holds?: {
    /** What to tell whoever wanted to do something else, when it is done after all. */
    news: LateNews;
    /** Its own screen shows what was done, wherever people are by then. What has waited for it gives way to that. */
    showsDone?: boolean;
    /** Runs once it holds nothing back any longer. */
    onEnd?: () => void;
  };
  /** Until when an answer can be hoped for: the server's session ends then. */
  endsAt?: number;
  /** People see or hear what became of it. Whatever has waited for it fails with this. */
  told?: ApiError;
  /** When its call was to fail with all its messages. */
  messages?: ServiceMessage[];
}

/** After so long without a call the server forgets a session. */
export const SESSION_MS = 20 * 60_000;

const tries = new Map<string, Try>();

/** Whether an earlier try of this name runs, or may still take effect. */
export const mayStillHappen = (name: string): boolean => tries.has(name);

/** For what begins anew: of earlier tries it no longer matters what became of them. */
export const forgetTries = (name: string): void => void tries.delete(name);

/** What another change of this matter has to wait for. */
export const findHolding = (matter: Matter | undefined, name?: string): Try[] =>
  [...tries.values()].filter(other => other.holds && meet(other.matter, matter) && other.name !== name);

type Press = Pick<Try, 'name' | 'matter' | 'holds' | 'ask'>;

/** Somebody presses. Goes on with the earlier try of that name, if it may still take effect. */
export function press(change: Press): { own: Try; isAgain: boolean } {
  const earlier = tries.get(change.name);
  const own = Object.assign(earlier ?? { state: 'waits' as const }, change);
  tries.set(own.name, own);
  return { own, isAgain: earlier !== undefined };
}

/** A try of an earlier use of the app, whose answer never came. */
export function takeUp(change: Press): void {
  tries.set(change.name, { ...change, state: 'in doubt', endsAt: Date.now() + SESSION_MS });
}

/** Its turn has come. */
export function run(own: Try): void {
  Object.assign(own, { state: 'runs', endsAt: Date.now() + SESSION_MS });
  // It may have been forgotten while it waited.
  tries.set(own.name, own);
}

/** It had its turn, and sent nothing all the same. What an earlier press has sent may still take effect. */
export const withdraw = (own: Try, isAgain: boolean): void => settle(own, isAgain ? 'not done' : 'over');

/** The server has said no. */
export const refuse = (own: Try): void => settle(own, 'over');

/** What is known once the call and the question after it have ended. Fails when nobody can tell any more. */
export function conclude(own: Try, outcome: Outcome, dropsDraft = false): void {
  if (outcome === 'lost') throw lose(own);
  if (outcome === 'done') settle(own, 'over', own.holds?.showsDone ? doneAlready : undefined);
  else if (outcome === 'not done') settle(own, dropsDraft ? 'over' : outcome);
  else own.state = 'in doubt';
}

/** Takes what the server says of a change in doubt, also when nobody waits for that any longer. */
export function hear(own: Try, outcome: Outcome): void {
  if (!own.holds || own.state !== 'in doubt') return;
  if (outcome === 'not done') settle(own, outcome);
  else if (outcome === 'done') {
    settle(own, 'over', doneAlready);
    ports.tellLateNews(own.holds.news);
  } else if (outcome === 'lost' || Date.now() > (own.endsAt ?? Infinity)) lose(own);
}

/** Completes when another change may go out in spite of this one. */
export async function giveWayTo(other: Try, options: CallOptions): Promise<void> {
  if (other.state === 'in doubt') hear(other, await other.ask(options));
  if (other.told) throw other.told;
  if (other.state === 'in doubt') throw heldBack();
}

/** Of what somebody has left open the next member hears nothing. */
export function forgetOpenTries(): void {
  for (const own of tries.values()) settle(own, 'over');
}

/**
 * With the session of a member the way to ask has ended. A call under way still tells by itself, but not to whoever has
 * signed out meanwhile.
 */
export function loseOpenTries({ hasSignedOut }: { hasSignedOut: boolean }): void {
  for (const own of tries.values()) {
    if (own.state === 'in doubt' || (hasSignedOut && own.state === 'runs')) lose(own);
  }
}

/** From now on it holds nothing back. */
function settle(own: Try, state: 'not done' | 'over', told?: ApiError): void {
  Object.assign(own, { state, told });
  if (state === 'over') tries.delete(own.name);
  own.holds?.onEnd?.();
}

/** Nobody can tell any more what became of it. People hear so, and whoever waits for it fails with what this gives. */
function lose(own: Try): ApiError {
  if (own.holds && own.state !== 'over') {
    settle(own, 'over', lostForGood);
    ports.tellLateNews({ ...own.holds.news, isLost: true });
  }
  return lostForGood;
}

/** How a call fails that never went out, because of another change. So there is nothing to ask about it. */
interface HeldBack extends NetworkFailure {
  isHeldBack: true;
}

export const heldBack = (): HeldBack => ({
  alternativeError: TOVOErrorCode.ERR_NETWORK,
  isHeldBack: true,
});

export const isHeldBack = (failure: unknown): failure is HeldBack =>
  isRecord(failure) && failure.isHeldBack === true;

export const doneAlready: ApiError = {
  code: TOVOErrorCode.ERR_CANCELED,
  message: 'An earlier change was done already. The app shows it.',
};

const lostForGood: ApiError = {
  code: TOVOErrorCode.ERR_CANCELED,
  message: 'Nobody can tell what became of an earlier change. The app says so.',
};

/** Whether a call gave way to what an earlier change has done. The app has led to that: lead nowhere else. */
export const isDoneAlready = (failure: unknown): boolean => failure === doneAlready;
