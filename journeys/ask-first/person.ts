import { setTimeout as pause } from 'node:timers/promises';

import type { Locator } from 'playwright-core';

import type { Traveller } from '../harness/journey';
import { PATIENCE_MS } from '../harness/patience';
import { personAt } from '../harness/person';

/** What somebody does on a page, by its path. */
export type Pages = Record<string, (traveller: Traveller) => Promise<unknown>>;

/** How many steps somebody takes before they give up, and how often they try one that leads nowhere. */
const STEPS = 40;
const TRIES = 5;
/** How long they look for a button, and for what a press leads to. */
const LOOK_MS = 1500;
const PAUSE_MS = 50;

export const pathOf = ({ page }: Traveller): string => new URL(page.url()).pathname;
export const isInSight = (text: string, { page }: Traveller): Promise<boolean> =>
  page.getByText(text).filter({ visible: true }).first().isVisible();

/** Where a link can have led. */
const elsewhere: Pages = { '/checkInStart': ({ press }) => press('Close') };

/**
 * Does on each page what there is to do, until it is done. What the app says is read and closed. On pages without a
 * line in the table people go back.
 */
export async function tryUntil(
  isDone: () => Promise<boolean>,
  pages: Pages,
  traveller: Traveller,
): Promise<void> {
  const { page, world } = traveller;
  const way: string[] = [];
  let tries = 0;
  while (way.length < STEPS && tries < TRIES) {
    if (await isDone()) return;
    const before = await lookAt(traveller);
    const path = pathOf(traveller);
    const message = await findMessage(traveller);
    // It can have come in this moment.
    if (await isDone()) return;
    if (message) await message.click({ timeout: 500 }).catch(() => undefined);
    // On an empty page there is nothing to do yet: who presses what appears has read nothing of it.
    else if (before !== page.url()) {
      const act = pages[path] ?? elsewhere[path] ?? (() => world.happens('app', 'back', {}));
      page.setDefaultTimeout(LOOK_MS);
      await act({ ...traveller, ...personAt(page, LOOK_MS) }).catch(() => undefined);
      page.setDefaultTimeout(PATIENCE_MS);
    }
    const hasLedOn = await waitUntil(async () => (await isDone()) || (await lookAt(traveller)) !== before);
    if (hasLedOn) way.push(path);
    tries = hasLedOn ? 0 : tries + 1;
  }
  throw new Error(`Nothing leads on.\nThe way: ${way.join(' ')}\nIn sight: ${await lookAt(traveller)}`);
}

const closing = ['OK', 'Back to Home', 'Yes, leave check-in', 'Discard Updates', '{close icon}'];

/** What closes a message over the page, if there is one. */
async function findMessage({ page }: Traveller): Promise<Locator | undefined> {
  for (const name of closing) {
    const button = page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
    if (await button.isVisible()) return button;
  }
  return undefined;
}

/** What stands on the page, as soon as it stands still: nobody reads what moves. */
async function lookAt({ page }: Traveller): Promise<string> {
  const read = async () =>
    page.url() +
    (await page
      .locator('body')
      .innerText()
      .catch(() => ''));
  let last = await read();
  await waitUntil(async () => {
    const before = last;
    last = await read();
    return last === before;
  });
  return last;
}

export async function waitUntil(isSo: () => Promise<boolean>): Promise<boolean> {
  const end = Date.now() + LOOK_MS;
  while (Date.now() < end) {
    await pause(PAUSE_MS);
    if (await isSo()) return true;
  }
  return false;
}
