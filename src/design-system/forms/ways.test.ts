import { act, renderHook } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import type { EffectCallback, useEffect as runEffect } from 'react';

import { setGlobalStore } from '@/foundation/global-store';
import { makeStore } from '@/client-library/store/make-store';
import { key } from '@/foundation/selecting';
import type { State } from '@/client-library';
import { useNativeBackHandler } from './back-handler';
import { navigateToLdt, navigateToPaymentMethod } from './route-helpers';

/**
 * Jest lifts the `jest.mock` calls above the imports, and its Babel plugin lets their factories
 * use outer variables only if the name starts with "mock". The factories touch these lists inside
 * callbacks alone, because they may run before the lists exist.
 */
const mockGestures: string[] = [];
let mockIsFocused = true;
jest.mock('expo-router', () => {
  const { useEffect } = jest.requireActual<{ useEffect: typeof runEffect }>('react');
  const navigator = (name: string) => ({
    setOptions: ({ gestureEnabled }: { gestureEnabled: boolean }) =>
      mockGestures.push(`${name} ${gestureEnabled ? 'on' : 'off'}`),
  });
  // Built once, so each render gets the same object and an effect that depends on it doesn't run
  // again for that reason.
  const navigation = { ...navigator('own'), getParent: () => navigator('parent') };
  return {
    useNavigation: () => navigation,
    useFocusEffect: (effect: EffectCallback) => {
      // Focus is read while rendering, so a change of `mockIsFocused` shows only after the next
      // `rerender`. The changed dependency then runs the cleanup of the effect, as losing focus
      // would.
      const isFocused = mockIsFocused;
      useEffect(() => (isFocused ? effect() : undefined), [effect, isFocused]);
    },
  };
});

const mockListeners = new Set<() => boolean>();
jest.mock('@/platform/back-press', () => ({
  onBackPress: (listener: () => boolean) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

const mockWays: unknown[] = [];
jest.mock('@/navigation', () => ({
  navigateTo: (to: object) => mockWays.push(['open', to]),
  dismissToScreen: (to: object) => mockWays.push(['return', to]),
}));

// `mockListeners` isn't emptied here. It shrinks only when a hook unsubscribes, so a listener left
// behind by one test would add an answer to `pressBack()` in the next.
beforeEach(() => {
  mockGestures.length = 0;
  mockWays.length = 0;
  mockIsFocused = true;
});

const pressBack = () => [...mockListeners].map(listener => listener());

it('holds the way back as the screen first said, while that has focus', () => {
  const { rerender, unmount } = renderHook(
    ({ isDisabled }: { isDisabled: boolean }) => useNativeBackHandler(isDisabled),
    { initialProps: { isDisabled: true } },
  );
  // The new value has no effect while the screen keeps focus: the press is still answered with
  // true and no further gesture setting is recorded.
  rerender({ isDisabled: false });
  expect(pressBack()).toEqual([true]);
  expect(mockGestures).toEqual(['own off', 'parent off']);
  mockIsFocused = false;
  rerender({ isDisabled: false });
  expect(pressBack()).toEqual([]);
  // The first two entries are the "off" pair from gaining focus. Losing it must switch the gesture
  // on again for the screen and for its parent.
  expect(mockGestures.slice(2)).toEqual(['own on', 'parent on']);
  unmount();
});

it("leaves the answer to the screen's own way back", () => {
  // The screen's function answers false, and that reaches the press although the first argument is
  // true.
  const { unmount } = renderHook(() => useNativeBackHandler(true, () => false));
  expect(pressBack()).toEqual([false]);
  unmount();
});

it('leads members to their cards and guests to the card page', () => {
  // A minimal reducer: signing in sets the one flag that this test changes between its two calls.
  // The helper takes no arguments and finds the store through `setGlobalStore`, which therefore
  // has to come first.
  const signIn = (state: State, { type }: { type: string }) =>
    type === 'sign in' ? state.setIn(key('nuvi.session.tovo.logged_in'), fromJS(true)) : state;
  const store = makeStore({}, [signIn]);
  setGlobalStore(store);
  navigateToPaymentMethod();
  act(() => void store.dispatch({ type: 'sign in' }));
  navigateToPaymentMethod();
  expect(mockWays).toEqual([
    ['open', { pathname: 'reservationPaymentMethodWebview', params: { submissionType: 'ONE_TIME_PAYMENT' } }],
    ['open', { pathname: 'reservationPaymentMethod' }],
  ]);
});

it('returns to an open start of a booking instead of opening a second one', () => {
  const to = { pathname: 'ldtScreen', params: { lastPage: 'dashboard' } };
  // In the first round the booking screen lies beneath the search, so the helper goes back to it.
  // In the second it isn't among the routes and gets opened, with the same target.
  for (const names of [['ldtScreen', 'search'], ['search']]) {
    navigateToLdt({ getState: () => ({ routes: names.map(name => ({ name })) }) }, 'dashboard');
  }
  expect(mockWays).toEqual([
    ['return', to],
    ['open', to],
  ]);
});
