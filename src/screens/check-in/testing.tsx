import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { startSandbox } from '@/client-library/testing';
import { fetchCheckin } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import {
  selectCheckInDriverInfo,
  selectCheckInTicketObject,
  selectEstimatedDrawerData,
} from '@/state/selectors/check-in-session';
import { store } from '@/state/store';

/** For programs that check in at the sandbox with the hooks of the screens. */
export async function startCheckIns() {
  const sandbox = await startSandbox();
  for (const level of ['log', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => void lines.push(parts.join(' ')));
  }
  const reset = () => sandbox.reset({ HTTP_ENABLE_RETRY: false, ERROR_HANDLING_AVOID_STATUS_CALL: true });
  reset();
  return { ...sandbox, reset };
}

const lines: string[] = [];
/** All that the app has logged since the start. */
export const logged = (): string => lines.join('\n');

export type CheckIns = Awaited<ReturnType<typeof startCheckIns>>;

export const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

export const open = (confirmation_number: string) =>
  fetchCheckin({ confirmation_number, first_name: 'Ann', last_name: 'Lee' });

/** What the renter sees and agrees to, or what the server has. */
export function summary(): string {
  const state = globalState();
  const { extrasProductList, protectionProductsList, estimatedTotalAmount } =
    selectEstimatedDrawerData(state);
  const codes = [...extrasProductList, ...protectionProductsList].map(({ code }) => code).toSorted();
  const { email } = selectCheckInDriverInfo(state)?.contact_profile ?? {};
  const number = selectCheckInTicketObject(state)?.confirmation_number;
  return [number, ...codes, estimatedTotalAmount, email].join(' ');
}
