import type { ActiveRentalSummary } from '@/state/selectors/trips';
import { globalState } from '@/state/global-store';
import { selectDeeplinkP1, selectDeeplinkPath, selectDeeplinkToken } from '@/state/selectors/app-ui';

/** What opens a rental without asking for names. */
interface LinkData {
  token: string;
  path: string;
  p1: string;
}

export const noLink: LinkData = { token: '', path: '', p1: '' };

/** How the screen was opened. */
export interface Opening {
  /** Of its route. */
  ticketNumber: string;
  /** The app was opened by a link to the user's rentals. */
  isFromDeeplink: boolean;
}

/** The link that has opened the screen for this rental; none when the last link was about something else. */
export function readLinkData(
  { shouldConfirmIdentity }: Pick<ActiveRentalSummary, 'shouldConfirmIdentity'>,
  { ticketNumber, isFromDeeplink }: Opening,
): LinkData | undefined {
  const state = globalState();
  const token = selectDeeplinkToken(state);
  const path = selectDeeplinkPath(state);
  const hasOpenedScreen =
    (path === 'rental-details' && ticketNumber === '') || (path === 'unauth-lookup' && isFromDeeplink);
  if (!token || shouldConfirmIdentity || !hasOpenedScreen) return undefined;
  return { token, path, p1: selectDeeplinkP1(state) };
}
