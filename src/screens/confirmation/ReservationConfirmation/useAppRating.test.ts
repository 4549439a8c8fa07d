/*
 * Checks when the rating banner shows and how an answer silences it. Only the links and the store
 * page lookup are mocked here; the counter and the answer go through the storage module. Both keys
 * are therefore cleared before each test, or one case would decide the next.
 */
import { act, renderHook } from '@testing-library/react-native';

import { openUrl } from '@/foundation/links';
import { removeFromStorage } from '@/foundation/storage';
import { getStorePageUrl } from '@/platform/store-review';
import '@/state/store';
import { getConfirmationCounter } from './store-review';
import { useAppRating } from './useAppRating';

jest.mock('@/foundation/links');
jest.mock('@/platform/store-review');

beforeEach(() => {
  removeFromStorage('confirmationRateUsCounter');
  removeFromStorage('shownRatingPrompt');
});

function open() {
  const { result } = renderHook(useAppRating);
  return {
    result,
    /** Whether a visit shows the banner. */
    visit: () => {
      act(() => result.current.checkForAppRating());
      return result.current.isRatingBannerVisible;
    },
  };
}

test('the second visit asks, and the counter stops there', () => {
  const { visit } = open();
  // The first visit raises the counter to 1 and stays silent, the second reaches 2 and asks. The
  // third asks again because nobody has answered, and its 3 is not written.
  expect([visit(), visit(), visit(), getConfirmationCounter()]).toEqual([false, true, true, 2]);
});

test.each([
  ['dismissed', 'https://store', 'onDismissPress', false],
  ['rated', 'https://store', 'onRatePress', false],
  // There was nothing to answer.
  ['rated without a store page', null, 'onRatePress', true],
] as const)('after it was %s', async (_, page, answer, asksAgain) => {
  jest.mocked(getStorePageUrl).mockReturnValue(page);
  jest.mocked(openUrl).mockClear();
  const { result, visit } = open();
  visit();
  visit();
  await act(async () => result.current[answer]());
  expect(result.current.isRatingBannerVisible).toBe(false);
  expect(openUrl).toHaveBeenCalledTimes(answer === 'onRatePress' && page ? 1 : 0);
  // Without a store page redirectToStore returns before it notes an answer, so the banner closes
  // now but the next visit asks again.
  expect(visit()).toBe(asksAgain);
});
