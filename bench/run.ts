/**
 * Measures the app: `npm run bench` all rows, `npm run bench -- NAME` those with the name in theirs. Ends with an error
 * when a row misses its goal.
 */
import { spawnSync } from 'node:child_process';
import { readFileSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { isChosen, take, type Result, type Row } from './row';

const FOLDER = join(__dirname, 'rows');

async function run(name: string): Promise<void> {
  const results = takeThreadRows(name);
  for (const file of readdirSync(FOLDER)) {
    if (file.endsWith('.thread.ts')) continue;
    const { rows } = (await import(join(FOLDER, file))) as { rows: Row[] };
    for (const row of rows.filter(isChosen(name))) results.push(await take(row));
  }
  if (results.length === 0) throw new Error(`No row is called ${name}.`);

  for (const { name, value, unit, goal } of results) {
    const isMissed = goal !== undefined && !(value <= goal);
    if (isMissed) process.exitCode = 1;
    const aim = goal === undefined ? '' : `at most ${goal}${isMissed ? '   ✗ missed' : ''}`;
    console.log(`${name.padEnd(44)}${inThreeDigits(value).padStart(8)} ${unit.padEnd(14)}${aim}`);
  }
}

/** These need the app's own code as unit tests have it, so jest runs them. */
function takeThreadRows(name: string): Result[] {
  const file = join(tmpdir(), `bench-${process.pid}.json`);
  const jest = spawnSync('jest', ['--config', 'bench/jest.config.js'], {
    env: { ...process.env, BENCH_RESULTS: file, BENCH_ROWS: name },
    encoding: 'utf8',
  });
  if (jest.status !== 0) throw new Error(jest.stderr);
  const results = JSON.parse(readFileSync(file, 'utf8')) as Result[];
  rmSync(file);
  return results;
}

function inThreeDigits(value: number): string {
  return value >= 100 ? value.toFixed(0) : value.toPrecision(3);
}

run(process.argv.slice(2).join(' ')).catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
