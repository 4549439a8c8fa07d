/*
 * Checks how the hook counts days and matches prices to them when presses are quick and answers
 * come late, out of order or not at all. The call to the server is replaced by promises that are
 * put into a list and settled by hand. The tests address them by position, in the order in which
 * they were asked for.
 */
import { act, renderHook } from '@testing-library/react-native';

import { fetchCarClassDetails } from '@/services/calls/booking';
import { wrapper } from '@/services/testing';
import { hideModal, showModal } from '@/state/app-slices';
import { usePricedDays } from './usePricedDays';

jest.mock('@/services/calls/booking', () => ({ fetchCarClassDetails: jest.fn() }));

/** The calls by their days, to be answered in any order. */
const calls: { days: number; answer: () => void; refuse: () => void }[] = [];
const onFailure = jest.fn();

beforeEach(() => {
  // Emptied in place, so that positions start at 0 again in each test.
  calls.length = 0;
  onFailure.mockClear();
  jest.mocked(fetchCarClassDetails).mockImplementation(
    (_code, days = 0) =>
      new Promise((resolve, reject) => {
        const refuse = () => reject({ code: 'NO', message: 'No' });
        // The price itself is never looked at, so an empty object will do as the answer.
        calls.push({ days, answer: () => resolve({} as never), refuse });
      }),
  );
});

const open = (bookedDays: number, maxDays = 3) => {
  const { result } = renderHook(() => usePricedDays({ code: 'ECAR', bookedDays, maxDays, onFailure }), {
    wrapper,
  });
  return {
    shown: () => [result.current.days, result.current.isPriced],
    asked: () => calls.map(({ days }) => days),
    /** All presses reach the same drawing. */
    step: (...steps: (1 | -1)[]) => {
      // The function is taken once, before the presses, so all of them run with the values of one
      // drawing. The count is right only if the hook reads it from its ref and not from its state.
      const { step } = result.current;
      let taken: boolean[] = [];
      act(() => {
        taken = steps.map(step);
      });
      return taken;
    },
  };
};
/**
 * The async act lets the handlers of the promise run before the test looks at the result.
 */
const settle = (how: 'answer' | 'refuse', call: number) => act(async () => calls[call]?.[how]());

// With nothing booked the hook opens at the most days and asks for their price. A count that
// equals the booked one, be it 2 or 0, is priced from the start and costs no call.
test.each([
  [0, 3, [3, false], [3]],
  [2, 3, [2, true], []],
  [0, 0, [0, true], []],
])('with %i days booked of at most %i it opens at %j and prices %j', (booked, max, shown, asked) => {
  const page = open(booked, max);
  expect([page.shown(), page.asked()]).toEqual([shown, asked]);
});

test('counts each of several quick presses, and waits for the price of the last one', async () => {
  const page = open(0);
  // It opens at 3, the most allowed, so the step up to 4 is refused. The two steps down are taken
  // and lead to 1.
  expect(page.step(1, -1, -1)).toEqual([false, true, true]);
  expect([page.shown(), page.asked()]).toEqual([
    [1, false],
    [3, 2, 1],
  ]);
  // These answers belong to 3 and 2 days, which are no longer chosen. The first must not mark the
  // price as known, and the refusal of the second is not even reported.
  await settle('answer', 0);
  await settle('refuse', 1);
  expect(page.shown()).toEqual([1, false]);
  await settle('answer', 2);
  expect(page.shown()).toEqual([1, true]);
  expect(onFailure).not.toHaveBeenCalled();
});

test('goes on after a refused price once another one is known', async () => {
  const page = open(1);
  page.step(1);
  await settle('refuse', 0);
  expect(page.shown()).toEqual([2, false]);
  expect(onFailure).toHaveBeenCalledTimes(1);
  page.step(1);
  await settle('answer', 1);
  expect(page.shown()).toEqual([3, true]);
  // Two steps down from 3 end at the 1 day that is booked, which counts as priced although no call
  // was answered for it.
  page.step(-1, -1);
  expect(page.shown()).toEqual([1, true]);
});

test('asks for a price that was lost again, and tells of it once', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const page = open(0);
  await settle('refuse', 0);
  // Showing and hiding a modal brings the next chance to ask. The first repeat is refused as well,
  // and the second one gets its answer.
  for (const call of [1, 2]) {
    await act(async () => showModal('networkErrorModal'));
    await act(async () => hideModal());
    await settle(call === 1 ? 'refuse' : 'answer', call);
  }
  expect([page.shown(), page.asked()]).toEqual([
    [3, true],
    [3, 3, 3],
  ]);
  // Only the first refusal reaches onFailure, as the repeats hand theirs to noteFailure.
  expect(onFailure).toHaveBeenCalledTimes(1);
});
