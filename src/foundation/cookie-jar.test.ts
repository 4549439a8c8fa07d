/*
 * These tests drive the cookie jar through the client's request and response hooks. An answer's
 * cookies go in through receive, and sent shows what the next call would carry. The jar holds
 * lasting cookies in storage and session cookies in module memory, so a restart drops only the
 * latter.
 */
import { AxiosHeaders } from 'axios';
import type { HttpRequest, HttpResponse } from '@/client-library';
import { readPlatformCookies } from '@/platform/cookies';
import { getSolrUrl, getTovoUrl } from './environments';
import { clearStoredCredentials } from './storage';

jest.mock('@/platform/cookies', () => ({ readPlatformCookies: jest.fn(() => '') }));

const NOW = Date.parse('2026-05-01T12:00:00Z');
const url = `${getTovoUrl()}profile`;

let hooks: {
  request?: (request: HttpRequest) => unknown;
  response?: (response: HttpResponse) => unknown;
};

/** As if the app were started again. */
async function start(): Promise<void> {
  // An isolated import gives a fresh copy of the modules, whose list of session cookies is empty.
  // Stored cookies survive, which is why beforeEach clears them before it starts the app.
  await jest.isolateModulesAsync(async () => {
    hooks = (await import('@/state/client-config')).appClientConfig.HTTP_INTERCEPTORS!;
  });
}

/** What a call to an address is sent with: the app's own cookies, or those of the phone's store. */
function sent(to = url): string {
  const request = { url: to, headers: new AxiosHeaders() } as HttpRequest;
  hooks.request?.(request);
  // A header that was never set would read "undefined" here, so an expected '' means that the jar
  // answered with nothing.
  return request.withCredentials ? "the phone's" : String(request.headers.get('Cookie'));
}

function receive(setCookie?: string[], from = url): void {
  const headers = setCookie ? { 'set-cookie': setCookie } : {};
  hooks.response?.({ headers, config: { url: from } } as unknown as HttpResponse);
}

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  jest.mocked(readPlatformCookies).mockReturnValue('');
  clearStoredCredentials('persistentCookie');
  await start();
});

test("The phone's own cookies serve until the first lasting one comes, and never again", async () => {
  receive(['visit=1; Path=/']);
  expect(sent()).toBe("the phone's");
  jest.mocked(readPlatformCookies).mockReturnValue('world=w; token=a=b');
  // The store is still null when this answer comes, so world and token are first taken over from
  // the phone. Lasting cookies lead the header, then those of the session in order of arrival.
  receive(['member=m; Max-Age=3600']);
  expect(sent()).toBe('member=m; visit=1; world=w; token=a=b;');

  jest.mocked(readPlatformCookies).mockReturnValue('old=o');
  receive(undefined);
  await start();
  expect(sent()).toBe('member=m;');
  // One second past the 3600 of member. The first call stores an emptied list, which is not null,
  // so the phone's store stays out of use.
  jest.setSystemTime(NOW + 3_601_000);
  expect([sent(), sent()]).toEqual(['', '']);
  await start();
  expect(sent()).toBe('');
});

test.each([
  [
    'several in one header',
    ['a=1; Expires=Fri, 01 Jan 2027 10:00:00 GMT; Path=/, b=2,c=3'],
    'a=1; b=2; c=3;',
  ],
  ['several headers', ['a=1', 'b=2; Max-Age=9'], 'b=2; a=1;'],
  ['a newer value', ['a=1', 'a=2'], 'a=2;'],
  ['a lasting one in place of one of the session', ['a=1', 'a=2; Max-Age=9'], 'a=2;'],
  ['one of the session behind a lasting one', ['a=2; Max-Age=9', 'a=1'], 'a=2;'],
  ['a deletion by age', ['a=1; Max-Age=9', 'a=1; Max-Age=0'], ''],
  ['a deletion by date', ['a=1', 'a=; Max-Age=0; Expires=Thu, 01 Jan 1970 00:00:00 GMT'], ''],
  ['an empty value', ['a=; Max-Age=9'], ''],
  ['other domains', ['a=1; Domain=other.example', 'b=2; Domain=.kovara.example'], 'b=2;'],
  ['other paths', ['a=1; Path=/other', 'b=2; Path=/kovara-kwt'], 'b=2;'],
  ['what is no cookie', ['', 'a', '=1', 'b=2; Expires=soon; Max-Age=long'], 'b=2;'],
])('A call is sent with the right cookies after %s', (_, setCookie, expected) => {
  // Filing and deleting a lasting cookie leaves an empty list in storage. Without it, rows with
  // session cookies alone would end in "the phone's".
  receive(['first=1; Max-Age=9']);
  receive(['first=; Max-Age=0']);
  receive(setCookie);
  expect(sent()).toBe(expected);
});

test('Dates with hyphens keep and delete cookies on phones that do not know them', async () => {
  const { parse } = Date;
  // Text like "01-Jan" gives NaN here, so the dates count only if the hyphens are replaced before
  // parsing.
  jest.spyOn(Date, 'parse').mockImplementation(text => (/\d-[A-Z]/.test(text) ? Number.NaN : parse(text)));
  receive(['member=m; Expires=Fri, 01-Jan-2027 10:00:00 GMT']);
  await start();
  expect(sent()).toBe('member=m;');
  receive(['member=gone; Expires=Thu, 01-Jan-1970 00:00:00 GMT']);
  expect(sent()).toBe('');
});

test('Other servers neither get nor set cookies of the mobile API', () => {
  receive(['a=1; Max-Age=9'], getSolrUrl());
  expect(sent()).toBe("the phone's");
  receive(['a=1; Max-Age=9']);
  expect(sent(getSolrUrl())).toBe("the phone's");
});
