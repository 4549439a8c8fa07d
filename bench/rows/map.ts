/*
 * Counts late frames on the map of the app's own build, while it is full of pins.
 */
import type { Page } from 'playwright-core';

import { worldOf } from '../../journeys/harness/world';
import { getBuilds } from '../builds';
import { countLateFrames } from '../late-frames';
import { MANY, manyBranches } from '../many-branches';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: `late frames of a map with ${MANY} pins, at a quarter speed`,
    unit: '%',
    goal: 5,
    measure: async () => countLateFrames((await getBuilds()).own, { open: openMap, y: 400 }),
  },
];

/** Each search finds as many branches. */
async function openMap(page: Page): Promise<void> {
  // Has to come before the map opens, or its first search could go out with no such answer
  // planned.
  await worldOf(page).plan({ method: 'GET', path: 'spatial/*', body: { result: manyBranches() }, times: 99 });
  await page.goto('/map?title=Britain&type=cityOrCountry&latitude=50.1&longitude=0.1');
  // The test IDs count from 0, so the last of 500 pins would be 499.
  await page.getByTestId(String(MANY - 1)).waitFor();
  // The map moves until all pins are in sight.
  await page.waitForTimeout(1000);
}
