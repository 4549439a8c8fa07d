import type { State } from './state';
import type { Store } from './types';

/**
 * Calls back with the whole state when a selected value is no longer the same. A value that was absent before does not
 * count as a change. Returns the function that ends it.
 */
export function observeStore(
  store: Store,
  select: (state: State) => unknown,
  onChange: (state: State) => void,
): () => void {
  let selected = select(store.getState());
  return store.subscribe(() => {
    const previous = selected;
    const state = store.getState();
    selected = select(state);
    if (previous !== undefined && previous !== selected) onChange(state);
  });
}
