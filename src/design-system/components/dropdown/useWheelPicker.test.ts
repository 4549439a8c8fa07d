/*
 * Runs the wheel's hook without a real list: `open` renders it with three rows of 40 and a mocked
 * `scrollToOffset`, and the tests feed it offsets and check what the caller is told.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useWheelPicker } from './useWheelPicker';

const options = ['Home', 'Mobile', 'Work'].map(label => ({ label, value: label.toLowerCase() }));

function open(selectedIndex: number) {
  const onChange = jest.fn();
  const onValueChange = jest.fn();
  const scrollToOffset = jest.fn();
  const scrollViewRef = { current: { scrollToOffset } };
  const { result } = renderHook(() =>
    useWheelPicker({
      selectedIndex,
      options,
      onChange,
      onValueChange,
      itemHeight: 40,
      visibleRest: 2,
      scrollViewRef,
    }),
  );
  const restAt = (y: number) =>
    act(() =>
      result.current.handleMomentumScrollEnd({
        nativeEvent: { contentOffset: { x: 0, y } },
      } as NativeSyntheticEvent<NativeScrollEvent>),
    );
  return { wheel: result, onChange, onValueChange, scrollToOffset, restAt };
}

it('tells each row on which it comes to rest once', () => {
  const { wheel, onChange, onValueChange, restAt } = open(0);
  expect(wheel.current).toMatchObject({ containerHeight: 200, accessibilityLabel: 'Home' });

  // 79 / 40 rounds to row 2. 80 is the same row, so the second rest tells nothing.
  restAt(79);
  restAt(80);
  expect(onChange.mock.calls).toEqual([[2]]);
  expect(onValueChange.mock.calls).toEqual([['work']]);
  expect(wheel.current.accessibilityLabel).toBe('Work');

  // Offsets past the ends are clamped: -12 gives row 0, and 500 gives 13, cut to the last row, 2.
  restAt(-12);
  restAt(500);
  expect(onChange.mock.calls).toEqual([[2], [0], [2]]);
});

it.each([
  [2, 80],
  [-1, 0],
])('starts on the row %p at %p, and tells nothing of it', (selectedIndex, offset) => {
  const { wheel, onChange, scrollToOffset, restAt } = open(selectedIndex);
  act(() => wheel.current.scrollToSelectedItem());
  expect(scrollToOffset).toHaveBeenCalledWith({ offset, animated: false });

  // With no choice (-1) the wheel already rests on row 0, so ending there is no change.
  restAt(offset);
  expect(onChange).not.toHaveBeenCalled();
});

it.each([
  [1, 40, []],
  [1, 80, [[2]]],
  [-1, 0, [[0]]],
])('chosen %p and left at %p, it still tells %j', (selectedIndex, offset, calls) => {
  // This check compares with what the caller knows, not with the resting row: at -1 even an
  // unmoved wheel tells row 0.
  const { wheel, onChange } = open(selectedIndex);
  wheel.current.scrollY.value = offset;
  act(() => expect(wheel.current.reportRowInBand()).toBe(calls.length > 0));
  expect(onChange.mock.calls).toEqual(calls);
  act(() => expect(wheel.current.reportRowInBand()).toBe(false));
});
