/*
 * Measures what it costs to call the selectors of four modules again with a state that stays the
 * same object.
 */
import { REQUEST } from '../../src/client-library/constants';
import { globalDispatch, globalState } from '../../src/state/global-store';
import '../../src/state/store';
import type { Selector } from '../../src/state/selecting';
import * as app from '../../src/state/selectors/app-ui';
import * as checkIn from '../../src/state/selectors/check-in-session';
import * as session from '../../src/state/selectors/session';
import * as trips from '../../src/state/selectors/trips';
import { inSessionParses } from '../measure';
import type { Row } from '../row';
import { largeSession } from '../session';

export const rows: Row[] = [
  { name: '100 selectors, nothing changed', unit: 'SP', goal: 0.05, measure: readAgain },
];

/** What every action costs that changes nothing of what the screens show. */
async function readAgain(): Promise<number> {
  globalDispatch({ type: REQUEST.UPDATE_SESSION, session: largeSession() });
  const state = globalState();
  // The filter calls each function with the state, so every selector has run once before the clock
  // starts. A name that two modules export counts once.
  const selectors = Object.values<unknown>({ ...app, ...checkIn, ...session, ...trips }).filter(
    (value): value is Selector<unknown> =>
      // Functions for an argument only make a selector.
      typeof value === 'function' && typeof value(state) !== 'function',
  );
  const time = await inSessionParses(() => selectors.forEach(select => select(state)));
  // Scales to 100 selectors, however many there are: 0.06 for 150 of them gives 0.04.
  return (time / selectors.length) * 100;
}
