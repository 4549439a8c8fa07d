import type { BrowserContext, Page } from 'playwright-core';

import { launchBrowser } from '../journeys/harness/browser';
import { freshPhone } from '../journeys/harness/walk';
import { createSandbox } from '../sandbox';
import { serve } from '../sandbox/testing';
import { compare } from './measure';

/** Opens the page of a web build on a fresh phone, and closes all when it has been used. */
export const onPage = <Result>(
  build: string,
  visit: (page: Page, context: BrowserContext) => Promise<Result>,
): Promise<Result> =>
  onFreshPhone(build, async (page, context) => {
    await page.goto('/');
    return visit(page, context);
  });

/** The same before anything was opened. */
export async function onFreshPhone<Result>(
  build: string,
  visit: (page: Page, context: BrowserContext) => Promise<Result>,
): Promise<Result> {
  const server = await serve(createSandbox({ webBuild: build }));
  const browser = await launchBrowser();
  try {
    const { context, page } = await freshPhone(browser, server.origin, {});
    return await visit(page, context);
  } finally {
    await browser.close();
    server.close();
  }
}

/**
 * How many times longer something takes to open than something empty. The page has the buttons "Open NAME" and
 * "Close NAME" for both, and what they open has the name as its test id.
 */
export const compareOpenings = (build: string, name: string, empty: string): Promise<number> =>
  onPage(build, async page => {
    await page.getByRole('button', { name: `Open ${empty}` }).waitFor();
    return compare(
      () => timeToOpen(name, page),
      () => timeToOpen(empty, page),
    );
  });

/** From a press at the start of a frame until the frame that shows the result has been drawn, in milliseconds. */
async function timeToOpen(name: string, page: Page): Promise<number> {
  // A text, because the bundler of this script adds helpers to functions that the page doesn't have.
  const milliseconds = await page.evaluate(`(async () => {
    const press = label => [...document.querySelectorAll('button')].find(({ innerText }) =>
      innerText.toLowerCase() === label).click();
    const nextFrame = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
    const isOpen = () => document.querySelector('[data-testid=${name}]') !== null;

    await nextFrame();
    const start = performance.now();
    press('open ${name}');
    do await nextFrame(); while (!isOpen());
    const time = performance.now() - start;
    press('close ${name}');
    while (isOpen()) await nextFrame();
    return time;
  })()`);
  return Number(milliseconds);
}
