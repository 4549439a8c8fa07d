/*
 * Tells which deals a country offers and builds their records for the feed and for single pages.
 * The facts of a deal are written once and shared between regions; dealRecord turns them into the
 * full record on each request, because picture addresses depend on the caller's origin.
 */
import type { Deal, DealsFeed } from '../../src/client-library/records';

/** What a deal is about; its texts and picture follow. */
interface DealFacts {
  cid: string;
  title: string;
  teaser: string;
  story: string;
}

const threeDays: DealFacts = {
  cid: 'DEAL1',
  title: 'Three days for two',
  teaser: 'Stay a day longer. The third day is on us.',
  story: 'Keep a small or medium car for three days. You pay for two.',
};
const seaside: DealFacts = {
  cid: 'DEAL2',
  title: 'Seaside weekend',
  teaser: 'Sand in your shoes by Saturday noon.',
  story: 'Leave on Friday, come back on Monday, and save 15% on small and medium cars.',
};
const alps: DealFacts = {
  cid: 'DEAL3',
  title: 'Alpine week',
  teaser: 'Seven days of passes, lakes and snow.',
  story: 'A week in the mountains, with winter tyres and a ski rack at no extra price.',
};

/**
 * Having an entry and having local deals are different things: IE counts as a country with deals,
 * though its local list is empty.
 */
const regions: Record<string, { local: DealFacts[]; international: DealFacts[] }> = {
  GB: { local: [threeDays, seaside], international: [alps] },
  US: { local: [threeDays, seaside], international: [alps] },
  CA: { local: [threeDays, seaside], international: [alps] },
  IE: { local: [], international: [alps] },
};

export function hasDeals(country: string): boolean {
  return country in regions;
}

/** The deals of a country as its content file lists them. */
export function dealsFeed(country: string, origin: string): DealsFeed {
  const region = regions[country];
  // An unknown country gets a complete but empty feed, so callers need no special case for it.
  if (!region) return { dealsEnabled: false, messages: [], promotions: [] };

  const { local, international } = region;
  // Binds the origin so that map can pass each deal alone.
  const record = (deal: DealFacts) => dealRecord(deal, origin);
  return {
    dealsEnabled: true,
    messages: local.length > 0 ? [] : [{ code: 'KAPP_NO_LOCAL_DEALS' }],
    promotions: [
      ...(local.length > 0
        ? [{ dealsType: 'local' as const, displayName: 'Local deals', deals: local.map(record) }]
        : []),
      { dealsType: 'international', displayName: 'International deals', deals: international.map(record) },
    ],
  };
}

/** The deal of a page of the web site. */
export function findDeal(cid: string, origin: string): Deal | undefined {
  const deal = deals.find(deal => deal.cid === cid);
  return deal && dealRecord(deal, origin);
}

export function dealTitle(cid: string): string | undefined {
  return deals.find(deal => deal.cid === cid)?.title;
}

/**
 * Searched by findDeal and dealTitle whatever the country. A new deal has to be added here as well
 * as to a region, or the feed would list it while its page finds nothing.
 */
const deals = [threeDays, seaside, alps];

/**
 * For DEAL1 the smallest picture ends in /images/deals/DEAL1-480.png. Both titles come from the
 * same text.
 */
function dealRecord({ cid, title, teaser, story }: DealFacts, origin: string): Deal {
  const image = (width: number) => `${origin}/images/deals/${cid}-${width}.png`;
  return {
    cid,
    short_title: title,
    small_description: teaser,
    long_title: title,
    long_description: `<p>${story}</p>`,
    deals_termsapply: 'Terms apply',
    image: { 480: image(480), 640: image(640), 1280: image(1280) },
  };
}
