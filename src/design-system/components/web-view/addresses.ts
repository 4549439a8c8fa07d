import { webViewHosts } from '@/foundation/build-settings';
import { sandboxOrigin } from '@/foundation/sandbox-origin';
import { PaymentUrls } from '@/state/constants/payment';

/** Whether a web view may load the address: a page of a known host, or the result of entering a card. */
export function isValidDomain(url: string): boolean {
  if (url === PaymentUrls.success || url === PaymentUrls.failure) return true;
  const address = read(url);
  if (address === undefined) return false;
  if (address.origin === sandboxOrigin) return true;
  const { protocol, hostname } = address;
  return protocol === 'https:' && webViewHosts.some(host => `.${hostname}`.endsWith(`.${host}`));
}

/** Whether a browser opens the address, and no other app. */
export function isWebAddress(url: string): boolean {
  return ['https:', 'http:'].includes(read(url)?.protocol ?? '');
}

function read(url: string): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}
