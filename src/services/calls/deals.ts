import type { DealsFeed } from '@/client-library/records';
import { dropNulls } from '@/client-library/request/drop-nulls';
import type { NetworkFailure } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { getDealsEndpoint } from '@/foundation/deals-endpoint';
import { isRecord } from '@/foundation/json';
import { getLanguageCode, getRegionCode } from '@/foundation/locale';
import { kmLog, LogType } from '@/foundation/log';
import { initialAppState } from '@/state/initial-app-state';
import { setDeals, setDealsEnabled } from '@/state/slices/booking';
import { questionOfCountry } from '../open-question';

const TIME_LIMIT_MS = 10_000;

let checkedRegion: string | undefined;

/** Loads the deals of the user's country, unless they have come already. */
export const fetchDeals = questionOfCountry(async region => {
  // Nobody may see the deals of another country while, or in case, the new ones don't come.
  if (checkedRegion !== undefined && checkedRegion !== region) setDeals(initialAppState.deals);
  checkedRegion = region;

  try {
    const isEnabled = (await fetchDealsFile(region)).dealsEnabled === true;
    setDealsEnabled(isEnabled);
    if (isEnabled) setDeals((await fetchDealsFile(region, getLanguageCode())) as DealsFeed);
  } catch (error) {
    kmLog(LogType.Service, 'Deals request failed', String(error));
    throw error;
  }
});

/** The same for pages that nobody has opened yet. It never fails. */
export const loadDeals = (): Promise<boolean> => fetchDeals().catch(() => false);

async function fetchDealsFile(region: string, language?: string): Promise<Partial<DealsFeed>> {
  const file = await fetchSiteFile(getDealsEndpoint(region, language));
  if (region !== getRegionCode()) throw new Error('The user has chosen another country meanwhile.');
  return file;
}

/**
 * A JSON file of the web site. It gets none of the headers, cookies and retries of the mobile API. While the site can't be
 * reached it fails as without a network.
 */
export async function fetchSiteFile(address: string): Promise<Record<string, unknown>> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const response = await fetch(address, { signal: controller.signal }).catch(failAsWithoutNetwork);
    if (response.status >= 500) failAsWithoutNetwork(new Error(`Status ${response.status}`));
    if (!response.ok) throw new Error(`Status ${response.status}`);
    // The line can break in the middle of the file, too.
    const text = await response.text().catch(failAsWithoutNetwork);
    const file: unknown = dropNulls(JSON.parse(text));
    if (!isRecord(file)) throw new Error('The file holds no record.');
    return file;
  } finally {
    clearTimeout(timer);
  }
}

/** With nothing else of the reason: an ended call has a code, and would pass for a refusal. */
function failAsWithoutNetwork(reason: unknown): never {
  const failure: NetworkFailure = { alternativeError: TOVOErrorCode.ERR_NETWORK };
  throw Object.assign(new Error(String(reason)), failure);
}
