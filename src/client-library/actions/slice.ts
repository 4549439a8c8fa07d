import type { Thunk } from '../store/types';

/** Bulk writes take records of the server, whose empty members may be null. */
export type Nullable<T> = { [Member in keyof T]: T[Member] | null };

/**
 * Writes one member, named by `type`; `Values` says what the value of each type holds. Without a type it writes the
 * whole record.
 */
export interface SliceSetter<Whole, Values extends object> {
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
