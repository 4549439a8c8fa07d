import { hasRequestError } from '@/foundation/api-errors';
import { getStorageBoolean, removeFromStorage, setStorageBoolean } from '@/foundation/storage';

const KEY = 'signOutPending';

/** Whether the user has signed out here, but the server could not be told. */
export const isSignOutPending = (): boolean => getStorageBoolean(KEY) === true;

export function setSignOutPending(isPending: boolean): void {
  if (isPending) setStorageBoolean(KEY, true);
  else removeFromStorage(KEY);
}

let attempt: Promise<void> | undefined;
let callsThatSettle = 0;
const signOuts = new Set<Promise<unknown>>();

/** The end of a sign-out stops or forgets what was asked meanwhile. So a sign-in waits for those that run. */
export const runningSignOuts: ReadonlySet<Promise<unknown>> = signOuts;

export function trackSignOut<SignOut extends Promise<unknown>>(signOut: SignOut): SignOut {
  signOuts.add(signOut);
  const forget = () => signOuts.delete(signOut);
  signOut.then(forget, forget);
  return signOut;
}

/** Tells the server of a sign-out that it missed, once for all calls that come together. It never fails. */
export function finishSignOut(signOut: () => Promise<unknown>): Promise<void> | undefined {
  // While somebody signs in, a sign-out could reach the server later and hit them.
  if (attempt || callsThatSettle > 0 || signOuts.size > 0 || !isSignOutPending()) return attempt;
  const tryOnce = async () => {
    try {
      await signOut();
    } catch {
      // The next call tries again.
    }
    attempt = undefined;
  };
  attempt = trackSignOut(tryOnce());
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

/** Runs what the user's own sign-out asks of the server. It counts as missed until then: the app can be killed first. */
export function runSignOut(steps: () => Promise<void>): Promise<void> {
  setSignOutPending(true);
  return trackSignOut(steps());
}
