/**
 * Takes a picture of a page as a phone shows it: `npm run picture -- /route`, with `--dark`, `--de`, `--large` or `--offline`.
 * `--on http://localhost:8081` looks at a running `npm start` instead of a fresh build.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { parseArgs } from 'node:util';

import type { Page, Request } from 'playwright-core';

import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { launchBrowser } from './browser';
import { freshPhone, PHONE_BARS } from './walk';
import { webBuild } from './web-build';

const PATIENCE_MS = 30_000;
const LOOK_MS = 500;
const PICTURES = join(__dirname, '../../.cache/pictures');

async function takePicture(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      dark: { type: 'boolean' },
      de: { type: 'boolean' },
      large: { type: 'boolean' },
      offline: { type: 'boolean' },
      on: { type: 'string' },
    },
  });
  const { dark, de: german, large: largeText, offline } = values;
  const route = positionals[0] ?? '/';

  const server =
    values.on === undefined ? await serve(createSandbox({ webBuild: await webBuild() })) : undefined;
  const browser = await launchBrowser();
  const { page, errors } = await freshPhone(browser, server?.origin ?? values.on ?? '', {
    dark,
    german,
    largeText,
    offline,
  });
  const name = [
    route.replace(/\W+/g, '-').replace(/^-/, '') || 'start',
    dark && 'dark',
    german && 'de',
    largeText && 'large',
    offline && 'offline',
  ];
  const path = join(PICTURES, `${name.filter(Boolean).join('-')}.png`);
  // Whoever looks there after a failure should not find an older one.
  rmSync(path, { force: true });

  const isLoading = watchRequests(page);
  await page.goto(route, { waitUntil: 'commit' });
  const picture = await pictureAtRest(page, isLoading);
  if (!picture) throw new Error(['Nothing was drawn.', ...errors].join('\n'));
  mkdirSync(PICTURES, { recursive: true });
  writeFileSync(path, picture);
  await browser.close();
  server?.close();
  console.log([path, ...errors].join('\n'));
}

/** Pictures the page when it has loaded what it shows and nothing moves. Of a page that stays empty there is none. */
async function pictureAtRest(page: Page, isLoading: () => boolean): Promise<Buffer | undefined> {
  const end = Date.now() + PATIENCE_MS;
  let last: Buffer | undefined;
  while (Date.now() < end) {
    await pause(LOOK_MS);
    // It fails while a page begins.
    const picture = await look(page).catch(() => undefined);
    if (picture && last?.equals(picture) && !isLoading()) return picture;
    last = picture;
  }
  if (last) console.log('The page still loads or moves.');
  return last;
}

/** What the page shows, if anything. */
async function look(page: Page): Promise<Buffer | undefined> {
  const picture = await page.screenshot();
  return (await isOfOneColor(page, picture)) ? undefined : picture;
}

/** Between the phone's bars, which are always there. */
function isOfOneColor(page: Page, picture: Buffer): Promise<boolean> {
  return page.evaluate(
    async ([source, { top, bottom }]) => {
      const image = await createImageBitmap(await (await fetch(source)).blob());
      const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d');
      canvas?.drawImage(image, 0, 0);
      const page = canvas?.getImageData(0, top, image.width, image.height - top - bottom);
      const pixels = new Uint32Array(page?.data.buffer ?? []);
      return pixels.every(pixel => pixel === pixels[0]);
    },
    [`data:image/png;base64,${picture.toString('base64')}`, PHONE_BARS] as const,
  );
}

/** Tells whether the page is loading something. Its line to the sandbox stays open. */
function watchRequests(page: Page): () => boolean {
  const running = new Set<Request>();
  const end = (request: Request) => void running.delete(request);
  page.on('request', request => {
    if (!request.url().includes('/sandbox/')) running.add(request);
  });
  page.on('requestfinished', end).on('requestfailed', end);
  return () => running.size > 0;
}

takePicture().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
