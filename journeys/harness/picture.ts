/**
 * Takes a picture of a page as a phone shows it: `npm run picture -- /route`, with `--dark`, `--de` or `--offline`.
 * `--on http://localhost:8081` looks at a running `npm start` instead of a fresh build.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import type { Page, Request } from 'playwright-core';

import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { launchBrowser } from './browser';
import { freshPhone } from './walk';
import { webBuild } from './web-build';

const QUIET_MS = 700;
const PICTURES = join(__dirname, '../../.cache/pictures');

async function takePicture(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      dark: { type: 'boolean' },
      de: { type: 'boolean' },
      offline: { type: 'boolean' },
      on: { type: 'string' },
    },
  });
  const { dark, de: german, offline } = values;
  const route = positionals[0] ?? '/';

  const server =
    values.on === undefined ? await serve(createSandbox({ webBuild: await webBuild() })) : undefined;
  const browser = await launchBrowser();
  const { page, errors } = await freshPhone(browser, server?.origin ?? values.on ?? '', {
    dark,
    german,
    offline,
  });
  const drawn = untilQuiet(page);
  await page.goto(route);
  await drawn;
  await page.evaluate(() => document.fonts.ready);

  const name = [
    route.replace(/\W+/g, '-').replace(/^-/, '') || 'start',
    dark && 'dark',
    german && 'de',
    offline && 'offline',
  ];
  const path = join(PICTURES, `${name.filter(Boolean).join('-')}.png`);
  mkdirSync(PICTURES, { recursive: true });
  await page.screenshot({ path });
  await browser.close();
  server?.close();
  console.log([path, ...errors].join('\n'));
}

/** Waits until the page has loaded what it shows. Its line to the sandbox stays open. */
function untilQuiet(page: Page): Promise<void> {
  const running = new Set<Request>();
  return new Promise(resolve => {
    let timer: NodeJS.Timeout;
    const look = () => {
      clearTimeout(timer);
      if (running.size === 0) timer = setTimeout(resolve, QUIET_MS);
    };
    const end = (request: Request) => {
      running.delete(request);
      look();
    };
    page.on('request', request => {
      if (request.url().includes('/sandbox/')) return;
      running.add(request);
      look();
    });
    page.on('requestfinished', end).on('requestfailed', end);
  });
}

takePicture().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
