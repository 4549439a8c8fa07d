// Filled next.
/** Loads the trips, and has reminders sent for them. */
export function useDashboardRefresh() {
  return { refreshDashboard: () => {} };
}
