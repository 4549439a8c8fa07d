/**
 * Takes the rows of the script thread, `rows/*.thread.ts`, that have BENCH_ROWS in their name. Whoever started this
 * hears of each result at once, through a channel of its own.
 */
import { readdirSync, writeSync } from 'node:fs';
import { join } from 'node:path';

import { isChosen, take, type Row } from './row';

const FOLDER = join(__dirname, 'rows');
const RESULTS = 3;

test('rows', async () => {
  for (const file of readdirSync(FOLDER).filter(name => name.endsWith('.thread.ts'))) {
    const { rows } = require(join(FOLDER, file)) as { rows: Row[] };
    for (const row of rows.filter(isChosen(process.env.BENCH_ROWS ?? ''))) {
      writeSync(RESULTS, `${JSON.stringify(await take(row))}\n`);
    }
  }
});
