// Filled next.
import { unfilled } from './unfilled';

export const isArray = (value: unknown): value is unknown[] => Array.isArray(value);
export const arrayHasSome = (list: readonly unknown[]): boolean => list.some(Boolean);
export const arrayHasEvery = (list: readonly unknown[]): boolean => list.length > 0 && list.every(Boolean);

/** A copy without these members. */
export const removeObjectKeys: <Source extends object, Key extends keyof Source = never>(
  source: Source,
  keys?: readonly Key[],
) => Omit<Source, Key> = unfilled();

/** Trims every text in a value and leaves single blanks inside; the names of members too, when told so. */
export const removeExtraSpaces: <Value>(value: Value, cleanKeys?: boolean) => Value = unfilled();
