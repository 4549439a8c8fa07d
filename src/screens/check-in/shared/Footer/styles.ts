import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.primaryBlackTransparent5 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingBottom: Padding.xxxSmall,
  },
  label: { flex: 1 },
  list: { width: '100%', maxHeight: '70%' },
  content: { gap: Spacing.nano, paddingHorizontal: Padding.xxSmall },
  total: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  divider: { height: Strokes.hairline, marginVertical: Spacing.nano, backgroundColor: Colors.secondary4 },
});
