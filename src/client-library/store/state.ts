import { List, Map } from 'immutable';
import type { ClockText } from '../records';
import type { KeyPath } from './key-path';

type Plain = string | ClockText | number | boolean | null | undefined;

/** A value as the tree keeps it: persistent maps for records, persistent lists for lists. */
export type Stored<T> = unknown extends T
  ? unknown
  : T extends Plain | Whole<unknown>
    ? T
    : T extends readonly (infer Item)[]
      ? { toJS(): T } & List<Stored<Item>>
      : StoredRecord<T>;

export type StoredRecord<T> = { toJS(): T } & Map<string, unknown>;

/**
 * A long list that is only ever replaced. The tree keeps it as it came: making hundreds of records persistent, and plain
 * again for the screens, takes far longer than all that is done with them.
 */
export class Whole<T> {
  private readonly content: T;

  constructor(content: T) {
    this.content = content;
  }

  read(): T {
    return this.content;
  }
}

/** The whole state tree. Read it by key path with `readStored` and `readPlain`. */
export type State = Map<string, unknown>;

/**
 * What stands at a path, in its persistent form. It stays the same object until something below it changes, so
 * selectors can compare it by identity.
 */
export function readStored<T>(source: Map<string, unknown>, path: KeyPath<T>): Stored<T> | undefined {
  return source.getIn(path) as Stored<T> | undefined;
}

/** A plain copy of what stands at a path, free to be changed. */
export function readPlain<T>(source: Map<string, unknown>, path: KeyPath<T>): T | undefined {
  const value = source.getIn(path);
  return (Map.isMap(value) || List.isList(value) ? value.toJS() : value) as T | undefined;
}
