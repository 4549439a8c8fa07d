/*
 * Serves the simulated phone's flags, but only between identifyForFlags and closeFlags. One shared
 * switch guards both reading and change events, so outside that span every flag is undefined.
 */
import { onFlagChange as onPhoneFlagChange, readFlags, reportCall } from '../simulated-phone';
import type { FlagContext, FlagListener } from './types';

export type { FlagContext, FlagListener } from './types';

let isIdentified = false;

export async function identifyForFlags(context: FlagContext): Promise<void> {
  reportCall('featureFlags', 'identify', { context });
  isIdentified = true;
}

export function readFlag(key: string): unknown {
  return readAllFlags()[key];
}

export function readAllFlags(): Record<string, unknown> {
  return isIdentified ? readFlags() : {};
}

/**
 * The switch is checked at each change, so a listener may subscribe before identification.
 */
export function onFlagChange(listener: FlagListener): () => void {
  return onPhoneFlagChange(changedKeys => {
    if (isIdentified) listener(changedKeys);
  });
}

export async function closeFlags(): Promise<void> {
  isIdentified = false;
}
