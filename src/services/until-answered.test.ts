import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { CallOptions } from './request';
import { untilAnswered } from './until-answered';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const refusal = { code: 'NO', message: 'No' };
const lost = { alternativeError: TOVOErrorCode.ERR_NETWORK };
const broken = { code: '500', message: 'Internal error', exception: 'status' };
const cancelled = { code: TOVOErrorCode.ERR_CANCELED, message: 'Cancelled' };

test.each<[string, unknown[], unknown]>([
  ['an answer', [], 'answer'],
  ['an answer after failures, and tells only of the first', [lost, broken, cancelled], 'answer'],
  ['a refusal', [lost, refusal], refusal],
  // The app asks for it by itself.
  ['the need of an update', [null], null],
])('asks until there is %s', async (_, failures, expected) => {
  const asked: (boolean | undefined)[] = [];
  const ask = (options?: CallOptions) => {
    const failure = failures[asked.length];
    asked.push(options?.skipShowNetworkErrorModal);
    return failure === undefined ? Promise.resolve('answer') : Promise.reject(failure as Error);
  };
  const outcome = untilAnswered(ask, new AbortController().signal).catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await outcome).toBe(expected);
  expect(asked).toEqual([undefined, true, true, true].slice(0, asked.length));
});

test('stops with its page', async () => {
  const page = new AbortController();
  const ask = jest.fn(() => Promise.reject(lost as unknown as Error));
  const outcome = untilAnswered(ask, page.signal);
  await jest.advanceTimersByTimeAsync(100);
  page.abort();
  expect(await outcome).toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(1);
});

test('asks ever later, and goes on with it', async () => {
  const page = new AbortController();
  const ask = jest.fn(() => Promise.reject(broken as unknown as Error));
  void untilAnswered(ask, page.signal);
  const counts: number[] = [];
  for (let minute = 0; minute < 3; minute += 1) {
    await jest.advanceTimersByTimeAsync(60_000);
    counts.push(ask.mock.calls.length);
  }
  page.abort();
  expect(counts).toEqual([5, 7, 9]);
});
