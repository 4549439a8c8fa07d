import { isRefusal } from '@/foundation/api-errors';
import { globalState } from '@/state/global-store';
import { setPreferredLocale } from '@/foundation/preferences';
import { key, toPlain } from '@/state/selecting';
import '@/state/store';
import { isNetworkFailure } from '../errors';
import { fetchDeals, loadDeals } from './deals';

jest.spyOn(console, 'log').mockImplementation();
const fetchFile = jest.spyOn(globalThis, 'fetch');

const feed = { dealsEnabled: true, messages: [], promotions: [{ deals: [{ cid: 'DEAL1' }] }] };
const none = { dealsEnabled: false, messages: [], promotions: [] };
const stored = () => toPlain(globalState().getIn(key('app.deals')));

type Answer = [body: string, status?: number];

/** The web site answers the next calls with these bodies and statuses. */
function answer(...answers: Answer[]): void {
  for (const [body, status = 200] of answers) {
    const response = { ok: status === 200, status, text: async () => body };
    fetchFile.mockResolvedValueOnce(response as Response);
  }
}

const enabled: Answer = ['{"dealsEnabled":true}'];
const full: Answer = [JSON.stringify(feed)];

/** Each country is asked once, so each test has the user move. */
beforeEach(async () => {
  setPreferredLocale({ regionCode: 'GB' });
  answer(enabled, full);
  await loadDeals();
  fetchFile.mockReset();
  setPreferredLocale({ regionCode: 'DE' });
});

test('a country without deals loads no feed, and what is known is not asked for again', async () => {
  answer(['{"dealsEnabled":false}']);
  await loadDeals();
  await loadDeals();
  expect(stored()).toEqual(none);
  expect(fetchFile).toHaveBeenCalledTimes(1);
});

test.each<[string, Answer[]]>([
  ['an error page', [['{"dealsEnabled":false}', 503]]],
  ['a page in place of the file', [['<html>']]],
  ['a file without a record', [['null']]],
  ['a feed that is lost', [enabled, ['', 502]]],
])(
  'after %s the deals of the country before are gone, and the next try brings the new ones',
  async (_, failure) => {
    answer(...failure);
    await loadDeals();
    expect(stored()).toMatchObject({ promotions: [] });
    answer(enabled, full);
    await loadDeals();
    expect(stored()).toEqual(feed);
  },
);

test.each<[string, (end: Promise<never>) => Promise<Response>]>([
  ['is silent', end => end],
  ['stalls in the middle', async end => ({ ok: true, status: 200, text: () => end }) as never],
])('a web site that %s is given up after ten seconds, as without a network', async (_, site) => {
  jest.useFakeTimers();
  fetchFile.mockImplementationOnce((_address, init) =>
    site(
      new Promise((_resolve, reject) =>
        init?.signal?.addEventListener('abort', () =>
          // As browsers tell it.
          reject(Object.assign(new Error('Aborted'), { name: 'AbortError', code: 20 })),
        ),
      ),
    ),
  );
  const failure = fetchDeals().catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(10_000);
  const found = await failure;
  expect([isNetworkFailure(found), isRefusal(found)]).toEqual([true, false]);
  jest.useRealTimers();
});
