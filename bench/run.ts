/**
 * Measures the app: `npm run bench` all rows, `npm run bench -- NAME` those with the name in theirs. Ends with an error
 * when a row misses its goal.
 *
 * package.json gives node much room for what is new. With less it would tidy up in the middle of a sample, and the same
 * work would take twice as long in one run as in another.
 */
import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { cpus } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import type { Readable } from 'node:stream';
import { setTimeout as pause } from 'node:timers/promises';

import { isChosen, take, type Result, type Row } from './row';

const FOLDER = join(__dirname, 'rows');
const NAME_WIDTH = 68;
/** Above this share of the processors, others work so much that figures with a clock in them are unsteady. */
const BUSY = 0.15;

async function run(name: string): Promise<void> {
  const share = await busyShare();
  if (share > BUSY) {
    console.log(`The machine is busy (${Math.round(100 * share)} %), so the figures can be off.\n`);
  }

  let count = 0;
  const print = (result: Result) => {
    count += 1;
    printRow(result);
  };
  await takeThreadRows(name, print);
  for (const file of readdirSync(FOLDER)) {
    if (file.endsWith('.thread.ts')) continue;
    const { rows } = (await import(join(FOLDER, file))) as { rows: Row[] };
    for (const row of rows.filter(isChosen(name))) print(await take(row));
  }
  if (count === 0) throw new Error(`No row is called ${name}.`);
}

function printRow({ name, value, unit, goal }: Result): void {
  const isMissed = goal !== undefined && !(value <= goal);
  if (isMissed) process.exitCode = 1;
  const aim = goal === undefined ? '' : `at most ${goal}${isMissed ? '   ✗ missed' : ''}`;
  console.log(`${name.padEnd(NAME_WIDTH)}${inThreeDigits(value).padStart(8)} ${unit.padEnd(16)}${aim}`);
}

/** These need the app's own code as unit tests have it, so jest runs them. Their results come one by one. */
async function takeThreadRows(name: string, print: (result: Result) => void): Promise<void> {
  const jest = spawn('jest', ['--runInBand', '--config', 'bench/jest.config.js'], {
    env: { ...process.env, BENCH_ROWS: name },
    stdio: ['ignore', 'ignore', 'pipe', 'pipe'],
  });
  let complaints = '';
  jest.stderr?.setEncoding('utf8').on('data', text => (complaints += text));
  const end = new Promise(resolve => jest.on('close', resolve));
  for await (const line of createInterface(jest.stdio[3] as Readable)) print(JSON.parse(line) as Result);
  if ((await end) !== 0) throw new Error(complaints);
}

/** How much of the processors is in use, over a second. */
async function busyShare(): Promise<number> {
  const before = processorTimes();
  await pause(1000);
  const now = processorTimes();
  return 1 - (now.idle - before.idle) / (now.all - before.all);
}

function processorTimes() {
  const times = cpus().map(cpu => cpu.times);
  const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
  return { idle: sum(times.map(({ idle }) => idle)), all: sum(times.flatMap(time => Object.values(time))) };
}

function inThreeDigits(value: number): string {
  return value >= 100 ? value.toFixed(0) : value.toPrecision(3);
}

run(process.argv.slice(2).join(' ')).catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
