/*
 * Measures the store of the client library by itself, with one callback that dispatches a large
 * session and then an empty one, and another that dispatches an action of a made-up type. Each
 * measurement makes its own store, so neither starts from the state that the other left.
 */
import { REQUEST } from '../../src/client-library/constants';
import { makeStore } from '../../src/client-library/store/make-store';
import { inSessionParses } from '../measure';
import type { Row } from '../row';
import { largeSession } from '../session';

export const rows: Row[] = [
  { name: 'taking in a session', unit: 'SP', goal: 3, measure: takeInSession },
  { name: 'an action that nobody handles', unit: 'SP', goal: 0.001, measure: passOn },
];

function takeInSession(): Promise<number> {
  const store = makeStore();
  const session = largeSession();
  return inSessionParses(() => {
    store.dispatch({ type: REQUEST.UPDATE_SESSION, session });
    // Otherwise the next one would be the same, and most of the work spared.
    store.dispatch({ type: REQUEST.UPDATE_SESSION, session: {} });
  });
}

function passOn(): Promise<number> {
  const store = makeStore();
  return inSessionParses(() => void store.dispatch({ type: 'NOBODY_HANDLES_THIS' }));
}
