import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

import { journeys, type Journey } from './journey';

const FOLDER = join(__dirname, '..');
const ENDING = '.journey.ts';

/** Every journey of the project with the name of its file, always in the same order. */
export async function allJourneys(): Promise<(Journey & { file: string })[]> {
  const all: (Journey & { file: string })[] = [];
  for (const name of readdirSync(FOLDER).toSorted()) {
    if (!name.endsWith(ENDING)) continue;
    await import(join(FOLDER, name));
    all.push(...journeys.splice(0).map(journey => ({ ...journey, file: basename(name, ENDING) })));
  }
  return all;
}
