/*
 * Answers from the simulated phone's network record, whose fields already have the shape of
 * `NetworkState`, so nothing is converted.
 */
import { onPhoneChange, readPhone } from '../simulated-phone';
import type { NetworkState } from './types';

export type { NetworkState } from './types';

export async function readNetworkState(): Promise<NetworkState> {
  return readPhone('network');
}

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  return onPhoneChange('network', listener);
}
