import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { setShouldDismissToDashboard } from '@/state/slices/account';

/** What follows a check-in that counts. From there on all ways out lead to the dashboard. */
export function showCheckedIn(): void {
  setShouldDismissToDashboard(true);
  navigateTo({
    pathname: RouteConstants.checkInCompleted,
    params: { shouldTrackState: 'true', blockGoBack: 'true' },
  });
}

/** What follows when the change of a check-in holds. */
export const showChanged = (): void =>
  navigateTo({ pathname: RouteConstants.postCheckInModifyCompleted, params: { blockGoBack: 'true' } });
