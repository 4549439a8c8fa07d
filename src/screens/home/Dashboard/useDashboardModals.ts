// Filled next.
/** Decides which modal is the most important one, and answers their buttons. */
export function useDashboardModals(_dashboard: { refreshDashboard: () => void }) {
  return { showDealsModal: false };
}
