import type { Deal } from '@/client-library/records';

export const DealsType = { LocalDeals: 'local', InternationalDeals: 'international' } as const;
/** What the feed says about a country. */
export const DealsStatus = { NoLocalDeals: 'KAPP_NO_LOCAL_DEALS' } as const;

/** A deal of the feed, or the country's special for weekends, whose picture the app brings along. */
export type DealEntry = Omit<Deal, 'image'> & { image?: Deal['image'] };
