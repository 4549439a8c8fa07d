/** Feature flags. No service is plugged in: every flag is unset, so that the app's own defaults hold. */
import type { FlagContext, FlagListener } from './types';

export type { FlagContext, FlagListener } from './types';

/** Tells the service who asks, and waits for its values. */
export async function identifyForFlags(_context: FlagContext): Promise<void> {}

/** Undefined while the service has no value. */
export function readFlag(_key: string): unknown {
  return undefined;
}

export function readAllFlags(): Record<string, unknown> {
  return {};
}

/** Hears which flags changed while the app runs. */
export function onFlagChange(_listener: FlagListener): () => void {
  return () => {};
}

export async function closeFlags(): Promise<void> {}
