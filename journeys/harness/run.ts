/**
 * Walks the journeys side by side: `npm run journeys` all of them, `npm run journeys -- NAME` those with the name in
 * their file's name or in their title. `--first` walks only the first one of each file. `--on http://localhost:8081` walks
 * them on a running `npm start` instead of a fresh build. `--double-taps 120` presses each thing twice, with 120 ms between
 * the taps, as many people do out of habit.
 */
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { allJourneys } from './all-journeys';
import { unpackChromium } from './browser';
import { DOUBLE_TAPS } from './person';
import { webBuild } from './web-build';
import type { Report } from './worker';

async function run(): Promise<void> {
  const { values, positionals: names } = parseArgs({
    allowPositionals: true,
    options: {
      first: { type: 'boolean' },
      on: { type: 'string' },
      'double-taps': { type: 'string', default: '' },
    },
  });
  process.env[DOUBLE_TAPS] = values['double-taps'];
  const all = (await allJourneys()).map(({ file, title, circumstances, isFirst }, index) => ({
    index,
    name: `${file}: ${title}`,
    fits: (values.on === undefined || !circumstances.released) && (!values.first || isFirst),
  }));
  const chosen = all.filter(
    ({ name, fits }) => fits && names.every(part => name.toLowerCase().includes(part.toLowerCase())),
  );
  if (chosen.length === 0) throw new Error(`No journey is called ${names.join(' ')}.`);

  // One process unpacks the browser for all. Where it can't, another browser may do.
  const [app] = await Promise.all([values.on ?? webBuild(), unpackChromium().catch(() => undefined)]);
  const waiting = [...chosen];
  const failures: string[] = [];
  let passed = 0;

  /** Walks waiting journeys one after the other, until none is left. */
  const work = () =>
    new Promise<void>((resolve, reject) => {
      const worker = fork(join(__dirname, 'worker.ts'), [app]);
      let current: (typeof waiting)[number] | undefined;

      const finish = ({ ms, failure }: { ms: number; failure?: string }) => {
        const line = `${current?.name} (${(ms / 1000).toFixed(1)} s)`;
        if (failure === undefined) {
          passed += 1;
          console.log(`✓ ${line}`);
        } else {
          failures.push(`${line}\n${failure.replace(/^/gm, '  ')}`);
          console.log(`✗ ${line}`);
        }
        current = undefined;
      };

      worker.on('message', (report: Report) => {
        if (typeof report === 'object' && 'hindrance' in report) return reject(new Error(report.hindrance));
        if (report !== 'ready') finish(report);
        current = waiting.shift();
        if (current) worker.send(current.index);
        else worker.disconnect();
      });
      worker.on('exit', () => {
        if (current) finish({ ms: 0, failure: 'Its process ended on the way.' });
        resolve();
      });
    });

  // Each keeps more than one processor busy: more of them only slow each other down.
  const workers = Math.min(Math.ceil(availableParallelism() * 0.6), chosen.length);
  await Promise.all(Array.from({ length: workers }, work));
  const failed = failures.length + waiting.length;
  // At the end, where a log that was cut short still has them.
  for (const failure of failures) console.log(`\nFailed: ${failure}`);
  console.log(`\n${passed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

run().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
