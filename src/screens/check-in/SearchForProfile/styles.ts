/*
 * Layout of the licence search; securityText may shrink, so long words wrap beside their icon.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const styles = StyleSheet.create({
  content: { gap: Spacing.small, padding: Padding.xxSmall },
  security: { flexDirection: 'row', gap: Spacing.nano },
  securityText: { flexShrink: 1 },
});
