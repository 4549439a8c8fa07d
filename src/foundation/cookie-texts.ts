import type { Cookie } from './preferences';

/** The cookies of a "Cookie" header: "a=1; b=2". */
export const parseCookies = (header: string): Cookie[] =>
  header.split(';').flatMap(text => parsePair(text) ?? []);

/** Those of a "Set-Cookie" header. Phones join several with commas, which also stand in dates. */
export const parseSetCookies = (header: string): Cookie[] =>
  header.split(/,(?=\s*[^\s;,=]+=)/).flatMap(text => parseSetCookie(text) ?? []);

function parseSetCookie(text: string): Cookie | undefined {
  const [pair = '', ...attributes] = text.split(';');
  const cookie = parsePair(pair);
  if (!cookie) return undefined;
  for (const attribute of attributes) {
    const { name, value } = parsePair(attribute) ?? {};
    if (value) readAttribute[name?.toLowerCase() ?? '']?.(cookie, value);
  }
  return cookie;
}

/** What can't be read is ignored, as if it were not there. */
const readAttribute: Record<string, ((cookie: Cookie, value: string) => void) | undefined> = {
  domain: (cookie, value) => {
    cookie.domain = value.replace(/^\./, '');
  },
  path: (cookie, value) => {
    if (value.startsWith('/')) cookie.path = value;
  },
  'max-age': (cookie, value) => {
    if (/^-?\d+$/.test(value)) cookie.maxAge = Number(value);
  },
  expires: (cookie, value) => {
    // Older servers write "01-Jan-2027". Browsers can read that, phones can't.
    const time = Date.parse(value.replace(/(\d)-([a-z]{3})-(\d{4})/i, '$1 $2 $3'));
    if (!Number.isNaN(time)) cookie.expires = new Date(time);
  },
};

function parsePair(text: string): Cookie | undefined {
  const [, name, value = ''] = /^\s*([^=]+?)\s*=(.*)$/s.exec(text) ?? [];
  return name === undefined ? undefined : { name, value: value.trim() };
}
