import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const styles = StyleSheet.create({
  content: { gap: Spacing.small, paddingVertical: Padding.small, paddingHorizontal: Padding.xxSmall },
  top: { gap: Spacing.nano },
  security: { flexDirection: 'row', gap: Spacing.nano },
  securityText: { flexShrink: 1 },
});
