/** @jest-environment node */
import { createSandbox } from '../../sandbox';
import { SAMPLE_PASSWORD } from '../../sandbox/data/people';
import { serve } from '../../sandbox/testing';

let server: Awaited<ReturnType<typeof serve>>;
beforeAll(async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  server = await serve(createSandbox());
  process.env.EXPO_PUBLIC_SANDBOX_ORIGIN = server.origin;
});
afterAll(() => {
  delete process.env.EXPO_PUBLIC_SANDBOX_ORIGIN;
  server.close();
});

/** Lives one life of the app's process. Only what the phone stores outlives it. */
async function start(
  live: (app: Awaited<ReturnType<typeof load>>) => Promise<void>,
  hasNetwork = true,
): Promise<void> {
  await jest.isolateModulesAsync(async () => {
    const app = await load();
    try {
      if (!hasNetwork) app.setNetwork(false);
      await app.autoLogin(false);
      await live(app);
    } finally {
      app.stopTimer();
    }
  });
}

async function load() {
  await import('@/state/store');
  const { CONFIG } = await import('@/client-library/config/config');
  const { _stopTimer: stopTimer } = (await import('@/client-library/request/session-timer')).Timeout;
  const { TOVO_ORIGIN_URL: origin } = CONFIG;
  const { globalState } = await import('@/state/global-store');
  const { key } = await import('@/state/selecting');
  return {
    ...(await import('./session')),
    ...(await import('./calls/session')),
    stopTimer,
    setNetwork: (isThere: boolean) =>
      void Object.assign(CONFIG, {
        TOVO_ORIGIN_URL: isThere ? origin : 'http://localhost:1/',
        ERROR_HANDLING_AVOID_STATUS_CALL: true,
      }),
    isSignedIn: () => globalState().getIn(key('nuvi.session.tovo.logged_in')) === true,
  };
}

test('A member stays signed in over a restart, and signed out also when the server could not be told', async () => {
  await start(async app => {
    expect(app.isSignedIn()).toBe(false);
    await app.loginService({ username: 'K1', password: SAMPLE_PASSWORD, remember_credentials: true });
    expect(app.isSignedIn()).toBe(true);
  });
  await start(async app => {
    expect(app.isSignedIn()).toBe(true);
    app.setNetwork(false);
    await app.handleSignOut();
    expect(app.isSignedIn()).toBe(false);
  });
  await start(async app => expect(app.isSignedIn()).toBe(false));
  // The server has heard of it by now.
  await start(async app => expect(app.isSignedIn()).toBe(false));
  // Each start loads the app's modules anew, which takes long on a busy machine.
}, 30_000);

test.each([
  ['signs out who did not choose to stay', false],
  ['keeps who has signed in meanwhile', true],
])(
  'After a start without a network, the next check %s',
  async (_, signsIn) => {
    const credentials = { username: 'K1', password: SAMPLE_PASSWORD, remember_credentials: false };
    await start(async app => void (await app.loginService(credentials)));
    await start(async app => {
      app.setNetwork(true);
      if (signsIn) await app.loginService(credentials);
      await app.autoLogin(true);
      expect(app.isSignedIn()).toBe(signsIn);
    }, false);
  },
  30_000,
);
