/*
 * Runs the phone's bundle as a launched app against a served sandbox and checks what the app
 * shows, reads out and calls. The set-up must finish first, because launching needs the compiled
 * script and the server's origin from it. A test usually launches, opens and then waits for a
 * text; the arrival test runs a task without opening. Launched apps are gathered in one list and
 * closed ahead of the server.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { after, before, describe, test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import { Script } from 'node:vm';

import { createSandbox } from '../sandbox';
import { serve } from '../sandbox/testing';
import { buildCode, compile } from './bundle';
import { readExpoModules, readStartPackages } from './expo-modules';
import { launch, type Disk, type RunningApp } from './launch';
import { connectTo } from './network';

/** Ten o'clock on a day to come. */
const inDays = (days: number) =>
  `${new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)}T10:00`;

/** Nothing welcomes them, and no offer covers the dashboard. */
const knowsTheApp = (): Disk => {
  // Each call builds new maps, so a test may add entries to its own disk without another test
  // finding them.
  const seen = ['hasOnboarded', 'hasShownWeekendSpecialModal'];
  return new Map([['kapp', new Map(seen.map(name => [name, 'true']))]]);
};

describe('the code of the phone', () => {
  const expoModules = readExpoModules();
  let file: string;
  let code: Script;
  let server: Awaited<ReturnType<typeof serve>>;
  const running: RunningApp[] = [];
  // The default for send is worked out at the call, when the server is already up; passing another
  // one lets a test fail chosen requests.
  const start = (disk?: Disk, link?: string, send = connectTo(server.origin)) => {
    const app = launch({ code, expoModules, disk, link, send });
    running.push(app);
    return app;
  };

  before(async () => {
    server = await serve(createSandbox({}));
    file = await buildCode(join(__dirname, '../.cache/android'));
    code = new Script(readFileSync(file, 'utf8'), { filename: 'app.js' });
  });
  after(() => {
    running.forEach(app => app.close());
    server.close();
  });

  test('is understood by the engine', () => compile(file));

  test('welcomes somebody new', async () => {
    const app = start();
    app.open();
    await app.until(({ text }) => text.includes('Continue as Guest'));
    assert.deepEqual(app.failures, []);
  });

  test('lets the second of two taps press nothing that has come under the finger since', async () => {
    const app = start();
    app.open();
    await app.until(({ text }) => text.includes('Continue as Guest'));
    app.tap('Continue as Guest');
    await app.until(({ text }) => text.includes('SIGN IN'));
    app.tap('SIGN IN', 250);
    // Waiting for a text to be absent can succeed at once, so the pause gives a wrongly accepted
    // tap time to bring up the page before the check.
    await pause(500);
    await app.until(({ text }) => !text.includes('Forgot?'));
    app.tap('SIGN IN', 750);
    await app.until(({ text }) => text.includes('Forgot?'));
    assert.deepEqual(app.failures, []);
  });

  test('leaves a swipe to the list, and takes it for no tap', async () => {
    const app = start();
    app.open();
    await app.until(({ text }) => text.includes('Continue as Guest'));
    app.tap('Continue as Guest');
    await app.until(({ text }) => text.includes('SIGN IN'));
    assert.equal(app.swipe('SIGN IN', 250), true);
    // Had the swipe been counted as a tap, this one could be dropped as the second of two, like
    // the tap with 250 in the test above.
    app.tap('SIGN IN', 300);
    await app.until(({ text }) => text.includes('Forgot?'));
    assert.deepEqual(app.failures, []);
  });

  test('counts the tap after one that only stopped a list', async () => {
    const app = start();
    app.open();
    await app.until(({ text }) => text.includes('Continue as Guest'));
    app.tap('Continue as Guest');
    await app.until(({ text }) => text.includes('SIGN IN'));
    app.settle('SIGN IN');
    app.tap('SIGN IN', 750);
    await pause(500);
    await app.until(({ text }) => !text.includes('Forgot?'));
    // After a tap that counted, 250 is too little; it is enough here because the tap before only
    // stopped the list.
    app.tap('SIGN IN', 250);
    await app.until(({ text }) => text.includes('Forgot?'));
    assert.deepEqual(app.failures, []);
  });

  test('brings who knows the app to the dashboard, and reads nothing twice', async () => {
    const app = start(knowsTheApp());
    app.open();
    await app.until(({ text }) => text.includes('Start a Reservation'));
    // A Set keeps the first of equal entries in their order, so the two lists differ exactly when
    // some stop occurs twice.
    assert.deepEqual(app.stops(), [...new Set(app.stops())]);
    assert.deepEqual(app.failures, []);
  });

  test('opens a page with fields for a link, and reads its title', async () => {
    const app = start(knowsTheApp(), 'https://gb.kovara.example/en/account.html');
    app.open();
    await app.until(({ text }) => text.includes('Forgot?'));
    await app.until(() => app.heard() === 'Sign In');
    assert.deepEqual(app.failures, []);
  });

  test('sends a call once that ran out of time', async () => {
    const network = connectTo(server.origin);
    const late: string[] = [];
    const app = start(knowsTheApp(), undefined, async request => {
      // Only the version request fails; the rest reach the sandbox, so the dashboard can still
      // appear. A second entry in the list would mean another attempt.
      if (!request.url.includes('versionOnly')) return network(request);
      late.push(request.url);
      throw new Error('timeout');
    });
    app.open();
    await app.until(({ text }) => text.includes('Start a Reservation'));
    assert.equal(late.length, 1);
  });

  test('reads each car of the list once, and one button for its details', async () => {
    const search = {
      id: '1001',
      name: 'Northport Airport',
      address: {},
      pickupDate: inDays(30),
      returnDate: inDays(33),
      searchActivityType: 'search',
    };
    const disk = knowsTheApp();
    disk.get('kapp')?.set('recentSearches', JSON.stringify([search]));
    const app = start(disk);
    app.open();
    await app.press('Northport Airport');
    await app.press('Continue');
    const isCar = (stop: string) => stop.startsWith('{Vehicle type is');
    await app.until(() => app.stops().filter(isCar).length === 7);

    const stops = app.stops();
    // The slice ends with the stop right after the last car, as its end is exclusive. With cars at
    // 4, 6 and so on to 16 it is slice(4, 18): fourteen stops, cars at the even places.
    const list = stops.slice(stops.findIndex(isCar), stops.findLastIndex(isCar) + 2);
    assert.deepEqual(
      list.map(isCar),
      Array.from({ length: 14 }, (_, place) => place % 2 === 0),
      list.join('\n'),
    );
    assert.deepEqual(app.failures, []);
  });

  test('tells of the arrival at a branch while the app is closed', async () => {
    const area = {
      id: 'arrival_1',
      title: 'Welcome to Chicago',
      description: 'Your car',
      actionName: 'Open',
    };
    const app = start(new Map([['geofences', new Map([['areas', JSON.stringify([area])]])]]));
    app.runTask('branch_areas', { eventType: 1, region: { identifier: area.id, state: 1 } });
    // The notice is looked for only once the task has reported its end, since earlier the call
    // might not be there.
    await app.until(() => app.calls.some(({ name }) => name === 'ExpoTaskManager.notifyTaskFinishedAsync'));

    const notices = app.calls.filter(({ name }) => name.startsWith('ExpoNotificationScheduler.schedule'));
    assert.deepEqual(
      notices.map(({ values: [id, content] }) => [id, (content as { title: string }).title]),
      [[area.id, area.title]],
    );
    assert.deepEqual(app.failures, []);
  });
});

// Android's build would leave it out without a word.
test('native code of our own is found', () => {
  const packages = readStartPackages().filter(name => name.startsWith('com.kovara.'));
  // The whole list is compared in order, so a further package under this prefix has to be entered
  // here too.
  assert.deepEqual(packages, [
    'com.kovara.links.PlatformLinksPackage',
    'com.kovara.network.PlatformNetworkPackage',
  ]);
});
