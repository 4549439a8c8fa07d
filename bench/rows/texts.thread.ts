/*
 * Measures how long it takes to load the stored German texts, as a multiple of a session parse.
 * The HTTP client gets an adapter that answers from memory with the built-in version and texts, so
 * no network time is counted.
 */
import { performance } from 'node:perf_hooks';

import { httpClient } from '../../src/client-library/request/http-client';
import '../../src/state/store';
import { loadBuiltInDictionary } from '../../src/localization/dictionaries';
import { loadDictionary } from '../../src/services/load-texts';
import { compare, parseSession } from '../measure';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'start with the stored texts', unit: 'SP', measure: startWithStoredTexts },
];

/** What every start but the first does: it asks for the version, which is unchanged, and reads the stored texts. */
async function startWithStoredTexts(): Promise<number> {
  const { version, display_detail_map } = await loadBuiltInDictionary('de_DE');
  httpClient.defaults.adapter = async config => ({
    data: { messages: [], version, display_detail_map },
    status: 200,
    statusText: '',
    headers: {},
    config,
  });
  const start = () => loadDictionary('de', 'DE');
  // This load is not timed. It leaves the texts behind for the timed ones, which then take the
  // path of a later start.
  await start();
  return compare(timeOf(start), timeOf(parseSession));
}

/**
 * Gives a function that does the work and resolves to its milliseconds. Waiting works for work
 * without a promise too.
 */
const timeOf = (work: () => void | Promise<void>) => async () => {
  const start = performance.now();
  await work();
  return performance.now() - start;
};
