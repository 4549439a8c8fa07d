import { getNetworkStateAsync } from 'expo-network';
import type { NetworkState } from './types';

export type { NetworkState } from './types';

export async function readNetworkState(): Promise<NetworkState> {
  const { isConnected = false, isInternetReachable = false, type = 'UNKNOWN' } = await getNetworkStateAsync();
  return { isConnected, isInternetReachable, type };
}
