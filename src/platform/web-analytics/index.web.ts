/*
 * Passes page views, actions and test links on to the simulated phone under the one key
 * `webAnalytics`, and reads the visitor id from there too; it keeps nothing itself.
 */
import { readPhone, reportCall } from '../simulated-phone';
import type { HitContext } from './types';

export type { HitContext } from './types';

export function trackState(name: string, context: HitContext): void {
  reportCall('webAnalytics', 'state', { name, context });
}

export function trackAction(name: string, context: HitContext): void {
  reportCall('webAnalytics', 'action', { name, context });
}

export async function getVisitorId(): Promise<string> {
  return readPhone('webAnalytics').visitorId;
}

export function startAssurance(url: string): void {
  reportCall('webAnalytics', 'assurance', { url });
}
