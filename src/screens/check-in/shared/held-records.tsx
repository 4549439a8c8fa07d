import { createContext, use, useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';

import type { State } from '@/client-library';

const HoldRecordsContext = createContext<() => void>(() => {});

/**
 * Who leaves a check-in has its session cleared first. From the call of this function on, the screens of the stack go on
 * showing what the server had said until then, in place of empty fields.
 */
export const useHoldRecords = (): (() => void) => use(HoldRecordsContext);

export function HoldsRecords({ children }: { children: ReactNode }) {
  const store = useStore<State>();
  const [{ hold, ...held }] = useState(() => holdable(store));
  return (
    <HoldRecordsContext value={hold}>
      <Provider store={held}>{children}</Provider>
    </HoldRecordsContext>
  );
}

/** The same store, whose records can stand still. Modals and flags go on changing. */
function holdable(store: Store<State>) {
  let records: unknown;
  let seen: State | undefined;
  let shown: State | undefined;
  return {
    ...store,
    hold: () => {
      records ??= store.getState().get('nuvi');
    },
    getState: (): State => {
      const state = store.getState();
      if (records === undefined) return state;
      if (!shown || state !== seen) shown = state.set('nuvi', records);
      seen = state;
      return shown;
    },
  };
}
