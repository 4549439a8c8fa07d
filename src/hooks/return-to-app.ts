import { getAppState, onAppStateChange } from '@/platform/app';
import { onNetworkChange } from '@/platform/network';

/** Runs each time the user comes back to the app. Returns how to stop that. */
export function onReturnToApp(action: () => void): () => void {
  let last = getAppState();
  return onAppStateChange(state => {
    if (last !== 'active' && state === 'active') action();
    last = state;
  });
}

/** Runs each time the network comes back or begins to reach the internet. Returns how to stop that. */
export function onReturnOfNetwork(action: () => void): () => void {
  let last = 0;
  return onNetworkChange(({ isConnected, isInternetReachable }) => {
    const reach = Number(isConnected) + Number(isConnected && isInternetReachable);
    if (reach > last) action();
    last = reach;
  });
}
