/**
 * Takes a picture of a page as a phone shows it: `npm run picture -- /route`, with `--dark`, `--de` or `--offline`.
 * `--on http://localhost:8081` looks at a running `npm start` instead of a fresh build.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { launchBrowser } from './browser';
import { freshPhone } from './walk';
import { webBuild } from './web-build';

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
  await page.goto(route, { waitUntil: 'networkidle' });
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

takePicture().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
