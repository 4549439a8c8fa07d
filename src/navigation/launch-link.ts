// The router must not be needed here: this runs before it reads the address.

/** Whether the start itself leads to the page of an address that opened the app, instead of the router. */
export const isLaunchLink = (address: string): boolean => address.includes('.html');

/**
 * The router asks it for every address that comes from outside. It gets none of those that come later: it would lose a
 * link that comes while the app still starts, and the page of a deal needs the whole address.
 */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  if (!initial) return '';
  return isLaunchLink(path) ? '/' : path;
}

/** What a link says behind its host or, in the app's own scheme, behind the colon. */
export const pathOf = (link: string): string =>
  link
    .replace(/^https?:\/\/[^/?#]*/i, '')
    .replace(/^[a-z][a-z0-9+.-]*:/i, '')
    .replace(/^\/+/, '');
