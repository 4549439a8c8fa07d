import { StyleSheet } from 'react-native';

import { Colors } from '@/design-system/theme';

export const DashboardTestIDs = {
  Dashboard_Container: 'Dashboard_Container',
  dupeEmailModal: 'dupeEmailModal',
} as const;

export const dashboardStyles = StyleSheet.create({
  toast: { backgroundColor: Colors.primaryBlack },
});
