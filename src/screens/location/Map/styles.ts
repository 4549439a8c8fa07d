import { StyleSheet } from 'react-native';

import { Spacing } from '@/design-system/theme';

export const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.nano },
  hintText: { flex: 1 },
});
