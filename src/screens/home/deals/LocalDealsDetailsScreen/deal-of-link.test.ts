/*
 * Checks how a link to a deal page becomes a request for the data beside it, which links are
 * turned away before any request, and which answers do not count as a deal. The global fetch is
 * replaced, so nothing leaves the machine.
 */
import { fetchDealOfLink } from './deal-of-link';

const fetchFile = jest.spyOn(globalThis, 'fetch');
const answer = (body: string) =>
  fetchFile.mockResolvedValueOnce({ ok: true, text: async () => body } as Response);

// Clears the recorded calls and any answer still queued, which the check for no request relies on.
beforeEach(() => fetchFile.mockReset());

// Every accepted scheme ends up as https, and only the last "html" of the path is replaced:
// html5.html becomes html5.data.json, with the query kept behind it.
test.each([
  ['https://gb.kovara.example/en/car-rental/deals/mail/html5.html?mcid=a:b', '?mcid=a:b'],
  ['exp+kovara://gb.kovara.example/en/car-rental/deals/mail/html5.html', ''],
  ['http://gb.kovara.example/en/car-rental/deals/mail/html5.html', ''],
])('%s finds its deal beside the page', async (link, query) => {
  answer('{"promotion":{"cid":"DEAL1","long_title":"Three days"}}');
  await expect(fetchDealOfLink(link)).resolves.toEqual({ cid: 'DEAL1', long_title: 'Three days' });
  expect(fetchFile.mock.calls[0]?.[0]).toBe(
    `https://gb.kovara.example/en/car-rental/deals/mail/html5.data.json${query}`,
  );
});

// The host must match as a whole, port included. In "kovara:/en/..." the single slash makes "en"
// the host, and a bare path is no URL at all.
test.each([
  'https://evil.example/en/car-rental/deals/mail/DEAL1.html',
  'https://gb.kovara.example.evil.example/en/car-rental/deals/mail/DEAL1.html',
  'https://gb.kovara.example@evil.example/en/car-rental/deals/mail/DEAL1.html',
  'https://gb.kovara.example:8443/en/car-rental/deals/mail/DEAL1.html',
  'kovara:/en/car-rental/deals/mail/DEAL1.html',
  '/en/car-rental/deals/mail/DEAL1.html',
])('Nothing is asked for %s', async link => {
  await expect(fetchDealOfLink(link)).rejects.toThrow();
  expect(fetchFile).not.toHaveBeenCalled();
});

// In turn: no promotion, a promotion without a code, and a body that is not JSON.
test.each(['{}', '{"promotion":{"long_title":"No code"}}', '<html>'])('%s is no deal', async body => {
  answer(body);
  await expect(fetchDealOfLink('https://www.kovara.example/en/car-rental/deals/a/b.html')).rejects.toThrow();
});
