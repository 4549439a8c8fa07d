import { useDashboardEvents } from './useDashboardEvents';
import { useDashboardModals } from './useDashboardModals';
import { useDashboardPermissions } from './useDashboardPermissions';
import { useDashboardRefresh } from './useDashboardRefresh';

/** What the dashboard shows and does: what it asks the phone for, what it loads, and which modal it opens. */
export function useDashboard() {
  const permissions = useDashboardPermissions();
  useDashboardRefresh();
  useDashboardEvents();
  return { permissions, modals: useDashboardModals() };
}
