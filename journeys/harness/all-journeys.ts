import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

import { journeys, type Journey } from './journey';

const FOLDER = join(__dirname, '..');
const ENDING = '.journey.ts';

interface ListedJourney extends Journey {
  /** The name of its file. */
  file: string;
  /** The first one of a file shows best what the file is about. `npm test` walks no others. */
  isFirst: boolean;
}

/** Every journey of the project, always in the same order. */
export async function allJourneys(): Promise<ListedJourney[]> {
  const all: ListedJourney[] = [];
  for (const name of readdirSync(FOLDER).toSorted()) {
    if (!name.endsWith(ENDING)) continue;
    await import(join(FOLDER, name));
    const file = basename(name, ENDING);
    all.push(...journeys.splice(0).map((journey, index) => ({ ...journey, file, isFirst: index === 0 })));
  }
  return all;
}
