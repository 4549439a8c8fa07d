import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';

import type { Page, Route } from 'playwright-core';

/** How long one thing may take that somebody waits for. A busy machine is many times as slow as a free one. */
export const PATIENCE_MS = 30_000;
export const PAUSE_MS = 100;

/** Reads again and again until what it reads is good, and gives the last reading in any case. */
export async function readUntil<T>(read: () => Promise<T>, isGood: (found: T) => boolean): Promise<T> {
  const deadline = Date.now() + PATIENCE_MS;
  for (;;) {
    const found = await read();
    if (isGood(found) || Date.now() > deadline) return found;
    await pause(PAUSE_MS);
  }
}

/** Waits until what is read equals what is expected. What the app does by itself may come a moment later. */
export async function becomes<T>(read: () => Promise<T>, expected: T): Promise<void> {
  assert.deepEqual(await readUntil(read, found => isDeepStrictEqual(found, expected)), expected);
}

/**
 * Does something with the first request of a kind. The route stays: when one ends while the browser still loads the files
 * of the pages, it can lose one of them.
 */
export async function meetFirst(
  page: Page,
  kind: Parameters<Page['route']>[0],
  meet: (route: Route) => unknown,
): Promise<void> {
  let hasMet = false;
  await page.route(kind, async route => {
    if (hasMet) return route.continue();
    hasMet = true;
    await meet(route);
  });
}
