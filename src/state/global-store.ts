import type { Dispatch, State, Store } from '@/client-library';

let store: Store | undefined;

/** The store hands itself over when it is made, so that nobody needs to import it. */
export function setGlobalStore(made: Store): void {
  store = made;
}

/** Dispatches an action or a thunk, and returns what the thunk returns. */
export const globalDispatch: Dispatch = <Dispatched>(action: Dispatched) =>
  madeStore().dispatch(action as never);

/** The whole state tree as it is now. */
export const globalState = (): State => madeStore().getState();

function madeStore(): Store {
  if (!store) throw new Error('There is no store yet. Importing @/state/store makes it.');
  return store;
}
