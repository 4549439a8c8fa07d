import type { Locator, Page } from 'playwright-core';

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

type Name = string | RegExp;
type Where = { near?: Name };

export function personAt(page: Page): Person {
  const thing = (name: Name, exact: boolean) =>
    page.getByText(name, { exact }).or(page.getByLabel(name, { exact })).filter({ visible: true });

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
      return expect(`press ${what}`, place.locator(innermost).click());
    },
    type: (name, text) => expect(`type into ${name}`, field(name).fill(text)),
    read: async name => field(name).inputValue(),
    see: what => expect(`see ${what}`, thing(what, false).first().waitFor()),
    dontSee: what => expect(`see ${what} go`, thing(what, false).first().waitFor({ state: 'hidden' })),
  };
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
