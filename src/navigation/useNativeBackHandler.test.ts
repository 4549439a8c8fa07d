import { renderHook } from '@testing-library/react-native';
import type { EffectCallback, useEffect as runEffect } from 'react';

import { useNativeBackHandler } from './useNativeBackHandler';

const mockGestures: string[] = [];
let mockIsFocused = true;
jest.mock('expo-router', () => {
  const { useEffect } = jest.requireActual<{ useEffect: typeof runEffect }>('react');
  const navigator = (name: string) => ({
    setOptions: ({ gestureEnabled }: { gestureEnabled: boolean }) =>
      mockGestures.push(`${name} ${gestureEnabled ? 'on' : 'off'}`),
  });
  const navigation = { ...navigator('own'), getParent: () => navigator('parent') };
  return {
    useNavigation: () => navigation,
    useFocusEffect: (effect: EffectCallback) => {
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

beforeEach(() => {
  mockGestures.length = 0;
  mockIsFocused = true;
});

const pressBack = () => [...mockListeners].map(listener => listener());

it('holds the way back as the screen first said, while that has focus', () => {
  const { rerender, unmount } = renderHook(
    ({ isDisabled }: { isDisabled: boolean }) => useNativeBackHandler(isDisabled),
    { initialProps: { isDisabled: true } },
  );
  rerender({ isDisabled: false });
  expect(pressBack()).toEqual([true]);
  expect(mockGestures).toEqual(['own off', 'parent off']);
  mockIsFocused = false;
  rerender({ isDisabled: false });
  expect(pressBack()).toEqual([]);
  expect(mockGestures.slice(2)).toEqual(['own on', 'parent on']);
  unmount();
});

it("leaves the answer to the screen's own way back", () => {
  const { unmount } = renderHook(() => useNativeBackHandler(true, () => false));
  expect(pressBack()).toEqual([false]);
  unmount();
});
