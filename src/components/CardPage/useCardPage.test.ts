/*
 * Runs the hook with a host that writes each callback into `told`, and compares that list with
 * what should have been heard. One group reports addresses to an open page; the other lets the
 * session fail, or leaves before it answers.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { CardSessionAnswer } from '@/client-library/records';
import { PaymentUrls } from '@/state/constants/payment';
import { useCardPage } from './useCardPage';

jest.mock('@/navigation', () => ({ navigateBack: () => void told.push('back') }));

const { success, failure } = PaymentUrls;
const page = { card_submission_url: 'https://cards.example/1', session_id: 'S1' };
const told: string[] = [];

// `told` is shared by the tests, so it is emptied before each one.
beforeEach(() => {
  jest.useFakeTimers();
  told.length = 0;
});
afterEach(() => jest.useRealTimers());

function open(answer: Promise<object>) {
  return renderHook(() =>
    useCardPage({
      openSession: () => answer as Promise<CardSessionAnswer>,
      onNoPage: reason => told.push(`no page: ${reason}`),
      onAccepted: id => told.push(`accepted ${id}`),
      onDeclined: () => told.push('declined'),
    }),
  );
}

it.each([
  ['the result twice', [success, success], ['accepted S1'], ''],
  ['two results', [failure, success], ['declined'], ''],
  [
    'an address that only begins like one',
    [`${success}?x=1`, page.card_submission_url],
    [],
    page.card_submission_url,
  ],
])('hears %s', async (_, reports, expected, uri) => {
  const { result } = open(Promise.resolve({ submission_context_data: page }));
  // Lets the promise of the session settle, so that the page is open before the first report.
  await act(async () => undefined);
  expect(result.current.uri).toBe(page.card_submission_url);

  const stopLoading = jest.fn();
  const view = { current: { stopLoading, goBack: jest.fn(), injectJavaScript: jest.fn() } };
  const report = (url: string) =>
    result.current.handleNavigationStateChange?.({ url, loading: true, canGoBack: false }, view);
  // Both reports come before the next render, so the second still sees the session, and it is the
  // throttle that holds it back.
  act(() => reports.forEach(report));
  // Whatever comes later: the page is gone.
  jest.advanceTimersByTime(2000);
  // The throttle's 1000 ms are over now, so here it is the missing session that keeps the host
  // from hearing a result again.
  act(() => reports.forEach(report));
  expect(told).toEqual(expected);
  expect(result.current.uri).toBe(uri);
  // Each report of a result stops the load, also one that the host doesn't hear: two reports in
  // two rounds make 4 calls. The address that only begins like a result makes none.
  expect(stopLoading).toHaveBeenCalledTimes(expected.length * 4);
});

it.each([
  ['a refusal', () => Promise.reject('refused'), ['no page: refused']],
  ['an answer without a page', async () => ({}), ['no page: undefined']],
  ['an earlier card that is there already', () => Promise.reject({ code: 'ERR_CANCELED' }), ['back']],
])('tells of %s, but not who has left', async (_, answer, expected) => {
  open(answer());
  await act(async () => undefined);
  expect(told).toEqual(expected);

  // The entries of the first round stay in `told`. That the list doesn't grow shows that a page
  // that was left reports nothing and doesn't go back.
  const { unmount } = open(answer());
  unmount();
  await act(async () => undefined);
  expect(told).toEqual(expected);
});
