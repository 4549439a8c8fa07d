// Filled next.

/**
 * Calls a function with the values at the given paths, in their order and without the empty ones. Null when all are
 * empty.
 */
export function callFunctionWithObjPathValues<Result>(source: {
  obj: unknown;
  path?: string;
  paths?: readonly string[];
  fn: (...values: unknown[]) => Result;
}): Result | null;
export function callFunctionWithObjPathValues() {
  return null;
}
