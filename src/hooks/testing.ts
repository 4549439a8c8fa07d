import { act, renderHook } from '@testing-library/react-native';

import type { PlannedAnswer, startSandbox } from '@/client-library/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useCallUnderLoader, type CallUnderLoader, type LoaderHost } from './useCallUnderLoader';

/** What a screen's handlers get. */
export const callUnderLoader = (host?: LoaderHost): CallUnderLoader =>
  renderHook(() => useCallUnderLoader(host)).result.current;

/** What can become of a call, to be spread into its plan. */
export const badLine = {
  lost: { drop: true },
  lostAfterwards: { drop: true, apply: true },
  late: { delayMs: 60_000, patienceMs: 1000 },
  broken: { status: 502 },
  brokenAfterwards: { status: 502, apply: true },
  refused: { messages: [{ code: 'NO', message: 'Not today', priority: 'ERROR', display_as: 'alert' }] },
} satisfies Record<string, Partial<PlannedAnswer>>;

/** What becomes of the calls, and what each press leads to: a modal, a blank, and the ways that were taken. */
export type BadDay = [plans: PlannedAnswer[], outcomes: string[]];

interface Pressing {
  sandbox: Awaited<ReturnType<typeof startSandbox>>;
  /** Where the mocked navigation notes the ways. */
  ways: string[];
  press: () => Promise<unknown>;
}

/** Presses as often as the day expects. */
export async function liveThrough([plans, outcomes]: BadDay, { sandbox, ways, press }: Pressing) {
  for (const plan of plans) await sandbox.plan(plan);
  for (const outcome of outcomes) {
    act(() => hideModal());
    ways.length = 0;
    await press();
    expect([selectModalVisible(globalState()), ...ways].join(' ')).toBe(outcome);
  }
}

/** As people press a button that does not seem to answer. */
export const pressTwice = (press: () => unknown) => act(() => Promise.all([press(), press()]));
