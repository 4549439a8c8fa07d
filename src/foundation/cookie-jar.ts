import type { HttpRequest, HttpResponse } from '@/client-library';
import { readPlatformCookies } from '@/platform/cookies';
import { parseCookies, parseSetCookies } from './cookie-texts';
import { getTovoUrl } from './environments';
import type { Cookie } from './preferences';
import { readPersistentCookie, storePersistentCookie } from './preferences';

/** Cookies without an end. They are gone with the process; the others are stored. */
let sessionCookies: readonly Cookie[] = [];

/** Whether an address belongs to the mobile API, whose cookies the app keeps itself. */
export const shouldUseLocalCookies = (url = ''): boolean => url.includes(getTovoUrl());

/**
 * True until the first lasting cookie is filed. Only so long does the phone's own store serve the mobile API: it would
 * bring back cookies that the server has deleted since.
 */
export const isPersistentCookieEmpty = (): boolean => readPersistentCookie() === null;

/** The "Cookie" header of a call. */
export function getLocallyStoredCookies({ url = '' }: Pick<HttpRequest, 'url'>): string {
  const persistent = readPersistentCookie() ?? [];
  const alive = persistent.filter(cookie => !isExpired(cookie));
  if (alive.length < persistent.length) storePersistentCookie(alive);

  const names = new Set(persistent.map(({ name }) => name));
  return [...alive, ...sessionCookies.filter(({ name }) => !names.has(name))]
    .filter(cookie => belongsTo(cookie, url))
    .map(({ name, value }) => `${name}=${value}; `)
    .join('');
}

/** Files the cookies of a successful answer. */
export function setCookies(response: HttpResponse): void {
  if (isPersistentCookieEmpty()) readCookieFromRequest(response);
  for (const cookie of [response.headers['set-cookie'] ?? []].flat().flatMap(parseSetCookies)) {
    file(cookie);
  }
}

/** Takes over what the phone's own store has sent with the call. */
export function readCookieFromRequest({ config }: Pick<HttpResponse, 'config'>): void {
  for (const cookie of parseCookies(readPlatformCookies(config.url ?? ''))) appendSessionCookie(cookie);
}

export function appendSessionCookie(cookie: Cookie): void {
  sessionCookies = [...without(sessionCookies, cookie), cookie];
}

export function appendPersistentCookie(cookie: Cookie): void {
  const { maxAge, expires = maxAge ? new Date(Date.now() + maxAge * 1000) : undefined } = cookie;
  storePersistentCookie([...without(readPersistentCookie() ?? [], cookie), { ...cookie, expires }]);
  sessionCookies = without(sessionCookies, cookie);
}

export function removePersistentCookie(cookie: Pick<Cookie, 'name'>): void {
  const stored = readPersistentCookie();
  if (stored) storePersistentCookie(without(stored, cookie));
}

export const clearPersistentCookie = (): void => storePersistentCookie([]);

function file(cookie: Cookie): void {
  if (cookie.expires || cookie.maxAge) return appendPersistentCookie(cookie);
  if (cookie.maxAge === undefined) return appendSessionCookie(cookie);
  // An age of 0 deletes. The empty value also hides what the phone's store may have sent before.
  removePersistentCookie(cookie);
  appendSessionCookie({ ...cookie, value: '' });
}

const without = (cookies: readonly Cookie[], { name }: Pick<Cookie, 'name'>): Cookie[] =>
  cookies.filter(cookie => cookie.name !== name);

const isExpired = ({ expires }: Cookie): boolean => expires !== undefined && expires.getTime() < Date.now();

function belongsTo({ value, domain = '', path = '/' }: Cookie, url: string): boolean {
  return value !== '' && url.includes(domain) && (path === '/' || url.includes(path));
}
