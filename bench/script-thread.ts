/**
 * Takes the rows of the script thread, `rows/*.thread.ts`, that have BENCH_ROWS in their name, and leaves their results in
 * the file BENCH_RESULTS.
 */
import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { isChosen, take, type Result, type Row } from './row';

const FOLDER = join(__dirname, 'rows');

test('rows', async () => {
  const results: Result[] = [];
  for (const file of readdirSync(FOLDER).filter(name => name.endsWith('.thread.ts'))) {
    const { rows } = require(join(FOLDER, file)) as { rows: Row[] };
    for (const row of rows.filter(isChosen(process.env.BENCH_ROWS ?? ''))) results.push(await take(row));
  }
  writeFileSync(process.env.BENCH_RESULTS ?? 'bench.json', JSON.stringify(results));
});
