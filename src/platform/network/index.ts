import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { NetworkState } from './types';

export type { NetworkState } from './types';

export async function readNetworkState(): Promise<NetworkState> {
  return toNetworkState(await getNetworkStateAsync());
}

/** Hears of every change, also of those that are not told here, such as the strength of the signal. */
export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const subscription = addNetworkStateListener(state => listener(toNetworkState(state)));
  return () => subscription.remove();
}

const toNetworkState = ({
  isConnected = false,
  isInternetReachable = false,
  type = 'UNKNOWN',
}: Partial<NetworkState>): NetworkState => ({ isConnected, isInternetReachable, type });
