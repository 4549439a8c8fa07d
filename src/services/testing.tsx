import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Config } from '@/client-library/config/config';
import { startSandbox } from '@/client-library/testing';
import { store } from '@/state/store';

export type AppSandbox = Awaited<ReturnType<typeof startAppSandbox>>;

/** A sandbox for tests of the app's own calls: they fail at the first try, and the console stays quiet. */
export async function startAppSandbox() {
  const sandbox = await startSandbox();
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
