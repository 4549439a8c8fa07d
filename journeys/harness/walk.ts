import { writeFile } from 'node:fs/promises';

import type { Browser, ConsoleMessage, Page } from 'playwright-core';

import type { Circumstances, Journey } from './journey';
import { PATIENCE_MS } from './patience';
import { personAt } from './person';
import { worldOf } from './world';

const LONGEST_JOURNEY_MS = 240_000;

/** When every journey begins. Otherwise what is due soon would depend on the hour at which the tests run. */
const START = '2026-06-10T08:00:00Z';

/** Whoever leaves a screen early cancels its calls. The app logs that, but nothing is wrong. */
const cancelledCall = /"ERR_CANCELED"/;

/**
 * Walks a journey on a fresh phone. Tells what went wrong, if anything, and keeps a picture of the page then, with what the
 * app had sent and heard.
 */
export async function walk(
  { circumstances, walk }: Journey,
  browser: Browser,
  origin: string,
  picture: string,
): Promise<string | undefined> {
  const { context, page, world, errors } = await freshPhone(browser, origin, circumstances);
  try {
    await inTime(walk({ ...personAt(page), world, page }));
    if (errors.length > 0) throw new Error('There were errors in the console.');
    return undefined;
  } catch (error) {
    await page.screenshot({ path: picture }).catch(() => undefined);
    const log = picture.replace(/png$/, 'json');
    await world
      .log()
      .then(entries => writeFile(log, JSON.stringify(entries, null, 2)))
      .catch(() => undefined);
    return [inShort(error as Error), ...errors, `Picture: ${picture}`, `Log: ${log}`].join('\n');
  } finally {
    await context.close();
  }
}

const offerSeen = { name: 'kapp:hasShownWeekendSpecialModal', value: 'true' };

/** A phone on which the app was hardly ever opened, with a world of its own, and the errors of its console. */
export async function freshPhone(browser: Browser, origin: string, circumstances: Circumstances) {
  const { dark, german, largeText, offline = false, newcomer, expectedErrors } = circumstances;
  const colorScheme = dark ? 'dark' : 'light';
  const context = await browser.newContext({
    baseURL: origin,
    viewport: { width: 412, height: 915 },
    locale: german ? 'de-DE' : 'en-GB',
    timezoneId: circumstances.timeZone ?? 'Europe/London',
    colorScheme,
    hasTouch: true,
    storageState: { cookies: [], origins: [{ origin, localStorage: newcomer ? [] : [offerSeen] }] },
  });
  context.setDefaultTimeout(PATIENCE_MS);
  const page = await context.newPage();
  await drawPhoneBars(page);

  const errors: string[] = [];
  const note = (text: string) => {
    if (!cancelledCall.test(text) && !expectedErrors?.test(text)) errors.push(text);
  };
  page.on('pageerror', error => note(error.stack ?? error.message));
  page.on('console', message => {
    if (message.type() === 'error') note(describe(message));
  });

  const world = worldOf(page);
  await world.phone({
    now: START,
    app: { colorScheme, fontScale: largeText ? 2 : 1 },
    network: { isConnected: !offline, isInternetReachable: !offline },
  });
  return { context, page, world, errors };
}

/** Heights of the status bar, and of the bar with the three buttons. */
export const PHONE_BARS = { top: 40, bottom: 48 };

const barsDrawn = `
  html::before, html::after {
    position: fixed; z-index: 9999; left: 0; right: 0; pointer-events: none;
    background: rgb(128 128 128 / 30%); color: black; text-align: center; white-space: pre;
  }
  html::before { top: 0; height: ${PHONE_BARS.top}px; content: ''; }
  html::after { bottom: 0; font: 20px/${PHONE_BARS.bottom}px sans-serif; content: '◁          ○          □'; }
`;

/** The phone's own bars, which a browser lacks. The app reaches below them, but nothing to press or to read may. */
async function drawPhoneBars(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: PHONE_BARS });
  await page.addInitScript(css => {
    if (window !== window.top) return;
    const style = document.createElement('style');
    style.textContent = css;
    document.addEventListener('DOMContentLoaded', () => document.head.append(style));
  }, barsDrawn);
}

async function inTime(walk: Promise<void>): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The journey took too long.')), LONGEST_JOURNEY_MS);
  });
  await Promise.race([walk, end]).finally(() => clearTimeout(timer));
}

/** The message and the journey's own lines. */
function inShort({ message, stack = '' }: Error): string {
  return [message, ...stack.split('\n').filter(line => line.includes('.journey.ts'))].join('\n');
}

/** With its place, which is all that tells what a missing file is. */
function describe(message: ConsoleMessage): string {
  return `${message.text()} (${message.location().url})`;
}
