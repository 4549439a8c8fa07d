// Filled next.
import { pendingThunk } from '../actions/pending';
import type { ServiceMessage } from '../records';
import type { Thunk } from '../store/types';

interface CrossBrandSettings {
  brand?: string;
  country?: string;
  /** Go there at once. True when absent. */
  doFormPost?: boolean;
  /** Take the member along. True when absent. */
  doSso?: boolean;
  legacy?: boolean;
  locale?: string;
  /** Put behind the address. */
  qs?: string;
}

/** Leads from the page to the site of another brand. */
export function crossBrandDeepLink(
  settings?: CrossBrandSettings,
): Thunk<Promise<{ action: string; token: string; loyaltyType: string } | { messages: ServiceMessage[] }>>;
export function crossBrandDeepLink() {
  return pendingThunk;
}
