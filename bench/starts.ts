import type { Browser } from 'playwright-core';

import { launchBrowser } from '../journeys/harness/browser';
import { freshPhone } from '../journeys/harness/walk';
import { createSandbox } from '../sandbox';
import { serve } from '../sandbox/testing';
import { compare } from './measure';

interface Start {
  /** The folder of a web build. */
  build: string;
  /** It has started when this can be read. */
  text: string;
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
      () => timeUntil(own.text, browser, ownOrigin),
      () => timeUntil(base.text, browser, baseOrigin),
    );
  } finally {
    await browser.close();
    servers.forEach(({ close }) => close());
  }
}

/** The size of the scripts that an app loads until it has started, in bytes. */
export async function sizeOfStart({ build, text }: Start): Promise<number> {
  const browser = await launchBrowser();
  const { origin, close } = await serve(createSandbox({ webBuild: build }));
  try {
    return await onceStarted(text, browser, origin, () =>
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
const timeUntil = (text: string, browser: Browser, origin: string) =>
  onceStarted(text, browser, origin, () => performance.now());

/** Opens the app on a fresh phone and takes a number from the page at the moment when a text is in sight. */
async function onceStarted(
  text: string,
  browser: Browser,
  origin: string,
  take: () => number,
): Promise<number> {
  const { context, page } = await freshPhone(browser, origin, {});
  await page.goto('/');
  const number = await page.waitForFunction(
    `document.body.innerText.includes(${JSON.stringify(text)}) && (${take.toString()})()`,
  );
  const value = Number(await number.jsonValue());
  await context.close();
  return value;
}
