/*
 * Spacing for the page with the found address, and the id it is found by.
 */
import { StyleSheet } from 'react-native';

import { Padding } from '@/design-system/theme';

export const EnrollmentStep2TestIDs = { hasFoundAddress: 'hasFoundAddress' } as const;

export const styles = StyleSheet.create({
  icon: { alignItems: 'center', paddingVertical: Padding.small },
  address: { padding: Padding.xxSmall },
});
