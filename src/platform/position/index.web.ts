/*
 * Gives the position set in the simulated phone, after its set delay.
 */
import { readPhone, reportCall } from '../simulated-phone';
import type { Position } from './types';

export type { Position } from './types';

export async function readPosition(): Promise<Position> {
  reportCall('position', 'read', {});
  const { latitude, longitude, fails, delayMs } = readPhone('position');
  // The wait comes before the check, so a failure takes `delayMs` too.
  await new Promise(resolve => setTimeout(resolve, delayMs));
  if (fails) throw new Error('The position is not available.');
  return { latitude, longitude };
}
