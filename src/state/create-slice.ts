import type { KeyPath, Reducer, State } from '@/client-library';
import { casteImmutable } from '@/client-library/store/caste-immutable';
import { Whole } from '@/client-library/store/state';
import { globalDispatch } from './global-store';

/** What one action does to the whole tree. Its payload are the action function's arguments. */
type Case<Payload extends unknown[]> = (state: State, ...payload: Payload) => State;

type Actions<Cases> = {
  [Name in keyof Cases]: Cases[Name] extends Case<infer Payload> ? (...payload: Payload) => void : never;
};

/**
 * A part of the app's state: one function for each case, which dispatches at once, and the reducer that runs the
 * cases. The name of a case is also its action type, so no two slices may share one.
 */
export function createSlice<Cases extends Record<string, Case<never[]>>>(
  cases: Cases,
): { actions: Actions<Cases>; reducers: Reducer } {
  const actions = Object.fromEntries(
    Object.keys(cases).map(type => [type, (...payload: unknown[]) => void globalDispatch({ type, payload })]),
  ) as Actions<Cases>;
  const reducers: Reducer = (state, { type, payload }) => {
    const change = Object.hasOwn(cases, type) ? (cases[type] as Case<unknown[]>) : undefined;
    return change ? change(state, ...(payload as unknown[])) : state;
  };
  return { actions, reducers };
}

/** A value that may be left out, when the type says so. */
type Payload<T> = undefined extends T ? [value?: T] : [value: T];

/** A case that stores its payload at a path. Records and lists replace what was there. */
export function set<T>(path: KeyPath<T>): Case<Payload<T>> {
  return (state, ...[value]) => write(state, path, value);
}

/** The same for a long list that is kept whole. */
export const setWhole =
  <Item>(path: KeyPath<Whole<Item[]>>): Case<[items: Item[]]> =>
  (state, items) =>
    write(state, path, new Whole(items));

/** A case that always stores the same. */
export const setTo =
  <T>(path: KeyPath<T>, value: NoInfer<T>): Case<[]> =>
  state =>
    write(state, path, value);

/** A case that takes the key away. */
export const remove =
  (path: KeyPath): Case<[]> =>
  state =>
    state.deleteIn(path);

/** Stores a value; what is equal to the old one leaves the tree the very same object. */
export const write = <T>(state: State, path: KeyPath<T>, value: T): State =>
  state.setIn(path, casteImmutable(value, state.getIn(path)));
