import { useDashboardModals } from './useDashboardModals';
import { useDashboardPermissions } from './useDashboardPermissions';
import { useDashboardRefresh } from './useDashboardRefresh';

/** What the dashboard shows and does: what it loads, which modal it opens, and what it asks the phone for. */
export function useDashboard() {
  const refresh = useDashboardRefresh();
  return { ...refresh, ...useDashboardModals(refresh), ...useDashboardPermissions() };
}
