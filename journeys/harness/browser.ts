import { execFile } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { mkdir, mkdtemp, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';

import { chromium, type Browser, type LaunchOptions } from 'playwright-core';

const ROOT = join(__dirname, '../..');
const CACHE = join(ROOT, '.cache');
const PACKAGE = '@sparticuz/chromium';

/** Starts the Chromium of the npm packages or, where that does not fit the machine, an installed Chrome. */
export async function launchBrowser(): Promise<Browser> {
  const ways: (() => Promise<LaunchOptions>)[] = [
    () => packedChromium({ withLibraries: false }),
    () => packedChromium({ withLibraries: true }),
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
    `No browser starts on this machine. Install Google Chrome.\n\nWhat was tried:\n${failures.join('\n')}`,
  );
}

/** The browser of the npm packages. A bare Linux lacks some system libraries and all fonts, so they are packed with it. */
async function packedChromium({ withLibraries }: { withLibraries: boolean }): Promise<LaunchOptions> {
  const home = await unpackChromium();
  const env = { ...process.env, XDG_DATA_HOME: home };
  return {
    executablePath: join(home, 'chromium'),
    env: withLibraries ? { ...env, LD_LIBRARY_PATH: join(home, 'al2023/lib') } : env,
  };
}

/** The folder with the browser of the npm packages. */
export async function unpackChromium(): Promise<string> {
  const { version } = JSON.parse(
    readFileSync(join(ROOT, 'node_modules', PACKAGE, 'package.json'), 'utf8'),
  ) as { version: string };
  const home = join(CACHE, `chromium-${version}`);
  if (existsSync(home)) return home;

  // Unpacked aside and moved at once, so that nobody beside us starts half a browser.
  await mkdir(CACHE, { recursive: true });
  const aside = await mkdtemp(join(CACHE, 'unpacking-'));
  try {
    // It unpacks into the folder for temporary files, and the libraries only on a certain kind of server.
    const env = { ...process.env, TMPDIR: aside, AWS_EXECUTION_ENV: 'nodejs20.x' };
    const unpack = `require('${PACKAGE}').executablePath()`;
    await promisify(execFile)(process.execPath, ['--eval', unpack], { cwd: ROOT, env });
    await rename(aside, home).catch(error => {
      if (!existsSync(home)) throw error;
    });
  } finally {
    await rm(aside, { recursive: true, force: true });
  }
  return home;
}

/** What the browser itself said or, when it said nothing, what kept it from starting. */
function inShort({ message }: Error): string {
  const said = /\[err\] (.*)/.exec(message)?.[1];
  return `- ${said ?? message.split('\n')[0]}`;
}
