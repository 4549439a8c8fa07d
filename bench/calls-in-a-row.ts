import { knowsTheApp } from '../journeys/harness/earlier-use';
import type { Traveller } from '../journeys/harness/journey';
import { personAt } from '../journeys/harness/person';
import { worldOf } from '../journeys/harness/world';
import { targetOf } from '../sandbox/core/routes';
import { onFreshPhone } from './openings';

/** So long that nobody finishes a page's other calls by being slow. */
const DELAY_MS = 3000;

/** Times of the page's own clock. */
interface Call {
  name: string;
  start: number;
  end: number;
}

/**
 * How many calls people wait for one after the other, with each call of the app some seconds late. Calls at the same time count
 * as one, and those that are still under way at the next press as none. So a busy machine counts the same.
 */
export const countCallsInARow = (
  build: string,
  prepare: (traveller: Traveller) => Promise<unknown>,
  walk: (traveller: Traveller) => Promise<unknown>,
): Promise<number> =>
  onFreshPhone(build, async page => {
    const traveller: Traveller = { ...personAt(page), world: worldOf(page), page };
    // Texts, because the bundler of this script adds helpers to functions that the page doesn't have.
    await page.addInitScript(`
      performance.setResourceTimingBufferSize(10000);
      presses = [0];
      addEventListener('click', () => presses.push(performance.now()), true);`);
    await knowsTheApp(traveller);
    await prepare(traveller);
    for (const method of ['GET', 'POST']) {
      await traveller.world.plan({ method, path: '*', delayMs: DELAY_MS, times: 1000 });
    }
    // On an open page only what follows the first press counts. Another page begins anew.
    await page.evaluate('presses = []');
    await walk(traveller);

    const [presses, calls] = await page.evaluate<[number[], Call[]]>(`[
      [...presses, performance.now()],
      performance.getEntriesByType('resource').map(({ name, startTime, responseEnd }) =>
        ({ name, start: startTime, end: responseEnd })),
    ]`);
    const own = calls.filter(({ name }) => targetOf(new URL(name).pathname));
    return presses
      .slice(1)
      .map((end, index) => longestRow(own, presses[index] ?? 0, end))
      .reduce((total, count) => total + count, 0);
  });

/** Of the calls between two moments, the most that came one after the other. */
function longestRow(calls: readonly Call[], from: number, to: number): number {
  let count = 0;
  let last = from;
  for (const { start, end } of calls.toSorted((one, other) => one.end - other.end)) {
    if (start < last || end > to) continue;
    count += 1;
    last = end;
  }
  return count;
}
