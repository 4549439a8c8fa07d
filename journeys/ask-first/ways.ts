import assert from 'node:assert/strict';

import { pressCheckInLink } from '../harness/check-in';
import type { Traveller } from '../harness/journey';
import { PATIENCE_MS } from '../harness/patience';
import { namesInSight, pressButton, tells, triesAgain, type Button } from './buttons';
import { flows, type Flow } from './flows';

/** What people do instead of trying again at once. */
interface Way {
  name: string;
  go: (traveller: Traveller) => Promise<unknown>;
}

const everywhere: Way[] = [
  { name: 'goes back', go: ({ world }) => world.happens('app', 'back', {}) },
  { name: 'reloads', go: ({ page }) => page.reload({ timeout: PATIENCE_MS }) },
  { name: 'looks into another trip by a link', go: traveller => pressCheckInLink(traveller, '70007') },
  {
    name: 'goes home by a link, and into the menu',
    go: async ({ world, page, press }) => {
      await world.happens('app', 'link', { url: 'https://gb.kovara.example/en/home.html' });
      await page.waitForURL(/dashboard/);
      await press('{Drawer menu button}');
      await press('Look Up a Location');
    },
  },
  {
    name: 'closes the app',
    go: async ({ world, page, open }) => {
      await page.goto('about:blank');
      // The session goes with the app. Who stays signed in is remembered beside it.
      await world.call('POST', 'session/invalidate', {});
      await open('/');
    },
  },
];

const nameOf = (button: Button): string => (typeof button === 'string' ? button : button[0]);

/** What only tells more is the same for everybody: the first flow that has it tries it for all. */
const isTriedIn = (flow: Flow, name: string): boolean =>
  !tells.has(name) || flows.find(({ buttons }) => buttons.some(button => nameOf(button) === name)) === flow;

export const waysOf = (flow: Flow): Way[] => [
  { name: 'tries again', go: traveller => assertKnown(flow, traveller) },
  ...everywhere,
  ...flow.buttons.flatMap((button, place, all) => {
    const name = nameOf(button);
    // Some stand there several times.
    const nth = all.slice(0, place).filter(other => nameOf(other) === name).length;
    if (!isTriedIn(flow, name)) return [];
    return {
      name: `presses "${name.trim()}"${nth > 0 ? ` ${nth + 1}` : ''}`,
      go: (traveller: Traveller) => pressButton(button, nth, traveller),
    };
  }),
];

/** What somebody can press, but nobody here tries, would stay unseen. */
async function assertKnown({ buttons }: Flow, traveller: Traveller): Promise<void> {
  if (buttons.length === 0) return;
  const unknown = (await namesInSight(traveller)).filter(
    found => found && ![...buttons.map(nameOf), ...triesAgain].some(name => found.startsWith(name)),
  );
  assert.deepEqual(unknown, []);
}
