import { createContext, use, useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';

import type { State } from '@/client-library';
import type { Selector } from '@/state/selecting';

const HoldRecordsContext = createContext<() => void>(() => {});

/**
 * Who leaves a check-in has its session cleared first. From the call of this function on, the screens of the stack go on
 * showing what the server had said until then, in place of empty fields.
 */
export const useHoldRecords = (): (() => void) => use(HoldRecordsContext);

interface HoldsRecordsProps {
  /**
   * The number of what the screens are about. The first one that is there stays: while the session holds nothing or
   * something else, they show what they had.
   */
  about?: Selector<string>;
  children: ReactNode;
}

export function HoldsRecords({ about, children }: HoldsRecordsProps) {
  const store = useStore<State>();
  const [{ hold, ...held }] = useState(() => holdable(store, about));
  return (
    <HoldRecordsContext value={hold}>
      <Provider store={held}>{children}</Provider>
    </HoldRecordsContext>
  );
}

/** The same store, whose records can stand still. Modals and flags go on changing. */
function holdable(store: Store<State>, about?: Selector<string>) {
  let isHeld = false;
  let subject = '';
  let records: unknown;
  let seen: State | undefined;
  let shown: State;

  const getState = (): State => {
    const state = store.getState();
    if (state === seen) return shown;
    seen = state;
    const present = about?.(state) ?? '';
    subject ||= present;
    if (!records || (!isHeld && present === subject)) records = state.get('nuvi');
    shown = state.set('nuvi', records);
    return shown;
  };

  return {
    ...store,
    getState,
    hold: () => {
      getState();
      isHeld = true;
    },
  };
}
