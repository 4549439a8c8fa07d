/** Anything but a text comes back as it is, with a warning on the console. */
export function removePrecedingAndTraillingSpaces<Value>(value: Value): Value;
export function removePrecedingAndTraillingSpaces(value: unknown): unknown {
  if (typeof value === 'string') return value.trim();
  console.warn(
    value == null
      ? 'Warning: Input is null or undefined. The function expects a non-null, non-undefined string.'
      : 'Warning: Input is not a string. The function expects a string.',
  );
  return value;
}
