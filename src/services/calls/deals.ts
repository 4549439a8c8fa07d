import type { DealsFeed } from '@/client-library/records';
import { dropNulls } from '@/client-library/request/drop-nulls';
import { getDealsEndpoint } from '@/foundation/deals-endpoint';
import { isRecord } from '@/foundation/json';
import { getLanguageCode, getRegionCode } from '@/foundation/locale';
import { kmLog, LogType } from '@/foundation/log';
import { initialAppState } from '@/state/initial-app-state';
import { setDeals, setDealsEnabled } from '@/state/slices/booking';

const TIME_LIMIT_MS = 10_000;

let checkedRegion: string | undefined;

/** Asks whether the user's country has deals, and loads them. It never fails: without an answer all stays as it is. */
export async function checkIsDealsEnabled(): Promise<void> {
  const region = getRegionCode();
  // Nobody may see the deals of another country while, or in case, the new ones don't come.
  if (checkedRegion !== undefined && checkedRegion !== region) setDeals(initialAppState.deals);
  checkedRegion = region;

  const file = await fetchDealsFile(region);
  if (!file) return;
  const isEnabled = file.dealsEnabled === true;
  setDealsEnabled(isEnabled);
  if (isEnabled) await getDeals();
}

/** Loads the deals in the user's language. It never fails either. */
export async function getDeals(): Promise<void> {
  const feed = await fetchDealsFile(getRegionCode(), getLanguageCode());
  if (feed) setDeals(feed as DealsFeed);
}

async function fetchDealsFile(region: string, language?: string): Promise<Partial<DealsFeed> | undefined> {
  try {
    const file = await fetchSiteFile(getDealsEndpoint(region, language));
    // The user may have chosen another country meanwhile.
    return region === getRegionCode() ? file : undefined;
  } catch (error) {
    kmLog(LogType.Service, 'Deals request failed', String(error));
    return undefined;
  }
}

/** A JSON file of the web site. It gets none of the headers, cookies and retries of the mobile API. */
export async function fetchSiteFile(address: string): Promise<Record<string, unknown>> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const response = await fetch(address, { signal: controller.signal });
    if (!response.ok) throw new Error(`Status ${response.status}`);
    const file: unknown = dropNulls(await response.json());
    if (!isRecord(file)) throw new Error('The file holds no record.');
    return file;
  } finally {
    clearTimeout(timer);
  }
}
