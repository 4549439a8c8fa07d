import { batchActions } from '../store/batch-actions';
import type { KeyPath } from '../store/key-path';
import type { Action, Thunk } from '../store/types';
import { deleteNuviState, setNuviState } from './nuvi-state';

/** Bulk writes take records of the server, whose empty members may be null. */
export type Nullable<T> = { [Member in keyof T]: T[Member] | null };

/**
 * Writes one member, named by `type`; `Values` says what the value of each type holds. Without a type it writes the
 * whole record.
 */
interface SliceSetter<Whole, Values extends object> {
  (type?: null, value?: Whole): Thunk;
  <Type extends keyof Values & string>(type: Type, value: Values[Type]): Thunk;
}

/** Clears one member, or the whole record without a type. `Args` says what chooses between several. */
export interface SliceClearer<Args extends object> {
  (type?: null): Thunk;
  <Type extends keyof Args & string>(type: Type, args?: Args[Type]): Thunk;
}

/** A record in the state tree that the user fills in, with the thunks that write it. */
export interface Slice<
  Whole,
  Values extends object,
  UnsetArgs extends object = Record<keyof Values, unknown>,
> {
  set: SliceSetter<Whole, Values>;
  unset: SliceClearer<UnsetArgs>;
}

/** How a slice writes. `Options` go with the whole record. */
interface SliceParts<Whole, Values, UnsetArgs, Options> {
  setWhole: (value?: Whole, options?: Options) => Thunk<unknown>;
  clearWhole: () => Thunk<unknown>;
  /** By type. A member that can only be set or only be cleared has only that half. */
  members: { [Type in keyof Values]: Pick<Member<Values[Type], never>, 'set'> } & {
    [Type in keyof UnsetArgs]: Pick<Member<never, UnsetArgs[Type]>, 'unset'>;
  };
  /** Keep quiet about types that don't exist. */
  isSilent?: boolean;
}

interface Member<Value, Args> {
  set: (value: Value) => Thunk<unknown>;
  unset: (args: Args) => Thunk<unknown>;
}

/** Makes a slice of its parts. A type that it doesn't have writes nothing. */
export function makeSlice<
  Whole,
  Values extends object,
  UnsetArgs extends object = Record<keyof Values, unknown>,
  Options = never,
>({
  setWhole,
  clearWhole,
  members,
  isSilent = false,
}: SliceParts<Whole, Values, UnsetArgs, Options>): Slice<Whole, Values, UnsetArgs> {
  const find = (type: string): Partial<Member<never, never>> =>
    Object.hasOwn(members, type) ? members[type as keyof typeof members] : {};
  const refuse = (type: string) => () => {
    if (!isSilent) console.warn(`${type} is not a supported state type`);
  };
  const slice = {
    set: (type?: unknown, value?: unknown, options?: Options) =>
      typeof type === 'string'
        ? (find(type).set?.(value as never) ?? refuse(type))
        : setWhole(value as Whole, options),
    unset: (type?: unknown, args: unknown = {}) =>
      typeof type === 'string' ? (find(type).unset?.(args as never) ?? refuse(type)) : clearWhole(),
  };
  return slice as Slice<Whole, Values, UnsetArgs>;
}

/** A member that is kept as it is given. `name` says where the value of its type holds it. */
export function member<T, Name extends string>(
  path: KeyPath<T>,
  name: Name,
): Member<{ [Key in Name]?: T | null }, unknown> {
  return {
    set: value => write(setNuviState<unknown>(path, value[name])),
    unset: () => write(deleteNuviState(path)),
  };
}

/** Rows for members whose type, name and value's name are the same. */
export function members<Paths extends Record<string, KeyPath>>(paths: Paths): MembersAt<Paths> {
  const rows = Object.entries(paths).map(([name, path]) => [name, member(path, name)]);
  return Object.fromEntries(rows) as MembersAt<Paths>;
}

type MembersAt<Paths> = {
  [Name in keyof Paths & string]: Member<{ [Key in Name]?: HeldAt<Paths[Name]> | null }, unknown>;
};

/** The plain form of what stands at a path. */
export type HeldAt<Path> = Path extends KeyPath<infer T> ? T : never;

/** Writes what belongs together as one change. */
export function write(...actions: Action[]): Thunk {
  return dispatch => {
    const [first, ...others] = actions;
    if (first) dispatch(others.length > 0 ? batchActions(...actions) : first);
  };
}
