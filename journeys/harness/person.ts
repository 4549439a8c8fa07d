import { setTimeout as pause } from 'node:timers/promises';

import type { Locator, Page } from 'playwright-core';

import { PATIENCE_MS, PAUSE_MS } from './patience';

/** How long to wait for one thing before looking anew. */
const LOOK_MS = 2000;
const READING_MS = 600;

/** Somebody who uses the app: finds things by the text or label that is in sight, and waits for what comes. */
export interface Person {
  open(route: string): Promise<void>;
  /** Presses the one thing with this text or label. Where there are several, `near` names a text beside it. */
  press(what: Name, where?: Where): Promise<void>;
  /** Writes into a field, in place of what stood there. */
  type(field: Name, text: string): Promise<void>;
  /** What stands in a field. */
  read(field: Name): Promise<string>;
  /** Waits until this text, or part of one, is in sight. */
  see(what: Name): Promise<void>;
  /** Waits until nothing in sight has this text. */
  dontSee(what: Name): Promise<void>;
}

/** How long after each tap of a journey comes a second one, at the same place. Usually none does. */
export const DOUBLE_TAPS = 'DOUBLE_TAPS';
const secondTapMs = Number(process.env[DOUBLE_TAPS]);

type Name = string | RegExp;
type Where = { near?: Name };

/** Of a person with little patience, what does not come soon fails soon. */
export function personAt(page: Page, patience = PATIENCE_MS): Person {
  const thing = (name: Name, exact: boolean) =>
    page.getByText(name, { exact }).or(page.getByLabel(name, { exact })).filter({ visible: true });

  /**
   * Waits until a thing can be pressed. The browser holds on to the first one it finds, also when that goes with its page
   * and the next page has another of that name. So this looks anew from time to time, as a person would.
   */
  async function reach(found: Locator): Promise<Locator> {
    const deadline = Date.now() + patience;
    for (;;) {
      try {
        await found.click({ trial: true, timeout: Math.min(LOOK_MS, patience) });
        return found;
      } catch (error) {
        if (Date.now() > deadline) throw error;
        await pause(PAUSE_MS);
      }
    }
  }

  const field = (name: Name) =>
    page
      .getByLabel(name, { exact: true })
      .or(page.getByPlaceholder(name, { exact: true }))
      .and(page.locator('input, textarea'))
      .filter({ visible: true });

  async function expect(wish: string, wait: Promise<unknown>): Promise<void> {
    try {
      await wait;
    } catch (error) {
      const inSight = await page
        .locator('body')
        .innerText({ timeout: 1000 })
        .catch(() => '');
      const text = `Could not ${wish}: ${reason(error as Error)}\nIn sight:\n${indent(inSight)}`;
      throw new Error(text, { cause: error });
    }
  }

  const smallestBox = (...contents: Locator[]) =>
    contents.reduce((boxes, has) => boxes.filter({ has }), page.locator('div')).last();

  return {
    // The page can be used before the browser has fetched all that it may need later.
    open: async route => void (await page.goto(route, { waitUntil: 'domcontentloaded' })),
    press: (what, { near } = {}) => {
      const found = thing(what, true);
      // A button and the text in it are one thing: the inner one counts.
      const innermost = found.filter({ hasNot: page.locator('*').and(found) });
      const place = near === undefined ? page.locator('body') : smallestBox(thing(near, false), found);
      return expect(
        `press ${what}`,
        reach(place.locator(innermost)).then(button =>
          secondTapMs ? tapTwice(button, secondTapMs) : button.click(),
        ),
      );
    },
    type: (name, text) =>
      expect(
        `type into ${name}`,
        reach(field(name)).then(found => found.fill(text)),
      ),
    read: async name => field(name).inputValue(),
    see: what => expect(`see ${what}`, thing(what, false).first().waitFor()),
    dontSee: what => expect(`see ${what} go`, thing(what, false).first().waitFor({ state: 'hidden' })),
  };
}

/** Touches a thing, and soon after that the same place once more or one below it, whatever is there by now. */
export async function tapTwice(thing: Locator, pauseMs: number, below = 0): Promise<void> {
  await thing.waitFor();
  // Nobody has read what has come up any sooner, and a tap before that would still belong to the last two.
  await pause(READING_MS);
  await thing.scrollIntoViewIfNeeded();
  // Of a link that goes on in the next line the first one: the middle of both can lie beside it.
  const [x, y] = await thing.evaluate(element => {
    const [line = element.getBoundingClientRect()] = element.getClientRects();
    return [line.x + line.width / 2, line.y + line.height / 2] as const;
  });
  const tap = (down: number) => thing.page().touchscreen.tap(x, y + down);
  // A finger doesn't wait until the page has answered the first tap.
  await Promise.all([tap(0), pause(pauseMs).then(() => tap(below))]);
}

/** What a person needs of the browser's long answer. */
function reason({ message }: Error): string {
  const [, times] = /resolved to (\d+) elements/.exec(message) ?? [];
  if (times) return `it is there ${times} times. Name a text near it.`;
  const obstacle = message
    .split('\n')
    .findLast(line => /intercepts|not enabled|not stable|outside/.test(line));
  return obstacle?.trim() ?? 'it is not there.';
}

function indent(text: string): string {
  return text.replace(/^/gm, '  ');
}
