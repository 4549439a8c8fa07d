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
