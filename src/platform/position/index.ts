import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import type { Position } from './types';

export type { Position } from './types';

/** Where the phone is, as roughly as a search for branches needs it. Fails when the phone can't tell. */
export async function readPosition(): Promise<Position> {
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.Lowest });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
