import { performance } from 'node:perf_hooks';

import {
  AnalyticsState,
  initializeFirebaseAnalytics,
  setAllowAdvertising,
  setAllowDataCollection,
  startOneTrustManager,
  trackStateForAdobe,
} from '../../src/analytics';
import { REQUEST } from '../../src/client-library/constants';
import { globalDispatch } from '../../src/state/global-store';
import '../../src/state/store';
import { compare, parseSession } from '../measure';
import type { Row } from '../row';
import { largeSession } from '../session';

export const rows: Row[] = [{ name: 'page hit', unit: 'SP', goal: 0.2, measure: reportPages }];

const TIMES = 20;

/** The page that tells most, to every service that may hear of it. */
async function reportPages(): Promise<number> {
  // The console of jest looks up the caller of each line, which takes far longer than the hit.
  const { log } = console;
  console.log = () => {};
  globalDispatch({ type: REQUEST.UPDATE_SESSION, session: largeSession() });
  await startOneTrustManager();
  await setAllowDataCollection(true, () => {});
  await setAllowAdvertising(true);
  await initializeFirebaseAnalytics();
  const time = await compare(
    timeOf(() => trackStateForAdobe({ state: AnalyticsState.reviewAndReserve })),
    timeOf(parseSession),
  );
  console.log = log;
  return time;
}

/** With what the work leaves for later: some services are told after a moment. */
const timeOf = (work: () => void) => async () => {
  const start = performance.now();
  for (let i = 0; i < TIMES; i += 1) {
    work();
    await new Promise(resolve => setImmediate(resolve));
  }
  return performance.now() - start;
};
