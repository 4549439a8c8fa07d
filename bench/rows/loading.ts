import type { Browser } from 'playwright-core';

import { launchBrowser } from '../../journeys/harness/browser';
import { freshPhone } from '../../journeys/harness/walk';
import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { buildSmallApp, EMPTY_SCREEN } from '../builds';
import { median, ROUNDS } from '../measure';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'loading the foundation and the state', unit: '× framework', goal: 0.2, measure: compareLoading },
];

// The first load counts, so this runs before anything else, and only once on each page. The client library is a floor of
// its own below the two and brings its own libraries: it is loaded between the clocks.
const FIRST = `
  const start = performance.now();
  require('react');
  require('react-dom');
  require('react-native-web');
  require('expo-router');
  const framework = performance.now() - start;
  require('@/client-library');
  const between = performance.now();
  require('@/foundation');
  require('@/state');
  globalThis.timesFramework = (performance.now() - between) / framework;`;

async function compareLoading(): Promise<number> {
  const server = await serve(
    createSandbox({ webBuild: await buildSmallApp('loading', EMPTY_SCREEN, FIRST) }),
  );
  const browser = await launchBrowser();
  try {
    const phoneScript = await (await fetch(`${server.origin}/sandbox/page.js`)).text();
    const results: number[] = [];
    while (results.length < ROUNDS) results.push(await load(browser, server.origin, phoneScript));
    return median(results);
  } finally {
    await browser.close();
    server.close();
  }
}

async function load(browser: Browser, origin: string, phoneScript: string): Promise<number> {
  const { context, page } = await freshPhone(browser, origin, {});
  await page.addInitScript(phoneScript);
  await page.goto('/');
  const result = await page.waitForFunction('globalThis.timesFramework');
  const timesFramework = Number(await result.jsonValue());
  await context.close();
  return timesFramework;
}
