import { act, renderHook } from '@testing-library/react-native';
import { Animated, LayoutAnimation } from 'react-native';

import { useRotateAnimation } from './useRotateAnimation';
import { useTimeout } from './useTimeout';
import { withLayoutAnimation } from './withLayoutAnimation';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('useTimeout', () => {
  const start = (delay?: number | null) => {
    const first = jest.fn();
    const second = jest.fn();
    const { rerender, unmount } = renderHook(
      ([action, delay]: [() => void, number | null | undefined]) => useTimeout(action, delay),
      { initialProps: [first, delay] },
    );
    return { first, second, rerender, unmount };
  };

  it('runs the newest action once, when the first delay is over', () => {
    const { first, second, rerender } = start(100);
    jest.advanceTimersByTime(60);
    rerender([second, 100]);
    jest.advanceTimersByTime(40);
    expect(second).toHaveBeenCalledTimes(1);
    jest.runAllTimers();
    expect([first, second].map(action => action.mock.calls.length)).toEqual([0, 1]);
  });

  it('starts afresh with a new delay', () => {
    const { first, rerender } = start(100);
    jest.advanceTimersByTime(90);
    rerender([first, 50]);
    jest.advanceTimersByTime(49);
    expect(first).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(first).toHaveBeenCalledTimes(1);
  });

  it.each([
    [0, 1],
    [null, 0],
    [undefined, 0],
  ])('with the delay %p runs %p times', (delay, times) => {
    const { first } = start(delay);
    jest.runAllTimers();
    expect(first).toHaveBeenCalledTimes(times);
  });

  it('runs nothing once its component is gone', () => {
    const { first, unmount } = start(100);
    unmount();
    jest.runAllTimers();
    expect(first).not.toHaveBeenCalled();
  });
});

describe('useRotateAnimation', () => {
  it('turns when it is told to, and back', () => {
    const spring = jest.spyOn(Animated, 'spring');
    const target = () => spring.mock.lastCall?.[1].toValue;
    const { result, rerender } = renderHook(
      (isRotateUp: boolean) =>
        useRotateAnimation({ isRotateUp, outPutRangeDeg: ['360deg', '180deg'], rotationPoints: [0, 1] }),
      { initialProps: true },
    );
    expect(result.current.rotateDeg).toMatchObject({ _config: { outputRange: ['360deg', '180deg'] } });
    expect(target()).toBe(1);

    act(() => rerender(false));
    expect(target()).toBe(0);
    expect(spring).toHaveBeenCalledTimes(2);
  });
});

it("arms the layout animation before the handler's action", () => {
  const order: unknown[] = [];
  jest.spyOn(LayoutAnimation, 'configureNext').mockImplementation(preset => void order.push(preset));
  const handler = withLayoutAnimation((id: string, open: boolean) => order.push([id, open]));

  handler('list', true);
  expect(order).toEqual([LayoutAnimation.Presets.easeInEaseOut, ['list', true]]);
});
