/*
 * Checks when `useTryAgain` asks again for what a page misses, and when it keeps still. `openPage`
 * renders the hook with a call that fails a given number of times and notes each try, marking
 * those that ask for no network message. The helpers then play the chances: the network returns, a
 * modal closes, people come back to the app or to the page. Network and app state reach the hook
 * through the listeners that the mocks recorded, while the modals go through the app's real state
 * functions.
 */
import { act, renderHook } from '@testing-library/react-native';

import { fakeRouter } from '@/navigation/testing';
import { onAppStateChange } from '@/platform/app';
import { onNetworkChange, type NetworkState } from '@/platform/network';
import type { CallOptions } from '@/services/request';
import { wrapper } from '@/services/testing';
import { hideModal, showModal } from '@/state/app-slices';
import { useTryAgain } from './useTryAgain';

jest.mock('@/platform/app', () => ({
  ...jest.requireActual<object>('@/platform/app'),
  onAppStateChange: jest.fn(() => () => undefined),
}));
jest.mock('@/platform/network', () => ({ onNetworkChange: jest.fn(() => () => undefined) }));

/**
 * Tells whoever has subscribed since the mocks were last cleared. The mocked unsubscribing does
 * nothing, so clearing them before each test is what keeps out the listeners of earlier pages.
 */
const setNetwork = (isConnected: boolean) =>
  act(async () => {
    for (const [tell] of jest.mocked(onNetworkChange).mock.calls) {
      tell({ isConnected, isInternetReachable: isConnected } as NetworkState);
    }
  });

const comeBack = () =>
  act(async () => {
    // The states form the outer loop, so each listener hears of the background first and then of
    // the return.
    for (const state of ['background', 'active'] as const) {
      for (const [tell] of jest.mocked(onAppStateChange).mock.calls) tell(state);
    }
  });

const lost = { alternativeError: 'ERR_NETWORK' };

/** A page whose calls fail like this, one after the other, and then succeed. */
async function openPage(...failures: object[]) {
  const asked: string[] = [];
  const ask = async (what: string, options?: CallOptions) => {
    asked.push(options?.skipShowNetworkErrorModal ? `${what}, quietly` : what);
    // Failures are used up in order. Once none is left the call resolves, which ends the asking.
    const failure = failures.shift();
    if (failure) throw failure;
  };
  const page = renderHook(({ missing }: { missing: string }) => useTryAgain(missing, ask), {
    wrapper,
    initialProps: { missing: 'branch' },
  });
  // Lets the first call settle, so that a test starts after its failure and not in the middle of
  // it.
  await act(async () => {});
  return {
    asked,
    miss: (missing: string) => act(async () => page.rerender({ missing })),
    // Changing the fake router draws nothing by itself. The new render makes the hook read the
    // focus again.
    focus: (isFocused: boolean) =>
      act(async () => {
        fakeRouter.isFocused = isFocused;
        page.rerender({ missing: 'branch' });
      }),
  };
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(onNetworkChange).mockClear();
  jest.mocked(onAppStateChange).mockClear();
  // The modal outlives a test. One left open would give the next page a closing that it didn't
  // cause.
  act(() => hideModal());
});

test('what has failed is asked for until it has come, each time that it could work', async () => {
  const { asked } = await openPage(lost, lost, lost);
  await act(async () => hideModal());
  await setNetwork(true);
  await setNetwork(false);
  await setNetwork(true);
  // Opening a modal is no chance, only its closing is, and that of the loading modal doesn't
  // count.
  await act(async () => showModal('networkErrorModal'));
  await act(async () => hideModal());
  await comeBack();
  await comeBack();
  // Three failures make the fourth call the last: once it has succeeded, further chances add
  // nothing. Only the first try may show its failure, so the others carry the quiet option.
  expect(asked).toEqual(['branch', 'branch, quietly', 'branch, quietly', 'branch, quietly']);
});

test('only the page in front asks', async () => {
  const { asked, focus } = await openPage(lost);
  await focus(false);
  await setNetwork(true);
  expect(asked).toHaveLength(1);
  // The change of focus is a chance of its own, so the page needs no second sign from the network.
  await focus(true);
  expect(asked).toHaveLength(2);
});

test('what is missing next is asked for as new, and nothing while there is none', async () => {
  const { asked, miss } = await openPage(lost);
  await miss('');
  await setNetwork(true);
  await miss('another branch');
  // The second name comes without "quietly": a new thing to ask for starts a new question, whose
  // first failure would be told again.
  expect(asked).toEqual(['branch', 'another branch']);
});
