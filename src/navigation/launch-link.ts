// The router must not be needed here: this runs before it reads the address.

/** Whether the start itself leads to the page of an address that opened the app, instead of the router. */
export const isLaunchLink = (address: string): boolean => address.includes('.html');

/** The router asks it for every address that comes from outside. Links that come later are its own business. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  return initial && isLaunchLink(path) ? '/' : path;
}
