/** Web analytics. No service is plugged in: all hits are dropped. */
import type { HitContext } from './types';

export type { HitContext } from './types';

/** Tells which page the user sees. */
export function trackState(_name: string, _context: HitContext): void {}

/** Tells what the user did. */
export function trackAction(_name: string, _context: HitContext): void {}

/** The id under which the service knows this phone; empty without a service. */
export async function getVisitorId(): Promise<string> {
  return '';
}

/** Connects the app with the service's own test tool, which made the link. */
export function startAssurance(_url: string): void {}
