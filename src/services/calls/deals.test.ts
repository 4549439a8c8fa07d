import { globalState } from '@/state/global-store';
import { setPreferredLocale } from '@/foundation/preferences';
import { key, toPlain } from '@/state/selecting';
import { removeFromStorage } from '@/foundation/storage';
import '@/state/store';
import { checkIsDealsEnabled } from './deals';

const fetchFile = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log').mockImplementation();

const feed = { dealsEnabled: true, messages: [], promotions: [{ deals: [{ cid: 'DEAL1' }] }] };
const none = { dealsEnabled: false, messages: [], promotions: [] };
const stored = () => toPlain(globalState().getIn(key('app.deals')));

/** The web site answers the next calls with these bodies and statuses. */
function answer(...answers: [body: string, status?: number][]): void {
  for (const [body, status = 200] of answers) {
    const response = { ok: status === 200, status, json: async () => JSON.parse(body) as unknown };
    fetchFile.mockResolvedValueOnce(response as Response);
  }
}

beforeEach(async () => {
  removeFromStorage('androidPreferredLocale');
  answer(['{"dealsEnabled":true}'], [JSON.stringify(feed)]);
  await checkIsDealsEnabled();
  jest.clearAllMocks();
});

test('A country with deals shows its feed', () => expect(stored()).toEqual(feed));

test('A country without deals loads no feed', async () => {
  answer(['{"dealsEnabled":false}']);
  await checkIsDealsEnabled();
  expect(stored()).toEqual({ ...feed, dealsEnabled: false });
  expect(fetchFile).toHaveBeenCalledTimes(1);
});

test.each<[string, [string, number?]]>([
  ['an error page', ['{"dealsEnabled":false}', 503]],
  ['a page in place of the file', ['<html>']],
  ['a file without a record', ['null']],
])('After %s the known deals stay', async (_, failure) => {
  answer(failure, ['{"dealsEnabled":true}'], failure);
  await checkIsDealsEnabled();
  await checkIsDealsEnabled();
  expect(stored()).toEqual(feed);
  expect(log.mock.calls.map(line => line[2])).toEqual(['Deals request failed', 'Deals request failed']);
});

test('A silent web site is given up after ten seconds', async () => {
  jest.useFakeTimers();
  fetchFile.mockImplementationOnce(
    (_, init) =>
      new Promise((_resolve, reject) =>
        init?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
      ),
  );
  const check = checkIsDealsEnabled();
  jest.advanceTimersByTime(10_000);
  await check;
  expect(stored()).toEqual(feed);
  jest.useRealTimers();
});

test('Deals of another country go, whatever comes of the new ones', async () => {
  setPreferredLocale({ regionCode: 'DE' });
  answer(['', 500]);
  await checkIsDealsEnabled();
  expect(stored()).toEqual(none);
});
