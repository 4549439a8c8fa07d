import { AsyncLocalStorage } from 'node:async_hooks';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Config } from '@/client-library/config/config';
import { startSandbox } from '@/client-library/testing';
import { httpClient } from '@/client-library/request/http-client';
import { store } from '@/state/store';
import { isForGood, matters, meet, type Effect, type Matter } from './effect';
import * as road from './request';

/** What a call has said of itself. It travels with the call to the sandbox's log. */
const said = new AsyncLocalStorage<Effect>();
const { performAppRequest } = road;
jest
  .spyOn(road, 'performAppRequest')
  .mockImplementation((...call: Parameters<typeof performAppRequest>) =>
    said.run(call[0], () => performAppRequest(...call)),
  );
httpClient.interceptors.request.use(request => {
  request.headers.set('said', said.getStore());
  return request;
});

/** What the server keeps for good. */
const kept = ['reservations', 'rentals', 'members'];

/** Where the sandbox keeps what only one matter may change. */
const homes: Partial<Record<string, Matter>> = {
  reservations: 'booking',
  'session.reservation': 'booking',
  'session.checkIn': 'booking',
  rentals: 'rental',
  'session.rental': 'rental',
};

function mayChange(word: Effect, part: string): boolean {
  if (word.startsWith('reads') || (kept.includes(part) && !isForGood(word))) return false;
  // The rentals that were found stand beside the open one.
  if (word === 'looks up' && part === 'session.rental') return true;
  return !homes[part] || meet(matters[word], homes[part]);
}

/** The sandbox knows what each call has changed, and that has to be what the call said. */
afterEach(async () => {
  const wrong = ((await running?.log()) ?? []).flatMap(({ kind, headers, path, changed = [] }) => {
    // Tests make some calls by themselves, and the road makes up for a sign-out on the way of any call.
    if (kind !== 'api' || !headers.said || path === 'profile/logout' || path === 'session/invalidate')
      return [];
    const word = headers.said as Effect;
    const others = changed.filter(part => !mayChange(word, part));
    return others.map(part => `${path} says "${word}", but changes ${part}`);
  });
  expect(wrong).toEqual([]);
});
let running: Awaited<ReturnType<typeof startSandbox>> | undefined;

export type AppSandbox = Awaited<ReturnType<typeof startAppSandbox>>;

/** A sandbox for tests of the app's own calls: they fail at the first try, and the console stays quiet. */
export async function startAppSandbox() {
  const sandbox = await startSandbox();
  running = sandbox;
  for (const level of ['log', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => void lines.push(parts.join(' ')));
  }
  const reset = (config: Partial<Config> = {}) =>
    sandbox.reset({ HTTP_ENABLE_RETRY: false, ERROR_HANDLING_AVOID_STATUS_CALL: true, ...config });
  reset();
  return { ...sandbox, reset };
}

const lines: string[] = [];
/** All that the app has logged since the start. */
export const logged = (): string => lines.join('\n');

/** Lets hooks read the store. */
export const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

const dayIn = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** What a booking begins with: three days in a month from now. */
export const sampleTrip = {
  pickup_location_id: '1001',
  return_location_id: '1001',
  pickup_time: `${dayIn(30)}T10:00`,
  return_time: `${dayIn(33)}T10:00`,
  one_way_rental: false,
  renter_age: 30,
};
