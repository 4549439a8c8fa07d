import { hasRequestError } from './api-errors';
import { getStorageBoolean, removeFromStorage, setStorageBoolean } from './storage';

const KEY = 'signOutPending';

/** Whether the user has signed out here, but the server could not be told. */
export const isSignOutPending = (): boolean => getStorageBoolean(KEY) === true;

export function setSignOutPending(isPending: boolean): void {
  if (isPending) setStorageBoolean(KEY, true);
  else removeFromStorage(KEY);
}

let attempt: Promise<void> | undefined;
/** How many sign-ins and sign-outs run. */
let running = 0;

/** Tells the server of a sign-out that it missed, once for all calls that come together. It never fails. */
export function finishSignOut(signOut: () => Promise<unknown>): Promise<void> | undefined {
  // While somebody signs in, a sign-out could reach the server later and hit them.
  if (attempt || running > 0 || !isSignOutPending()) return attempt;
  attempt = (async () => {
    try {
      await signOut();
    } catch {
      // The next call tries again.
    }
    attempt = undefined;
  })();
  return attempt;
}

/** Runs a call after whose success the old member is not signed in any more. */
export const settleSignOut = <Result>(call: () => Promise<Result>): Promise<Result> =>
  withoutAttempts(async () => {
    const result = await call();
    if (!hasRequestError(result)) setSignOutPending(false);
    return result;
  });

/** Runs what the user's own sign-out asks of the server. It counts as missed until then: the app can be killed first. */
export function runSignOut(steps: () => Promise<void>): Promise<void> {
  setSignOutPending(true);
  return withoutAttempts(steps);
}

async function withoutAttempts<Result>(run: () => Promise<Result>): Promise<Result> {
  running += 1;
  try {
    return await run();
  } finally {
    running -= 1;
  }
}
