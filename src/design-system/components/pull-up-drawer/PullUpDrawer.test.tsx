/*
 * Moves the drawer with fake pan gestures and fake timers, and judges it by the positions that it
 * reports through `onYChange`. The reports land in `positions`, which the tests share, so it is
 * emptied before each test and each drag. A smaller position is higher on the screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { State, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { fakeRouter } from '@/navigation/testing';
import { PullUpDrawer, type PullUpDrawerHandle } from '.';
import { DRAG_GESTURE } from './usePullUpDrawer';

const OPEN = 200;
const CLOSED = 600;
const positions: number[] = [];
const drawer = createRef<PullUpDrawerHandle>();
const page = () => (
  <PullUpDrawer
    ref={drawer}
    maxY={OPEN}
    minY={CLOSED}
    onYChange={(y, maxY) => positions.push(y + maxY - OPEN)}
  />
);

/**
 * The spring is set to 1500 ms, so this leaves it time to settle.
 */
const rest = () => act(() => void jest.advanceTimersByTime(4000));
/**
 * Without a report this is NaN, which equals neither end, so the test fails.
 */
const position = () => Math.round(positions.at(-1) ?? NaN);

/** The positions while the finger moves, and where the sheet comes to rest. */
function drag(...distances: number[]) {
  positions.length = 0;
  act(() =>
    fireGestureHandler<PanGesture>(getByGestureTestId(DRAG_GESTURE), [
      { state: State.BEGAN, translationY: 0 },
      { state: State.ACTIVE, translationY: 0 },
      ...distances.map(translationY => ({ state: State.ACTIVE, translationY })),
      { state: State.END, translationY: distances.at(-1) },
    ]),
  );
  rest();
  return position();
}

beforeEach(() => {
  jest.useFakeTimers();
  positions.length = 0;
});

// Each drag starts where the last one ended. After -100 has opened the sheet, -99 closes it again,
// though it also goes upwards: the distance alone decides.
it('opens by a drag of 100 upwards, and closes by every other', () => {
  render(page());
  rest();
  expect([-99, -100, -99, -400, 5, -100, 0].map(distance => drag(distance))).toEqual([
    CLOSED,
    OPEN,
    CLOSED,
    OPEN,
    CLOSED,
    OPEN,
    CLOSED,
  ]);
});

// From 600, a drag of 300 would lead to 900 and one of -1000 to -400; both must be held at the
// ends.
it('follows the finger no further than open and closed', () => {
  render(page());
  rest();
  drag(300);
  expect(positions.filter(y => y > CLOSED)).toEqual([]);
  drag(-1000);
  expect(Math.min(...positions)).toBe(OPEN);
});

it('opens for its owner, and is closed when its screen comes back', () => {
  const { rerender } = render(page());
  act(() => drawer.current?.expandDrawer());
  rest();
  expect(position()).toBe(OPEN);
  fakeRouter.isFocused = false;
  rerender(page());
  // Losing the focus puts the sheet back without a spring, so 50 ms are enough.
  act(() => void jest.advanceTimersByTime(50));
  expect(position()).toBe(CLOSED);
  expect(screen.getByRole('button', { expanded: false })).toBeTruthy();
});
