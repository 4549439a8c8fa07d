/**
 * Proves the app: `npm test` with the first journey of each file, `npm test -- --all` with all journeys. Everything runs,
 * also after a failure, and the last line counts it all.
 */
import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { allJourneys } from '../journeys/harness/all-journeys';
import { webBuild } from '../journeys/harness/web-build';
import { showProgress } from './progress';

const { all: walksAll } = parseArgs({ options: { all: { type: 'boolean', default: false } } }).values;

interface Step {
  name: string;
  /** A command line, or something that throws when it fails. */
  run: string | (() => Promise<unknown>);
  /** Finds the numbers of passed and failed tests in the output. Without it the step itself counts as one. */
  counts?: { passed: RegExp; failed: RegExp };
  /** For a long step: what stands in the output for each finished part, and how many there are. */
  parts?: { finished: RegExp; all: () => Promise<number> };
}

interface Result {
  name: string;
  passed: number;
  failed: number;
  seconds: number;
}

/** Steps of one row run side by side. The later rows use all cores by themselves. */
const ROWS: Step[][] = [
  [
    { name: 'Types', run: 'tsc --noEmit' },
    { name: 'Lint', run: 'oxlint' },
    { name: 'Formatting', run: 'prettier --check --log-level warn .' },
    { name: 'Web build', run: webBuild },
    {
      name: 'Android code',
      run: 'npm run phone',
      counts: { passed: /^\S+ pass (\d+)/m, failed: /^\S+ fail (\d+)/m },
    },
  ],
  [
    {
      name: 'Unit tests',
      run: 'jest',
      counts: { passed: /^Tests:.* (\d+) passed/m, failed: /^Tests:.* (\d+) failed/m },
      parts: { finished: /^(PASS|FAIL) /gm, all: countTestFiles },
    },
  ],
  [
    {
      name: 'Journeys',
      run: `tsx journeys/harness/run.ts${walksAll ? '' : ' --first'}`,
      counts: { passed: /^(\d+) passed/m, failed: /(\d+) failed$/m },
      parts: { finished: /^[✓✗] /gm, all: countJourneys },
    },
  ],
];

async function test(): Promise<void> {
  const results: Result[] = [];
  for (const row of ROWS) results.push(...(await Promise.all(row.map(take))));

  console.log(`\n${'─'.repeat(60)}`);
  for (const { name, passed, failed, seconds } of results) {
    const outcome = failed > 0 ? `✗ ${failed} failed, ${passed} passed` : `✓ ${passed} passed`;
    console.log(`${name.padEnd(16)}${outcome.padEnd(32)}${seconds.toFixed(1).padStart(6)} s`);
  }
  const sum = (member: 'passed' | 'failed') => results.reduce((total, result) => total + result[member], 0);
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') > 0 ? 1 : 0;
}

/** Runs a step. Of one that fails it prints the whole output, in one piece. */
async function take({ name, run, counts, parts }: Step): Promise<Result> {
  const start = Date.now();
  const progress = parts && showProgress(name);
  const all = await parts?.all();
  const tell = (output: string) => {
    if (parts && all) progress?.show(output.match(parts.finished)?.length ?? 0, all);
  };
  const { ok, output } = await (typeof run === 'string' ? runCommand(run, tell) : runFunction(run));
  progress?.end();
  const seconds = (Date.now() - start) / 1000;
  console.log(ok ? `✓ ${name}` : `\n✗ ${name}\n${output}\n`);

  const count = (pattern: RegExp) => Number(pattern.exec(output)?.[1] ?? 0);
  const passed = counts ? count(counts.passed) : Number(ok);
  // A run can also fail beside its tests, when a file doesn't load for example.
  const failed = Math.max(counts ? count(counts.failed) : 0, Number(!ok));
  return { name, passed, failed, seconds };
}

function runCommand(
  command: string,
  tell: (output: string) => void,
): Promise<{ ok: boolean; output: string }> {
  return new Promise(resolve => {
    const child = spawn(command, {
      shell: true,
      env: { ...process.env, CI: '1' },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const take = (text: string) => tell((output += text));
    child.stdout.setEncoding('utf8').on('data', take);
    child.stderr.setEncoding('utf8').on('data', take);
    child.on('close', code => resolve({ ok: code === 0, output: output.trim() }));
  });
}

async function runFunction(run: () => Promise<unknown>): Promise<{ ok: boolean; output: string }> {
  try {
    await run();
    return { ok: true, output: '' };
  } catch (error) {
    return { ok: false, output: String(error) };
  }
}

async function countJourneys(): Promise<number> {
  return (await allJourneys()).filter(({ isFirst }) => walksAll || isFirst).length;
}

async function countTestFiles(): Promise<number> {
  const files = ['src', 'sandbox'].flatMap(folder => readdirSync(folder, { recursive: true }).map(String));
  return files.filter(file => /\.test\.tsx?$/.test(file)).length;
}

void test();
