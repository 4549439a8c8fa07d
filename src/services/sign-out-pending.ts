import { hasRequestError } from '@/foundation/api-errors';
import {
  confirmSignOut,
  isSignedIn,
  isSignOutPending,
  setSignOutPending,
  signOutHere,
} from '@/state/session-gate';
import { signs } from './effect';
import { heldBack } from './in-doubt';
import type { Step } from './request';

/** How long the server may take to hear of a sign-out, while other calls wait. */
const LONGEST_SIGN_OUT_MS = 10_000;

let runningSignIns = 0;
const signOuts = new Set<Promise<unknown>>();

/**
 * The sign-outs under way. Every other call waits for them: it would carry the old member's cookie, and their end would
 * empty what it begins.
 */
export const runningSignOuts: ReadonlySet<Promise<unknown>> = signOuts;

export function trackSignOut<SignOut extends Promise<unknown>>(signOut: SignOut): SignOut {
  signOuts.add(signOut);
  const forget = () => signOuts.delete(signOut);
  signOut.then(forget, forget);
  return signOut;
}

/**
 * Signs out on the phone at once, and tells the server. When its last answer is none or a refusal, the next call tries
 * again, also after a restart. It never fails.
 */
export function runSignOut(tellServer: (signal: AbortSignal) => Promise<unknown>): Promise<void> {
  signOutHere();
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), LONGEST_SIGN_OUT_MS);
  const tell = async () => {
    await tellServer(patience.signal).catch(() => undefined);
    clearTimeout(timer);
  };
  return trackSignOut(tell());
}

/** Tells the server of a sign-out that it missed, once for all calls that come together. */
function makeUpForSignOut(tellServer: (signal: AbortSignal) => Promise<unknown>): void {
  // While somebody signs in, a sign-out could reach the server later and hit them.
  if (runningSignIns === 0 && signOuts.size === 0 && isSignOutPending()) void runSignOut(tellServer);
}

/** Lets no call carry the cookie of who has signed out, and keeps what a sign-in or sign-out has changed. */
export const waitForSignOuts =
  (tellServer: (signal: AbortSignal) => Promise<unknown>): Step =>
  async (call, next) => {
    const { effect, options } = call;
    if (effect === 'signs out') return settleSignOut(() => next(call));
    if (call.isOfSession && !options.signOut) {
      makeUpForSignOut(tellServer);
      // Nothing is awaited in vain: callers see at once that their call runs.
      if (signOuts.size > 0) await Promise.allSettled(signOuts);
      // It could reach the server after the sign-in.
      if (effect === 'ends session' && runningSignIns > 0) throw heldBack();
    }
    if (effect === 'ends session' && options.signOut) return settleEnd(() => next(call));
    return signs[effect] === 'in' ? settleSignIn(() => next(call)) : next(call);
  };

/** Runs a call that signs out. */
async function settleSignOut<Result>(call: () => Promise<Result>): Promise<Result> {
  const wasSignedIn = isSignedIn();
  const result = await call();
  if (!hasRequestError(result)) confirmSignOut(wasSignedIn);
  return result;
}

/** Runs the call that ends the session after that. The app can be closed meanwhile, and what was open is still there. */
async function settleEnd<Result>(call: () => Promise<Result>): Promise<Result> {
  const isPending = isSignOutPending();
  setSignOutPending(true);
  const result = await call();
  if (!isPending && !hasRequestError(result)) setSignOutPending(false);
  return result;
}

/** Runs a call that signs in. After its success the old member is not signed in any more. */
async function settleSignIn<Result>(call: () => Promise<Result>): Promise<Result> {
  runningSignIns += 1;
  try {
    const result = await call();
    // One that came too late has signed out instead.
    if (!hasRequestError(result) && isSignedIn()) setSignOutPending(false);
    return result;
  } finally {
    runningSignIns -= 1;
  }
}
