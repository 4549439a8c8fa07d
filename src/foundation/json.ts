/** The value of a JSON text; the fallback when it is none. */
export function safeJSONParse(text: string, fallback: unknown = {}): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return fallback;
  }
}

/** A value's JSON text; the fallback when it has none, as a record that holds itself. */
export function safeStringify(value: unknown, fallback = ''): string {
  try {
    return JSON.stringify(value) ?? fallback;
  } catch {
    return fallback;
  }
}

/** For what was parsed: a record, and no list. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
