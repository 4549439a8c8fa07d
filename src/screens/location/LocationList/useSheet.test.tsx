/*
 * Drags a small sheet by its top and reads from its text whether it ended open or low. The
 * releases act on one sheet in turn, so each starts at the height where the one before left it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GestureDetector, State, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { SHEET_TOP_DRAG, useSheet } from './useSheet';

jest.useFakeTimers();

function Sheet() {
  const sheet = useSheet({ lowY: 800, openY: 100 });
  return (
    <GestureDetector gesture={sheet.dragTop}>
      <Text>{sheet.isOpen ? 'open' : 'low'}</Text>
    </GestureDetector>
  );
}

test('A sheet goes to its other height when it is dragged far or flung there', () => {
  render(<Sheet />);
  const release = (translationY: number, velocityY: number) => {
    const end = { translationY, velocityY };
    act(() =>
      fireGestureHandler<PanGesture>(getByGestureTestId(SHEET_TOP_DRAG), [
        { state: State.BEGAN, translationY: 0 },
        { state: State.ACTIVE, translationY: 0 },
        { state: State.ACTIVE, ...end },
        { state: State.END, ...end },
      ]),
    );
    // Lets the animation end, because the next drag judges from the current y whether the sheet
    // was open.
    act(() => void jest.advanceTimersByTime(1000));
    return screen.queryByText('open') !== null;
  };
  // 90 up falls short of the 100 needed.
  expect(release(-90, 0)).toBe(false);
  // The fling adds 2000 * 0.2 = 400 to the 90, well past 100.
  expect(release(-90, -2000)).toBe(true);
  expect(release(90, 0)).toBe(true);
  expect(release(90, 2000)).toBe(false);
  expect(release(-150, 0)).toBe(true);
});
