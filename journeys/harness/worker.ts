/**
 * One of the processes that walk journeys, each with a browser. It gets the folder of a web build, which it serves with
 * a sandbox of its own, or the address of an app that runs.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { allJourneys } from './all-journeys';
import { launchBrowser } from './browser';
import { walk } from './walk';

/** What a worker tells: that it can begin, that it never will, or how a journey ended. */
export type Report = 'ready' | { hindrance: string } | { ms: number; failure?: string };

const PICTURES = join(__dirname, '../../.cache/pictures');

async function work(app = ''): Promise<void> {
  const journeys = await allJourneys();
  const origin = app.startsWith('http') ? app : (await serve(createSandbox({ webBuild: app }))).origin;
  const browser = await launchBrowser();
  mkdirSync(PICTURES, { recursive: true });

  process.on('message', async (index: number) => {
    const journey = journeys[index];
    if (!journey) return;
    const picture = join(PICTURES, `${journey.file} ${journey.title}`.replace(/\W+/g, '-') + '.png');
    const start = Date.now();
    const failure = await walk(journey, browser, origin, picture);
    report({ ms: Date.now() - start, failure });
  });
  report('ready');
}

function report(report: Report): void {
  if (process.connected) process.send?.(report);
}

// The browser ends with its process.
process.on('disconnect', () => process.exit());

work(process.argv[2]).catch((error: Error) => {
  report({ hindrance: error.message });
  process.disconnect();
});
