import assert from 'node:assert/strict';

import type { LogEntry } from '../sandbox/core/log';
import { knowsTheApp } from './harness/earlier-use';
import { journey } from './harness/journey';

const watchers = ['webAnalytics', 'appAnalytics', 'crashReports', 'replay'];

/** That they have to stop. */
const stops = ['collection', 'pause'];

/** Whether an outside service hears of what the user does. */
const isTold = (entry: LogEntry) =>
  entry.kind === 'platform' && watchers.includes(entry.facility) && !stops.includes(entry.call);

journey(
  'whoever refuses consent in the middle of a session is watched no more',
  async ({ open, see, press, page, world }) => {
    await knowsTheApp({ page });
    await open('/dashboard');
    await see('SIGN IN');
    await world.asked('webAnalytics', 'state', { name: 'homepage' });
    await world.asked('replay', 'page');

    // From now on a survey is due. It comes last of all that a new page brings about.
    await world.phone({ surveys: { passed: ['S1'] } });
    const refused = page.waitForEvent('console', line => line.text().includes('C0003 changed to denied'));
    await world.happens('consent', 'change', { category: 'C0003', status: 0 });
    await refused;
    await world.asked('crashReports', 'collection', { on: false });
    await world.asked('replay', 'pause');
    const toldBefore = (await world.log()).filter(isTold);

    await press('SIGN IN');
    await see('Forgotten?');
    await world.asked('surveys', 'display');
    assert.deepEqual((await world.log()).filter(isTold), toldBefore);
  },
);
