import type { Browser } from 'playwright-core';

import { launchBrowser } from '../../journeys/harness/browser';
import { freshPhone } from '../../journeys/harness/walk';
import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { EMPTY_APP_TEXT, getBuilds, sizeOf } from '../builds';
import { compare } from '../measure';
import type { Row } from '../row';

const unit = '× empty app';

export const rows: Row[] = [
  { name: 'first usable screen', unit, measure: compareStarts },
  { name: 'web bundle', unit, measure: () => compareSizes('.js') },
  { name: 'Android bundle', unit, measure: () => compareSizes('.hbc') },
];

async function compareStarts(): Promise<number> {
  const { own, empty } = await getBuilds();
  const browser = await launchBrowser();
  const servers = await Promise.all([own, empty].map(webBuild => serve(createSandbox({ webBuild }))));
  const [ownOrigin = '', emptyOrigin = ''] = servers.map(({ origin }) => origin);
  try {
    return await compare(
      () => timeUntil('8.1.0', browser, ownOrigin),
      () => timeUntil(EMPTY_APP_TEXT, browser, emptyOrigin),
    );
  } finally {
    await browser.close();
    servers.forEach(({ close }) => close());
  }
}

/** From the opening of the page on a fresh phone until a text is in sight, in milliseconds of the page's clock. */
async function timeUntil(text: string, browser: Browser, origin: string): Promise<number> {
  const { context, page } = await freshPhone(browser, origin, {});
  await page.goto('/');
  const time = await page.waitForFunction(
    expected => document.body.innerText.includes(expected) && performance.now(),
    text,
  );
  const milliseconds = Number(await time.jsonValue());
  await context.close();
  return milliseconds;
}

async function compareSizes(ending: string): Promise<number> {
  const { own, empty } = await getBuilds();
  return sizeOf(own, ending) / sizeOf(empty, ending);
}
