import type { PhoneRecord } from '../../src/platform/simulated-phone/record';
import { isRecord } from '../core/body';
import { HttpError } from '../core/call';
import { startPhone } from './start';

/**
 * Changes the phone's answers: records member by member, lists and single values as a whole. Null gives the start
 * value back.
 */
export function mergePhone(phone: PhoneRecord, change: Record<string, unknown>): PhoneRecord {
  return merge(phone, change, startPhone, 'phone') as PhoneRecord;
}

/** Here null is an answer too: a replay service that stays silent. */
const NULL_IS_A_VALUE = 'phone.replay.session';

const choices: Record<string, unknown[]> = {
  status: ['undetermined', 'granted', 'denied'],
  answer: ['granted', 'denied'],
  colorScheme: ['light', 'dark'],
  prompt: ['success', 'not_available', 'not_enrolled', 'user_cancel'],
};

/** The start value shows what a value looks like. One that starts as null can be anything. */
function merge(present: unknown, change: unknown, start: unknown, path: string): unknown {
  if (change === null) return path === NULL_IS_A_VALUE ? null : start;
  if (isRecord(start) && isRecord(change)) {
    const merged: Record<string, unknown> = { ...start, ...(isRecord(present) ? present : {}) };
    for (const [name, value] of Object.entries(change)) {
      if (!Object.hasOwn(start, name)) throw new HttpError(400, `There is no ${path}.${name}.`);
      merged[name] = merge(merged[name], value, start[name], `${path}.${name}`);
    }
    return merged;
  }
  check(change, start, path);
  return change;
}

function check(value: unknown, start: unknown, path: string): void {
  if (path === 'phone.now') {
    const isInstant = typeof value === 'string' && /^\d{4}-.+T.+(Z|[+-]\d\d:\d\d)$/.test(value);
    if (!isInstant || Number.isNaN(Date.parse(value)))
      throw new HttpError(400, 'phone.now is not an instant like 2025-06-10T09:00:00Z.');
  }
  const allowed = choices[path.slice(path.lastIndexOf('.') + 1)];
  if (allowed && !allowed.includes(value))
    throw new HttpError(400, `${path} is not one of ${allowed.join(', ')}.`);
  if (start !== null && kind(value) !== kind(start))
    throw new HttpError(400, `${path} is not a ${kind(start)}.`);
}

function kind(value: unknown): string {
  return Array.isArray(value) ? 'list' : isRecord(value) ? 'record' : typeof value;
}
