import type { KeyValueStore, TextStore } from './types';

/**
 * Gives a store of texts its typed values. Everything is kept as text: strings as they are, the rest as JSON, so
 * that reading a value as another kind never gives nonsense.
 */
export function createKeyValueStore(texts: TextStore): KeyValueStore {
  const listeners = new Set<(key: string | null) => void>();
  const tell = (key: string | null) => Array.from(listeners).forEach(listener => listener(key));
  const set = (key: string, text: string) => {
    texts.set(key, text);
    tell(key);
  };

  return {
    getString: texts.get,
    setString: set,
    getBoolean: key => {
      const value = parse(texts.get(key));
      return typeof value === 'boolean' ? value : null;
    },
    setBoolean: (key, value) => set(key, JSON.stringify(value)),
    getArray: key => {
      const value = parse(texts.get(key));
      return Array.isArray(value) ? value : null;
    },
    setArray: (key, value) => set(key, JSON.stringify(value)),
    remove: key => {
      texts.remove(key);
      tell(key);
    },
    clear: () => {
      texts.clear();
      tell(null);
    },
    onChange: listener => {
      const entry = (key: string | null) => listener(key);
      listeners.add(entry);
      return () => void listeners.delete(entry);
    },
  };
}

function parse(text: string | null): unknown {
  if (text === null) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
