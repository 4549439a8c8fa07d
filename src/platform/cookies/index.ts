import { requireOptionalNativeModule } from 'expo';

interface CookieStore {
  read: (url: string) => string | null;
}

/** From modules/platform-cookies. */
const cookieStore = requireOptionalNativeModule<CookieStore>('PlatformCookies');

/**
 * The text of the "Cookie" header that the phone's own HTTP stack sends to an address; empty when it keeps no
 * cookie for it. The sent request itself never shows that header to scripts.
 */
export function readPlatformCookies(url: string): string {
  return cookieStore?.read(url) ?? '';
}
