import { getAppState, onAppStateChange } from '@/platform/app';

/** Runs each time the user comes back to the app. Returns how to stop that. */
export function onReturnToApp(action: () => void): () => void {
  let last = getAppState();
  return onAppStateChange(state => {
    if (last !== 'active' && state === 'active') action();
    last = state;
  });
}
