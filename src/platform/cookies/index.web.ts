// A page can't read the cookies that the browser sends for it.
export function readPlatformCookies(_url: string): string {
  return '';
}
