import assert from 'node:assert/strict';

import type { Route } from 'playwright-core';

import { flows, type Flow } from './ask-first/flows';
import { isInSight, tryUntil } from './ask-first/person';
import { waysOf } from './ask-first/ways';
import { keep, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { meetFirst } from './harness/patience';

/** The app logs what fails. */
const failures = { expectedErrors: /Request Errors|ERR_EMPTY_RESPONSE|Failed to load resource|Error/ };

/** Goes on to where something changes at the server, and hears neither that nor what it says when it is asked. */
async function hearNothing(flow: Flow, traveller: Traveller): Promise<void> {
  const { world, page, open } = traveller;
  if (flow.member) await world.signIn(`${flow.member}@example.com`);
  await knowsTheApp(traveller);
  // Nobody is asked to join after a first booking.
  await keep(traveller, 'firstUnauthReservation', { showModal: false });
  await flow.keep?.(traveller);

  await world.plan({ path: flow.change, apply: true, drop: true });
  let isSent = false;
  const isChange = ({ pathname }: URL) => pathname.endsWith(flow.change);
  // The change leaves the phone only once the line is cut for the question after it.
  const cutLine = async (route: Route) => {
    await world.plan({ method: 'GET', path: flow.question, drop: true, times: 9 });
    isSent = true;
    await route.continue();
  };
  await meetFirst(page, isChange, cutLine);
  await open(flow.opens);
  await tryUntil(async () => isSent, flow.pages(false), traveller);
  const understood = page.getByRole('button', { name: 'OK' }).filter({ visible: true });
  await understood.waitFor();
  await world.dropPlans();
  await understood.click();
}

for (const flow of flows) {
  for (const way of waysOf(flow)) {
    journey(`${flow.name}, hears nothing, and ${way.name}`, failures, async traveller => {
      const { world, see } = traveller;
      await hearNothing(flow, traveller);
      await way.go(traveller);
      const [text = '', ...after] = flow.member ? [] : (flow.lost ?? []);
      const isLost = async () => after.includes(way.name) && isInSight(text, traveller);
      await tryUntil(async () => (await isLost()) || flow.isDone(traveller), flow.pages(true), traveller);

      const held = flow.held(await world.state());
      assert.equal(held.length, flow.count ?? 1, `The server holds ${JSON.stringify(held)}`);
      if (await isLost()) return;
      for (const text of held.flat()) await see(text);
    });
  }
}
