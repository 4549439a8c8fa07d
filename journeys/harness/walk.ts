import type { Browser, ConsoleMessage } from 'playwright-core';

import type { Circumstances, Journey } from './journey';
import { PATIENCE_MS } from './patience';
import { personAt } from './person';
import { worldOf } from './world';

const LONGEST_JOURNEY_MS = 240_000;

/** When every journey begins. Otherwise what is due soon would depend on the hour at which the tests run. */
const START = '2026-06-10T08:00:00Z';

/** Whoever leaves a screen early cancels its calls. The app logs that, but nothing is wrong. */
const cancelledCall = /"ERR_CANCELED"/;

/** Walks a journey on a fresh phone. Tells what went wrong, if anything, and keeps a picture of the page then. */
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
    return [inShort(error as Error), ...errors, `Picture: ${picture}`].join('\n');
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
