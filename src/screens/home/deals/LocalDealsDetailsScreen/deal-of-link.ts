import { BrandSites } from '@/foundation/build-settings';
import { isRecord } from '@/foundation/json';
import { fetchSiteFile } from '@/foundation/services/deals';
import type { DealEntry } from '../deal-entry';

/** By host. Any app can open a link, so nothing is asked of other sites. */
const siteOrigins = new Map(
  Object.values(BrandSites).map(site => {
    const { host, origin } = new URL(site);
    return [host, origin];
  }),
);

export type LinkedDeal = Partial<DealEntry> & Pick<DealEntry, 'cid'>;

/** The deal of a page of the web site. Its data stands beside the page. */
export async function fetchDealOfLink(link: string): Promise<LinkedDeal> {
  const { host, pathname, search } = new URL(link.replace(/^(exp\+)?kovara:/, 'https:'));
  const origin = siteOrigins.get(host);
  if (origin === undefined) throw new Error(`There are no deals at ${host}.`);

  const { promotion } = await fetchSiteFile(origin + pathname.replace(/html$/, 'data.json') + search);
  if (!isRecord(promotion) || typeof promotion.cid !== 'string') throw new Error('The page has no deal.');
  return { ...promotion, cid: promotion.cid };
}
