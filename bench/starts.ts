import type { Browser } from 'playwright-core';

import { launchBrowser } from '../journeys/harness/browser';
import { knowsTheApp } from '../journeys/harness/earlier-use';
import { freshPhone } from '../journeys/harness/walk';
import type { World } from '../journeys/harness/world';
import { createSandbox } from '../sandbox';
import { serve } from '../sandbox/testing';
import { compare } from './measure';

interface Start {
  /** The folder of a web build. */
  build: string;
  /** It has started when this can be read. */
  text: string;
  /** Where it starts; "/" when absent. */
  route?: string;
  /** The e-mail address of who is signed in. */
  member?: string;
  /** What the server knows of the user before. */
  prepare?: (world: World) => Promise<unknown>;
  /** The phone has no network. */
  offline?: boolean;
  /** The app has started on this phone before, with a network. */
  again?: boolean;
}

/** How many times longer one app takes to start than another. */
export async function compareStarts(own: Start, base: Start): Promise<number> {
  const browser = await launchBrowser();
  const servers = await Promise.all(
    [own, base].map(({ build }) => serve(createSandbox({ webBuild: build }))),
  );
  const [ownOrigin = '', baseOrigin = ''] = servers.map(({ origin }) => origin);
  try {
    return await compare(
      () => timeUntil(own, browser, ownOrigin),
      () => timeUntil(base, browser, baseOrigin),
    );
  } finally {
    await browser.close();
    servers.forEach(({ close }) => close());
  }
}

/** The size of the scripts that an app loads until it has started, in bytes. */
export async function sizeOfStart(start: Start): Promise<number> {
  const browser = await launchBrowser();
  const { origin, close } = await serve(createSandbox({ webBuild: start.build }));
  try {
    return await onceStarted(start, browser, origin, () =>
      performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.endsWith('.js'))
        .reduce((total, file) => total + (file as PerformanceResourceTiming).decodedBodySize, 0),
    );
  } finally {
    await browser.close();
    close();
  }
}

/** From the opening of the page until a text is in sight, in milliseconds of the page's clock. */
const timeUntil = (start: Start, browser: Browser, origin: string) =>
  onceStarted(start, browser, origin, () => performance.now());

/** Opens the app on a fresh phone and takes a number from the page at the moment when a text is in sight. */
async function onceStarted(
  { text, route = '/', member, prepare, offline = false, again = false }: Start,
  browser: Browser,
  origin: string,
  take: () => number,
): Promise<number> {
  const { context, page, world } = await freshPhone(browser, origin, {});
  if (member) await world.signIn(member);
  await prepare?.(world);
  const start = async () => {
    await page.goto(route);
    const number = await page.waitForFunction(
      `document.body.innerText.includes(${JSON.stringify(text)}) && (${take.toString()})()`,
    );
    return Number(await number.jsonValue());
  };
  if (again) {
    await knowsTheApp({ page });
    await start();
  }
  if (offline) await world.phone({ network: { isConnected: false, isInternetReachable: false } });
  const value = await start();
  await context.close();
  return value;
}
