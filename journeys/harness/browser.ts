import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';

import packedChromium from '@sparticuz/chromium';
import { chromium, type Browser, type LaunchOptions } from 'playwright-core';

const CACHE = join(__dirname, '../../.cache');

/** Starts the Chromium of the npm packages or, where that does not fit the machine, an installed Chrome. */
export async function launchBrowser(): Promise<Browser> {
  const ways: (() => Promise<LaunchOptions>)[] = [
    async () => ({ executablePath: await unpackChromium() }),
    async () => ({ channel: 'chrome' }),
    async () => ({ executablePath: '/usr/bin/chromium' }),
  ];
  const failures: string[] = [];
  for (const way of ways) {
    try {
      // As root, in a container for example, Chromium has no sandbox of its own.
      return await chromium.launch({ ...(await way()), args: ['--no-sandbox'] });
    } catch (error) {
      failures.push(inShort(error as Error));
    }
  }
  throw new Error(
    `No browser starts on this machine.\n` +
      `- On Linux (x64) the packed Chromium needs two system libraries: apt-get install libnss3 libnspr4\n` +
      `- Elsewhere install Google Chrome.\n\nWhat was tried:\n${failures.join('\n')}`,
  );
}

async function unpackChromium(): Promise<string> {
  const home = join(CACHE, 'chromium');
  const program = join(home, 'chromium');
  if (existsSync(program)) return program;

  // Unpacked aside and moved at once, so that nobody beside us starts half a browser.
  await mkdir(CACHE, { recursive: true });
  const aside = await mkdtemp(join(CACHE, 'unpacking-'));
  const { TMPDIR } = process.env;
  process.env.TMPDIR = aside;
  try {
    await packedChromium.executablePath();
    await rename(aside, home).catch(() => undefined);
  } finally {
    if (TMPDIR === undefined) delete process.env.TMPDIR;
    else process.env.TMPDIR = TMPDIR;
    await rm(aside, { recursive: true, force: true });
  }
  return program;
}

/** What the browser itself said or, when it said nothing, what kept it from starting. */
function inShort({ message }: Error): string {
  const said = /\[err\] (.*)/.exec(message)?.[1];
  return `- ${said ?? message.split('\n')[0]}`;
}
