// Filled next.
/** Stands in for an export that is still to be written. Nothing happens until somebody calls it. */
export function unfilled<T>(): T {
  const stub = () => {
    throw new Error('This function is still to be written.');
  };
  return stub as T;
}
