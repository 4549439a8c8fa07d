/** Texts by key, as the phone keeps them. */
export interface TextStore {
  get: (key: string) => string | null;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
  clear: () => void;
}

/**
 * Values that outlive a restart, read and written at once. What was never written, or was written as another
 * kind of value, reads as null.
 */
export interface KeyValueStore {
  getString: (key: string) => string | null;
  setString: (key: string, value: string) => void;
  getBoolean: (key: string) => boolean | null;
  setBoolean: (key: string, value: boolean) => void;
  getArray: (key: string) => unknown[] | null;
  setArray: (key: string, value: readonly unknown[]) => void;
  remove: (key: string) => void;
  clear: () => void;
  /** Hears the key of every change, right after it; null when everything was cleared. */
  onChange: (listener: (key: string | null) => void) => () => void;
}
