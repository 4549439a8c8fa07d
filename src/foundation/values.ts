export const isArray = (value: unknown): value is unknown[] => Array.isArray(value);
export const arrayHasSome = (list: readonly unknown[]): boolean => list.some(Boolean);
export const arrayHasEvery = (list: readonly unknown[]): boolean => list.length > 0 && list.every(Boolean);

/** A copy without these members. */
export function removeObjectKeys<Source extends object, Key extends keyof Source = never>(
  source: Source,
  keys: readonly Key[] = [],
): Omit<Source, Key> {
  const copy = { ...source };
  for (const key of keys) delete copy[key];
  return copy;
}

/** Trims every text in a value and leaves single blanks inside; the names of members too, when told so. */
export function removeExtraSpaces<Value>(value: Value, cleanKeys?: boolean): Value;
export function removeExtraSpaces(value: unknown, cleanKeys = false): unknown {
  if (typeof value === 'string') return value.trim().replaceAll(/\s{2,}/g, ' ');
  if (Array.isArray(value)) return value.map(item => removeExtraSpaces(item, cleanKeys));
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [
      cleanKeys ? removeExtraSpaces(key) : key,
      removeExtraSpaces(member, cleanKeys),
    ]),
  );
}

/** Dates and the like are values, not records of texts. */
function isPlainRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}
