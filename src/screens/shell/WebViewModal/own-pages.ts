import { AppSites, BrandSites } from '@/foundation/build-settings';
import { sandboxOrigin } from '@/foundation/sandbox-origin';

/** Any app and page can open the screen with an address of its choice. It shows the company's own pages only. */
export function isOwnPage(address: string): boolean {
  const { protocol, hostname, origin } = read(address) ?? {};
  return origin === sandboxOrigin || (protocol === 'https:' && ownHosts.includes(hostname));
}

const { zorvi, pellmark, privacy, privacyPortal, survey } = AppSites;
const ownHosts = [...Object.values(BrandSites), zorvi, pellmark, privacy, privacyPortal, survey].map(
  site => read(site)?.hostname,
);

function read(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
