/*
 * Measures how long the modules of the foundation and the state take to load, as a share of the
 * time that the framework takes. `FIRST` is code for the small app that loads the modules in
 * groups and leaves the ratio in a global variable. A sandbox serves the app, and each sample
 * opens it on a fresh phone and reads that variable.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { Browser } from 'playwright-core';

import { launchBrowser } from '../../journeys/harness/browser';
import { freshPhone } from '../../journeys/harness/walk';
import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { buildSmallApp, EMPTY_SCREEN } from '../builds';
import { sampleMedian } from '../measure';
import type { Row } from '../row';

const SOURCE = join(__dirname, '../../src');

export const rows: Row[] = [
  { name: 'loading the foundation and the state', unit: '× framework', goal: 0.25, measure: compareLoading },
];

// The first load counts, so this runs before anything else, and only once on each page. The floors below the two, and the
// libraries that those bring, are loaded between the clocks.
const FIRST = `
  const start = performance.now();
  ${load(['react', 'react-dom', 'react-native-web', 'expo-router'])}
  const framework = performance.now() - start;
  ${load([...facilitiesOfThePhone(), '@/client-library'])}
  const between = performance.now();
  ${load([...modulesOf('foundation'), ...modulesOf('state')])}
  globalThis.timesFramework = (performance.now() - between) / framework;`;

async function compareLoading(): Promise<number> {
  const server = await serve(
    createSandbox({ webBuild: await buildSmallApp('loading', EMPTY_SCREEN, FIRST) }),
  );
  const browser = await launchBrowser();
  try {
    return await sampleMedian(() => openPage(browser, server.origin));
  } finally {
    // Runs after a failed sample too, which would otherwise leave the browser and the server open.
    await browser.close();
    server.close();
  }
}

async function openPage(browser: Browser, origin: string): Promise<number> {
  const { context, page } = await freshPhone(browser, origin, {});
  await page.goto('/');
  // Waits until the variable has a value that counts as true, so a page that is still loading
  // doesn't give undefined.
  const result = await page.waitForFunction('globalThis.timesFramework');
  const timesFramework = Number(await result.jsonValue());
  await context.close();
  return timesFramework;
}

/**
 * Writes the names out as literals, since the bundler has to find them in the source: 'react'
 * becomes require('react');
 */
function load(modules: string[]): string {
  return modules.map(name => `require('${name}');`).join(' ');
}

function facilitiesOfThePhone(): string[] {
  const entries = readdirSync(join(SOURCE, 'platform'), { withFileTypes: true });
  return entries.filter(entry => entry.isDirectory()).map(({ name }) => `@/platform/${name}`);
}

/**
 * Takes only paths whose single dot is that of the ending, so `a/b.ts` in the state becomes
 * `@/state/a/b`, while `b.test.ts`, `b.d.ts` and `b.tsx` drop out.
 */
function modulesOf(floor: string): string[] {
  const files = readdirSync(join(SOURCE, floor), { recursive: true }).map(String);
  return files
    .filter(file => /^[^.]+\.ts$/.test(file) && !file.endsWith('testing.ts'))
    .map(file => `@/${floor}/${file.slice(0, -'.ts'.length)}`);
}
