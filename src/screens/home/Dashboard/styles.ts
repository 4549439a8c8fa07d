/**
 * Test ids of the dashboard; each value repeats its key.
 */
export const DashboardTestIDs = {
  Dashboard_Container: 'Dashboard_Container',
  dupeEmailModal: 'dupeEmailModal',
} as const;
