/** Takes the rows of the script thread, `rows/*.thread.ts`, and leaves their results in the file BENCH_RESULTS. */
import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { take, type Result, type Row } from './row';

const FOLDER = join(__dirname, 'rows');
const results: Result[] = [];

for (const file of readdirSync(FOLDER).filter(name => name.endsWith('.thread.ts'))) {
  const { rows } = require(join(FOLDER, file)) as { rows: Row[] };
  test.each(rows)('$name', async row => void results.push(await take(row)));
}

afterAll(() => writeFileSync(process.env.BENCH_RESULTS ?? 'bench.json', JSON.stringify(results)));
