import { linkHosts } from '@/foundation/build-settings';
import { isRecord } from '@/foundation/json';
import { sandboxOrigin } from '@/foundation/sandbox-origin';
import { fetchSiteFile } from '@/services/calls/deals';
import type { DealEntry } from '../deal-entry';

export type LinkedDeal = Partial<DealEntry> & Pick<DealEntry, 'cid'>;

/** The deal of a page of the web site. Its data stands beside the page. */
export async function fetchDealOfLink(link: string): Promise<LinkedDeal> {
  const { host, pathname, search } = new URL(link.replace(/^(exp\+)?kovara:/, 'https:'));
  const { promotion } = await fetchSiteFile(siteAt(host) + pathname.replace(/html$/, 'data.json') + search);
  if (!isRecord(promotion) || typeof promotion.cid !== 'string') throw new Error('The page has no deal.');
  return { ...promotion, cid: promotion.cid };
}

/** Any app can open a link with an address of its choice. Nothing is asked of sites that are not ours. */
function siteAt(host: string): string {
  if (linkHosts.includes(host)) return sandboxOrigin ?? `https://${host}`;
  if (sandboxOrigin !== null && host === new URL(sandboxOrigin).host) return sandboxOrigin;
  throw new Error(`${host} is no web site of ours.`);
}
