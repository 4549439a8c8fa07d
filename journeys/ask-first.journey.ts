import assert from 'node:assert/strict';

import { flows, type Flow } from './ask-first/flows';
import { isInSight, tryUntil } from './ask-first/person';
import { waysOf } from './ask-first/ways';
import { keep, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** The app logs what fails. */
const failures = { expectedErrors: /Request Errors|ERR_EMPTY_RESPONSE|Failed to load resource|Error/ };

/** So long a change waits for its answer, that the next one can be planned. */
const PLANNING_MS = 500;

/** Goes on to where something changes at the server, and hears neither that nor what it says when it is asked. */
async function hearNothing(flow: Flow, traveller: Traveller): Promise<void> {
  const { world, page, open } = traveller;
  if (flow.member) await world.signIn(`${flow.member}@example.com`);
  await knowsTheApp(traveller);
  // Nobody is asked to join after a first booking.
  await keep(traveller, 'firstUnauthReservation', { showModal: false });
  await flow.keep?.(traveller);

  await world.plan({ path: flow.change, apply: true, drop: true, delayMs: PLANNING_MS });
  let isSent = false;
  // The line is cut for the question after the change, once that is on its way. A route would slow down all files.
  page.on('request', async request => {
    if (isSent || !new URL(request.url()).pathname.endsWith(flow.change)) return;
    isSent = true;
    await world.plan({ method: 'GET', path: flow.question, drop: true, times: 9 });
  });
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
