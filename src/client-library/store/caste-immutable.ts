import { List, Map } from 'immutable';
import type { Stored } from './state';

/**
 * The form in which the tree keeps a value: records and lists become persistent, all the way down. Other values stay
 * as they are.
 *
 * Give it what stood in the place before, and everything that is equal stays the same object. A session arrives with
 * every answer and is mostly the old one: this spares building it anew, comparing it, and rendering what shows it.
 */
export function casteImmutable<T>(value: T, previous?: unknown): Stored<T> {
  return caste(value, previous) as Stored<T>;
}

function caste(value: unknown, previous: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return casteList(value, List.isList(previous) ? previous : undefined);
  return isPlainRecord(value) ? casteRecord(value, Map.isMap(previous) ? previous : Map()) : value;
}

function casteList(items: readonly unknown[], previous: List<unknown> | undefined): List<unknown> {
  const next = Array.from(items, (item, index) => caste(item, previous?.get(index)));
  const isSame = previous?.size === next.length && next.every((item, index) => item === previous.get(index));
  return isSame ? previous : List(next);
}

function casteRecord(
  record: Record<string, unknown>,
  previous: Map<unknown, unknown>,
): Map<unknown, unknown> {
  const keys = Object.keys(record);
  return previous.withMutations(next => {
    for (const key of keys) next.set(key, caste(record[key], previous.get(key)));
    if (next.size === keys.length) return;
    for (const key of previous.keys()) if (!Object.hasOwn(record, key as string)) next.delete(key);
  });
}

/** Not an instance of a class, nor persistent already. */
function isPlainRecord(value: object): value is Record<string, unknown> {
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}
