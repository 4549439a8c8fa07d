import { get } from './records';

/**
 * Calls a function with the values at the given paths, in their order and without the empty ones. Null when all are
 * empty.
 */
export function callFunctionWithObjPathValues<Result>({
  obj,
  path = '',
  paths = [path],
  fn,
}: {
  obj: unknown;
  path?: string;
  paths?: readonly string[];
  fn: (...values: unknown[]) => Result;
}): Result | null {
  const values = paths.map(each => get(obj, each)).filter(Boolean);
  return values.length > 0 ? fn(...values) : null;
}
