/*
 * Checks how replay recording starts, pauses and resumes, loading the module under test anew
 * before each test because it remembers whether it has started. The platform service, consent and
 * surveys are mocks. The mocked `onReplaySession` passes its listener to `tellSession`, so a test
 * decides when a session is reported, and fake timers let the wait pass at once.
 */
import * as service from '@/platform/replay';
import type { ReplaySession } from '@/platform/replay';
import { hasAllowedDataCollection } from './consent';
import type * as Replay from './session-replay';
import { updateQualtricsParameter } from './surveys';

jest.mock('@/platform/replay');
jest.mock('./consent');
jest.mock('./surveys');

const session = { cookie: 'c', user: 'u', url: 'https://replay/c' };
let replay: typeof Replay;
let tellSession: (session: ReplaySession) => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(hasAllowedDataCollection).mockReturnValue(true);
  jest.mocked(service.onReplaySession).mockImplementation(listener => {
    tellSession = listener;
  });
  // Once started, the service runs as long as the app.
  jest.isolateModules(() => {
    // The isolated registry would otherwise build mocks of its own; these hand it the outer ones,
    // whose stubs are set and whose calls are checked here.
    jest.doMock('@/platform/replay', () => service);
    jest.doMock('./consent', () => ({ hasAllowedDataCollection }));
    jest.doMock('./surveys', () => ({ updateQualtricsParameter }));
    replay = require('./session-replay') as typeof Replay;
  });
});
afterEach(() => jest.useRealTimers());

async function start() {
  const starting = replay.initSessionReplayManager();
  // Lets the awaited `startReplay` settle, so that the listener is registered before `tellSession`
  // is called.
  await Promise.resolve();
  tellSession(session);
  await starting;
}

test('tells of the session once there is one', async () => {
  await start();
  replay.sendNewPageName('dashboard');
  expect(replay.getReplayURL()).toBe(session.url);
  expect(updateQualtricsParameter).toHaveBeenCalledWith('__js_QMSESSIONINT', 'c');
  expect(service.sendReplayPage).toHaveBeenCalledWith('dashboard');
});

test('waits three seconds at most, and takes a later session all the same', async () => {
  let isWaiting = true;
  const start = async () => {
    await replay.initSessionReplayManager();
    isWaiting = false;
  };
  void start();
  await jest.advanceTimersByTimeAsync(2999);
  expect(isWaiting).toBe(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(isWaiting).toBe(false);
  // Tracking counts as started by now, so the empty address means only that no session was told.
  expect(replay.getReplayURL()).toBe('');
  tellSession(session);
  expect(replay.getReplayURL()).toBe(session.url);
});

test('a refusal never starts the service, it only pauses it', async () => {
  jest.mocked(hasAllowedDataCollection).mockReturnValue(false);
  await replay.initSessionReplayManager();
  // Nothing was initialized, so this refusal has nothing to pause.
  await replay.updateDataTrackingStatusForReplayManager(false);
  expect(service.startReplay).not.toHaveBeenCalled();
  expect(service.pauseReplay).not.toHaveBeenCalled();

  jest.mocked(hasAllowedDataCollection).mockReturnValue(true);
  await start();
  await replay.updateDataTrackingStatusForReplayManager(false);
  expect(service.pauseReplay).toHaveBeenCalledTimes(1);
  expect(replay.getReplayURL()).toBe('');
  expect(updateQualtricsParameter).toHaveBeenLastCalledWith('__js_QMUSERINT', '');

  const resuming = replay.updateDataTrackingStatusForReplayManager(true);
  // Without this step the listener of the earlier wait would be called, and the new wait would
  // never end under fake timers.
  await Promise.resolve();
  tellSession({ ...session, url: 'https://replay/d' });
  await resuming;
  expect(service.resumeReplay).toHaveBeenCalledTimes(1);
  expect(replay.getReplayURL()).toBe('https://replay/d');
});
