/*
 * Runs the hook against a mocked router, which notes each switch of a gesture, and a mocked source
 * of back presses, which keeps its live listeners in a set. A press asks the listeners in that
 * set, so an empty answer means that nobody listens, and `false` that a listener let the press
 * through.
 */
import { renderHook } from '@testing-library/react-native';

import { useNativeBackHandler } from './useNativeBackHandler';

const mockGestures: string[] = [];
let mockIsFocused = true;
jest.mock('expo-router', () => {
  const navigator = (name: string) => ({
    setOptions: ({ gestureEnabled }: { gestureEnabled: boolean }) =>
      mockGestures.push(`${name} ${gestureEnabled ? 'on' : 'off'}`),
  });
  // One object serves all renders: an effect of the hook depends on it, and a new one each time
  // would add entries to `mockGestures`.
  const navigation = { ...navigator('own'), getParent: () => navigator('parent') };
  return { useNavigation: () => navigation, useIsFocused: () => mockIsFocused };
});

const mockListeners = new Set<() => boolean>();
jest.mock('@/platform/back-press', () => ({
  onBackPress: (listener: () => boolean) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

beforeEach(() => {
  mockGestures.length = 0;
  mockIsFocused = true;
});

const pressBack = () => [...mockListeners].map(listener => listener());

it('holds the way back as long as the screen says so and has focus', () => {
  const { rerender, unmount } = renderHook(
    ({ isDisabled }: { isDisabled: boolean }) => useNativeBackHandler(isDisabled),
    { initialProps: { isDisabled: false } },
  );
  expect(pressBack()).toEqual([false]);
  rerender({ isDisabled: true });
  expect(pressBack()).toEqual([true]);
  expect(mockGestures).toEqual(['own off', 'parent off']);
  mockIsFocused = false;
  rerender({ isDisabled: true });
  expect(pressBack()).toEqual([]);
  expect(mockGestures.slice(2)).toEqual(['own on', 'parent on']);
  unmount();
});

it("leaves the answer to the screen's own way back, as that is now", () => {
  const { rerender, unmount } = renderHook(
    ({ takesKey }: { takesKey: boolean }) => useNativeBackHandler(true, () => takesKey),
    { initialProps: { takesKey: true } },
  );
  // The listener isn't registered anew here, yet has to answer with the latest `takesKey`. Its
  // `false` counts, although the first argument is `true`.
  rerender({ takesKey: false });
  expect(pressBack()).toEqual([false]);
  unmount();
});
