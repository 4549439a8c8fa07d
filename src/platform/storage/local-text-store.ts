import type { TextStore } from './types';

/** Keeps a store's texts in the browser, each under the store's name, a colon and its key. */
export function createLocalTextStore(id: string): TextStore {
  const prefix = `${id}:`;
  return {
    get: key => localStorage.getItem(prefix + key),
    set: (key, text) => localStorage.setItem(prefix + key, text),
    remove: key => localStorage.removeItem(prefix + key),
    clear: () =>
      Object.keys(localStorage)
        .filter(name => name.startsWith(prefix))
        .forEach(name => localStorage.removeItem(name)),
  };
}
