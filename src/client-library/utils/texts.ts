// Filled next.

/** Anything but a text comes back as it is, with a warning on the console. */
export function removePrecedingAndTraillingSpaces<Value>(value: Value): Value;
export function removePrecedingAndTraillingSpaces(value: unknown) {
  return value;
}
