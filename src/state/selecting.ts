import { isImmutable, List } from 'immutable';
import { createSelectorCreator, createStructuredSelector, lruMemoize } from 'reselect';
import type { KeyPath, NuviState, State, Stored } from '@/client-library';
import { pathsIn } from '@/client-library/store/key-path';
import type { Whole } from '@/client-library/store/state';
import type { AppUiState } from './app-ui-state';

export { below } from '@/client-library/store/key-path';

export type Selector<Result> = (state: State) => Result;

/**
 * The way to a value in the state tree: `key('app.dashboard.loading')`. It carries the type of that value. For keys that
 * are known only at run time, go on with `below`.
 */
export const key = pathsIn<NuviState<AppUiState>>();

/**
 * Makes a selector of several others. Its last result is kept until one of them gives another value, compared by
 * identity, so that a screen draws again only when what it shows has changed.
 */
export const createSelector = createSelectorCreator({
  memoize: lruMemoize,
  argsMemoize: lruMemoize,
  // Some selectors only pass on what they read.
  devModeChecks: { identityFunctionCheck: 'never' },
});

/** The same for a record: each member has a selector of its own. */
export const createRecordSelector = <Result extends object>(members: {
  [Name in keyof Result]-?: Selector<Result[Name]>;
}): Selector<Result> =>
  createStructuredSelector<Record<string, Selector<unknown>>>(members, createSelector) as Selector<Result>;

/** What stands at a path, as it is stored. The fallback is for a missing key; a stored null stays null. */
export function valueAt<T>(path: KeyPath<T>): Selector<Stored<T> | undefined>;
export function valueAt<T, const Fallback>(
  path: KeyPath<T>,
  fallback: Fallback,
): Selector<Stored<T> | Fallback>;
export function valueAt(path: KeyPath, fallback?: unknown): Selector<unknown> {
  // Screens ask again and again between two changes of the state.
  let last: State | undefined;
  let value: unknown;
  return state => {
    if (state !== last) {
      value = state.getIn(path, fallback);
      last = state;
    }
    return value;
  };
}

/** The same, with the fallback also for a stored null. */
export function filledAt<T, const Fallback>(
  path: KeyPath<T>,
  fallback: Fallback,
): Selector<NonNullable<Stored<T>> | Fallback> {
  const read = valueAt(path);
  return state => read(state) ?? fallback;
}

/** A plain copy of the record or list at a path; nothing when there is none. */
export const plainAt = <T>(path: KeyPath<T>): Selector<T | undefined> =>
  madeOf(path, value => toPlain<T>(value));

/** The same for a record; an empty one when there is none. */
export const recordAt = <T extends object>(path: KeyPath<T>): Selector<Partial<T>> =>
  madeOf(path, value => toPlain<Partial<T>>(value) ?? emptyRecord);

/** The same for a list; an empty one when there is none. */
export const listAt = <Item>(path: KeyPath<Item[]>): Selector<Item[]> =>
  madeOf(path, value => toPlain<Item[]>(value) ?? emptyList);

/**
 * The same for a list whose records come and go but never change, such as what a filter leaves. Each is copied once, so a
 * row is drawn again only when it has another record.
 */
export function keptListAt<Item extends object>(path: KeyPath<Item[]>): Selector<Item[]> {
  const copies = new WeakMap<object, Item>();
  const copy = (record: object): Item => {
    const made = copies.get(record) ?? (toPlain<Item>(record) as Item);
    copies.set(record, made);
    return made;
  };
  return madeOf(path, value => (List.isList(value) ? Array.from(value as List<object>, copy) : emptyList));
}

/** A list that is kept whole; an empty one when there is none. */
export const wholeListAt = <Item>(path: KeyPath<Whole<Item[]>>): Selector<Item[]> => {
  const read = valueAt(path);
  return state => read(state)?.read() ?? emptyList;
};

/** Made anew only when another value stands at the path. */
function madeOf<Result>(path: KeyPath, make: (value: unknown) => Result): Selector<Result> {
  const read = valueAt<unknown>(path);
  let last: { value: unknown; result: Result } | undefined;
  return state => {
    const value = read(state);
    if (last === undefined || last.value !== value) last = { value, result: make(value) };
    return last.result;
  };
}

/** A plain copy of a persistent record or list; nothing for anything else. */
export function toPlain<T>(value: { toJS(): T } | null | undefined): T | undefined;
export function toPlain<T>(value: unknown): T | undefined;
export function toPlain(value: unknown): unknown {
  return isImmutable(value) ? value.toJS() : undefined;
}

// Shared, so that an absent value gives the same object each time.
const emptyRecord = Object.freeze({});
const emptyList = Object.freeze([]) as readonly unknown[] as never[];
