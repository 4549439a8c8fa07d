import { getObjFromStrPairs } from '@/client-library/utils/records';

// The router must not be needed here: this runs before it reads the address.

/** Whether the start itself leads to the page of an address that opened the app, instead of the router. */
export const isLaunchLink = (address: string): boolean => address.includes('.html');

/**
 * The router asks it for every address that comes from outside. It gets none of those that come later: it would lose a
 * link that comes while the app still starts, and the page of a deal needs the whole address.
 */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  if (!initial) return '';
  return isLaunchLink(path) ? '/' : withSingleParams(path);
}

/**
 * The same for the phone, where the router starts at the first route when it gets no address. It would find that route
 * also by its address, but read all others first.
 */
export function redirectPhonePath(address: { path: string; initial: boolean }): string {
  const path = redirectSystemPath(address);
  return pathOf(path) === '' ? '' : path;
}

/** The router gives a parameter that is there twice as a list, and fails on it itself. The first one counts. */
export function withSingleParams(link: string): string {
  const [, path = '', query = '', fragment = ''] = /^([^?#]*\??)([^#]*)(.*)$/s.exec(link) ?? [];
  const names = new Set<string>();
  const pairs = query.split('&').filter(pair => {
    const [name = ''] = Object.keys(getObjFromStrPairs(pair));
    return !names.has(name) && names.add(name);
  });
  return path + pairs.join('&') + fragment;
}

/** What a link says behind its host or, in the app's own scheme, behind the colon. */
export const pathOf = (link: string): string =>
  link
    .replace(/^https?:\/\/[^/?#]*/i, '')
    .replace(/^[a-z][a-z0-9+.-]*:/i, '')
    .replace(/^\/+/, '');
