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
let callsThatSettle = 0;

/** Tells the server of a sign-out that it missed, once for all calls that come together. It never fails. */
export function finishSignOut(signOut: () => Promise<unknown>): Promise<void> | undefined {
  // While somebody signs in, a sign-out could reach the server later and hit them.
  if (attempt || callsThatSettle > 0 || !isSignOutPending()) return attempt;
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
export async function settleSignOut<Result>(call: () => Promise<Result>): Promise<Result> {
  callsThatSettle += 1;
  try {
    const result = await call();
    if (!hasRequestError(result)) setSignOutPending(false);
    return result;
  } finally {
    callsThatSettle -= 1;
  }
}
