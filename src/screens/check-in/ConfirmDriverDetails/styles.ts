/*
 * Lays the notice out as a tinted row, in which the text takes the width the icon leaves.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    backgroundColor: Colors.utilityErrorWithTransparency,
  },
  noticeText: { flex: 1 },
});
